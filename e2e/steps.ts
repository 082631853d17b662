import type { Locator, Page } from 'playwright-core';

import type { ActivityLogEntry } from '../src/challenges/model/types';

import type { Stage } from './harness';

export interface Member {
  userId: number;
  email: string;
  password: string;
}

export const DEMO = { email: 'demo@northwind.example', password: 'walkwell' };

/** Signs in from the welcome screen and waits for the tabs. */
export async function signIn(page: Page, { email, password } = DEMO): Promise<void> {
  await enterPassword(page, email, password);
  await page.getByTestId('tab:id/feeds').waitFor();
}

export async function enterPassword(page: Page, email: string, password: string): Promise<void> {
  await page.getByTestId('welcome:id/signin').click();
  await page.getByTestId('signin:id/emailInput').fill(email);
  await page.getByTestId('signin:id/continue').click();
  await page.getByTestId('signin:id/passwordInput').fill(password);
  await page.getByTestId('signin:id/signIn').click();
}

/** A member so new that the app doesn't ask for a rating. */
export const createMember = ({ control }: Stage, fields: object = {}) =>
  control<Member>('POST', 'members', {
    dateRegistered: Math.floor(Date.now() / 1000),
    ...fields,
  });

/** What the platform holds of a member's activity: "2026-03-04 Yoga 30". */
export async function readLogs({ control }: Stage, { userId }: Member): Promise<string[]> {
  const logs = await control<ActivityLogEntry[]>('GET', `members/${userId}/activity_logs`);
  return logs
    .map(({ date, activityName, quantity }) => `${date} ${activityName} ${quantity}`)
    .sort();
}

/** Presses what opens an outside page, and chooses there what the visit comes to. */
export async function signOnOutside(page: Page, button: Locator, outcome: string): Promise<void> {
  const opened = page.waitForEvent('popup');
  await button.click();
  const outside = await opened;
  const closed = outside.waitForEvent('close');
  await outside.getByRole('button', { name: outcome }).click();
  await closed;
}

/** No overlay stays over the screen. */
export const isUncovered = (page: Page) =>
  page.getByRole('progressbar').first().waitFor({ state: 'detached', timeout: 5000 });

/** Delivers a link as the phone's system would while the app runs. */
export const deliver = (page: Page, appLink: string) =>
  page.evaluate((link) => window.postMessage({ appLink: link }, '*'), appLink);
