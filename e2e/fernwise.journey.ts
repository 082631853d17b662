/*
 * Tries the ways into the app when the stage is opened with `FERNWISE_FOLDER`: codes, a PIN, the
 * partner's sign-on, Google and an e-mail sign-up, and lastly an order that needs a new sign-on.
 * The journeys share one stage but open their own phones, and each ends by checking that no errors
 * were gathered. Where a failure is wanted, it is set under the client name of the phone that is
 * to meet it, and before the step that runs into it.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { FERNWISE_FOLDER, openPhone, openStage, type Stage } from './harness';
import {
  back,
  createMember,
  enterShippingAddress,
  isUncovered,
  signOnOutside,
  topOf,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage(FERNWISE_FOLDER);
});
after(() => stage.close());

/**
 * Serves signing up and the advanced way of signing in alike, as both lead to the same field.
 */
async function enterCode(page: Page, code: string): Promise<void> {
  await page.getByTestId('signup:id/programCode').fill(code);
  await page.getByTestId('signup:id/next').click();
}

/**
 * Gives no yes or no: it resolves once the tab is visible and fails when the wait runs out, so it
 * has to be awaited.
 */
const isSignedIn = (page: Page) => page.getByTestId('tab:id/feeds').waitFor();

test('a company inside a partner programme is found by its PIN, and its member signs in', async () => {
  const { page, errors } = await openPhone(stage);
  await page.getByTestId('welcome:id/signin').click();
  await page.getByTestId('signin:id/advanced').click();
  await enterCode(page, 'alderguild');
  // Nothing is pressed after the fourth digit; the app goes on by itself. `nth` counts from zero,
  // so `nth(1)` below is the second of the two e-mail buttons.
  await page.getByTestId('pinDots:id/field').fill('2468');
  // The choice opens again above the first, with what the programme just found offers.
  await page.getByTestId('signin:id/email').nth(1).click();
  assert.equal(await page.getByTestId('signin:id/partner').count(), 0);
  await page.getByLabel('Email address').fill('miller@aldermills.example');
  await page.getByTestId('signin:id/passwordInput').fill('walkwell');
  await page.getByTestId('signin:id/signIn').click();
  await isSignedIn(page);
  assert.deepEqual(errors, []);
});

test('the partner’s members sign in with its sign-on, and others with theirs', async () => {
  const { page, errors } = await openPhone(stage);
  await page.getByTestId('welcome:id/signin').click();
  // A locator is looked up anew at each use, so this one serves both the failed attempt and the
  // good one.
  const trelwick = page.getByTestId('signin:id/partner');
  await signOnOutside(page, trelwick, 'Fail');
  await page.getByRole('alert').first().waitFor();
  await signOnOutside(page, trelwick, 'Sign in');
  await isSignedIn(page);

  const other = await openPhone(stage);
  await other.page.getByTestId('welcome:id/signin').click();
  await other.page.getByText('Log in with Google').click();
  await other.page.getByText('Continue as Ana (Aurora Labs)').click();
  await isSignedIn(other.page);
  assert.deepEqual([...errors, ...other.errors], []);
});

test('a partner’s member signs up with the details that the partner knows', async () => {
  const { page, errors } = await openPhone(stage);
  await page.getByTestId('welcome:id/signup').click();
  await enterCode(page, 'trelwick');
  await signOnOutside(page, page.getByText('I am a member'), 'New member');
  await page.getByText('Got it!').click();
  // No name or address is typed: agreeing to the policy is enough, as the sign-on has brought the
  // details.
  await page.getByTestId('register:id/policyAgree').click();
  await page.getByTestId('register:id/next').click();
  await page.getByTestId('location:id/next').waitFor();
  // The registration screen stays beneath the next one, and must be there once, not twice.
  assert.equal(await page.getByTestId('register:id/next').count(), 1);
  await isUncovered(page);
  assert.deepEqual(errors, []);
});

