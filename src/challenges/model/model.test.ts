/*
 * Runs the challenges model in a real store against a test platform and checks what it asks for,
 * what it keeps in state and which toasts it shows. Each test opens a store with openStore, which
 * signs in a new member and empties the shared list of calls, lays down prepared answers with
 * answer, runs actions through run and then reads model, asked or toasts. Timers are faked while
 * the event loop stays real, so pass moves the clock and settle lets the replies arrive. Prepared
 * answers and the real clock are put back after each test, since both are shared.
 */
import { AxiosError } from 'axios';

import { calls, control } from '@test/platform';
import { createStore } from '@/app/store';
import { http } from '@/core/http';
import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { i18n } from '@/i18n';
import { actions as session } from '@/session';

import { actions, selectors, services } from '.';

import * as service from './service';

type Member = { userId: number; email: string; password: string };
type Answer = { path: string; method?: string; status?: number; body?: unknown; times?: number };
/**
 * The status is 200 unless an answer brings its own, because the spread comes last. The answers
 * are sent side by side, so await this before running the action that needs them.
 */
const answer = (...answers: Answer[]) =>
  Promise.all(answers.map((one) => control('POST', 'faults', { status: 200, ...one })));

/** Turns of the event loop, not time, so that a busy machine changes nothing. */
async function settle() {
  // This works only while setImmediate is real: under a faked one the first await would never end.
  for (let turn = 0; turn < 100; turn += 1) await new Promise(setImmediate);
}

/** Lets the timers of the next milliseconds run, and the requests that they send. */
async function pass(milliseconds: number) {
  // Advancing the clock fires the timers synchronously but does not wait for the promises they
  // start, so settle has to follow before anything is checked.
  jest.advanceTimersByTime(milliseconds);
  await settle();
}

/**
 * The Swedish locale writes a date as year-month-day in local time, whereas toISOString would give
 * the UTC day, which differs near midnight.
 */
const today = new Date().toLocaleDateString('sv');
const walking = { activityUnitId: 7, activityId: 3, activityName: 'Walking', unitPoints: 2 };
const log = (activityLogId: number, date = today) => ({ ...walking, activityLogId, date });
/**
 * The defaults describe a running solo goal of which the member is part. The given fields come
 * last and win, so a test names just what matters to it.
 */
const challenge = (challengeId: number, fields: object = {}) => ({
  challengeId,
  challengeName: `Challenge ${challengeId}`,
  challengeType: 'goal',
  challengeEntityType: 'user',
  isSolo: 1,
  isMember: 1,
  startDate: '2020-01-01',
  challengeDeadline: '2090-01-01',
  activityUnitDetails: [{ unit_id: '7', unit_type: 'activity_unit', show_in_tracker: '1' }],
  ...fields,
});
/**
 * The default applies to a total left out or undefined. A null is passed on as null, which the
 * list test uses for an answer without a total.
 */
const page = (challenges: object[], total: unknown = challenges.length) => ({
  challenges,
  totalNumberOfChallenges: total,
});

/**
 * Every call makes a member of its own, so tests do not see each other's challenges or logs.
 */
async function openStore() {
  const { userId, email, password } = await control<Member>('POST', 'members');
  const store = createStore();
  await store.dispatch(session.login({ username: email, password }));
  await settle();
  // The array is imported and shared, so it is emptied in place; from here on it holds what the
  // test itself causes, not the requests of the login.
  calls.length = 0;
  const model = () => store.getState().challenges;
  // Awaiting the action is not enough, because it may start work that it does not wait for; settle
  // gives that work its turns.
  const run = async (action: AppThunk<unknown>) => {
    await store.dispatch(action);
    await settle();
  };
  return { userId, store, model, run, toasts: () => store.getState().core.toasts };
}

/**
 * Cuts the host and version away but keeps the query: a GET whose address ends in
 * /v1/challenges/5?light=1 becomes "GET challenges/5?light=1".
 */
