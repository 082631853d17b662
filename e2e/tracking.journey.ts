import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';

import type { Page } from 'playwright-core';

import { openPhone, openStage, setClock, type Stage } from './harness';
import { createMember, openRoute, readLogs, openScreen, signIn, topOf } from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const textOf = (day: Date): string => day.toLocaleDateString('en-CA');
const dayBefore = (days: number): string => textOf(new Date(Date.now() - days * 86400000));

async function openForm(page: Page, activity = 'Running (km)'): Promise<void> {
  await openScreen(page, 'trackActivityForm');
  await page.getByTestId('chooseActivity:id/search').fill(activity.split(' (')[0]!);
  await topOf(page.getByText(activity, { exact: true })).click();
  await page.getByTestId('chooseActivity:id/search').waitFor({ state: 'detached' });
}

/** Ticks a day; its field has the focus then. */
async function enter(page: Page, day: string, quantity: string): Promise<void> {
  const box = page.getByTestId(`checkbox/${day}`);
  if ((await box.getAttribute('aria-checked')) !== 'true') await box.click();
  else await page.getByTestId(`quantity/${day}`).click();
  await page.keyboard.type(quantity);
}

const done = (page: Page) => page.getByTestId('trackActivity:id/done').click();

/** The first of last month and the day after it. */
const monthStart = new Date();
monthStart.setMonth(monthStart.getMonth() - 1, 1);
const [first, second] = [textOf(monthStart), `${textOf(monthStart).slice(0, 8)}02`];

interface Way {
  name: string;
  prepare: (page: Page) => Promise<void>;
  send: (page: Page) => Promise<void>;
  logs: string[];
  close?: (page: Page) => Promise<void>;
}

const WAYS: Way[] = [
  {
    name: 'several of the last five days',
    async prepare(page: Page) {
      await openForm(page);
      await enter(page, dayBefore(0), '3');
      // A French keypad has no point.
      await enter(page, dayBefore(4), '2,5');
    },
    send: done,
    logs: [`${dayBefore(4)} Running 2.5`, `${dayBefore(0)} Running 3`],
  },
  {
    name: 'other days, through the calendar',
    async prepare(page: Page) {
      await openForm(page);
      await enter(page, dayBefore(0), '3');
      await page.getByTestId('trackActivity:id/pickDates').click();
      await page.getByTestId('datepicker:id/previous').click();
      for (const day of [first, second]) await page.getByTestId(`day/${day}`).click();
      await page.getByTestId('datepicker:id/ok').click();
      await enter(page, first, '4');
      await enter(page, second, '5');
    },
    send: done,
    logs: [`${first} Running 4`, `${second} Running 5`, `${dayBefore(0)} Running 3`],
  },
  {
    name: 'an unusually large entry, once it is confirmed',
    async prepare(page: Page) {
      await openForm(page);
      await enter(page, dayBefore(1), '150');
      await done(page);
      await page.getByTestId('overTracking:id/edit').click();
      assert.equal(await page.getByTestId(`quantity/${dayBefore(1)}`).inputValue(), '150');
    },
    async send(page: Page) {
      await done(page);
      await page.getByTestId('overTracking:id/confirm').click();
    },
    logs: [`${dayBefore(1)} Running 150`],
  },
  ...['5', '1500'].map((quantity) => ({
    name: `one activity today: ${quantity}`,
    async prepare(page: Page) {
      await page.getByTestId(`dateswiper:id/${dayBefore(0)}`).click();
      await page.getByTestId('activityTracking:id/quantity').fill(quantity);
    },
    async send(page: Page) {
      await page.getByTestId('activityTracking:id/track').click();
      if (quantity === '1500') await page.getByTestId('overTracking:id/confirm').click();
    },
    logs: [`${dayBefore(0)} Running ${quantity}`],
    /** The first tracking from a card is explained. */
    async close(page: Page) {
      await page.getByText('Next', { exact: true }).click();
      await page.getByText('Got it!', { exact: true }).click();
    },
  })),
];

