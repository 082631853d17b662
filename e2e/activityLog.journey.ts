/*
 * Follows activities from the calendar to the stage and into the log, comparing the screen with
 * the requests that the browser sent and with the logs that were stored. Changes made on several
 * days are gathered on the phone and go out with "Next", which the first test interrupts by losing
 * answers. The second reads a long list to its end, and the third repeats the entry at moments
 * when the member's date is easily mistaken. They share one stage, and the test that sets the
 * clock stands last.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import type { ActivityLogEntry } from '../src/challenges/model/types';

import { openPhone, openStage, setClock, type Stage } from './harness';
import {
  back,
  createMember,
  type Member,
  onScreen,
  openRoute,
  openScreen,
  readLogs,
  signIn,
  topOf,
  until,
} from './steps';

let stage: Stage;
before(async () => {
  stage = await openStage();
});
after(() => stage.close());

const track = ({ userId }: Member, logs: object[]) =>
  stage.control<ActivityLogEntry[]>('POST', `members/${userId}/activity_logs`, { logs });

/** Some days before today, where the member is. */
const dayBefore = (days: number, timeZone?: string): string =>
  new Date(Date.now() - days * 24 * 60 * 60 * 1000).toLocaleDateString('en-CA', { timeZone });

async function openCalendar(page: Page): Promise<void> {
  await openRoute(page, 'activityTrackingCalendar');
  await page.getByText('Track activity - ').first().waitFor();
}

const openDay = (page: Page, day: string) => page.getByTestId(`calendarDay:id/${day}`).click();

/**
 * Serves new and existing entries alike, since fill replaces the whole value: 30 becomes 45, not
 * 3045. Waiting for the field to go keeps the next step from touching the closing dialog.
 */
async function enter(page: Page, quantity: string): Promise<void> {
  const field = page.getByTestId('activityTracking:id/quantity');
  await field.fill(quantity);
  await page.getByTestId('activityTracking:id/track').click();
  await field.waitFor({ state: 'detached' });
}

async function add(page: Page, activity: string, quantity: string): Promise<void> {
  await page.getByTestId('activityTrackingList:id/add').click();
  await page.getByTestId('activitySearch:id/input').fill(activity);
  await page.getByTestId(`plusIcon:id/${activity}`).first().click();
  await enter(page, quantity);
}

const press = (page: Page, name: string) =>
  topOf(page.getByRole('button', { name, exact: true })).click();

/** A message covers the header's buttons until it is tapped. */
async function closeMessage(page: Page): Promise<void> {
  const message = page.getByRole('alert');
  await message.click();
  await message.waitFor({ state: 'detached' });
}

/** Swipes the row of a text to the left as far as its button, and presses that. */
async function swipeAway(page: Page, row: Locator): Promise<void> {
  // In a window 390 wide the drag goes from 310 to 190, and the press lands at 345, where the row
  // has made room for its button.
  const { width } = page.viewportSize()!;
  // A new row slides in first, and a new screen takes no touches for a moment.
  await row.click({ trial: true });
  const { x, y } = (await row.boundingBox())!;
  await page.mouse.move(width - 80, y + 5);
  await page.mouse.down();
  await page.mouse.move(width - 200, y + 5, { steps: 10 });
  await page.mouse.up();
  // The box is read anew at each try. A row that began at x 16 counts as open once it is left of
  // -44; pressing earlier could hit the row itself.
  await until('the row is open', async () => (await row.boundingBox())!.x < x - 60);
  await page.mouse.click(width - 45, y + 5);
}

