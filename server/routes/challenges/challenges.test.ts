import { getPlatform } from '@test/platform';

import type {
  Challenge,
  LeaderboardRecord,
  ServedActivityCategory,
} from '../../../src/challenges/model/types';
import type { ChallengePlan } from '../../data/challenges';
import { dayText, mondayOf, todayIn } from '../../days';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const HERE = Intl.DateTimeFormat().resolvedOptions().timeZone;
const today = todayIn(HERE);
const monday = mondayOf(today);
const daysAgo = (days: number) => dayText(today - days);

async function send(method: Method, host: string, path: string, payload?: object, headers = {}) {
  const url = `http://${host}localhost:4010/${path}`;
  const answer = await getPlatform().inject({
    method,
    url,
    payload,
    headers: { host: new URL(url).host, 'x-timezone': HERE, ...headers },
  });
  return { status: answer.statusCode, data: answer.json<never>() };
}

/** A member with a way to ask the platform as their phone does. */
async function createMember(fields: object = {}) {
  const { userId, email, password } = (await send('POST', '', 'control/members', fields)).data as {
    userId: number;
    email: string;
    password: string;
  };
  const credentials = { username: email, password };
  const { token } = (await send('POST', 'login.', 'v1/auth/login', credentials)).data as {
    token: string;
  };
  const ask = (method: Method, path: string, body?: object, headers = {}) =>
    send(method, 'northwind.', `v1/${path}`, body, {
      authorization: `tavlin-token ${token}`,
      ...headers,
    });
  const get = async <T>(path: string) => (await ask('GET', path)).data as T;
  return {
    userId,
    ask,
    get,
    challenge: (id: number, light = false) =>
      get<Challenge>(`challenges/${id}${light ? '?light=1' : ''}`),
    /** Gives the member a challenge, and answers its id. */
    takePart: async (plan: Partial<ChallengePlan>) =>
      (await send('POST', '', `control/members/${userId}/challenges`, { name: 'Test', ...plan }))
        .data as { challengeId: number; teamIds: number[] },
    give: (logs: object[]) => send('POST', '', `control/members/${userId}/activity_logs`, { logs }),
    delay: (delay: number) => send('POST', '', `control/members/${userId}/recount`, { delay }),
    track: async (entries: object[], uuid = String(Math.random())) =>
      ask('POST', 'activity_logs', { activities: entries, uuid, text: false, image: false }),
  };
}

type TestMember = Awaited<ReturnType<typeof createMember>>;

async function unitOf({ get }: TestMember, activityName: string, unitName: string) {
  const categories = await get<ServedActivityCategory[]>('activity_categories');
  const { activityUnits } = categories
    .flatMap(({ activities }) => activities)
    .find((activity) => activity.activityName === activityName)!;
  return activityUnits.find((unit) => unit.unitName === unitName)!.unitId;
}

const steps = (quantity?: number) => ({ activity: 'Walking', unit: 'steps', quantity });

afterEach(() => jest.useRealTimers());