test('another programme’s code counts for its own sign-up, and leaves the edition’s ways alone', async () => {
  const { page, errors } = await openPhone(stage);
  await page.getByTestId('welcome:id/signup').click();
  await enterCode(page, 'aurora');
  await page.getByTestId('signup:id/saml').waitFor();
  await page.getByTestId('signup:id/email').click();
  // The time in the address keeps it from clashing with an account made earlier.
  const email = `mia.${Date.now()}@aurora.example`;
  const fields = { firstName: 'Mia', lastName: 'Berg', email, password: 'long enough' };
  for (const [name, text] of Object.entries(fields)) {
    await page.getByTestId(`register:id/${name}`).fill(text);
  }
  await page.getByTestId('register:id/policyAgree').click();
  const creation = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/v1/users'),
  );
  await page.getByTestId('register:id/next').click();
  // The account must belong to company 4, to which the code `aurora` has led.
  assert.equal(((await creation).postDataJSON() as { company_id: number }).company_id, 4);

  await page.getByTestId('location:id/next').waitFor();
  await page.reload();
  await page.getByTestId('welcome:id/signin').click();
  await page.getByTestId('signin:id/advanced').click();
  // Entering the code opens the popup without a further press, so the wait for it has to begin
  // first.
  const employerPage = page.waitForEvent('popup');
  await enterCode(page, 'solstice');
  await employerPage;
  // One step back for each screen; the names only tell the reader which. The partner's button must
  // then be there again, whatever the other code has brought.
  for (const _screen of ['selection', 'code']) await back(page);
  await page.getByTestId('signin:id/partner').waitFor();
  await isUncovered(page);
  assert.deepEqual(errors, []);
});

test('a programme that did not load is loaded when it is needed', async () => {
  const client = 'no-programme';
  // The phone starts on another page, so that the failures are set before `goto` opens the app
  // itself.
  const { page, errors } = await openPhone(stage, { client, path: '/outbox' });
  await stage.control('POST', 'faults', { client, path: 'v1/companies', status: 503, times: 2 });
  await page.goto(stage.url);
  await page.getByTestId('welcome:id/signup').click();
  await page.getByText('Service currently unavailable').waitFor();
  await page.getByTestId('welcome:id/signin').click();
  await page.getByTestId('signin:id/partner').waitFor();
  assert.deepEqual(errors, []);
});

test('an order whose sign-on has expired is signed on again, and placed once', async () => {
  const client = 'renewal';
  const email = `maya.${Date.now()}@fernwise.example`;
  // The same address stands in the member, in this account and in `signOn`, which ties the outside
  // sign-on to the member who holds the credits.
  const accounts = [{ type: 'MyTrelwick', email }];
  const { userId } = await createMember(stage, { companyId: 10, email, accounts });
  await stage.control('POST', `members/${userId}/credits`, { points: 50 });
  const { page, errors } = await openPhone(stage, { client });
  const signOn = (button: Locator) => signOnOutside(page, button, 'Sign in', email);
  await page.getByTestId('welcome:id/signin').click();
  await signOn(page.getByTestId('signin:id/partner'));
  await isSignedIn(page);
  await page.getByTestId('dash:id/rewards').click();
  await page.getByRole('tab', { name: 'Home and kitchen' }).click();
  await topOf(page.getByText('Soup mug', { exact: true })).click();
  await signOn(page.getByTestId('product:id/continue'));
  await enterShippingAddress(page, '5 Quay Street');

  // The platform fails once after the second sign-on: the order waits, and can be sent again.
  const order = topOf(page.getByText('Order', { exact: true }));
  // Without its tokens the order can't rely on the sign-on made at the product, and has to ask for
  // another.
  await stage.control('DELETE', `members/${userId}/redemption_tokens`);
  // Set only now, so that the single failure meets the order's sign-on and not an earlier one.
  const failure = { client, method: 'POST', path: 'auth/login_sso', status: 503, times: 1 };
  await stage.control('POST', 'faults', failure);
  await signOn(order);
  await page.getByText('Redemption failed').waitFor();
  await signOn(order);
  await page.getByText('Order complete').waitFor();
  await page.getByTestId('order:id/done').click();
  // The mug costs 15 of the 50 credits, which leaves 35. An order placed twice would leave 20.
  await page.getByText('35 credits').first().waitFor();
  assert.deepEqual(errors, []);
});
