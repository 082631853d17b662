/*
 * Checks what a member gains in the app: a tracked run must move the level card and the balance
 * and win a badge, and a linked partner must stand under its own tab. Both tests share one stage
 * but make their own member and phone. The first ends with a fault and a reload, a step that has
 * to stay last because the figures must have arrived before they can be kept.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, type Stage } from './harness';
import { back, createMember, leaveApp, onScreen, openScreen, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const level = (page: Page) => page.getByTestId('dash:id/level');
const balance = (page: Page) => page.getByTestId('dash:id/rewards');

test('a tracked activity moves the level card and wins a badge, and the figures stay without a network', async () => {
  const member = await createMember(stage);
  // Given before the sign-in, so the card starts from these points and the 9 km tracked below
  // bring it to Silver.
  await stage.control('POST', `members/${member.userId}/points`, { points: 440 });
  const client = 'figures';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await level(page).getByText('+2').waitFor();

  await page.getByTestId('dash:id/trackActivity').click();
  await page.getByTestId('chooseActivity:id/search').fill('Running');
  await topOf(page.getByText('Running (km)', { exact: true })).click();
  await page.getByTestId('chooseActivity:id/search').waitFor({ state: 'detached' });
  // The en-CA form is year, month, day, as in 2026-03-05, which is how the test ids of the days
  // are written.
  const today = new Date().toLocaleDateString('en-CA');
  // Today is ticked, or gets the focus with its tick.
  const box = page.getByTestId(`checkbox/${today}`);
  if ((await box.getAttribute('aria-checked')) !== 'true') await box.click();
  else await page.getByTestId(`quantity/${today}`).click();
  // Typed on the keyboard and not filled in, so the digit arrives only if the quantity really has
  // the focus.
  await page.keyboard.type('9');
  await page.getByTestId('trackActivity:id/done').click();
  await level(page).getByText('Silver').waitFor();
  await level(page).getByText('+3').waitFor();
  // Both badges that this has won have paid.
  await balance(page).getByText('7', { exact: true }).waitFor();

  await openScreen(page, 'myAchievements');
  await page.getByRole('tab', { name: 'Earned' }).click();
  await page.getByText('First step').click();
  await page.getByText('Track your first activity').waitFor();
  await back(page);
  await back(page);

  // No number of times is given, and it is set before the reload, so that the new start meets it
  // and the figures have to come from what the phone kept.
  await stage.control('POST', 'faults', { client, path: 'northwind', status: 503 });
  await leaveApp(page);
  await page.reload();
  await level(page).getByText('Silver').waitFor();
  await balance(page).getByText('credits').waitFor();
  assert.deepEqual(errors, []);
});

test('a partner found by name is linked, and shows it in the list', async () => {
  const { page, errors } = await openPhone(stage);
  await signIn(page, await createMember(stage));
  await openScreen(page, 'earnPartnersList');
  const search = page.getByTestId('earnPartners:id/search');
  await page.getByRole('tab', { name: 'Fitness' }).waitFor();
  // The field keeps the keyboard, though the tabs go with the first letter.
  await search.click();
  await page.keyboard.type('hub');
  assert.equal(await search.inputValue(), 'hub');
  await page.getByTestId('earnPartner:id/302').click();
  await page.getByTestId('earnPartner:id/number').fill('F-77');
  await page.getByTestId('earnPartner:id/link').click();
  await page.getByText(/being linked/).waitFor();
  await back(page);
  // A press waits for the screen above to be gone, and filling in a field doesn't.
  await search.click();
  await search.fill('');
  await page.getByRole('tab', { name: 'Linked' }).click();
  // This partner isn't linked, so its leaving shows that the tab has taken effect. Before that,
  // finding 302 would prove nothing, as the full list may show it too.
  await onScreen(page, 'Harvest Box').waitFor({ state: 'detached' });
  await page.getByTestId('earnPartner:id/302').waitFor();
  assert.deepEqual(errors, []);
});
