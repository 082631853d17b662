/*
 * Checks the selectors through their common index, on states made from a real store's first state
 * with the challenges replaced. The builders give records with defaults that suit most cases, and
 * each test overrides the fields it is about. The clock stands still at noon on Sunday 10 March
 * 2024, which the expected days, weeks and remaining times rest on. The last test calls nearly
 * every exported function with an id that no record has.
 */
import { createStore } from '@/app/store';
import type { CurrentUser } from '@/core/types';
import type { AppState } from '@/core/state';
import { i18n } from '@/i18n';

import { initialState } from '../reducer';
import type { ActivitiesState, Challenge, ChallengesState } from '../types';

import * as selectors from '.';

/**
 * A text without a zone is read as local time, so the day is the same wherever the tests run.
 */
const at = (text: string) => jest.useFakeTimers({ now: new Date(text) });
// This Sunday closes the week that began on Monday 4 March.
beforeEach(() => at('2024-03-10T12:00'));
// The language is shared by the tests, so the one that switches to French must not leave it to the
// next.
afterEach(() => {
  jest.useRealTimers();
  i18n.changeLanguage('en-CA');
});

/**
 * Made once for all tests, so the builders below copy it and never write to it.
 */
const root = createStore().getState() as AppState;
const byId = <T extends object>(records: T[], id: keyof T) =>
  Object.fromEntries(records.map((record) => [String(record[id]), record]));

/**
 * By default a weekly solo goal of the member that runs around the fixed day. `fields` is spread
 * last, so it can override any default.
 */
const challenge = (challengeId: number, fields: Partial<Challenge> = {}): Challenge => ({
  challengeId,
  challengeName: `Challenge ${challengeId}`,
  challengeType: 'goal',
  challengeEntityType: 'user',
  frequency: 'weekly',
  ...{ isSolo: 1, isMember: 1, isDismissed: 0, isEnded: 0, isCompleted: 0, adminChallengeId: null },
  ...{ startDate: '2024-03-01', challengeDeadline: '2024-03-31' },
  ...fields,
});

/** A state with these challenges on the carousel. */
const stateOf = (challenges: Challenge[], fields: Partial<ChallengesState> = {}): AppState => ({
  ...root,
  challenges: {
    ...initialState,
    items: byId(challenges, 'challengeId'),
    uncompletedCarousel: {
      ids: challenges.map((one) => one.challengeId),
      count: challenges.length,
    },
    ...fields,
  },
});
/**
 * Copies each level on the way down to the user, which leaves the shared `root` untouched.
 */
const withUser = (state: AppState, user: CurrentUser): AppState => ({
  ...state,
  core: { ...state.core, general: { ...state.core.general, current_user: user } },
});

const ids = (challenges: { challengeId?: number }[]) => challenges.map((one) => one.challengeId);

const unit = (activityId: number, unitId: number, visible: 0 | 1 = 1) => ({
  ...{ unitId, activityUnitId: unitId, activityId, activityName: `Activity ${activityId}` },
  ...{ unitName: 'minutes', unitPoints: 2, visible, activityCategory: 'Move' },
  activityCategorySlug: 'move',
});
const activity = (activityId: number, activityUnits: number[], visible: 0 | 1 = 1) => ({
  ...{ activityId, activityName: `Activity ${activityId}`, activityUnits, visible },
  activityCategorySlug: 'move',
});
/**
 * Activity 4 stands before 3 on purpose for the tests: units are expected in this order, 9 before
 * 7 and 8.
 */
const category = {
  ...{ activityCategoryId: 1, activityCategorySlug: 'move', activityCategoryDisplayName: 'Move' },
  activities: [4, 3],
};
/**
 * The numbers agree with each other: a quantity of 10 at 2 points a unit makes 20 points.
 */
const log = (activityLogId: number, date: string, fields: object = {}) => ({
  ...{ activityLogId, date, quantity: 10, points: 20, pointsPerUnit: 2, unit: 'minutes' },
  ...{ activityUnitId: 7, activityId: 3, activityName: 'Activity 3', categoryId: 1 },
  ...{ categoryName: 'Move', inputDevice: 'web' },
  ...fields,
});
/**
 * Activity 3 with the units 7 and 8 is visible, activity 4 with unit 9 is hidden. The ids of the
 * logs keep the order in which they are given.
 */