it('counts a tracked activity everywhere, once, and takes it back', async () => {
  const [member, rival] = [await createMember(), await createMember()];
  const { challengeId: goal } = await member.takePart({ isSolo: true, counts: [steps(8000)] });
  const { challengeId: race } = await member.takePart({
    type: 'competition',
    members: [rival.userId],
    counts: [{ category: 'move' }],
  });
  const { challengeId: other } = await member.takePart({ counts: [{ activity: 'Water' }] });
  await rival.give([{ activity: 'Running', unit: 'min', quantity: 20 }]);
  const unitId = await unitOf(member, 'Walking', 'steps');

  const read = async () => {
    const [ofGoal, ofRace, ofOther] = await Promise.all(
      [goal, race, other].map((id) => member.challenge(id)),
    );
    const [board] = await member.get<LeaderboardRecord[]>(`leaderboards?challengeId=${race}`);
    const levels = await member.get<{ scoreForPeriod: number }>('users/user_levels/week');
    const day = await member.get<{ metrics: object[]; points: object }>(
      `users/${member.userId}/daily_metrics/?date=${daysAgo(0)}`,
    );
    return {
      percent: ofGoal!.progress!.currentPeriodValue,
      points: ofGoal!.progress!.currentPeriodPoints,
      tracked: ofGoal!.progress!.periods![0]!.activities,
      isUpToDate:
        ofGoal!.latest_activity_log_id === (ofGoal!.userActivityLogs![0]?.activityLogId ?? 0),
      score: ofRace!.progress!.overallUserValue,
      rank: ofRace!.progress!.rank,
      board: board!.items!.map(({ rank, score, isViewer }) => [rank, score, isViewer]),
      elsewhere: ofOther!.userActivityLogs!.length,
      week: levels.scoreForPeriod,
      day: [day.metrics, day.points],
    };
  };
  const before = await read();
  expect(before).toMatchObject({ percent: 0, points: 0, rank: 2, week: 0 });

  const entry = { activityUnitId: unitId, date: daysAgo(0), quantity: '10000', unitPoints: 99 };
  await member.track([entry], 'the same request');
  await member.track([entry], 'the same request');
  expect(await read()).toEqual({
    percent: 125,
    points: 100,
    tracked: [{ unit_id: unitId, value: '10000' }],
    isUpToDate: true,
    score: 100,
    rank: 1,
    board: [
      [1, '100 pts', 1],
      [2, '60 pts', 0],
    ],
    elsewhere: 0,
    week: 100,
    day: [[{ unit: 'steps', value: 10000 }], { day: 100 }],
  });

  const [log] = (await member.challenge(goal)).userActivityLogs!;
  await member.ask('DELETE', `activity_logs/${log!.activityLogId}`);
  expect(await read()).toEqual(before);
});

it('works out periods, streak and the whole of a goal', async () => {
  const member = await createMember();
  const { challengeId } = await member.takePart({
    start: -5,
    days: 10,
    counts: [{ activity: 'Water', quantity: 8 }],
  });
  await member.give(
    [8, 2, 12, 8, 10, 4].map((quantity, day) => ({
      activity: 'Water',
      quantity,
      daysAgo: 5 - day,
    })),
  );
  const challenge = await member.challenge(challengeId, true);
  const { progress } = challenge;
  expect(progress!.periods!.map(({ value }) => value)).toEqual([
    100, 25, 150, 100, 125, 50, 0, 0, 0, 0,
  ]);
  expect(progress).toMatchObject({
    currentPeriodIndex: 5,
    currentPeriodPoints: 20,
    overallPointsTargetValue: 40,
    // Four full days, a quarter and a half, of ten.
    overallUserValue: 47.5,
    overallUserTotalPercentage: 47.5,
  });
  expect(challenge).toMatchObject({
    adminChallengeId: null,
    restartDay: 'none',
    userCompletedPeriodsStreak: 3,
    userTotalCompletedPeriods: 4,
    totalPeriods: 10,
    dailyAverageAmount: { value: 7.3, unit: 'glasses' },
  });
  expect(challenge.userActivityLogs).toHaveLength(6);
});

it('tells a French phone a category by the name that its icons go by', async () => {
  const member = await createMember();
  const { challengeId } = await member.takePart({ counts: [{ category: 'move', quantity: 9 }] });
  const french = { 'accept-language': 'fr_CA' };
  const { data } = await member.ask('GET', `challenges/${challengeId}`, undefined, french);
  expect(data).toMatchObject({
    activities: ['Move'],
    activityUnitDetails: [{ activityCategory: 'Move' }],
    eligibleActivities: [{ type: 'category', name: 'Mouvement' }],
  });
});

