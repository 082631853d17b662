/*
 * Checks how activity logs are grouped into weeks, how points are rounded, and how a tracking
 * batch is built and sent. The date tests fix the clock first, because the grouping stops at
 * today, and some switch the language, because it decides on which day a week begins. The batch
 * tests feed each patch of updateActivityData into the next call, then send the result through
 * submitActivities with fake delete and track callbacks that write down their order.
 */
import { setDateLocale } from '@/i18n';

import type { ActivityToTrack } from '../../types';

import * as activities from '.';

/**
 * A date and time without an offset is read as local time, so "today" is the same day in whatever
 * time zone the tests run.
 */
const at = (text: string) => jest.useFakeTimers({ now: new Date(text) });
// The clock and the date language are shared by all tests here, so both are put back after each
// one.
afterEach(() => {
  jest.useRealTimers();
  setDateLocale('en-CA');
});

/**
 * Without an activityLogId the entry is a new one; with it, an edit of that log. The unitPoints
 * are text on purpose, as the points have to be parsed.
 */
const walk = (date: string, quantity: number, activityLogId?: number): ActivityToTrack => ({
  ...{ activityId: 3, activityUnitId: 7, activityName: 'Walking', unitPoints: '2.5' },
  ...{ date, quantity, activityLogId },
});

describe('a history', () => {
  const logs = [
    { date: '2024-12-31', points: 5, quantity: 1 },
    { date: '2025-01-02', points: 7, quantity: 2 },
    { date: '2023-12-31', points: 9, quantity: 3 },
  ];

  // The start, 2024-12-25, is a Wednesday, so its week is cut to Dec 25-29. The newest week keeps
  // its full label although today is Thursday, and sums 5 + 7 = 12 points.
  test('has its weeks newest first, from Monday to Sunday, years apart', () => {
    at('2025-01-02T00:10');
    const weeks = activities.groupActivityLogsByWeek(logs, '2024-12-25', true);
    expect(weeks.map(({ period, pointsPerWeek }) => [period, pointsPerWeek])).toEqual([
      ['Dec 30 - Jan 5', 12],
      ['Dec 25-29', 0],
      // A log from before the start.
      ['Dec 25-31', 9],
    ]);
    // Days stop at today, January 2. The two days without a log still count one record each, which
    // holds the date alone.
    expect(weeks[0]!.logs.map(({ date, logs }) => [date, logs.length])).toEqual([
      ['2025-01-02', 1],
      ['2025-01-01', 1],
      ['2024-12-31', 1],
      ['2024-12-30', 1],
    ]);
    // From this start to today there are 53 calendar weeks, yet without logs only 13 come back.
    expect(activities.groupActivityLogsByWeek([], '2024-01-01', true)).toHaveLength(13);
  });

  test.each([
    ['the current one up to today', '2024-12-30', '2025-01-05', 'Dec 30 - Jan 2', 4, 12],
    ['a past one whole', '2024-12-23', '2024-12-29', 'Dec 23-29', 7, 0],
    ['none of one to come', '2025-01-06', '2025-01-12', undefined, undefined, undefined],
  ])('has its periods: %s', (_name, start, end, period, days, points) => {
    at('2025-01-02T23:50');
    const [group] = activities.groupActivityLogsByWeekPeriod(logs, start, end);
    // A week to come yields no group at all, so the optional chaining turns that row into three
    // undefined values.
    expect([group?.period, group?.logs.length, group?.pointsPerWeek]).toEqual([
      ...[period, days, points],
    ]);
  });

  test('begins its calendar weeks as the language does', () => {
    at('2024-03-10T12:00');
    // The dates run newest first, so the last one is the first day of the week. It is a function
    // because the result has to be read again after the language changes.
    const firstDay = () => activities.datesInWeek('2024-03-10').at(-1);
    expect(firstDay()).toBe('2024-03-10');
    setDateLocale('fr-FR');
    expect(firstDay()).toBe('2024-03-04');
    expect(activities.calendarLocaleConfig('fr-FR').dayNamesShort[1]).toBe('Lun');
    // Still in French: the week is March 4 to 10, and the start cuts off what lies before March 9.
    expect(activities.arrayOfDatesInPeriod('2024-03-10', '2024-03-09', true)).toEqual([
      '2024-03-10',
      '2024-03-09',
    ]);
  });
});