const asked = () => calls.map(({ method, url }) => `${method} ${url.split('/v1/')[1]}`);

beforeEach(() => {
  // settle relies on a real setImmediate, and the busy screen test on a real queueMicrotask.
  // Faking either would stop these tests from moving on.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(async () => {
  jest.useRealTimers();
  await control('DELETE', 'faults');
});

test('requests name what they ask for, whatever their values hold', async () => {
  const { run } = await openStore();
  await answer({ path: '/v1/', body: [] });
  // Wraps a plain service call as a thunk, so that run can dispatch it like an action; the answer
  // itself is dropped, since the addresses are what counts.
  const ask = (call: () => Promise<unknown>) => run(async () => void (await call()));
  await ask(() => service.getChallenge(42, true));
  // The slash and the question mark belong to the id and must arrive encoded, as 4%2F2%3Fx;
  // otherwise they would change the path and begin a query.
  await ask(() => service.getChallenge('4/2?x'));
  await ask(() => service.getActivityLogsFromTo('2024-01-01', undefined, 100, 0));
  await ask(() => service.searchTeamsForGroupChallenge({ searchText: 'a & b', challengeId: 4 }));
  await ask(() => service.getChallenges({ isCompleted: undefined }));
  await ask(() => service.getChallengesList({ filter: 'user', isAdminChallenge: 0 }));
  await ask(() => service.getChallengesList({ filter: 'all', isSolo: 1 }));
  expect(asked()).toEqual([
    'GET challenges/42?light=1',
    'GET challenges/4%2F2%3Fx',
    'GET activity_logs/?startDate=2024-01-01&maxCount=100',
    'GET memberships/challenge_set/4?search=a%20%26%20b',
    'GET challenges?order=start-asc&maxCount=20&start=0',
    'GET challenges?order=start-asc&filter=user&isAdminChallenge=0&isSolo=0',
    'GET challenges?order=start-asc&filter=all&isSolo=0',
  ]);
});

test('lists grow and are replaced by their own rules, and a reload of the same changes nothing', async () => {
  const { model, run } = await openStore();
  const load = async (ids: number[], total: unknown, action: AppThunk<unknown>) => {
    await answer({
      path: '/challenges?',
      body: page(
        ids.map((id) => challenge(id)),
        total,
      ),
      times: 1,
    });
    await run(action);
  };
  await load([1, 2], 2, actions.getPersonalGoalsAndChallenges());
  // The second page repeats challenge 2 and gives its total as a text. The carousel adds just the
  // unknown 3, sorts the ids to 1, 2, 3 and holds the count as the number 12.
  await load([3, 2], '12', actions.getPersonalGoalsAndChallenges());
  expect(model().uncompletedCarousel).toEqual({ ids: [1, 2, 3], count: 12 });
  await load([1, 2], 2, actions.getChallengesList({ filter: 'attending' }, true));
  await load([3], 3, actions.getChallengesList({ filter: 'attending' }));
  expect(model().attending).toEqual({ ids: [1, 2, 3], count: 3 });
  // The last argument makes the answer replace the list instead of adding to it. Without a total
  // in the answer the earlier count of 3 stays, though one id is left.
  await load([2], null, actions.getChallengesList({ filter: 'attending' }, true));
  expect(model().attending).toEqual({ ids: [2], count: 3 });

  const before = model();
  await load([2], 3, actions.getChallengesList({ filter: 'attending' }, true));
  // toBe compares identity: an equal answer must leave the very same state object, or memoised
  // selectors and screens would do their work again for nothing.
  expect(model()).toBe(before);
  const logs = [log(1), log(2)];
  await answer({ path: '/activity_logs/', body: logs });
  await run(actions.getActivityLogs());
  const { activities } = model();
  await run(actions.getActivityLogs());
  expect(model().activities).toBe(activities);
});

