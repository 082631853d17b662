// The hot computations of the challenges, for a member with 2,000 activity logs and 200 challenges on
// the home carousel. Jest runs this file, since the model needs the phone's facilities.
import { store } from '@/app/store';
import type { AppState } from '@/core/state';
import { actionTypes, selectors } from '@/challenges/model';
import { reducer } from '@/challenges/model/reducer';
import type { ActivityLogEntry, Challenge } from '@/challenges/model';

const CHALLENGES = 200;
const LOGS = 2000;
/**
 * Logs go round the units by id, so 2,000 logs give each unit 20, and a challenge that counts two
 * units starts with 40.
 */
const UNITS = 100;
const DAYS = 120;
/**
 * Nothing is throttled here: the measured median is multiplied by this when the table is printed.
 */
const SLOW_DOWN = 4;
const RUNS = 15;

const count = <T>(length: number, create: (index: number) => T): T[] =>
  Array.from({ length }, (_, index) => create(index));
/**
 * The Swedish locale writes dates as YYYY-MM-DD, in the local time zone; `day(-1)` is the date 24
 * hours ago.
 */
const day = (offset: number): string =>
  new Date(Date.now() + offset * 24 * 60 * 60 * 1000).toLocaleDateString('sv');

/**
 * Log 250 falls 250 % 120 = 10 days back, on unit 50 and in category 2. The measured runs pass
 * today's date instead.
 */
const createLog = (activityLogId: number, date = day(-(activityLogId % DAYS))) => {
  const unit = activityLogId % UNITS;
  return {
    activityLogId,
    date,
    quantity: 10,
    points: 25,
    pointsPerUnit: 2.5,
    unit: 'minutes',
    activityUnitId: unit,
    activityId: unit,
    activityName: `Activity ${unit}`,
    categoryId: unit % 3,
    categoryName: 'Move',
    inputDevice: 'web',
  };
};

/** A fresh record, as it comes off the wire: it counts two units. */
function createChallenge(challengeId: number, logs: ActivityLogEntry[]): Challenge {
  // The second unit wraps round: challenge 199 counts units 99 and 0.
  const units = [challengeId % UNITS, (challengeId + 1) % UNITS];
  // Starts lie 0 to 59 days back and the deadline 90 days after the start, so even challenge 59
  // has 31 days left.
  const start = -(challengeId % 60);
  const own = logs.filter((log) => units.includes(Number(log.activityUnitId)));
  // The copy shares no object with `logs` or with an earlier record, so a reload can't be
  // recognised as unchanged by identity alone.
  return structuredClone({
    challengeId,
    challengeName: `Challenge ${challengeId}`,
    challengeType: challengeId % 2 ? 'goal' : 'competition',
    challengeEntityType: 'user',
    isSolo: challengeId % 50 ? 0 : 1,
    adminChallengeId: null,
    isMember: 1,
    isDismissed: 0,
    isEnded: 0,
    isCompleted: 0,
    startDate: day(start),
    challengeDeadline: day(start + 90),
    frequency: 'weekly',
    userActivityLogs: own,
    latest_activity_log_id: LOGS,
    eligibleActivities: units.map((unit) => ({ type: 'unit', name: `Activity ${unit}` })),
    activityUnitDetails: units.map((unit) => ({
      unit_id: String(unit),
      unit_type: 'activity_unit',
      show_in_tracker: '1',
      points: '2.5',
      activity_id: unit,
    })),
    progress: {
      overallUserValue: own.length,
      overallPointsTargetValue: 500,
      currentPeriodValue: 40,
      periods: count(13, (index) => ({
        index,
        goal: 500,
        value: 40,
        startDate: day(start + index * 7),
        endDate: day(start + index * 7 + 6),
      })),
    },
  } satisfies Challenge);
}

/**
 * `ids` carries the order: integer-like keys of `items` are enumerated in ascending order,
 * whatever the order of `records`.
 */
const byId = <T, K extends keyof T>(records: T[], id: K) => ({
  items: Object.fromEntries(records.map((record) => [record[id], record])),
  ids: records.map((record) => record[id]),
});