it('lets a log wait until it is counted', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const member = await createMember();
  const { challengeId } = await member.takePart({ isSolo: true, counts: [steps(1000)] });
  await member.delay(5000);
  const date = daysAgo(0);
  await member.track([
    { activityUnitId: await unitOf(member, 'Walking', 'km'), date, quantity: 1 },
  ]);
  const unitId = await unitOf(member, 'Walking', 'steps');
  await member.track([{ activityUnitId: unitId, date, quantity: 500 }]);
  const read = async () => {
    const { progress, userActivityLogs, latest_activity_log_id } =
      await member.challenge(challengeId);
    const [log] = userActivityLogs!;
    return [progress!.currentPeriodValue, latest_activity_log_id === log?.activityLogId];
  };
  expect(await read()).toEqual([0, false]);
  jest.setSystemTime(Date.now() + 5000);
  expect(await read()).toEqual([50, true]);
});

it('ends challenges, with three days for what was forgotten', async () => {
  const member = await createMember();
  const unitId = await unitOf(member, 'Walking', 'steps');
  const track = (days: number) =>
    member.track([{ activityUnitId: unitId, date: daysAgo(days), quantity: 1000 }]);
  const read = async (end: number) => {
    const { challengeId } = await member.takePart({
      start: end - 9,
      days: 10,
      counts: [steps(1000)],
    });
    await track(-end);
    const {
      isEnded,
      isCompleted,
      track_deadline: deadline,
      progress,
    } = await member.challenge(challengeId);
    return [isEnded, isCompleted, deadline!.days_left, progress!.periods!.at(-1)!.value];
  };
  expect(await read(0)).toEqual([0, 0, 0, 100]);
  expect(await read(-1)).toEqual([1, 0, 3, 100]);
  expect(await read(-3)).toEqual([1, 0, 1, 100]);
  expect(await read(-4)).toEqual([1, 1, 0, 0]);
});

it('takes the day from the phone’s time zone', async () => {
  const member = await createMember();
  const unitId = await unitOf(member, 'Walking', 'steps');
  // The two are 25 hours apart.
  const [ahead, behind] = ['Pacific/Kiritimati', 'Pacific/Pago_Pago'];
  const date = dayText(todayIn(ahead));
  const body = { activities: [{ activityUnitId: unitId, date, quantity: 1 }], uuid: '' };
  const track = async (zone: string) =>
    (await member.ask('POST', 'activity_logs', { ...body, uuid: zone }, { 'x-timezone': zone }))
      .status;
  expect(await track(behind)).toBe(400);
  expect(await track(ahead)).toBe(200);
});

it('starts a weekly goal anew and moves its smart target', async () => {
  const member = await createMember();
  const ask = async () =>
    (await member.get<{ challenges: Challenge[] }>('challenges?isSolo=1&isEnded=0')).challenges;
  await member.give([{ activity: 'Yoga', quantity: 90, daysAgo: today - monday + 14 }]);
  await member.takePart({
    isSolo: true,
    frequency: 'weekly',
    start: monday - 14 - today,
    isRestarting: true,
    smartMode: true,
    counts: [{ activity: 'Yoga', quantity: 60 }],
  });
  const [goal] = await ask();
  expect(goal).toMatchObject({
    startDate: dayText(monday),
    challengeDeadline: dayText(monday + 6),
    restartDay: 'monday',
    restartIndex: 3,
    smartMode: '1',
  });
  const previous = Object.values(goal!.progress!.restartGoalPreviousPeriods!);
  expect(
    previous.map((period) => [
      period.restartGoalPeriodIndex,
      period.startDate,
      period.totalPercentage,
      period.challengeTarget,
    ]),
  ).toEqual([
    [1, dayText(monday - 14), 150, 60],
    // 90 minutes ask for more, but no more than 30 percent; a week without yoga for less.
    [2, dayText(monday - 7), 0, 80],
  ]);
  expect(goal!.activityUnitDetails![0]!.target_quantity).toBe(55);
});