test('the explore tab lacks its challenges until all their lists have come', async () => {
  const { store, run } = await openStore();
  const isUnanswered = () => selectors.isExploreChallengesUnanswered(store.getState());
  // The list of recent challenges fails once. One list lacking its answer is enough to keep the
  // tab unanswered, until the second round brings it.
  await answer({ path: 'filter=recent', status: 503, times: 1 });
  await run(actions.getExploreChallenges(['recent', 'company'], 10));
  await run(actions.getChallengesList({ filter: 'attending' }));
  expect(isUnanswered()).toBe(true);
  await run(actions.getExploreChallenges(['recent', 'company'], 10));
  expect(isUnanswered()).toBe(false);
});

test('the catalogue is split into records that know their activity and category', async () => {
  const { model, run } = await openStore();
  const activity = (activityId: number, activityName: string) => ({
    activityId,
    activityName,
    visible: 1,
    activityUnits: [{ unitId: 7, unitName: 'minutes', unitPoints: 2 }],
  });
  const category = {
    activityCategoryId: 1,
    activityCategorySlug: 'move',
    activityCategoryDisplayName: 'Move',
    activities: [activity(3, 'Walking'), activity(4, 'Running')],
  };
  // Both activities carry unit 7, and units are kept by id, so the later activity, Running, gives
  // the unit its name. The nested objects turn into lists of ids, such as [3, 4].
  await answer({ path: '/activity_categories', body: [category] });
  await run(actions.getActivityUnits());
  const { categories, activities, activityUnits } = model().activities;
  expect(categories[1]!.activities).toEqual([3, 4]);
  expect(activities[3]).toMatchObject({ activityUnits: [7], activityCategorySlug: 'move' });
  expect(activityUnits[7]).toMatchObject({
    activityUnitId: 7,
    activityName: 'Running',
    activityCategory: 'Move',
    visible: 1,
  });
});

test('only an answer says that a challenge is gone', async () => {
  const { run, toasts } = await openStore();
  const titles = () => toasts().map(({ title }) => title);
  const { adapter } = http.defaults;
  // An AxiosError without a response stands for a lost connection. It must not be told as a
  // missing challenge: the member sees a general error, or nothing when the second argument is
  // false.
  http.defaults.adapter = () => Promise.reject(new AxiosError('Network Error'));
  await run(actions.getChallenge(5, false));
  expect(titles()).toEqual([]);
  await run(actions.getChallenge(5));
  expect(titles()).toEqual(['Error']);
  // With the real adapter back, the platform answers for a challenge it does not have, and now the
  // toast may say so. New toasts come first in the list.
  http.defaults.adapter = adapter;
  await run(actions.getChallenge(5, false));
  expect(titles()).toEqual(['Error']);
  await run(actions.getChallenge(5));
  expect(titles()).toEqual(['Challenge not found', 'Error']);
});

test.each([
  ['en-CA', 'competition', 'Your competition has been created.'],
  ['de-DE', 'goal', 'Du hast das Ziel erstellt.'],
  ['de-DE', 'die Challenge', 'Du hast die Challenge erstellt.'],
])('in %s the member hears of a new "%s"', async (tag, challengeType, message) => {
  const { run, toasts } = await openStore();
  await answer({ path: '/challenges', method: 'POST', body: challenge(1) });
  i18n.changeLanguage(tag);
  await run(actions.createCustomChallenge({ name: 'Mine', challengeType }));
  // The language is shared by the tests, so it is set back before the check; a failed expectation
  // then leaves no German behind.
  i18n.changeLanguage('en-CA');
  expect(toasts()[0]).toMatchObject({ title: 'Mine', message });
});