describe('what a member tracks is stored once, whatever fails', { concurrency: 2 }, () => {
  for (const { name, prepare, send, logs: added, close } of WAYS) {
    test(name, async () => {
      const member = await createMember(stage);
      const running = { activity: 'Running', unit: 'km', quantity: 1 };
      const logs = [{ ...running, daysAgo: 2 }];
      await stage.control('POST', `members/${member.userId}/activity_logs`, { logs });
      // Its card offers today's tracking on the first tab.
      const counts = [{ ...running, quantity: 3000 }];
      const goal = { name: 'Run', isSolo: true, frequency: 'weekly', counts };
      await stage.control('POST', `members/${member.userId}/challenges`, goal);
      const before = await readLogs(stage, member);
      const after = [...before, ...added].sort();

      const { page, errors } = await openPhone(stage, { client: name });
      await signIn(page, member);
      await prepare(page);
      const fault = { client: name, path: 'activity_logs', method: 'POST', times: 1 };
      await stage.control('POST', 'faults', {
        ...fault,
        status: 403,
        body: { message: 'Refused' },
      });
      await send(page);
      await page.getByText('Refused').waitFor();
      assert.deepEqual(await readLogs(stage, member), before);

      // What was entered is still there, also when the member can't know that it has arrived.
      await stage.control('POST', 'faults', { ...fault, isCut: 'answer' });
      await send(page);
      await page.getByText('Something went wrong').waitFor();
      assert.deepEqual(await readLogs(stage, member), after);
      await send(page);
      await page.getByText('Keep up the good work!').waitFor();
      assert.deepEqual(await readLogs(stage, member), after);
      await close?.(page);
      await page.getByTestId('tab:id/more').click();
      assert.deepEqual(errors, []);
    });
  }
});

test('equal entries from two openings of the form are two, whatever became of the first', async () => {
  const member = await createMember(stage);
  const client = 'equal';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  const track = async (outcome: string) => {
    await openForm(page);
    await enter(page, dayBefore(0), '3');
    await done(page);
    await page.getByText(outcome).waitFor();
    await page.getByRole('alert').click();
  };
  const fault = { client, path: 'activity_logs', method: 'POST', isCut: 'answer', times: 1 };
  await stage.control('POST', 'faults', fault);
  await track('Something went wrong');
  await topOf(page.getByTestId('headerRight')).click();
  await page.getByText('Discard', { exact: true }).click();
  await page.getByTestId('trackActivity:id/done').waitFor({ state: 'detached' });
  for (let times = 2; times < 4; times += 1) {
    await track('Keep up the good work!');
    await page.getByTestId('trackActivity:id/done').waitFor({ state: 'detached' });
    const logs = Array.from({ length: times }, () => `${dayBefore(0)} Running 3`);
    assert.deepEqual(await readLogs(stage, member), logs);
  }
  assert.deepEqual(errors, []);
});

test('the form leaves with the choice of an activity, whichever way the member goes back', async () => {
  const { page, errors } = await openPhone(stage, { client: 'back' });
  await signIn(page);
  const search = page.getByTestId('chooseActivity:id/search');
  const ways = [() => topOf(page.getByTestId('headerRight')).click(), () => page.goBack()];
  for (const goBack of [...ways, ...ways]) {
    // The home tab's button would rest for a second after each press.
    await openRoute(page, 'trackActivityForm');
    await search.waitFor();
    await goBack();
    await search.waitFor({ state: 'detached' });
  }
  assert.deepEqual(errors, []);
});

test('a platform that is down leaves the form as it was, for another try', async () => {
  const member = await createMember(stage);
  const client = 'down';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  await openForm(page);
  await enter(page, dayBefore(0), '3');
  const body = { displayMessage: 'Back in an hour' };
  const fault = { client, path: 'activity_logs', method: 'POST', status: 500, body, times: 1 };
  await stage.control('POST', 'faults', fault);
  await done(page);
  await page.getByText('Back in an hour').waitFor();
  assert.deepEqual(await readLogs(stage, member), []);
  await done(page);
  await page.getByTestId('trackActivity:id/done').waitFor({ state: 'detached' });
  assert.deepEqual(await readLogs(stage, member), [`${dayBefore(0)} Running 3`]);
  assert.deepEqual(errors, []);
});

test('the last five days are those of the place where the member is', async () => {
  const days = (...numbers: number[]) => numbers.map((day) => `checkbox/2026-03-0${day}`);
  const cases = [
    ['late in the evening', '2026-03-05T04:40:00Z', days(4, 3, 2, 1)],
    ['after midnight', '2026-03-05T05:10:00Z', days(5, 4, 3, 2, 1)],
    ['at the end of a day of 23 hours', '2026-03-09T03:50:00Z', days(8, 7, 6, 5, 4)],
    ['at the beginning of the day after it', '2026-03-09T04:10:00Z', days(9, 8, 7, 6, 5)],
  ] as const;
  await setClock(cases[0][1]);
  const phone = await openPhone(stage, { timezoneId: 'America/New_York' });
  const { page } = phone;
  await signIn(page);
  for (const [name, time, expected] of cases) {
    await setClock(time, phone);
    await openForm(page);
    const rows = page.locator('[data-testid^="checkbox/2026-03"]');
    await rows.first().waitFor();
    const shown = await rows.evaluateAll((all) =>
      all.map((row) => row.getAttribute('data-testid')),
    );
    assert.deepEqual(shown, expected, name);
    await topOf(page.getByTestId('headerRight')).click();
  }
});
