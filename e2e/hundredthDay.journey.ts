import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, setClock, type Phone, type Stage } from './harness';
import { choose, createMember, deliver, onScreen, openScreen, press, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  // A Wednesday that is nearly over.
  await setClock('2026-03-04T23:50:00Z');
  stage = await openStage();
});
after(() => stage.close());

const phoneOf = (client: string) => openPhone(stage, { client, timezoneId: 'UTC' });

/** The first number of a text, such as 1229 of "1,229 pts". */
const numberIn = (text: string | null): number =>
  Number(/\d[\d,]*/.exec(text ?? '')?.[0].replace(',', ''));

const read = async (page: Page, text: RegExp) =>
  numberIn(await onScreen(page, text).first().textContent());

/** By the header's arrow, until the screen is gone. A stack takes no touches while one comes or goes. */
async function goBack(page: Page): Promise<void> {
  const seen = page.locator(':not([aria-hidden="true"] *)');
  const arrow = page.getByLabel('Back', { exact: true }).and(seen).first();
  const closed = (await arrow.elementHandle())!;
  await page.waitForTimeout(500);
  await arrow.click();
  await closed.waitForElementState('hidden');
}

/** The demo member's row on the leaderboard, such as "18Maya Lindqvist929 pts". */
async function readRow(page: Page, points: number): Promise<number> {
  await press(page, 'tab:id/feeds');
  await press(page, 'dash:id/second');
  const row = page.getByTestId('leaderboardItem:id/1');
  await row.getByText(`${points.toLocaleString('en')} pts`, { exact: true }).waitFor();
  const rank = numberIn(await row.textContent());
  await goBack(page);
  return rank;
}

/** The member's credits and points, the same wherever they stand, once the home tab shows the credits. */
async function readStanding(page: Page, colleague: Page, expected: string | RegExp = /\d/) {
  await press(page, 'tab:id/feeds');
  const tile = page.getByTestId('dash:id/rewards').filter({ hasText: expected });
  const credits = numberIn(await tile.textContent());
  await press(page, 'dash:id/rewards');
  await onScreen(page, `${credits} credits`).first().waitFor();
  await goBack(page);
  await press(page, 'dash:id/level');
  const points = await read(page, /^[\d,.]+ pts$/);
  await goBack(page);
  const [own, seen] = await Promise.all([readRow(page, points), readRow(colleague, points)]);
  assert.equal(own, seen, 'the rank that a colleague sees');
  return { credits, points };
}

/** The app asks a member of many months how they like it once they have tracked something. */
async function declineRating(page: Page): Promise<void> {
  await choose(page, 'Not really');
  await choose(page, 'No thanks');
}

async function run(page: Page, minutes: number): Promise<void> {
  await openScreen(page, 'trackActivityForm');
  await page.getByTestId('chooseActivity:id/search').fill('Running');
  await topOf(page.getByText('Running (min)', { exact: true })).click();
  await page.getByTestId('checkbox/2026-03-04').click();
  await page.keyboard.type(String(minutes));
  await press(page, 'trackActivity:id/done');
  await declineRating(page);
}

/** The clock goes on to a time at which the app, left open, looks at it again. */
async function wakeAt(time: string, phone: Phone): Promise<void> {
  await setClock(time, phone);
  await phone.context.clock.runFor(61000);
}

test('after months in all of the app, its figures agree wherever they stand, and follow what the member does and each new day', async () => {
  const phone = await phoneOf('maya');
  const { page, errors } = phone;
  const colleague = await phoneOf('colleague');
  await Promise.all([signIn(page), signIn(colleague.page, await createMember(stage))]);

  // A run brings points, a level with its credits, and the news of it.
  const before = await readStanding(page, colleague.page);
  await press(page, 'tab:id/notifications');
  await onScreen(page, 'Lunch walk club').waitFor();
  await press(page, 'tab:id/feeds');
  await run(page, 160);
  await page.evaluate(() => window.postMessage({ push: {} }, '*'));
  await page.getByTestId('tab:id/notifications').getByText('1', { exact: true }).waitFor();
  await press(page, 'tab:id/notifications');
  await onScreen(page, 'Silver').waitFor();
  const after = await readStanding(page, colleague.page, String(before.credits + 3));
  assert.deepEqual(after, { credits: before.credits + 3, points: before.points + 480 });

  // A gift card takes its price.
  await press(page, 'dash:id/rewards');
  await choose(page, 'Greenleaf Market: $10 gift card');
  await press(page, 'product:id/continue');
  await choose(page, 'Place order');
  await press(page, 'order:id/done');
  await onScreen(page, `${after.credits - 10} credits`)
    .first()
    .waitFor();
  await goBack(page);
  await page
    .getByTestId('dash:id/rewards')
    .getByText(`${after.credits - 10}`)
    .waitFor();

  // One member more in a challenge and a community, for everybody.
  const participants = await read(page, /^\d+ participants$/);
  await onScreen(page, 'Join challenge').first().click();
  await choose(page, 'About');
  await onScreen(page, `${participants + 1} participants`).waitFor();
  // The good news covers the arrow until it is tapped.
  await page.getByRole('alert').click();
  await goBack(page);
  await press(page, 'tab:id/me');
  // The leaderboards have listed ended ones, too.
  await page.getByTestId('me:id/challenges').getByText('11', { exact: true }).waitFor();
  await press(page, 'tab:id/explore');
  await choose(page, 'Bike to Work');
  const members = await read(page, /^\d+ members$/);
  await press(page, 'community:id/join');
  await onScreen(page, `${members + 1} members`).waitFor();
  await press(page, 'tab:id/me');
  await press(page, 'me:id/myCommunities');
  await onScreen(page, `${members + 1} member(s)`).waitFor();
  await press(colleague.page, 'tab:id/explore');
  await onScreen(colleague.page, `${members + 1} member(s)`)
    .first()
    .waitFor();
  await onScreen(colleague.page, `${participants + 1} participants`)
    .first()
    .waitFor();

  // At midnight the app lies open on the home tab.
  await press(page, 'tab:id/feeds');
  const level = page.getByTestId('dash:id/level');
  await level.getByText('Resets in 4 days').waitFor();
  await wakeAt('2026-03-05T00:00:10Z', phone);
  await level.getByText('Resets in 3 days').waitFor();

  // On Monday a week has begun, and so has a challenge.
  await wakeAt('2026-03-09T08:00:00Z', phone);
  await level.getByText('Resets in 6 days').waitFor();
  const monday = await readStanding(page, colleague.page);
  assert.ok(monday.points < after.points, `${monday.points} points on Monday`);
  await deliver(page, 'tavlinlabs://challenges');
  await choose(page, 'A calm week');
  await onScreen(page, 'Today').waitFor();
  assert.deepEqual([...errors, ...colleague.errors], []);
});
