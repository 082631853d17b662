import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import type { ActivityLogEntry } from '../src/challenges/model/types';
import type { RouteKey } from '../src/core/routes';

import { PATIENCE, type Stage } from './harness';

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

/** Presses what opens an outside page, and chooses there who signs on and what the visit comes to. */
export async function signOnOutside(
  page: Page,
  button: Locator,
  outcome: string,
  email?: string,
): Promise<void> {
  const opened = page.waitForEvent('popup');
  await button.click();
  const outside = await opened;
  const closed = outside.waitForEvent('close');
  if (email) await outside.getByRole('textbox').fill(email);
  await outside.getByRole('button', { name: outcome }).click();
  await closed;
}

/** Fills in where a shipped reward goes, and goes on to its confirmation. */
export async function enterShippingAddress(page: Page, address1: string): Promise<void> {
  const values = {
    firstName: 'Maya',
    lastName: 'Chen',
    address1,
    city: 'Toronto',
    postalCode: 'M5J 1A7',
    phone: '416 555 0101',
  };
  for (const [field, value] of Object.entries(values)) {
    await page.getByTestId(`shipping:id/${field}`).fill(value);
  }
  await topOf(page.getByText('State/Province')).click();
  await topOf(page.getByText('Ontario')).click();
  await topOf(page.getByText('Country', { exact: true })).click();
  await topOf(page.getByText('Canada')).click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText(address1).waitFor();
}

/** What lies on the screen that is open, not on one below it or in another tab. */
const inSight = (page: Page) => page.locator(':not([aria-hidden="true"] *)');

/** Of those that match, the one on top. */
export const topOf = (locator: Locator) =>
  locator.filter({ visible: true }).and(inSight(locator.page())).last();

/** Presses what has the test id. */
export const press = (page: Page, id: string) => topOf(page.getByTestId(id)).click();

/** Presses what says the text. */
export const choose = (page: Page, text: string | RegExp) =>
  topOf(page.getByText(text, { exact: true })).click();

export const back = (page: Page) => topOf(page.getByLabel('Back', { exact: true })).click();

/** Opens what the header offers about the screen. By name: other buttons there have the same test id. */
export const menu = (page: Page) =>
  topOf(page.getByTestId('headerRight').and(page.getByLabel('Menu', { exact: true }))).click();

/** No overlay stays over the screen. */
export const isUncovered = (page: Page) =>
  page.getByRole('progressbar').first().waitFor({ state: 'detached' });

/** Waits for what the browser's driver can't look for by itself. */
export async function until(what: string, isSo: () => Promise<boolean>): Promise<void> {
  // Not by the date, which a journey may have set.
  const end = performance.now() + PATIENCE;
  while (!(await isSo())) {
    assert.ok(performance.now() < end, `Waited in vain: ${what}`);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

/** Turns the wheel over the screen that is open until an element further down is drawn. */
export async function scrollTo(page: Page, element: Locator, turn = 600): Promise<void> {
  const { width, height } = page.viewportSize()!;
  await page.mouse.move(width / 2, height * 0.6);
  await until(`scrolling to ${element}`, async () => {
    if (await element.first().isVisible()) return true;
    await page.mouse.wheel(0, turn);
    return false;
  });
}

/** The phone puts the app into the background, where it saves at once. */
export const leaveApp = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });

/** A text on the screen that is open, not on one below it or in another tab. */
export const onScreen = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).and(inSight(page));

/** Delivers a link as the phone's system would while the app runs. */
export const deliver = (page: Page, appLink: string) =>
  page.evaluate((link) => window.postMessage({ appLink: link }, '*'), appLink);

/** Opens a screen from wherever the page is. */
export const openRoute = (page: Page, route: RouteKey, params?: object) =>
  page.evaluate((message) => window.postMessage(message, '*'), { openRoute: route, params });

/** What leads to a screen from anywhere in the tabs: presses, one after the other, or a link. */
const WAYS = {
  activityLog: ['tab:id/me', 'me:id/activityLog'],
  myAchievements: ['tab:id/me', 'me:id/achievements'],
  profileEditor: ['tab:id/me', 'me:id/myWellbeingProfile'],
  setPersonalGoal: ['tab:id/me', 'me:id/goal'],
  settings: ['tab:id/more', 'more:id/settings'],
  trackActivityForm: ['tab:id/feeds', 'dash:id/trackActivity'],
  communities: 'tavlinlabs://groups',
  content: 'tavlinlabs://library',
  earnPartnersList: 'tavlinlabs://earn-partners',
} as const;

/** Opens a screen as a member would, from wherever the page is among the tabs. */
export async function openScreen(page: Page, name: keyof typeof WAYS): Promise<void> {
  const way = WAYS[name];
  if (typeof way === 'string') return deliver(page, way);
  for (const id of way) await press(page, id);
}

export async function signOut(page: Page): Promise<void> {
  await openScreen(page, 'settings');
  await topOf(page.getByTestId('settings:id/signOut')).click();
}

const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

/** Picks a photo where a sheet offers it, for the first time on this phone. */
export async function choosePhoto(page: Page): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose a photo').click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: PIXEL });
}

/** Signs in and scrolls down to the newest posts. */
export async function openFeed(page: Page, member?: Member): Promise<void> {
  await signIn(page, member);
  // Posts far below the window are not drawn, and the cards above push them down as they come.
  await page.getByTestId('resourceLinks:id/all').waitFor();
  await page.getByText('Library picks for you').waitFor();
  await page.getByText('Top posts').scrollIntoViewIfNeeded();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 400);
}