describe('taking part', () => {
  test('a join by team id that fails leaves the lists alone; a good one counts once', async () => {
    const { model, run, toasts } = await openStore();
    await answer({ path: '/challenges?', body: page([challenge(1)], 1), times: 1 });
    await run(actions.getChallengesList({ filter: 'attending' }, true));
    // The refusal with 409 serves one request, so the first join fails and later ones fall through
    // to the general memberships answer. Team 9 leads to challenge 5 throughout.
    await answer(
      { path: '/teams/accepts/9', body: { id: 5 } },
      { path: '/memberships/challenges/5', method: 'POST', status: 409, body: {}, times: 1 },
      { path: '/memberships/', body: [] },
      { path: '/challenges/5', body: challenge(5, { challengeEntityType: 'group', isSolo: 0 }) },
    );
    await run(actions.joinChallengeByTeamId(9, 'Walkers'));
    expect(model().attending).toEqual({ ids: [1], count: 1 });
    await pass(1000);
    expect(asked()).toContain('GET challenges/invitations');
    expect(toasts()[0]).toMatchObject({ type: 'danger', title: 'Unable to join team' });
    expect(asked()).toContain(
      'GET memberships/challenge_set/5?start=0&maxCount=10&order=firstname-asc',
    );

    // Joining twice must add challenge 5 once: the count goes from 1 to 2, not to 3.
    await run(actions.joinChallengeByTeamId(9, 'Walkers'));
    await run(actions.joinChallengeByTeamId(9, 'Walkers'));
    expect(model().attending).toEqual({ ids: [1, 5], count: 2 });
    expect(model().challengeIdsByTeamIds).toEqual({ 9: 5 });
    expect(toasts()[0]).toMatchObject({ type: 'success', title: 'Walkers' });

    // The team has gone. A link, which names none, has a page of its own for it.
    await run(actions.joinChallengeByTeamId(8));
    // The newest toast is still the success of the earlier join, which shows that the failed join
    // without a name added none.
    expect(toasts()[0]).toMatchObject({ type: 'success' });
    await run(actions.joinChallengeByTeamId(8, 'Swimmers'));
    expect(toasts()[0]).toMatchObject({ type: 'danger', title: 'Unable to join team' });
  });

  test('who has left is no member, even when the challenge can no longer be read', async () => {
    const { model, run, toasts } = await openStore();
    // Leaving succeeds, but reading the challenge afterwards gives 404. The membership must still
    // be cleared in the stored record, and the member gets no error for it.
    await answer(
      { path: '/challenges?', body: page([challenge(5)]), times: 1 },
      { path: '/memberships/challenges/5', method: 'DELETE', body: {} },
      { path: '/challenges/5', status: 404, body: {} },
    );
    await run(actions.getPersonalGoalsAndChallenges());
    await run(actions.leaveChallenge(5));
    expect(model().items[5]!.isMember).toBe(0);
    expect(toasts()).toEqual([]);
  });

  test('created and deleted challenges move the lists that hold them', async () => {
    const { model, run } = await openStore();
    const create = async (fields: object, id: number) => {
      await answer({ path: '/challenges', method: 'POST', body: challenge(id, fields), times: 1 });
      await run(actions.createCustomChallenge({ name: 'Mine', type: 'goal' }));
    };
    await create({}, 1);
    await create({ isSolo: 0 }, 2);
    await create({ isSolo: 0, challengeEntityType: 'group', isMember: 0 }, 3);
    // The solo goal 1 joins the member's own lists but not the recent ones, 2 joins all three, and
    // 3, of which the member is no part, is just recent. Recent puts the newest first, while the
    // others add at the end.
    expect(model()).toMatchObject({
      recent: { ids: [3, 2] },
      attending: { ids: [1, 2] },
      uncompletedCarousel: { ids: [1, 2] },
      lastCreatedId: 3,
    });
    await answer({ path: '/challenges/2', method: 'DELETE', body: {} });
    // The id is given as a text while the lists hold numbers, so removal must not depend on the
    // type.
    await run(actions.deleteChallenge('2'));
    expect(model()).toMatchObject({ recent: { ids: [3] }, attending: { ids: [1] } });
    expect(model().items[2]).toBeUndefined();
  });
});

