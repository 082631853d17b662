import { i18n, setDateLocale } from '@/i18n';

import type { Challenge } from '../types';

import * as rules from '.';

const at = (text: string) => jest.useFakeTimers({ now: new Date(text) });
afterEach(() => {
  jest.useRealTimers();
  i18n.changeLanguage('en-CA');
  setDateLocale('en-CA');
});

const challenge = (fields: Partial<Challenge> = {}): Partial<Challenge> => ({
  challengeType: 'goal',
  isSolo: 1,
  isMember: 1,
  isEnded: 0,
  isCompleted: 0,
  adminChallengeId: null,
  startDate: '2024-03-01',
  challengeDeadline: '2024-03-31',
  ...fields,
});
const log = (date: string, points: number, fields: object = {}) =>
  ({ activityLogId: 1, date, points, quantity: points, ...fields }) as never;

const QUESTIONS = [
  'isGoal',
  'isCompetition',
  'isTeamChallenge',
  'isCompanyGoal',
  'isProgramGoal',
  'isMember',
  'isInvite',
  'isFeaturedChallenge',
  'isUnstarted',
  'isUnstartedWeeklyGoal',
  'isInGracePeriod',
  'isCompletedNotInGracePeriod',
  'isPreviousNotWeeklyGoal',
  'isWeeklyGoalGracePeriodEnded',
  'isTeamSizeIncorrect',
  'isTrackByDevice',
  'hasMultipleActivitiesToTrack',
  'isRestartGoal',
] as const;

const device = { unit_id: 1, unit_type: 'activity_unit', show_in_tracker: '0' } as const;
const closed = (days_left: number, deadline_timestamp: number) => ({
  isEnded: 1 as const,
  track_deadline: { days_left, deadline_timestamp },
});

test.each<[string, Partial<Challenge>, string]>([
  ['a personal goal', {}, 'isGoal isMember'],
  ['a goal of the company', { isSolo: 0, challengeEntityType: 'region' }, 'isCompanyGoal isMember'],
  ['one of the programme', { isSolo: 0, adminChallengeId: 7 }, 'isProgramGoal isMember'],
  ['a text is no flag', { isMember: '0' as never }, 'isGoal isMember'],
  [
    'a featured competition',
    { challengeType: 'competition', isSolo: 0, isMember: 0, isFeatured: 1 },
    'isCompetition isInvite isFeaturedChallenge',
  ],
  [
    'a small team',
    {
      isSolo: 0,
      challengeEntityType: 'group',
      minTeamMembers: 3,
      userEntity: { id: 1, entityType: 'group', numberOfUsers: 2 },
    },
    'isTeamChallenge isMember isTeamSizeIncorrect',
  ],
  [
    'a round that starts tomorrow',
    { restartGoalTs: '1710000000', startDate: '2024-03-11' },
    'isGoal isMember isUnstarted isUnstartedWeeklyGoal isRestartGoal',
  ],
  ['a start today', { startDate: '2024-03-10' }, 'isGoal isMember'],
  ['days left to track', closed(2, 0), 'isGoal isMember isInGracePeriod'],
  [
    'an end without a word on tracking',
    { isEnded: 1 },
    'isGoal isMember isCompletedNotInGracePeriod isPreviousNotWeeklyGoal',
  ],
  [
    'a round closed for good',
    { ...closed(0, 1700000000), restartGoalTs: 1 },
    'isGoal isMember isCompletedNotInGracePeriod isWeeklyGoalGracePeriodEnded isRestartGoal',
  ],
  ['steps alone', { activityUnitDetails: [device] }, 'isGoal isMember isTrackByDevice'],
  [
    'a whole category',
    { activities: ['Move'], activityUnitDetails: [{ ...device, activityCategory: 'Move' }] },
    'isGoal isMember isTrackByDevice hasMultipleActivitiesToTrack',
  ],
  ['a restart day of none', { restartDay: 'none' }, 'isGoal isMember'],
])('what holds for %s', (_name, fields, expected) => {
  at('2024-03-10T12:00');
  const holds = QUESTIONS.filter((question) => rules[question](challenge(fields)));
  expect(holds.join(' ')).toBe(expected);
});