it('fills teams, ranks them and remembers who left', async () => {
  const [member, mate, late] = [await createMember(), await createMember(), await createMember()];
  const { challengeId, teamIds } = await member.takePart({
    type: 'competition',
    entity: 'group',
    subentity: 'userTeam',
    isPublic: true,
    start: -1,
    maxTeamMembers: 2,
    counts: [{ category: 'move' }],
    teams: [{ name: 'Red', hasMember: true }, { name: 'Blue' }],
  });
  const [red] = teamIds;
  const path = `memberships/challenges/${challengeId}`;
  const join = (who: TestMember) => who.ask('POST', path, { representedEntityId: red });
  expect((await join(mate)).status).toBe(200);
  expect(await join(late)).toMatchObject({ status: 400, data: { errorCode: 'team_full' } });
  const activityUnitId = await unitOf(member, 'Meditation', 'min');
  for (let times = 0; times < 2; times += 1) {
    await member.track([{ activityUnitId, date: daysAgo(5), quantity: 1 }]);
  }
  expect(await member.get('notifications_clicked')).toMatchObject([
    { notificationType: 'user_reward_grant', actions: [{ entityId: 11 }] },
    {
      notificationType: 'challenge_team_member_join',
      notificationMessage: { values: { teamName: 'Red', challengeName: 'Test' } },
    },
  ]);
  await member.give([{ activity: 'Yoga', quantity: 10 }]);
  await mate.give([{ activity: 'Yoga', quantity: 30 }]);

  const { progress, userEntity } = await member.challenge(challengeId);
  expect([progress!.overallUserValue, progress!.rank]).toEqual([40, 1]);
  expect(userEntity).toMatchObject({ id: red, entityType: 'group', numberOfUsers: '2' });

  await mate.ask('DELETE', path);
  const team = await member.get<{ challengers: { id: string; score: number; deleted: number }[] }>(
    `challenges/${challengeId}/entities/${red}/users`,
  );
  expect(team.challengers.map(({ id, score, deleted }) => [id, score, deleted])).toEqual([
    [String(mate.userId), 60, 1],
    [String(member.userId), 20, 0],
  ]);
  expect((await member.challenge(challengeId)).progress!.overallUserValue).toBe(20);
});

it('tells who is invited, and leaves out who hides', async () => {
  const [member, mate] = [await createMember(), await createMember()];
  const { challengeId } = await member.takePart({ isPublic: true, counts: [steps(100)] });
  const people = async (who: TestMember) =>
    (await who.get<{ userId: number }[]>(`memberships/challenges/${challengeId}`)).map(
      ({ userId }) => userId,
    );
  const body = { inviteUserIds: [mate.userId] };
  await member.ask('POST', `challenges/${challengeId}/invitations`, body);
  expect(await mate.get('notifications/unread_count')).toMatchObject({ count: 1 });
  expect(await mate.get('notifications_clicked?maxCount=25')).toMatchObject([
    {
      notificationMessage: { values: { challengeName: 'Test' } },
      actions: [{ entityType: 'challenge', entityId: challengeId }],
      read: 0,
    },
  ]);

  const place = { representedEntityId: mate.userId };
  await mate.ask('POST', `memberships/challenges/${challengeId}`, place);
  expect((await people(member)).sort()).toEqual([member.userId, mate.userId]);
  await send('POST', '', `control/members/${mate.userId}/privacy/challenges_participation`);
  expect([await people(member), (await people(mate)).length]).toEqual([[member.userId], 2]);
});

it('counts points for something else than tracking towards the levels', async () => {
  const member = await createMember();
  await member.give([steps(5000)]);
  await send('POST', '', `control/members/${member.userId}/points`, { points: 470 });
  expect(await member.get('users/user_levels/week')).toMatchObject({
    scoreForPeriod: 520,
    currentLevelName: 'Bronze',
  });
});

it('keeps a picture and serves it at its address', async () => {
  const member = await createMember();
  const { challengeId } = await member.takePart({ isCreator: true, counts: [steps(100)] });
  const picture = Buffer.from([0xff, 0xd8, 0xff, 1, 2, 3]);
  const { data } = await member.ask('PUT', `challenges/${challengeId}`, {
    challengeId,
    picture: picture.toString('base64'),
  });
  const { challengeImageURL: url } = data as Challenge;
  const served = await getPlatform().inject({ url, headers: { host: new URL(url!).host } });
  expect([served.headers['content-type'], served.rawPayload]).toEqual(['image/jpeg', picture]);
});

