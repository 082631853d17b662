import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { createMember, signIn } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

async function openStore(client: string, credits: number) {
  const member = await createMember(stage);
  await stage.control('POST', `members/${member.userId}/credits`, { points: credits });
  const phone = await openPhone(stage, { client });
  await signIn(phone.page, member);
  await phone.page.getByTestId('dash:id/rewards').getByText(String(credits)).waitFor();
  await phone.page.getByTestId('dash:id/rewards').click();
  return phone;
}

const product = (page: Page, name: string) => page.getByText(name, { exact: true }).last();

test('a gift card is bought once although the answer gets lost, shows its code without a network, and lowers the balance', async () => {
  const client = 'giftCard';
  const { page, errors } = await openStore(client, 60);
  await product(page, 'Greenleaf Market: $25 gift card').click();
  await page.getByTestId('product:id/continue').click();
  const lost = { client, method: 'POST', path: 'rewards/orders', isCut: 'answer', times: 1 };
  await stage.control('POST', 'faults', lost);
  await page.getByText('Place order').click();
  await page.getByText('Order complete').waitFor();
  const number = page.getByText(/^[0-9A-F]{8}-[0-9A-F]{4}$/);
  const code = await number.textContent();
  await page.getByTestId('order:id/done').click();
  await page.getByText('35 credits').first().waitFor();

  await page.getByText('My balance history').click();
  await page.getByText('-25').waitFor();
  // What was written is on the phone by then.
  await page.waitForTimeout(1200);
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
  const values = {
    firstName: 'Maya',
    lastName: 'Chen',
    address1: '5 Key Street',
    city: 'Toronto',
    postalCode: 'M5J 1A7',
    phone: '416 555 0101',
  };
  for (const [field, value] of Object.entries(values)) {
    await page.getByTestId(`shipping:id/${field}`).fill(value);
  }
  await page.getByText('State/Province').last().click();
  await page.getByText('Ontario').last().click();
  await page.getByText('Country', { exact: true }).last().click();
  await page.getByText('Canada').last().click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('5 Key Street').waitFor();
  await page.getByText('Edit', { exact: true }).last().click();
  await page.getByTestId('shipping:id/address1').fill('5 Quay Street');
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('5 Quay Street').waitFor();
  await page.getByText('Order', { exact: true }).last().click();
  await page.getByText('Order complete').waitFor();
  await page.getByTestId('order:id/done').click();
  await page.getByText('85 credits').first().waitFor();
  assert.deepEqual(errors, []);
});