// The clocks change on 10 March and 3 November; the year ends.
describe.each([
  ['2024-03-09T00:30', '2024-03-07', '2024-03-08', '2024-03-09', '2024-03-10', '2024-03-11'],
  ['2024-03-10T23:59', '2024-03-08', '2024-03-09', '2024-03-10', '2024-03-11', '2024-03-12'],
  ['2024-11-03T00:01', '2024-11-01', '2024-11-02', '2024-11-03', '2024-11-04', '2024-11-05'],
  ['2024-12-31T12:00', '2024-12-29', '2024-12-30', '2024-12-31', '2025-01-01', '2025-01-02'],
])('on %s', (now, ...days) => {
  beforeEach(() => at(now));

  test('days are counted from the day that the phone shows', () => {
    expect(days.map((day) => rules.daysUntil(day))).toEqual([-2, -1, 0, 0, 1]);
    expect(days.map((day) => rules.daysLeft(day))).toEqual([-1, 0, 0, 1, 2]);
    expect(days.map((day) => rules.isUnstarted({ startDate: day }))).toEqual([
      ...[false, false, false],
      ...[true, true],
    ]);
    expect(rules.today()).toBe(days[2]);
    expect(rules.daysDuration(days[0], days[4])).toBe(5);
    expect(rules.listDays(days[0], days[4])).toEqual(days);
  });

  test('a card words the start for others and the end for members', () => {
    const texts = (isMember: 0 | 1) =>
      days.map((day) =>
        rules.challengeDateText(
          challenge({
            isMember,
            startDate: isMember ? days[0] : day,
            challengeDeadline: day,
          }) as never,
        ),
      );
    const starts = ['Started 2 days ago', 'Started 1 day ago', 'Starts today', 'Starts in 1 day'];
    expect(texts(0)).toEqual([...starts, 'Starts in 2 days']);
    const ends = ['Ends today', 'Ends today', 'Ends in 1 day', 'Ends in 2 days', 'Ends in 3 days'];
    expect(texts(1)).toEqual(ends);
  });
});

test.each<[string, Partial<Challenge>, rules.AnyPeriod, string, string, string, number]>([
  ['daily', { frequency: 'daily' }, { index: 31 }, 'April 1', '2024-04-01', '2024-04-01', 1],
  ['weekly', { frequency: 'weekly' }, { index: 0 }, 'March 1 - 07', '2024-03-01', '2024-03-07', 7],
  [
    ...(['weekly over the clock change', { frequency: 'weekly' }, { index: '1' }] as const),
    ...(['March 8 - 14', '2024-03-08', '2024-03-14', 7] as const),
  ],
  [
    ...(['monthly', { frequency: 'monthly', startDate: '2023-01-01' }, { index: 1 }] as const),
    ...(['January 31 - March 1', '2023-01-31', '2023-03-01', 30] as const),
  ],
  [
    'weekly over the end of a year',
    { frequency: 'weekly', startDate: '2023-12-28' },
    { index: 0 },
    ...(['December 28 - January 3', '2023-12-28', '2024-01-03', 7] as const),
  ],
  [
    'a running total',
    { frequency: 'total', startDate: '2024-03-05' },
    {},
    ...(['March 5 - 31', '2024-03-05', '2024-03-12', 8] as const),
  ],
  [
    'a total from tomorrow on',
    { frequency: 'total', startDate: '2024-03-13', challengeDeadline: '2025-03-12' },
    {},
    ...(['March 13 - March 12', '2024-03-13', '2024-03-13', 1] as const),
  ],
  [
    'an earlier round',
    { frequency: 'weekly' },
    { restartGoalPeriodIndex: 2, startDate: '2024-02-26', endDate: '2024-03-03' },
    ...(['February 26 - March 3', '2024-02-26', '2024-03-03', 7] as const),
  ],
])('the period of %s', (_name, fields, period, label, first, last, length) => {
  at('2024-03-12T12:00');
  const record = challenge(fields);
  const isRound = Boolean(period.restartGoalPeriodIndex);
  expect(rules.dateLabelForPeriod(period, record, isRound)).toBe(label);
  const days = rules.arrayOfDatesInPeriod(period, record);
  expect([days[0], days.at(-1), days.length]).toEqual([first, last, length]);
});