describe('after a tracking', () => {
  // The challenge holds log 9 while its latest_activity_log_id is 8, and every reload answers the
  // same. The platform thus never seems to have counted, which drives the checks to their limit.
  const updating = challenge(5, { userActivityLogs: [log(9)], latest_activity_log_id: '8' });
  const reloads = () => asked().filter((one) => one === 'GET challenges/5?light=1').length;

  async function track() {
    const opened = await openStore();
    await answer(
      { path: '/challenges?', body: page([updating]) },
      { path: '/challenges/5', body: updating },
      { path: '/activity_logs', method: 'POST', body: {} },
    );
    await opened.run(actions.getPersonalGoalsAndChallenges());
    const entry = { ...walking, date: today, quantity: '10' };
    await opened.run(actions.trackActivity(5, [entry], 'me', false, false, true, true));
    return opened;
  }

  test('a challenge is asked for until the platform has counted, six times at most', async () => {
    const { toasts } = await track();
    // Ten units at 2 points each make the 20 points of the title.
    expect(toasts()[0]!.title).toBe('Tracked Walking - 20 pts');
    await pass(3500);
    expect(reloads()).toBe(1);
    expect(asked()).toContain(`GET activity_logs/?endDate=${today}`);
    // Eight steps of 13 seconds leave room for more checks than are allowed. The total stays at 7:
    // the first refresh and six repeats.
    for (let check = 0; check < 8; check += 1) await pass(13000);
    expect(reloads()).toBe(7);
  });

  test('nothing is asked for once the session has ended', async () => {
    const { store } = await track();
    await store.dispatch(session.logoutInternal());
    // Another session's token is put in place, so that the absence of a token cannot be what keeps
    // the old timers quiet.
    global.token = 'of somebody else';
    calls.length = 0;
    await pass(60000);
    expect(calls).toEqual([]);
    // The session record outlives this store, so the token is taken out again for the tests that
    // follow.
    global.token = '';
  });
});

test('a deletion of several logs keeps what failed, says so once and refreshes the rest', async () => {
  const { store, model, run, toasts } = await openStore();
  await answer(
    { path: '/activity_logs/?', body: [log(1), log(2), log(3)] },
    { path: '/challenges?', body: page([challenge(5)]) },
    { path: '/activity_logs/2', method: 'DELETE', status: 500, body: { errorCode: 'busy' } },
    { path: '/activity_logs/', method: 'DELETE', body: {} },
  );
  await run(actions.getActivityLogs());
  await run(actions.getPersonalGoalsAndChallenges());
  await run(actions.deleteActivityLogs('calendar', [1, 2, 3]));
  // Log 2 was refused with a 500 and stays, while 1 and 3 are gone. The single failure gives one
  // toast and one error, filed under the action and the place it was started from.
  expect(model().activities.logs.ids).toEqual([2]);
  expect(toasts()).toHaveLength(1);
  expect(store.getState().core.error).toEqual({
    'CHALLENGES/DELETE_ACTIVITY_LOGS_calendar': { errorCode: 'busy' },
  });
  calls.length = 0;
  await pass(3500);
  expect(asked()).toContain('GET challenges/5');
});

test('the screen of an edited log is busy until the old version has gone', async () => {
  const { store, run } = await openStore();
  await answer(
    { path: '/activity_logs/', method: 'DELETE', body: {} },
    { path: '/activity_logs', method: 'POST', body: {} },
  );
  const seen: boolean[] = [];
  // As late as a screen draws.
  const look = () => {
    const state = store.getState();
    const isBusy = selectors.isTracking(state, 5) || selectors.isDeletingActivityLogs(state, 5);
    // Only changes are noted, so [true, false] proves that the screen never looked idle between
    // tracking the new version and deleting the old one.
    if (isBusy !== seen.at(-1)) seen.push(isBusy);
  };
  // The microtask puts the look after dispatches that follow each other synchronously, so a gap
  // between two of them that no screen could draw is not noted.
  store.subscribe(() => queueMicrotask(look));
  const edited = [{ ...log(1), quantity: '10' }];
  await run((dispatch) =>
    services.activitiesHelper.submitActivities(
      5,
      edited,
      edited,
      [log(2)],
      'me',
      false,
      true,
      (...request) => dispatch(actions.deleteActivityLogs(...request)),
      (...request) => dispatch(actions.trackActivity(...request)),
    ),
  );
  expect(seen).toEqual([true, false]);
  // Sorted, because the order in which the two deletions leave does not matter here.
  expect(
    asked()
      .filter((one) => one.startsWith('DELETE'))
      .sort(),
  ).toEqual(['DELETE activity_logs/1', 'DELETE activity_logs/2']);
});