const activitiesOf = (logs: ReturnType<typeof log>[] = []): ActivitiesState => ({
  categories: { 1: category },
  categoryIds: [1],
  activities: byId([activity(3, [7, 8]), activity(4, [9], 0)], 'activityId'),
  activityUnits: byId([unit(3, 7), unit(3, 8), unit(4, 9, 0)], 'unitId'),
  logs: {
    ...initialState.activities.logs,
    items: byId(logs, 'activityLogId'),
    ids: logs.map(({ activityLogId }) => activityLogId),
  },
});

describe('what is remembered', () => {
  const grid = (state: AppState, id: number) =>
    selectors.getChallengeProgressByUserActivityLogs(state, id, true);

  test('one changed challenge leaves the answers of the others alone', () => {
    const [first, second] = [challenge(1, { challengeIconURL: 'a.png' }), challenge(2)];
    const before = stateOf([first, second]);
    // A new object with a new log but the same icon, while the second challenge stays the very
    // same object in both states.
    const reloaded = { ...first, userActivityLogs: [log(1, '2024-03-10')] };
    const after = stateOf([reloaded, second]);
    const [grids, icon] = [
      [1, 2].map((id) => grid(before, id)),
      selectors.getHeaderIcon(before, 1),
    ];
    expect(grid(after, 2)).toBe(grids[1]);
    expect(grid(after, 1)).not.toBe(grids[0]);
    // `toBe` asks for the same answer and not just an equal one, since a new object would make its
    // readers work again.
    expect(selectors.getHeaderIcon(after, 1)).toBe(icon);
    expect(selectors.getMyIsMemberChallengesFiltered(after)[0]).toBe(reloaded);
  });

  test('an answer that depends on the day or the language follows them', () => {
    const state = stateOf([challenge(1, { challengeDeadline: '2024-03-13' })]);
    const read = () => [
      selectors.getRemainingInfo(state, 1).title,
      grid(state, 1).dailyProgress.findIndex(({ today }) => today),
    ];
    // From the 10th to the deadline on the 13th there are three days, and Sunday has place 6 in a
    // week that starts on Monday.
    expect(read()).toEqual(['3 days', 6]);
    // At the very stroke getCountedDay still gives the 10th. This reading leaves an answer behind
    // for that moment, and a millisecond later, when the counted day is the 11th, it must not be
    // served again.
    jest.setSystemTime(new Date('2024-03-11T00:00:00.000'));
    read();
    jest.setSystemTime(new Date('2024-03-11T00:00:00.001'));
    expect(read()).toEqual(['2 days', 0]);
    // The time stands still here, so only the language can bring the new title.
    i18n.changeLanguage('fr-CA');
    expect(read()).toEqual(['2 jours', 0]);
  });

  test('many cards keep their answers side by side', () => {
    // Stays below the 1000 answers after which `remember` starts a new map, so each second reading
    // finds the first one's answer.
    const all = Array.from({ length: 900 }, (_, id) => challenge(id));
    const state = stateOf(all);
    const answers = all.map(({ challengeId }) => selectors.getHeaderIcon(state, challengeId));
    all.forEach(({ challengeId }, index) =>
      expect(selectors.getHeaderIcon(state, challengeId)).toBe(answers[index]),
    );
  });
});

test('a goal name finds the goal that the programme recommends, after any challenge', () => {
  const goal = { goalName: 'Walk', recommendedGoalsId: 1 };
  const starter = { goalName: 'Swim', recommendedGoalsId: 2 };
  const goals = { recommendedGoals: [goal], starterGoals: [starter] };
  const state = stateOf([], goals);
  expect(['Walk', 'Swim', 'Run'].map((name) => selectors.getChallenge(state, name))).toEqual([
    ...[goal, starter, undefined],
  ]);
  // A stored challenge under the same key goes before the recommended goal of that name.
  const stored = stateOf([], { ...goals, items: { Walk: challenge(1) } });
  expect(selectors.getChallenge(stored, 'Walk')!.challengeId).toBe(1);
});