test.each<[string, rules.AnyPeriod, Partial<Challenge>, number]>([
  ['a round', { restartGoalPeriodIndex: 1, totalScore: '12.1' }, {}, 13],
  [
    'units with points',
    { activities: [{ unit_id: 7, value: '30' }], goal: 50, value: 33 },
    { activityUnitDetails: [{ unit_id: '7', unit_type: 'activity_unit', points: '0.1' }] },
    3,
  ],
  [
    'a category, whose points are no unit’s',
    { activities: [{ unit_id: 7, value: '30' }], goal: 50, value: 33 },
    { activityUnitDetails: [{ unit_id: '1', unit_type: 'activity_category', points: '1' }] },
    17,
  ],
  [
    'the current period',
    { index: '2', goal: 50, value: 33 },
    { progress: { currentPeriodIndex: 2, currentPeriodPoints: 16.4 } },
    16.4,
  ],
  [
    'a past period',
    { index: 1, goal: 50, value: 33 },
    { progress: { currentPeriodIndex: 2, currentPeriodPoints: 16.4 } },
    17,
  ],
  ['a period without a goal', { index: 1 }, {}, 0],
])('the points of %s', (_name, period, fields, points) => {
  expect(rules.pointsForPeriod(period, challenge(fields))).toBe(points);
});

test('a log that a unit and its category match counts once', () => {
  const logs = [
    log('2024-03-07', 1, { activityUnitId: 7, categoryId: '1' }),
    log('2024-03-08', 2, { activityUnitId: 7, categoryId: 1 }),
    log('2024-03-14', 3, { activityUnitId: 8, categoryId: 1 }),
    log('2024-03-15', 4, { activityUnitId: 7, categoryId: 1 }),
  ];
  const record = challenge({
    frequency: 'weekly',
    activityUnitDetails: [
      { unit_id: '7', unit_type: 'activity_unit' },
      { unit_id: '1', unit_type: 'activity_category' },
    ],
  });
  const found = rules.relevantActivitiesForPeriod({ index: 1 }, record, logs);
  expect(found.map(({ points }) => points)).toEqual([2, 3]);
});

describe('the day grid', () => {
  const draw = (cells: rules.DayProgressCell[]) =>
    cells.map((cell) => (cell.today ? 'T' : cell.enable ? 'x' : '.')).join('');

  test.each<[string, string, Partial<Challenge>, boolean, string, string]>([
    [
      'holds whole weeks',
      '2024-03-08T12:00',
      { startDate: '2024-03-06', challengeDeadline: '2024-03-12' },
      false,
      '..xxT.........',
      '2024-03-04',
    ],
    ['of a week over New Year', '2025-01-01T00:01', {}, true, 'xxT....', '2024-12-30'],
    [
      'begins with the first round',
      '2024-03-10T23:59',
      {
        startDate: '2024-03-08',
        challengeDeadline: '2024-03-14',
        restartGoalTs: 1,
        progress: { restartGoalPreviousPeriods: { 1: { startDate: '2024-03-01' } as never } },
      },
      false,
      '....xxxxxxxxxT.......',
      '2024-02-26',
    ],
  ])('%s', (_name, now, fields, isCurrentWeek, drawn, monday) => {
    at(now);
    const cells = rules.getTotalDays(
      challenge({ challengeDeadline: '2025-12-31', ...fields }),
      isCurrentWeek,
    );
    expect([draw(cells), cells[0]!.date]).toEqual([drawn, monday]);
    expect(rules.getWeeklyProgress(cells)[rules.getCurrentWeekIndex([cells])]).toHaveLength(7);
  });

  test.each<[Challenge['frequency'], number | undefined, number[]]>([
    ['daily', 50, [400, 2, 0]],
    ['daily', undefined, [100, 100, 0]],
    ['weekly', 50, [100, 1, 0]],
  ])('of a %s goal with a target of %s', (frequency, overallPointsTargetValue, values) => {
    at('2024-03-08T12:00');
    const logs = [log('2024-03-04', 200), log('2024-03-05', 1), log('2024-03-06', 0.4)];
    const record = challenge({ frequency, progress: { overallPointsTargetValue } });
    const cells = rules.getDailyProgress(record, logs, true);
    expect(cells.slice(0, 3).map(({ value }) => value)).toEqual(values);
  });
});