// 3 × 2.5 = 7.5 is rounded to 8; the removed entry takes off 4 × 1, which leaves 4.
test('points of a batch are rounded entry by entry', () => {
  expect(activities.getTotalPointsEarned([walk('2024-03-04', 3)])).toBe(8);
  const removed = { points: 4, quantity: 1 };
  expect(activities.getTotalPointsEarned([walk('2024-03-04', 3)], [removed])).toBe(4);
});

describe('the tracking batch', () => {
  const [monday, tuesday] = ['2024-03-04', '2024-03-05'];
  const tracked = [walk(monday, 10, 1), walk(monday, 20, 2), walk(tuesday, 30, 3)];

  type Lists = [pending: ActivityToTrack[], changed: ActivityToTrack[]];
  /** Adds or edits entries one after the other, as a screen does. */
  const edit = (...entries: ActivityToTrack[]): Lists =>
    entries.reduce<Lists>(
      ([pending, changed], entry) => {
        // The patch has changedActivities only when the entry edits a tracked log, so otherwise
        // the earlier list is carried on.
        const patch = activities.updateActivityData(entry, tracked, pending, changed, []);
        return [patch.pendingActivities, patch.changedActivities ?? changed];
      },
      [[], []],
    );
  const quantities = (lists: Lists) => lists.map((list) => list.map(({ quantity }) => quantity));

  // Each row gives the entries in the order they are made, then the expected quantities of the
  // pending and the changed list, newest first.
  test.each<[string, ActivityToTrack[], number[], number[]]>([
    ['days stay apart', [walk('2024-03-07', 1), walk('2024-03-08', 2)], [2, 1], []],
    ['the same day is edited', [walk('2024-03-07', 1), walk('2024-03-07', 2)], [2], []],
    [
      'units of one activity stay apart',
      [walk('2024-03-07', 1), { ...walk('2024-03-07', 2), activityUnitId: 8 }],
      [2, 1],
      [],
    ],
    ['logs of one day stay apart', [walk(monday, 11, 1), walk(monday, 21, 2)], [21, 11], [21, 11]],
    [
      'a new entry leaves an edited log alone',
      [walk(monday, 11, 1), walk(monday, 5)],
      [5, 11],
      [11],
    ],
    ['a log is edited twice', [walk(monday, 11, 1), walk(monday, 12, 1)], [12], [12]],
  ])('%s', (_name, entries, pending, changed) => {
    expect(quantities(edit(...entries))).toEqual([pending, changed]);
  });

  test('an activity that was added can no longer be chosen for the day', () => {
    const units = [{ activityId: 3 }, { activityId: 4 }];
    const patch = activities.updateActivityData(walk(monday, 1), [], [], [], [], units);
    expect(patch.activities).toEqual([{ activityId: 4 }]);
  });

  test.each([
    ['are deleted once the new ones are stored', true, ['track', 'delete 3', 'delete 1 quietly']],
    ['stay when the new ones were refused', false, ['track', 'delete 3']],
  ])('old versions %s', async (_name, isStored, expected) => {
    const steps: string[] = [];
    const [pending, changed] = edit(walk(monday, 11, 1));
    await activities.submitActivities(
      'calendar',
      pending,
      changed,
      [tracked[2]!],
      'me',
      false,
      false,
      async (_key, ids, withToast = true) => {
        // Awaiting the ids puts off the note of a deletion, so 'track' comes first in the steps
        // although the deletion of log 3 is asked for before it. A refused batch resolves to no
        // ids and leaves no step.
        const [id] = await ids;
        if (id) steps.push(`delete ${id}${withToast ? '' : ' quietly'}`);
      },
      async () => {
        steps.push('track');
        return isStored;
      },
    );
    // submitActivities waits for the storing, not for the delete callbacks; this lets their
    // promises settle before the steps are compared.
    await new Promise(setImmediate);
    expect(steps).toEqual(expected);
  });
});