test('the carousel: whose it is, what shows and whether it waits for its first load', () => {
  const state = stateOf(
    [
      challenge(1),
      challenge(2, { isDismissed: 1 }),
      challenge(3, { restartGoalTs: 1, startDate: '2024-03-11' }),
      challenge(4, { isMember: 0, isSolo: 0, invitation: { invitedBy: [{ userId: 8 }] } }),
      challenge(5, { isMember: 0, isSolo: 0 }),
    ],
    { featuredChallenges: { ids: [5, 99] } },
  );
  // Challenge 2 is dismissed, 3 starts tomorrow, and the member hasn't joined 4 and 5.
  expect(ids(selectors.getMyIsMemberChallengesFiltered(state))).toEqual([1]);
  // The goal to come and the invitation count here, but not challenge 5, to which nobody invited
  // the member.
  expect(ids(selectors.getMyOrInvitedChallenges(state))).toEqual([1, 3, 4]);
  expect(ids(selectors.getExploreChallenges(state))).toEqual([4, 5]);
  // No record has the id 99, so it is passed over and leaves no gap in the list.
  expect(ids(selectors.getFeaturedChallengesNotHidden(state))).toEqual([5]);
  expect([4, 5].map((id) => selectors.getChallengeInvitersIds(state, id))).toEqual([[8], []]);
  expect(selectors.isCarouselUnfilled(state)).toBe(false);
  // stateOf gives a count of 0, which tells a carousel that was loaded and is empty from one that
  // has no count yet.
  expect(selectors.isCarouselUnfilled(stateOf([]))).toBe(false);
  expect(selectors.isCarouselUnfilled(stateOf([], { uncompletedCarousel: { ids: [] } }))).toBe(
    true,
  );
});

test('a goal that was set in another language is not offered again', () => {
  const goals = [
    { goalName: 'Marcher', recommendedGoalsId: 5, categorySlug: 'move' },
    { goalName: 'Courir', recommendedGoalsId: 6, categorySlug: 'move' },
  ];
  // The name no longer matches "Marcher", so only the id can join the two, and it is text here but
  // a number in the goal.
  const fields = { challengeName: 'Walk', recommendedGoalsId: '5' };
  const detail = { unit_id: 1, unit_type: 'activity_category', activityCategory: 'Move' } as const;
  const state = stateOf([challenge(1, { ...fields, activityUnitDetails: [detail] })], {
    recommendedGoals: goals,
    activities: activitiesOf(),
  });
  // Takes the first field of each entry, which is the id for a challenge and the name for a goal;
  // this rests on the order in which the records above are written.
  const offered = selectors.getGoalsByCategory(state, 'move').map((one) => Object.values(one)[0]);
  expect(offered).toEqual([1, 'Courir']);
  expect(
    goals.map(({ goalName }) => selectors.getSetRecommendedChallengeIdByName(state, goalName)),
  ).toEqual([1, undefined]);
});

test('a completed goal keeps its place until it is dismissed', () => {
  // Two running goals, and a completed one in a carousel of its own.
  const withCompleted = (fields: Partial<Challenge>) => {
    const completed = challenge(9, { isCompleted: 1, ...fields });
    const state = stateOf([challenge(1), challenge(2)]);
    return {
      ...state,
      challenges: {
        ...state.challenges,
        items: { ...state.challenges.items, 9: completed },
        completedCarousel: { ids: [9], count: 1 },
      },
    };
  };
  const isAllowed = (fields: Partial<Challenge>) =>
    selectors.isAllowedToSetGoal(withCompleted(fields));
  // The completed goal takes up the last free place; once it is dismissed, the two running goals
  // leave room for another.
  expect(isAllowed({})).toBe(false);
  expect(isAllowed({ isDismissed: 1 })).toBe(true);
  // A restarting goal that is completed still holds its place, until it has ended as well.
  expect(isAllowed({ restartGoalTs: 1 })).toBe(false);
  expect(isAllowed({ restartGoalTs: 1, isEnded: 1 })).toBe(true);
});

test('without bonus challenges the goals of the programme are shown, the running ones first', () => {
  // The `adminChallengeId` makes it a goal of the programme; challenge 4 below has none and so
  // isn't shown.
  const ofProgram = (id: number, challengeDeadline: string, startDate = '2024-03-01') =>
    challenge(id, { adminChallengeId: 1, challengeDeadline, startDate });
  const late = ofProgram(1, '2024-06-01');
  const soon = ofProgram(2, '2024-04-01');
  const toCome = { ...ofProgram(3, '2024-03-20', '2024-03-15'), isCompleted: 1 as const };
  const show = (challenges: Challenge[], limit?: number) =>
    ids(selectors.getBonusChallengesToDisplay(stateOf(challenges), limit));
  // The running ones go by deadline, April before June. Number 3 comes last although its deadline
  // is the nearest, as it starts only on the 15th.
  expect(show([late, toCome, soon, challenge(4)])).toEqual([2, 1, 3]);
  // The limit cuts after the sort: 5 comes last in the input, but its deadline in May puts it
  // before 1.
  expect(show([late, soon, ofProgram(5, '2024-05-01')], 2)).toEqual([2, 5]);
});