test('a running weekly goal shows its week and the whole; an ended one the whole alone', () => {
  at('2024-03-08T12:00');
  const goal = challenge({
    frequency: 'weekly',
    eligibleActivities: [{ type: 'Category', name: 'Move' }],
    progress: {
      overallUserValue: 20,
      overallPointsTargetValue: 5000,
      currentPeriodValue: 30,
      currentPeriodEndDate: '2024-03-10',
      periods: [
        { index: 0, goal: '5000', value: 30, startDate: '2024-03-04', endDate: '2024-03-10' },
        { index: 1, goal: '5000', value: 0, startDate: '2024-03-11', endDate: '2024-03-17' },
      ],
    },
  });
  const [week, whole] = rules.getGoalProgress(goal)!;
  expect(week).toMatchObject({
    title: 'This week’s progress',
    daysLeft: 2,
    percentFilled: 30,
    currentPeriodValue: '1,500',
    ofThisPeriod: 'of_this_week',
  });
  expect(whole).toMatchObject({ overallPointsTargetValue: 10000, currentPeriodValue: '1,500' });
  const remaining = ['en-CA', 'de-DE', 'fr-CA'].map((tag) => {
    i18n.changeLanguage(tag);
    return rules.getPeriodRemainingPoints(rules.getGoalProgress(goal)![0]!);
  });
  expect(remaining).toEqual([3500, 3500, 3500]);
  expect(rules.getGoalProgress({ ...goal, isEnded: 1 })).toHaveLength(1);
  expect(JSON.stringify(rules.getGoalProgress(challenge()))).not.toMatch(/NaN|null/);
});

test.each<[Partial<Challenge>, number, number]>([
  [{ frequency: 'daily', activityUnitDetails: [{ ...device, target_quantity: 2 }] }, 3, 100],
  [{ frequency: 'daily', activityUnitDetails: [{ ...device, target_quantity: 3 }] }, 2, 67],
  [{ frequency: 'daily', activityUnitDetails: [device] }, 0, 0],
  [{ frequency: 'daily', progress: { overallPointsTargetValue: 8 } }, 2, 25],
  [{ frequency: 'weekly', progress: { overallPointsTargetValue: 3 } }, 1, 33],
  [{ frequency: 'weekly' }, 1, 100],
])('%j with %d tracked today is completed by %d percent', (fields, tracked, percent) => {
  at('2024-03-08T12:00');
  const userActivityLogs = [log('2024-03-08', tracked)];
  expect(rules.getCompletedPercent(challenge({ ...fields, userActivityLogs }))).toBe(percent);
});

test('the one unit of a goal: what was done and what remains', () => {
  const goal = (value: string, target_quantity: number) =>
    challenge({
      activityUnitDetails: [{ ...device, unit: 'laps', unit_singular: 'lap', target_quantity }],
      progress: {
        currentPeriodIndex: 2,
        periods: [{ index: '2', activities: [{ value }] }] as never,
      },
    });
  expect(rules.getSingleTrackedActivityValueString(goal('1234.56', 1))).toEqual({
    trackedValue: '1,234.6',
    periodValue: '1',
    unit: 'lap',
  });
  expect(rules.getSingleTrackedActivityValueString(undefined).trackedValue).toBe('0');
  const left = (value: string) => rules.getSingleTrackedActivityRemainingProgress(goal(value, 10));
  expect(['', '9.9', '12'].map(left)).toEqual([10, 0.1, 0]);
});

