/*
 * Tries the ways into the app that do not run straight: missing input and accounts that are held
 * up, an unfinished registration, a sign-on at an outside page, and a sign-on link that nobody
 * asked for. continueOutside leaves from the e-mail step and picks the outcome on the outside
 * page. Attempts within a test follow each other on the same phone, so a failed one has to end
 * where the next can begin. The stage is shared by the tests and closed after the last.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { DEMO, enterPassword, isUncovered, signOnOutside, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * This yields no boolean: it waits for a tab of the signed-in app, and fails the test if that does
 * not come in time.
 */
const isSignedIn = (page: Page) => page.getByTestId('tab:id/feeds').waitFor();
/** Goes on from the e-mail step to the outside page that this opens. */
const continueOutside = (page: Page, outcome: string) =>
  signOnOutside(page, page.getByTestId('signin:id/continue'), outcome);

test('what keeps a member out is told where they are', async () => {
  const { page } = await openPhone(stage);
  await enterPassword(page, DEMO.email, '');
  await page.getByText('Please ensure the password is provided').waitFor();
  await topOf(page.getByLabel('back', { exact: false })).click();

  // The address holds markup, which has to be shown as it was typed. Had the page rendered it, the
  // exact text awaited below would not be found.
  await page.getByTestId('signin:id/emailInput').fill('<i>nobody</i>@nowhere.example');
  await page.getByTestId('signin:id/continue').click();
  await page.getByText('<i>nobody</i>@nowhere.example', { exact: true }).waitFor();
  // The message is closed first, as the next address is typed into the form beneath it.
  await page.getByText('Close', { exact: true }).click();

  await page.getByTestId('signin:id/emailInput').fill('expired@northwind.example');
  await page.getByTestId('signin:id/continue').click();
  // The account takes the demo password here, and still the request to reset it has to come in
  // place of the home screen.
  await page.getByTestId('signin:id/passwordInput').fill(DEMO.password);
  await page.getByTestId('signin:id/signIn').click();
  await page.getByText('Password Reset Required').waitFor();
  await isUncovered(page);
});

test('an unfinished registration goes on at its step, in one screen, each time', async () => {
  const { page, errors } = await openPhone(stage);
  const fields = { registration: 'register', isVerified: false };
  const member = await stage.control<typeof DEMO>('POST', 'members', fields);
  await enterPassword(page, member.email, member.password);
  // Each round ends by going back and pressing the sign-in again, without typing anything. The
  // second finds the same step only if going back has kept the form and left nothing in the way.
  for (const _attempt of ['first', 'second']) {
    await page.getByLabel('First name', { exact: false }).first().waitFor();
    await isUncovered(page);
    await topOf(page.getByLabel('back', { exact: false })).click();
    await page.getByTestId('signin:id/signIn').click();
  }
  assert.deepEqual(errors, []);
});

test('a SAML sign-on that fails leaves the member where they can try again', async () => {
  const client = 'saml';
  const { page, errors } = await openPhone(stage, { client });
  await page.getByTestId('welcome:id/signin').click();
  await page.getByTestId('signin:id/emailInput').fill('sam@solstice.example');
  await continueOutside(page, 'Fail');
  await page.getByText('Service currently unavailable').waitFor();

  // This time the outside page agrees, and the app's own request for the status is what fails. The
  // fault is used up by that, so the third attempt meets none.
  await stage.control('POST', 'faults', { client, path: 'guid_status', status: 503, times: 1 });
  await continueOutside(page, 'Sign in');
  await page.getByRole('alert').first().waitFor();
  await isUncovered(page);

  // Nothing is typed between the attempts, so the address has to be still in its field after both
  // failures.
  await continueOutside(page, 'Sign in');
  await isSignedIn(page);
  assert.deepEqual(errors, []);
});

test('a sign-on that no one began on this phone changes nothing', async () => {
  const { page } = await openPhone(stage);
  await page.getByTestId('welcome:id/signin').waitFor();
  // The query looks like the return from a finished sign-on. Since this phone has begun none, the
  // link must not move it from the welcome screen.
  const stranger = 'ssotype=MyTrelwick&context=signUpSSO&id=a&token=b&email=a@evil.example';
  await page.evaluate((query) => {
    window.postMessage({ appLink: `tavlinlabs://sso?${query}` }, '*');
  }, stranger);
  // That nothing happens gives no event to wait for, so half a second is left for the app to react
  // to the message.
  await page.waitForTimeout(500);
  // Whatever lay above the welcome screen would take this press.
  await page.getByTestId('welcome:id/signin').click();
  await page.getByTestId('signin:id/emailInput').waitFor();
});