it('shows others what somebody has left behind who deleted their account', async () => {
  const [member, mate] = [await createMember(), await createMember()];
  const { challengeId } = await member.takePart({
    type: 'competition',
    members: [mate.userId],
    counts: [steps()],
  });
  await mate.give([steps(1000)]);
  await member.ask('POST', 'users/platform_invitations', { userId: mate.userId });
  const plan = { name: 'Farewell' };
  const event = await send('POST', '', `control/members/${mate.userId}/events`, plan);
  const { id } = event.data as { id: number };
  const invited = { inviteList: [member.userId], message: '', inviteEmailList: [] };
  await mate.ask('POST', `events/${id}/invitations`, invited);
  expect((await mate.ask('DELETE', 'users')).status).toBe(200);

  const [board] = await member.get<LeaderboardRecord[]>(`leaderboards?challengeId=${challengeId}`);
  expect(board!.items?.map(({ itemEntityId }) => itemEntityId)).not.toContain(String(mate.userId));
  expect((await member.challenge(challengeId)).challengeId).toBe(challengeId);
  expect(await member.get(`events/${id}`)).toMatchObject({ owner: { firstName: '' } });
  expect(await member.get('users/platform_invitations')).toEqual({ data: [], total: 0 });
  expect((await member.ask('GET', `users/${mate.userId}`)).status).toBe(404);
});

it('refuses what is unknown, impossible or somebody else’s', async () => {
  const [member, stranger] = [await createMember(), await createMember()];
  const { challengeId: own } = await member.takePart({ isSolo: true, counts: [steps(100)] });
  await member.give([{ ...steps(1) }]);
  const [log] = (await member.challenge(own)).userActivityLogs!;
  const entry = { activityUnitId: log!.activityUnitId, date: daysAgo(0), quantity: 5 };
  const goal = {
    challenger: stranger.userId,
    name: 'Goal',
    type: 'goal',
    entity: 'user',
    solo: 1,
    frequency: 'daily',
    start: daysAgo(0),
    duration: 7,
    activityQuantity: [{ activityUnitId: log!.activityUnitId, quantityUnits: 5 }],
  };
  const cases: [Method, string, object | undefined, number][] = [
    ['GET', 'challenges?isMembr=1', undefined, 400],
    ['GET', 'challenges?order=newest', undefined, 400],
    ['GET', 'challenges/1', undefined, 404],
    ['GET', `challenges/${own}`, undefined, 403],
    ['DELETE', `challenges/${own}`, undefined, 403],
    ['DELETE', `activity_logs/${log!.activityLogId}`, undefined, 404],
    ['POST', 'activity_logs', { activities: [entry] }, 400],
    ['POST', 'activity_logs', { activities: [], uuid: '1' }, 400],
    ['POST', 'activity_logs', { activities: [{ ...entry, quantity: 'many' }], uuid: '2' }, 400],
    ['POST', 'activity_logs', { activities: [{ ...entry, note: '' }], uuid: '3' }, 400],
    ['POST', 'activity_logs', { activities: [{ ...entry, activityUnitId: 1 }], uuid: '4' }, 404],
    ['POST', 'activity_logs', { activities: [{ ...entry, date: daysAgo(-1) }], uuid: '5' }, 400],
    ['POST', 'challenges', { ...goal, challenger: member.userId }, 403],
    ['POST', 'challenges', { ...goal, entity: 'company', solo: 0 }, 403],
    ['POST', 'challenges', { ...goal, activityQuantity: [] }, 400],
    ['POST', 'challenges', goal, 200],
  ];
  for (const [method, path, body, status] of cases) {
    expect([path, body, (await stranger.ask(method, path, body)).status]).toEqual([
      path,
      body,
      status,
    ]);
  }
});