test.each([
  ['the same day', '2024-03-03', '2024-03-03', 'Mar 3'],
  ['one month', '2024-03-03', '2024-03-09', 'Mar 3-9'],
  ['two months', '2024-03-28', '2024-04-03', 'Mar 28 - Apr 3'],
  ['the same month of two years', '2024-03-05', '2025-03-04', 'Mar 5 - Mar 4'],
])('a range within %s', (_name, startDate, challengeDeadline, text) => {
  expect(rules.dateRange({ startDate, challengeDeadline })).toBe(text);
});

test.each([
  ['fr-CA', '3-9 mars', '3 - 9 mars'],
  ['de-DE', '3.-9. März', '3. - 9. März'],
  ['es-MX', '3-9 de mar', '3 - 9 de marzo'],
  ['zh-CN', '3月3-9日', '3月3 - 9日'],
])('a range within one month in %s', (tag, short, long) => {
  setDateLocale(tag);
  const week = { startDate: '2024-03-03', challengeDeadline: '2024-03-09' };
  const label = rules.dateLabelForPeriod({ index: 0 }, challenge({ ...week, frequency: 'weekly' }));
  expect([rules.dateRange(week), label]).toEqual([short, long]);
});

test('texts on the time that remains', () => {
  at('2024-03-30T12:00');
  expect(rules.getRemainingInfo(challenge())).toEqual({ title: '1 day', text: 'remaining' });
  expect(rules.getRemainingInfo(challenge({ isEnded: 1 }))).toEqual({});
  const grace = challenge(closed(3, 0));
  expect(rules.getRemainingInfo(grace).title).toBe('Goal ended');
  expect(Object.values(rules.inGracePeriodInfo(grace))).toEqual([
    ...['You have', '3 days', 'to track any missed activity'],
  ]);
  i18n.changeLanguage('fr-CA');
  expect(rules.inGracePeriodInfo(grace).secondLabel).toBe('3 jours');
});

test.each<[Partial<Challenge>, string]>([
  [{}, 'Personal goal'],
  [{ challengeInstruction: 'Walk' }, ''],
  [{ isSolo: 0, challengeEntityType: 'company' }, 'Company challenge'],
  [
    {
      isSolo: 0,
      challengeEntityType: 'group',
      challengeSubentityType: 'userTeam',
      adminChallengeId: 1,
    },
    'Thrive team challenge',
  ],
  [{ isSolo: 0, challengeEntityType: 'group' }, 'Challenge'],
])('a card calls %j "%s"', (fields, subtitle) => {
  expect(rules.getChallengeSubtitle(challenge(fields) as Challenge, 'Thrive')).toBe(subtitle);
});

test.each([
  ['es-MX', 'Reto de la empresa', 'Reto en equipo Thrive'],
  ['fr-FR', 'Défi d’entreprise', 'Défi d’équipe Thrive'],
  ['pt-BR', 'Desafio da empresa', 'Desafio em equipe Thrive'],
  ['vi', 'Thử thách của công ty', 'Thử thách theo đội Thrive'],
  ['de-DE', 'Firmen-Challenge', 'Thrive Team-Challenge'],
])('a card in %s calls them "%s" and "%s"', (tag, company, team) => {
  i18n.changeLanguage(tag);
  const subtitle = (fields: Partial<Challenge>) =>
    rules.getChallengeSubtitle(challenge({ isSolo: 0, ...fields }) as Challenge, 'Thrive');
  expect(subtitle({ challengeEntityType: 'company' })).toBe(company);
  const ofTeams = { challengeEntityType: 'group', challengeSubentityType: 'userTeam' } as const;
  expect(subtitle({ ...ofTeams, adminChallengeId: 1 })).toBe(team);
});

