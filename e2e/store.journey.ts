/*
 * These journeys spend a member's credits in the store and read the result in the balance history
 * and the orders. Members and their balances are made through the stage's control before signing
 * in, and the page does the rest. Each journey puts a difficulty in the way: an answer that is
 * lost, an address to correct, or a page of history that fails. Amounts are chosen so that the
 * balance and the entries tell what was booked.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import {
  back,
  choose,
  createMember,
  enterShippingAddress,
  leaveApp,
  onScreen,
  press,
  scrollTo,
  signIn,
  topOf,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

/**
 * The credits are given before the member signs in, and the store is opened only when the home
 * screen shows them. The caller gets the phone with the store open.
 */
async function openStore(client: string, credits: number) {
  const member = await createMember(stage);
  await stage.control('POST', `members/${member.userId}/credits`, { points: credits });
  const phone = await openPhone(stage, { client });
  await signIn(phone.page, member);
  await phone.page.getByTestId('dash:id/rewards').getByText(String(credits)).waitFor();
  await phone.page.getByTestId('dash:id/rewards').click();
  return phone;
}

const product = (page: Page, name: string) => topOf(page.getByText(name, { exact: true }));

test('a gift card whose answer gets lost is found in the history, and shows its code without a network', async () => {
  const client = 'giftCard';
  const { page, errors } = await openStore(client, 60);
  await product(page, 'Greenleaf Market: $25 gift card').click();
  await page.getByTestId('product:id/continue').click();
  // The order goes through and only its answer is cut off. The app can't tell whether it was
  // placed, so it must say so and not report a failure.
  const lost = { client, method: 'POST', path: 'rewards/orders', isCut: 'answer', times: 1 };
  await stage.control('POST', 'faults', lost);
  await page.getByText('Place order').click();
  await page.getByText("We couldn't confirm your order.").waitFor();
  await choose(page, 'OK');
  await back(page);
  // 60 less 25: the order was booked although its answer was lost, and the store shows it without
  // being told by the answer.
  await topOf(page.getByText('35 credits')).waitFor();
  await page.getByText('My balance history').click();
  await page.getByText('-25').click();
  // The code differs with each order, so it is found by its form and its text is kept for the
  // comparison after the reload.
  const number = page.getByText(/^[0-9A-F]{8}-[0-9A-F]{4}$/);
  const code = await number.textContent();
  await back(page);
  await choose(page, 'Orders');
  await onScreen(page, 'Greenleaf Market: $25 gift card').waitFor();
  // Exactly one: an order that was silently sent again would be listed twice.
  assert.equal(await onScreen(page, 'Greenleaf Market: $25 gift card').count(), 1);
  // What was written is on the phone by then.
  await leaveApp(page);
  // No number of times is given, unlike in the other faults, since the platform has to stay out of
  // reach through the reload and everything after it. It is ordered after the code was opened
  // once, for only then can the phone hold it.
  await stage.control('POST', 'faults', { client, path: 'northwind', status: 503 });
  await page.reload();
  await page.getByText('My balance history').click();
  await page.getByText('-25').click();
  await page.getByText(code!, { exact: true }).waitFor();
  assert.deepEqual(errors, []);
});

test('a product far down the catalogue is shipped to an address that was corrected on the way', async () => {
  const { page, errors } = await openStore('shipped', 100);
  // Its category has no products on the first pages.
  await page.getByRole('tab', { name: 'Home and kitchen' }).click();
  await product(page, 'Soup mug').click();
  await page.getByTestId('product:id/continue').click();
  await enterShippingAddress(page, '5 Key Street');
  await topOf(page.getByText('Edit', { exact: true })).click();
  // Only the street is filled in again. The form must have kept the other values, or it would not
  // go on to the confirmation.
  await page.getByTestId('shipping:id/address1').fill('5 Quay Street');
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('5 Quay Street').waitFor();
  await topOf(page.getByText('Order', { exact: true })).click();
  await page.getByText('Order complete').waitFor();
  await page.getByTestId('order:id/done').click();
  // 100 less the 15 that the mug costs. The balance may stand in more than one place, so the first
  // will do.
  await page.getByText('85 credits').first().waitFor();
  assert.deepEqual(errors, []);
});

test('the history goes on after a page that failed, and opens an order and a badge', async () => {
  const client = 'history';
  const member = await createMember(stage);
  await stage.control('POST', `members/${member.userId}/points`, { points: 600 });
  // Eleven entries, from 11 to 21 credits. Together with the order below they are more than the
  // ten that come before offset 10, so the history needs a second page. The amounts differ, and
  // none is 10, so that -10 stands for the order alone.
  for (let points = 11; points < 22; points++) {
    await stage.control('POST', `members/${member.userId}/credits`, { points });
  }
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await page.getByTestId('dash:id/rewards').click();
  await product(page, 'Greenleaf Market: $10 gift card').click();
  await page.getByTestId('product:id/continue').click();
  await page.getByText('Place order').click();
  await page.getByTestId('order:id/done').click();

  const path = 'rewards/transactions?offset=10';
  await stage.control('POST', 'faults', { client, path, status: 503, times: 1 });
  // The wait begins before the history is opened. The list may ask for its second page at once,
  // and the failed answer would be missed otherwise.
  const failed = page.waitForResponse((response) => response.status() === 503);
  await page.getByText('My balance history').click();
  await failed;
  // The retry must go on from the page that failed, with the first ten entries kept.
  await press(page, 'loadingFailed:id/retry');
  const badge = page.getByText('Bronze');
  // The points were given before the credits and the order, so their badge lies below those
  // entries and is drawn only after scrolling.
  await scrollTo(page, badge);
  await badge.click();
  await topOf(page.getByText('Bronze')).waitFor();
  await back(page);
  await page.getByText('-10').click();
  await page.getByText('Order summary').waitFor();
  assert.deepEqual(errors, []);
});