test('what a member tracks counts once the platform has counted it, and no more once deleted', async () => {
  const { userId, model, run } = await openStore();
  const steps = { activity: 'Walking', unit: 'steps', quantity: 8000 };
  const plan = { name: 'Walk', isSolo: true, start: -3, days: 14, counts: [steps] };
  await control('POST', `members/${userId}/challenges`, plan);
  // The platform takes 5 seconds to count, so the refresh after 3.5 seconds still finds 0 and the
  // check at 13 seconds finds the result.
  await control('POST', `members/${userId}/recount`, { delay: 5000 });
  await run(actions.getActivityUnits());
  await run(actions.getPersonalGoalsAndChallenges({ isMember: 1 }));
  const [goal] = model().uncompletedCarousel.ids;
  const reached = () => model().items[goal!]!.progress!.currentPeriodValue;
  const unit = Object.values(model().activities.activityUnits).find(
    ({ activityName, unitName }) => activityName === 'Walking' && unitName === 'steps',
  )!;

  await run(actions.trackActivity(goal!, [{ ...unit, date: today, quantity: '4000' }]));
  await pass(3500);
  expect(reached()).toBe(0);
  await pass(9500);
  // 4000 of the 8000 steps asked for are 50 percent.
  expect(reached()).toBe(50);

  // Counting now takes 20 seconds, longer than the 13 at which the value is still 50 and shorter
  // than the 26 at which it is 0.
  await control('POST', `members/${userId}/recount`, { delay: 20000 });
  await run(actions.deleteActivityLog(model().activities.logs.ids[0]!));
  await pass(13000);
  expect(reached()).toBe(50);
  await pass(13000);
  expect(reached()).toBe(0);
  calls.length = 0;
  // Once the deletion is counted the checks must end; two more rounds of 13 seconds bring no
  // request.
  await pass(26000);
  expect(asked()).toEqual([]);
});

test('a challenge follows what is tracked on its page, though the carousel has not been loaded', async () => {
  const { userId, model, run } = await openStore();
  const plan = { name: 'Walk', start: -3, counts: [{ activity: 'Walking', unit: 'steps' }] };
  const given = await control<{ challengeId: number }>(
    'POST',
    `members/${userId}/challenges`,
    plan,
  );
  const { challengeId } = given;
  await run(actions.getActivityUnits());
  await run(actions.getChallenge(challengeId));
  const unit = Object.values(model().activities.activityUnits).find(
    ({ activityName, unitName }) => activityName === 'Walking' && unitName === 'steps',
  )!;
  await run(actions.trackActivity(challengeId, [{ ...unit, date: today, quantity: '4000' }]));
  // The next check makes up for a refresh that fails.
  await answer({ path: `/challenges/${challengeId}`, status: 503, times: 1 });
  // The refresh at 3.5 seconds meets the 503, so the challenge still shows no logs; the check at
  // 13 seconds fetches the new one.
  await pass(3500);
  expect(model().items[challengeId]!.userActivityLogs).toEqual([]);
  await pass(9500);
  expect(model().items[challengeId]!.userActivityLogs).toHaveLength(1);
  await run(actions.deleteActivityLogs(challengeId, [model().activities.logs.ids[0]!]));
  await pass(3500);
  expect(model().items[challengeId]!.userActivityLogs).toEqual([]);
});