test.each<[Partial<Challenge>, boolean, string]>([
  [{}, false, 'delete'],
  [{ isSolo: 0, isCreator: 1 }, false, 'invite cover leave delete'],
  [{ isSolo: 0, adminChallengeId: 3 }, true, 'invite leave delete'],
  [{ isSolo: 0, isMember: 0 }, false, ''],
  [{ isEnded: 1 }, true, ''],
])('the menu of %j for an extended role %s', (fields, isExtended, expected) => {
  const on = (name: string) => ({ name, onPress: () => name });
  const [invite, cover] = [on('invite').onPress, on('cover').onPress] as unknown as (() => void)[];
  const options = rules.getChallengeOptions(
    ...([invite!, cover!, isExtended, 'user'] as const),
    ...([challenge(fields), on('leave'), on('delete')] as const),
  );
  expect(options.map(({ onPress }) => onPress()).join(' ')).toBe(expected);
});

test('lists of the carousel keep their order among equal deadlines', () => {
  at('2024-03-10T12:00');
  const all = [
    challenge({ challengeId: 1, isSolo: 0, challengeDeadline: '2024-05-01' }),
    challenge({ challengeId: 2, isSolo: 0, challengeDeadline: '2024-04-01' }),
    challenge({ challengeId: 3, isSolo: 0, challengeDeadline: '2024-04-01' }),
    challenge({ challengeId: 4, isSolo: 0, adminChallengeId: 1, startDate: '2024-03-11' }),
    challenge({ challengeId: 5, isSolo: 0, challengeEntityType: 'company' }),
    challenge({ challengeId: 6 }),
  ] as Challenge[];
  const ids = (list: Challenge[]) => list.map(({ challengeId }) => challengeId);
  expect(ids(rules.filterCompetitions(all))).toEqual([2, 3, 1]);
  expect(ids(rules.filterProgramCompetitions(all))).toEqual([4]);
  expect(ids(rules.filterPersonalGoals(all))).toEqual([6]);
});

test('small values', () => {
  const spots = (maxTeamMembers?: string, userCount = '5') =>
    rules.teamSpotsLeft({ userCount, groupInfo: { maxTeamMembers } });
  expect([spots('5'), spots('5', '6'), spots()]).toEqual([0, -1, 0]);
  expect([0, 10, 11, 100, 200, 1000].map(rules.getSwiperMarginRight)).toEqual([
    ...[20, 36, 41, 46, 51, 56],
  ]);
  expect(rules.trimScore('Percentage', '85%')).toBe(85);
  expect(rules.trimScore('Score', '1,234 credits')).toBe(1234);
  expect([2, 11].map(rules.formatRank)).toEqual(['2nd', '11th']);
  expect(rules.pluralFrequencyToUnit(2, 'total')).toBe('days');
  expect(rules.frequencyToLongLabel('weekly')).toBe('every week');
});

test('a recommended goal becomes the member’s own from today on', () => {
  at('2024-03-05T23:30');
  const goal = { goalName: 'Walk', recommendedGoalsId: 4, duration: 2, durationUnits: 'weeks' };
  const units = { id: 7, points: '0.5' };
  const body = rules.formatGoalForSetting({ ...goal, activity: 1, units, quantity: 30 }, 12);
  expect(body).toMatchObject({
    challenger: '12',
    start: '2024-3-5',
    duration: 14,
    comboPoints: 15,
    activityQuantity: [{ activityUnitId: 7, quantityUnits: 30 }],
    categoryQuantity: [],
  });
  expect(rules.formatGoalForSetting({ ...goal, category: 1, quantity: 90 }, 12)).toMatchObject({
    comboPoints: 90,
    categoryQuantity: [{ categoryId: 1, quantityPoints: 90 }],
  });
});