test('the units of a challenge follow its details', () => {
  // Ids are text here, while the units have numbers. No unit has the id 99, so that detail must
  // add nothing.
  const details = (fields: object) =>
    challenge(1, {
      activityUnitDetails: [
        { unit_id: '1', unit_type: 'activity_category', activityCategory: 'Move', ...fields },
        { unit_id: '99', unit_type: 'activity_unit' },
      ],
    });
  const units = (one: Challenge, read: typeof selectors.getUnitsForActivityCategory) =>
    read(stateOf([one], { activities: activitiesOf() }), 1).map(({ unitId }) => unitId);
  expect(units(details({}), selectors.getUnitsForActivityCategory)).toEqual([7, 8]);
  // The hidden unit 9 is counted too, and comes first because the category names activity 4 first.
  expect(units(details({}), selectors.getUnitsForActivityCategoryAll)).toEqual([9, 7, 8]);
  // With "0" the units are no longer offered for tracking, but the selector for all units still
  // finds the visible ones.
  const byDevice = details({ show_in_tracker: '0' });
  expect(units(byDevice, selectors.getUnitsForActivityCategory)).toEqual([]);
  expect(units(byDevice, selectors.getAllUnitsForActivityCategory)).toEqual([7, 8]);
  expect(units(challenge(1), selectors.getUnitsForActivityCategoryAll)).toEqual([]);
});

test('a tracking touches the challenges that count its unit on its day', () => {
  const detail = (unit_id: number, unit_type: 'activity_unit' | 'activity_category') => ({
    activityUnitDetails: [{ unit_id: String(unit_id), unit_type }],
  });
  // Challenge 1 counts the whole category, so each of its units; 2 ended yesterday, and 4 isn't
  // the member's.
  const state = stateOf(
    [
      challenge(1, detail(1, 'activity_category')),
      challenge(2, { ...detail(7, 'activity_unit'), challengeDeadline: '2024-03-09' }),
      challenge(3, detail(8, 'activity_unit')),
      challenge(4, { ...detail(7, 'activity_unit'), isMember: 0 }),
    ],
    { activities: activitiesOf() },
  );
  const touched = (...entries: [number, string][]) =>
    selectors.getActiveChallengesForDate(
      state,
      entries.map(([activityUnitId, date]) => ({ activityUnitId, date })),
    );
  expect(touched([7, '2024-03-09'])).toEqual([1, 2]);
  // The same unit a day later is past the deadline of challenge 2.
  expect(touched([7, '2024-03-10'])).toEqual([1]);
  // Ids follow the order of the entries: unit 8 touches 1 and 3, then unit 7 adds 2, and 1 isn't
  // named twice.
  expect(touched([8, '2024-03-10'], [7, '2024-03-09'])).toEqual([1, 3, 2]);
});

test('logs of the last seven days, for tracking again', () => {
  // One log for each reason to be kept or dropped: 6 has a unit without a record but comes from a
  // device, 3 has the hidden unit 9, and 2 is a day too old.
  const logs = [
    log(6, '2024-03-10', {
      inputDevice: 'OpenAPI',
      activityId: 5,
      activityUnitId: 99,
      vendorId: 'v',
    }),
    log(5, '2024-03-09'),
    log(4, '2024-03-04'),
    log(3, '2024-03-04', { activityUnitId: 9, activityId: 4 }),
    log(2, '2024-03-03', { activityId: 6 }),
  ];
  const state = stateOf([], { activities: activitiesOf(logs) });
  const logIds = (found: { activityLogId: number }[]) => found.map((one) => one.activityLogId);
  // Seven days with today among them reach back to the 4th, so the log of the 3rd is out.
  expect(logIds(selectors.getActivityLogsForWeek(state))).toEqual([6, 5, 4, 3]);
  expect(logIds(selectors.getPreparedActivityLogsForWeekForAllUnits(state))).toEqual([6, 5, 4]);
  // Logs 5 and 4 track the same unit, so only the later one is offered again, and the device's log
  // is left out.
  expect(logIds(selectors.getPreparedRecentActivities(state))).toEqual([5]);
  expect(selectors.getDeviceMostRecentActivity(state, 'v')!.activityLogId).toBe(6);
  expect(selectors.getDeviceMostRecentActivity(state, 'other')).toBeNull();
});