const LISTS = [
  selectors.getMyIsMemberChallengesFiltered,
  selectors.getFeaturedChallengesNotHidden,
  selectors.isAllowedToSetGoal,
  selectors.getCompletedNotDismissedGoals,
  selectors.isLoadingChallenges,
  selectors.isUpdatingAfterTracking,
];
const ONE_CARD = [
  selectors.getChallenge,
  selectors.isRestartGoal,
  selectors.getChallengeLeaderboard,
  selectors.getHeaderIcon,
  selectors.getRemainingInfo,
  selectors.getActivitiesToDisplay,
  selectors.getConnectedDeviceName,
  selectors.isTrackByDevice,
  selectors.isTeamSizeIncorrect,
  selectors.getCompetitionScore,
  selectors.getChallengeParticipants,
  selectors.getChallengeMembersCount,
  selectors.getUnitsForActivityCategory,
  selectors.isTracking,
  selectors.isJoiningChallenge,
  selectors.isDismissing,
  (state: AppState, id: number) =>
    selectors.getChallengeProgressByUserActivityLogs(state, id, true),
];

function readCarousel(state: AppState): void {
  LISTS.forEach((select) => select(state));
  for (const id of selectors.getChallengesIds(state))
    ONE_CARD.forEach((select) => select(state, id));
}

test('measures', () => {
  let logs = count(LOGS, (index) => createLog(index + 1));
  const units = count(UNITS, (unitId) => ({ unitId, activityUnitId: unitId, visible: 1 }));
  let state = store.getState() as AppState;
  // Runs the reducer directly and swaps only the challenges slice. The store gives the initial
  // state but gets no dispatch from here, so middleware and subscribers are not in the times.
  const send = (type: string, payload: unknown) => {
    state = { ...state, challenges: reducer(state.challenges, { type, payload }) };
  };
  const loadLogs = () => send(actionTypes.GET_ACTIVITY_LOGS.SUCCESS, byId(logs, 'activityLogId'));
  // `count` stays at 200 even when only a few records are sent, as in the runs below.
  const loadChallenges = (challenges: Challenge[]) =>
    send(actionTypes.GET_CHALLENGES.SUCCESS, {
      ...byId(challenges, 'challengeId'),
      count: CHALLENGES,
      type: 'uncompletedCarousel',
    });
  send(actionTypes.GET_ACTIVITY_UNITS.SUCCESS, {
    ...byId([], 'id' as never),
    activities: {},
    activityUnits: byId(units, 'unitId').items,
  });
  loadLogs();
  loadChallenges(count(CHALLENGES, (id) => createChallenge(id, logs)));

  const times: Record<string, number[]> = {};
  const measure = (name: string, work: () => void) => {
    // Nanoseconds as a bigint; the difference is converted to milliseconds, so 2,500,000 becomes
    // 2.5.
    const begun = process.hrtime.bigint();
    work();
    (times[name] ??= []).push(Number(process.hrtime.bigint() - begun) / 1e6);
  };
  const calendar = (id: number) => {
    selectors.getChallengeProgress(state, id);
    selectors.getActivityLogsForChallengeByWeek(state, id);
  };
  measure('first look at the carousel', () => readCarousel(state));
  for (let run = 0; run < RUNS; run += 1) {
    const log = createLog(LOGS + run + 1, day(0));
    logs = [log, ...logs];
    // A log on unit 1 touches challenges 0, 1, 100 and 101; each new log touches four in this way.
    const touched = count(CHALLENGES, (id) => id).filter(
      (id) => id % UNITS === log.activityUnitId || (id + 1) % UNITS === log.activityUnitId,
    );
    // Made outside `measure`, so the next time leaves out the building of the records.
    const reloaded = touched.map((id) => createChallenge(id, logs));
    measure('state after one tracking', () => {
      loadLogs();
      loadChallenges(reloaded);
    });
    measure('carousel after one tracking', () => readCarousel(state));
    // A new root object with the same slices, as after an action of another part of the app.
    measure('carousel after any other action', () => readCarousel({ ...state }));
    measure('progress and history of one challenge', () => calendar(touched[0]!));
    const before = state.challenges;
    measure('reload that brings nothing new', () => {
      loadLogs();
      loadChallenges(touched.map((id) => createChallenge(id, logs)));
    });
    // Records that are equal in value must leave the very same slice object; a reducer that
    // rebuilds it fails the test here.
    expect(state.challenges).toBe(before);
  }

  const table = Object.entries(times).map(([name, all]) => {
    // With 15 times this is index 7, the middle one; the first look has a single time, at index 0.
    const median = [...all].sort((a, b) => a - b)[Math.floor(all.length / 2)]!;
    return `${name.padEnd(40)}${(median * SLOW_DOWN).toFixed(1).padStart(8)} ms`;
  });
  // Jest adds the calling place to console.log output, which would clutter the table.
  process.stdout.write(`\nChallenges at 1/${SLOW_DOWN} speed\n${table.join('\n')}\n`);
});