test('the changes of several days go out together, and what failed is sent again alone', async () => {
  const member = await createMember(stage);
  await track(member, [
    { activity: 'Yoga', quantity: 30, daysAgo: 1 },
    { activity: 'Running', unit: 'min', quantity: 20, daysAgo: 2 },
  ]);
  const client = 'calendar';
  const { page, errors } = await openPhone(stage, { client });
  const sent: string[] = [];
  page.on('request', (request) => {
    // Reading the logs uses the same address, so GET is left out and the list holds the changes
    // alone, in the order of their sending.
    if (/activity_logs/.test(request.url()) && request.method() !== 'GET') {
      sent.push(request.method());
    }
  });
  await signIn(page, member);
  await openCalendar(page);

  // The first day back brings the explanation, once.
  await openDay(page, dayBefore(0));
  await add(page, 'Walking', '3000');
  await press(page, 'Done');
  await press(page, 'Got it!');

  await openDay(page, dayBefore(1));
  await topOf(page.getByText('Yoga (30 min)')).click();
  await enter(page, '45');
  await add(page, 'Pilates', '10');
  // Added and swiped away again before anything was sent, so it may leave neither a request nor a
  // log behind.
  await swipeAway(page, topOf(page.getByText('Pilates (10 min)')));
  await press(page, 'Done');

  await openDay(page, dayBefore(2));
  await topOf(page.getByText('Running (20 min)')).click();
  await page.getByTestId('activityTracking:id/remove').click();
  await page.getByText('No activities tracked for').waitFor();
  await closeMessage(page);
  await back(page);
  // Removing a stored log goes out at once, while the additions and the changed quantity still
  // wait for "Next".
  assert.deepEqual(sent, ['DELETE']);

  /** Sends the changes; the platform acts on them, but its answer gets lost. */
  const sendInVain = async (method: string) => {
    // One time only, so the next request of this method loses its answer and its repetition gets
    // through.
    const fault = { client, method, path: 'activity_logs', isCut: 'answer', times: 1 };
    await stage.control('POST', 'faults', fault);
    await press(page, 'Next');
    await closeMessage(page);
  };
  // What isn't sent yet stays in a list of its own, and what it replaces counts until it is gone.
  const pending = onScreen(page, 'Added (pending submission)');
  await sendInVain('POST');
  await pending.waitFor();
  await topOf(page.getByText('Yoga (30 min)')).waitFor();
  // This "Next" first repeats the POST, which now succeeds, and then loses the answer to the
  // DELETE of the old Yoga log.
  await sendInVain('DELETE');
  await pending.waitFor({ state: 'detached' });
  await press(page, 'Next');
  await openRoute(page, 'activityTrackingCalendar');
  await until('the last removal is sent', async () => sent.length > 4);

  // In order: the run's removal, the POST whose answer was lost, its repetition, the DELETE whose
  // answer was lost, its repetition. A third POST would mean that additions already confirmed were
  // sent again.
  assert.deepEqual(sent, ['DELETE', 'POST', 'POST', 'DELETE', 'DELETE']);
  // The first POST was acted on as well, yet each log may stand here only once, and the Yoga of 30
  // minutes must be gone.
  assert.deepEqual(await readLogs(stage, member), [
    `${dayBefore(1)} Yoga 45`,
    `${dayBefore(0)} Walking 3000`,
  ]);
  assert.deepEqual(errors, []);
});