test('the rounds of a restarting goal', () => {
  // `totalScore` is text with a fraction, and each round brings one log on its first day.
  const round = (index: number, startDate: string, endDate: string, id: number) => ({
    ...{ challengeId: 1, restartGoalPeriodIndex: index, startDate, endDate },
    ...{ totalPercentage: 100, totalScore: '12.1', challengeTarget: 5 },
    userActivityLogs: [log(id, startDate)],
  });
  // The third round is the running one; its dates and its log are on the challenge itself.
  const goal = challenge(1, {
    ...{
      restartGoalTs: 1,
      restartIndex: 3,
      startDate: '2024-03-04',
      challengeDeadline: '2024-03-10',
    },
    userActivityLogs: [log(3, '2024-03-05')],
    progress: {
      userPointsValue: 7,
      restartGoalPreviousPeriods: {
        1: round(1, '2024-02-19', '2024-02-25', 1),
        2: round(2, '2024-02-26', '2024-03-03', 2),
      },
    },
  });
  const state = withUser(stateOf([goal]), { customPoints: { unit: 'pts' } });
  const rounds = selectors.getRestartGoalPeriods(state, 1);
  expect(rounds.map((one) => one.restartGoalPeriodIndex)).toEqual([3, 2, 1]);
  expect(rounds[0]!.totalScore).toBe('7');
  // The score of 12.1 is shown rounded up.
  expect(selectors.getPointsForPeriod(state, 1, 2)).toBe('13 pts');
  // From 26 February to 3 March makes seven days, as 2024 has a 29 February.
  expect(selectors.getArrayOfDatesInPeriod(state, 1, 2)).toHaveLength(7);
  const { dailyProgress, index } = selectors.getChallengeProgressByUserActivityLogs(state, 1);
  const tracked = dailyProgress.filter(({ value }) => value).map(({ date }) => date);
  expect(tracked).toEqual(['2024-02-19', '2024-02-26', '2024-03-05']);
  // The grid begins on 19 February, and Monday 4 March is 14 days later.
  expect(index).toBe(14);
  const weeks = selectors.getActivityLogsForChallengeByWeek(state, 1);
  expect(weeks.map(({ period }) => period)).toEqual(['Mar 4-10', 'Feb 26 - Mar 3', 'Feb 19-25']);
});

test('the member’s own score stands apart from the team’s', () => {
  const competition = challenge(1, {
    ...{ challengeType: 'competition', isSolo: 0, challengeEntityType: 'group' },
    userEntity: { id: 9, entityType: 'group' },
    progress: { overallUserValue: 5000 },
  });
  // Number 12 is the member; the other two have left the team and stand here with the lower score
  // first.
  const challengers = [
    { id: '12', score: 1200, deleted: 0 as const },
    { id: '13', score: 3, deleted: 1 as const },
    { id: '14', score: 5, deleted: 1 as const },
  ];
  const user = { userId: 12, customPoints: { unit: 'pts' } };
  const loaded = withUser(
    stateOf([competition], { teams: { 9: { teamId: 9, challengers } } }),
    user,
  );
  // The member's own 1200 comes from the team's list, found although `userId` is a number and the
  // id there is text.
  expect(selectors.getCompetitionScore(loaded, 1)).toBe('1,200 pts');
  expect(selectors.getCompetitionTeamScore(loaded, 1)).toBe('5,000');
  expect(selectors.getTeamCurrentMembersWithoutCurrentUser(loaded, 9)).toEqual([]);
  // The order is by score, highest first, and a team id given as text works as well.
  expect(selectors.getTeamFormerMembers(loaded, '9').map(({ id }) => id)).toEqual(['14', '13']);
  // Without the team's list there is no row for the member, so the overall value is shown in its
  // place.
  expect(selectors.getCompetitionScore(withUser(stateOf([competition]), user), 1)).toBe(
    '5,000 pts',
  );
});

test('no reader fails on a record that is missing', () => {
  const state = stateOf([]);
  // The excluded functions don't fit a call with an id; getActiveChallengesForDate, for one, takes
  // a list of trackings.
  const readers = Object.entries(selectors).filter(
    ([name, read]) =>
      typeof read === 'function' &&
      !/^(prepareActivityLogs|reviseActivityUnitDetails|getActiveChallengesForDate)$/.test(name) &&
      !/^(getPreparedActivityLogsByDate|getChallengesByCarouselType)$/.test(name),
  );
  // Guards against a filter or an index that lets nearly nothing through, with which the loop
  // would pass without a check.
  expect(readers.length).toBeGreaterThan(150);
  for (const [, read] of readers) {
    const answer = (read as (...args: unknown[]) => unknown)(state, 404);
    // JSON writes a NaN number as null, so this finds the word inside texts, such as a formatted
    // score. For undefined, stringify gives no text, hence the fallback.
    expect(JSON.stringify(answer) ?? '').not.toMatch(/NaN/);
  }
});
