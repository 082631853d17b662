import type { Page } from 'playwright-core';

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

/** Delivers a link as the phone's system would while the app runs. */
export const deliver = (page: Page, appLink: string) =>
  page.evaluate((link) => window.postMessage({ appLink: link }, '*'), appLink);