test('the log shows every day to its end, though a page fails and a log is removed', async () => {
  const member = await createMember(stage);
  // Gives 230 logs, two for each of 115 days. Yoga has the even places: index 0 is today's, 2 is
  // yesterday's and 228, the last but one, is the oldest.
  const logs = Array.from({ length: 115 }, (_, daysAgo) => [
    { activity: 'Yoga', quantity: 30, daysAgo },
    { activity: 'Sleep', quantity: 7.5, daysAgo },
  ]).flat();
  const ids = (await track(member, logs)).map(({ activityLogId }) => activityLogId);
  const client = 'log';
  const { page, errors } = await openPhone(stage, { client });
  await signIn(page, member);
  const rowOf = (id: number) => page.getByTestId(`activityLogItem:id/${id}`);

  // It scrolls beside another screen, too.
  await openRoute(page, 'activityLogModal');
  await rowOf(ids[0]!).hover();
  await page.mouse.wheel(0, 3000);
  // The list drops rows far outside the window, so the first one leaving the page shows that the
  // wheel has scrolled it.
  await rowOf(ids[0]!).waitFor({ state: 'detached' });
  await page.getByTestId('activityModal/:back').click();
  await openScreen(page, 'activityLog');

  await rowOf(ids[2]!).getByText('30 min').waitFor();
  // Fails one request for a further page of the list; the loop below presses retry when it comes
  // upon the failure.
  await stage.control('POST', 'faults', { client, path: 'offset=', status: 503, times: 1 });
  await swipeAway(page, rowOf(ids[2]!));
  await page.getByText('I understand this cannot be undone').click();
  await press(page, 'Remove activity');
  await rowOf(ids[2]!).waitFor({ state: 'detached' });

  // Only some of the rows exist at a time, so their ids are collected while scrolling.
  const seen = new Set<number>();
  const rows = page.locator('[data-testid^="activityLogItem:id/"]');
  const retry = page.getByTestId('loadingFailed:id/retry');
  await page.mouse.move(200, 400);
  // Stops at the oldest Yoga log, or after 200 rounds, so a list that gets stuck ends in the
  // assertion below and not in an endless loop.
  for (let step = 0; step < 200 && !seen.has(ids.at(-2)!); step += 1) {
    const shown = await rows.evaluateAll((all) => all.map((row) => row.dataset.testid!));
    // "activityLogItem:id/57" is split at its slash, which leaves 57.
    shown.forEach((id) => seen.add(Number(id.split('/')[1])));
    if (await retry.isVisible()) await retry.click();
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(250);
  }
  // Naming the one id that was never seen checks both sides: no other log was skipped, and the
  // removed one didn't come back.
  assert.deepEqual(
    ids.filter((id) => !seen.has(id)),
    [ids[2]],
  );
  assert.deepEqual(errors, []);
});

test('a day is the day where the member is', async () => {
  // Each moment is a UTC time with the date it has for the member. 03:40 UTC on 5 March is 22:40
  // on the 4th in New York, and 05:10 is ten past midnight on the 5th. The last moment of each
  // place is 23:50 local time on the day its clocks change.
  const stays = {
    'America/New_York': [
      ['2026-03-05T03:40:00Z', '2026-03-04', 'late in the evening'],
      ['2026-03-05T05:10:00Z', '2026-03-05', 'after midnight'],
      ['2026-03-09T03:50:00Z', '2026-03-08', 'at the end of a day of 23 hours'],
    ],
    'Europe/Berlin': [['2026-10-25T22:50:00Z', '2026-10-25', 'at the end of a day of 25 hours']],
  } as const;
  for (const [timezoneId, moments] of Object.entries(stays)) {
    const [start] = moments[0];
    await setClock(start);
    const member = await createMember(stage);
    const phone = await openPhone(stage, { timezoneId });
    const { page } = phone;
    await signIn(page, member);
    for (const [time, today, name] of moments) {
      await setClock(time, phone);
      await openCalendar(page);
      // Minus one day counts forward, and the time zone makes it the member's tomorrow.
      const tomorrow = dayBefore(-1, timezoneId);
      const next = page.getByTestId(`calendarDay:id/${tomorrow}`);
      // Tomorrow may lie outside the days shown; where it has a tile, that must take no press.
      if (await next.count()) assert.ok(await next.isDisabled(), name);
      await openDay(page, today);
      await add(page, 'Yoga', '20');
      await press(page, 'Done');
      // The explanation comes once for a member, and each time zone has a new one, so only its
      // first moment has to close it.
      if (time === start) await press(page, 'Got it!');
      await press(page, 'Next');
      await closeMessage(page);
      await openScreen(page, 'activityLog');
      await topOf(page.getByText('Today', { exact: true })).waitFor();
      assert.equal((await readLogs(stage, member)).at(-1), `${today} Yoga 20`, name);
      await back(page);
    }
    await phone.context.close();
  }
});
