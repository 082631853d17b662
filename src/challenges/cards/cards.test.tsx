/*
 * Draws cards, the participant strip and the team list over a real store, and checks what they
 * show, what they send and where a press leads. prepare signs a member in, creates a challenge
 * through control and loads its record, after which show or renderScreen draws a component over
 * that same store. Results are read from the screen, the store, the navigation state and the
 * recorded calls. A fault has to be set before the request it is meant for, and ends by its times
 * or by a DELETE. The tests at the end need no signed-in member.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { AppStore } from '@/app/store';
import { navigationRef, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { actions, actionTypes, selectors, services } from '@/challenges/model';
import { Button } from '@/ui';
import { calls, control } from '@test/platform';
import { signInMember } from '@test/member';
import { renderScreen } from '@test/render';

import { BonusChallengeMark } from './BonusChallengeMark';
import { getBonusText } from './BonusChallengeMark/bonusText';
import { instructionString } from './CardHeader/instructionString';
import { ChallengeCard } from './ChallengeCard';
import { leaderboardItems } from './CompetitionProgress/ranking';
import { ChallengeParticipants } from './ChallengeParticipants';
import { JoinTeamsList } from './JoinTeamsList';

const { today, addDays } = services.helper;
/**
 * Without an argument the quantity stays undefined, which is how a competition counts steps
 * without a target.
 */
const steps = (quantity?: number) => ({ activity: 'Walking', unit: 'steps', quantity });
const competition = { type: 'competition', frequency: 'total', isPublic: true, counts: [steps()] };
const goal = { isSolo: true, frequency: 'daily', counts: [steps(5000)] };
const shared = { isPublic: true, frequency: 'weekly', counts: [steps(5000)] };

interface Given {
  challengeId: number;
  teamIds: number[];
}

/** A signed-in member with a challenge, whose record the store holds. */
async function prepare(plan: object, logs: object[] = []) {
  // The store comes from the sign-in, so a second call within one test brings another store along.
  const { store, member } = await signInMember();
  const path = `members/${member.userId}`;
  const { challengeId } = await control<Given>('POST', `${path}/challenges`, {
    name: 'Test',
    ...plan,
  });
  // The logs go in before the record is loaded, so that the record already holds the progress they
  // make.
  if (logs.length) await control('POST', `${path}/activity_logs`, { logs });
  await act(() => store.dispatch(actions.refreshRecord(challengeId)));
  return { store, member, challengeId };
}

/**
 * The routes that a press on a card, a strip or a team may push; getRoutes finds them by name
 * afterwards.
 */
const ROUTES_OF_CARDS = [
  ROUTES.challengeDetails(),
  ROUTES.activityTrackingModal(),
  ROUTES.activityTrackingList(),
  ROUTES.teamChallengeActionSheet(),
  ROUTES.joinTeam(),
  ROUTES.teamDetails(),
];

const show = (store: AppStore, challengeId: number) =>
  renderScreen(
    ({ navigation }: ScreenProps) => <ChallengeCard {...{ navigation, challengeId }} />,
    { store, routes: ROUTES_OF_CARDS },
  );

/**
 * The whole stack from the bottom up, so comparing it with toEqual also catches a route that was
 * pushed twice.
 */
const getRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * Counts from the recorded calls without clearing them, so a test that tries twice expects one
 * call and then two.
 */
const sent = (method: string, part: string) =>
  calls.filter((call) => call.method === method && call.url.includes(part));

describe('a card shows', () => {
  // daysAgo counts back from today, and has to fall inside the challenge's days for the log to
  // count.
  const walk = (quantity: number, daysAgo = 0) => ({ ...steps(), quantity, daysAgo });
  // Name, plan, logs and expected texts. start is relative to today: start -3 with 5 days runs
  // from day -3 to day 1, so today and tomorrow make "2 days left", and logs on days 0, -1 and -2
  // make the 3-day streak. Start -7 with 5 days ended on day -3, and the log of day -4 gives the 1
  // of 5 days. In a competition 100 steps make a point, so 12345 steps read 123.45.
  const cases: [string, object, object[], RegExp[]][] = [
    [
      'a featured challenge',
      { ...shared, isFeatured: true, isMember: false, bonusPoints: 250 },
      [],
      [/^FEATURED$/, /^\+ 250 pts bonus$/, /^Join challenge$/, /^Dismiss$/],
    ],
    [
      'a challenge to come',
      { ...shared, start: 3, days: 28, instruction: 'Walk' },
      [],
      [/^3 days$/, /^4 weeks$/, /^1 participant$/, /^Walk$/],
    ],
    [
      'a running goal on its last but one day',
      { ...goal, start: -3, days: 5 },
      [walk(6000), walk(5000, 1), walk(5000, 2)],
      [/^2 days left$/, /^3-day streak!$/, /^6,000$/, /^\/ 5,000 steps$/, /^\/ 5 days$/],
    ],
    ['a competition', competition, [walk(12345)], [/^28 days left$/, /^POSITION$/, /^123.45$/]],
    [
      'a goal that can still be tracked',
      { ...goal, start: -7, days: 5 },
      [walk(5000, 4)],
      [/^Ended /, /^1$/, /^of 5 days$/, /^OVERALL SUCCESS$/, /1 day/],
    ],
    [
      'a finished competition in which nobody did anything',
      { ...competition, start: -20, days: 5 },
      [],
      [/^Ended /, /^No participation$/, /^Dismiss$/],
    ],
    [
      'a finished competition with its winner',
      { ...competition, start: -9, days: 5 },
      [walk(100000, 7)],
      [/^Ended /, /^You$/, /^1,000 pts$/],
    ],
    [
      'what only a device counts',
      { ...shared, isDeviceOnly: true },
      [],
      [/^This challenge requires an app or device$/, /^Connect an app or device$/],
    ],
  ];
  test.each(cases)('%s', async (_name, plan, logs, texts) => {
    const { store, challengeId } = await prepare(plan, logs);
    show(store, challengeId);
    // getByText throws when a text is missing or found more than once, so waitFor repeats until
    // each pattern matches exactly one element.
    await waitFor(() => texts.forEach((text) => expect(screen.getByText(text)).toBeTruthy()));
  });
});

describe('a day tile', () => {
  // A tile is found by its date, so days is an offset from today: 1 is tomorrow and -1 yesterday.
  const tap = (days = 0) =>
    fireEvent.press(screen.getByTestId(`dateswiper:id/${addDays(today(), days)}`));
  // Undefined while there is no toast. The checks below read index 0 after each refusal, so they
  // rely on the newest message standing there.
  const getToast = (store: AppStore) => store.getState().core.toasts[0]?.message;

  // Two taps are told from one by a clock.
  const isMonday = new Date().getDay() === 1;
  // Tomorrow is not tapped on a Sunday, nor yesterday on a Monday, because that day belongs to
  // another week than today.
  const isSunday = new Date().getDay() === 0;

  test.each([
    ['one activity', [steps(5000)], ROUTES.activityTrackingModal()],
    ['several', [steps(5000), { activity: 'Water', quantity: 8 }], ROUTES.activityTrackingList()],
    ['a category', [{ category: 'move', quantity: 300 }], ROUTES.activityTrackingList()],
  ])('of %s opens its tracking once', async (_name, counts, route) => {
    const { store, challengeId } = await prepare({ ...goal, counts });
    // The units are in the store before the card is drawn, and so before the first tap.
    await act(() => store.dispatch(actions.getActivityUnits()) as Promise<unknown>);
    show(store, challengeId);
    tap();
    // What comes in between draws the card anew.
    act(() => void store.dispatch(actions.hideChallengeNotification(challengeId)));
    // If the redraw made the card forget the first tap, this one would push the route again and
    // the exact list below would have three entries.
    tap();
    expect(getRoutes()).toEqual(['screen', route]);
  });

  test('opens at a tap that came before the tiles rest', async () => {
    const { store, challengeId } = await prepare({ ...goal, counts: [steps(5000)] });
    await act(() => store.dispatch(actions.getActivityUnits()) as Promise<unknown>);
    show(store, challengeId);
    tap();
    // The update begins right after the tap, in the same turn. The tap must survive that, and
    // waitFor allows the modal to open later than the press.
    act(() => void store.dispatch({ type: actionTypes.UPDATE_AFTER_TRACKING.REQUEST }));
    await waitFor(() => expect(getRoutes()).toEqual(['screen', ROUTES.activityTrackingModal()]));
  });

  test('tells why a day can not be tracked', async () => {
    // Set before prepare, so that the categories fail to load for this store. It has no times, and
    // is therefore deleted before the taps; the message must come from what is missing in the
    // store, not from a new failure.
    await control('POST', 'faults', { path: 'activity_categories', status: 500 });
    const { store, challengeId } = await prepare({ ...goal, counts: [{ category: 'move' }] });
    await control('DELETE', 'faults');
    show(store, challengeId);
    tap();
    tap();
    expect(getToast(store)).toBe('Hmm... Something went wrong. Please try again.');
    // Each pair of taps is a double tap on one tile, which must end in a message and not in a
    // route.
    if (!isSunday) {
      tap(1);
      tap(1);
      expect(getToast(store)).toMatch(/^Not so fast/);
    }
    if (!isMonday) {
      tap(-1);
      tap(-1);
      expect(getToast(store)).toMatch(/^Whoa there/);
    }
  });
});

test('two presses on "Join" send one join, and a failed one can be tried again', async () => {
  const { store, challengeId } = await prepare({ ...shared, isFeatured: true, isMember: false });
  const path = `memberships/challenges/${challengeId}`;
  // The fault holds for one request, so the first round fails and the second one joins.
  await control('POST', 'faults', { path, method: 'POST', status: 500, times: 1 });
  show(store, challengeId);
  // Both rounds must look alike from outside: one more toast, one more POST in total, and the
  // details on top of the card. The outcome differs only in the membership checked after the loop.
  for (const attempts of [1, 2]) {
    const button = await screen.findByTestId('challengecardfooter:id/join');
    fireEvent.press(button);
    // No await stands between the presses, so the second one comes while the request of the first
    // is still running.
    fireEvent.press(button);
    await waitFor(() => expect(store.getState().core.toasts).toHaveLength(attempts));
    expect(sent('POST', path)).toHaveLength(attempts);
    expect(getRoutes()).toEqual(['screen', ROUTES.challengeDetails()]);
    // Back to the card, or the next round would find its button under the details and a longer
    // stack.
    act(() => navigationRef.goBack());
  }
  expect(store.getState().challenges.items[challengeId]!.isMember).toBe(1);
});

test('a dismissal that fails leaves the card, which can be dismissed again', async () => {
  const { store, challengeId } = await prepare({ ...competition, start: -20, days: 5 });
  const path = `challenges/${challengeId}/entities`;
  // Only the first request to this path fails, so the second attempt can succeed.
  await control('POST', 'faults', { path, status: 500, times: 1 });
  show(store, challengeId);
  // Pairs of the PUT calls sent so far and the isDismissed expected then: still 0 after the
  // failure, 1 after the repeat.
  for (const [attempts, isDismissed] of [
    [1, 0],
    [2, 1],
  ]) {
    fireEvent.press(screen.getByTestId('challengecardfooter:id/dismiss'));
    await waitFor(() => expect(sent('PUT', path)).toHaveLength(attempts!));
    // A recorded call has been sent but may not be answered. The button stays busy until then, and
    // the store is read only once the outcome is settled.
    await waitFor(() =>
      expect(screen.getByTestId('challengecardfooter:id/dismiss')).not.toBeBusy(),
    );
    expect(store.getState().challenges.items[challengeId]!.isDismissed).toBe(isDismissed);
  }
});

describe('somebody who does not take part', () => {
  // The strip on its own, without the card around it.
  const showStrip = (store: AppStore, challengeId: number) =>
    renderScreen(
      ({ navigation }: ScreenProps) => <ChallengeParticipants {...{ navigation, challengeId }} />,
      { store, routes: ROUTES_OF_CARDS },
    );

  test.each([
    ['alone', {}, ['Join challenge']],
    ['in a team', { entity: 'group', teams: [{ name: 'Red' }] }, ['Join a team', 'Create a team']],
  ])('can join %s, also when the teams do not load', async (_name, plan, labels) => {
    const { store, challengeId } = await prepare({ ...shared, ...plan, isMember: false });
    // Set after prepare, so the record itself is loaded and only what the strip asks for later can
    // fail.
    await control('POST', 'faults', { path: 'memberships/challenge_set', status: 500 });
    showStrip(store, challengeId);
    // findByText waits for the label, since the buttons may appear only after the failed load.
    for (const label of labels) expect(await screen.findByText(label)).toBeTruthy();
    await control('DELETE', 'faults');
  });
});

describe('the list of teams', () => {
  test('stays after a join that failed, and says nothing of a success', async () => {
    const plan = { ...competition, entity: 'group', isMember: false, teams: [{ name: 'Blue' }] };
    const { store, challengeId } = await prepare(plan);
    // The list is pushed from a first screen, so that leaving it after a join has somewhere to go
    // and can be told from staying.
    renderScreen(
      ({ navigation }: ScreenProps) => (
        <Button label="Find" onPress={() => navigation.push('list', { challengeId })} />
      ),
      { store, screens: { list: JoinTeamsList }, routes: ROUTES_OF_CARDS },
    );
    fireEvent.press(await screen.findByText('Find'));
    await screen.findByText('Blue');
    // The row exists only once the list has loaded, which the wait for "Blue" ensures.
    const teamId = store.getState().challenges.members[challengeId]![0]!.entityId!;
    // The list sees the join while it runs.
    const join = () =>
      act(() => void store.dispatch(actions.joinChallengeByTeamId(teamId, 'Blue')));
    // The delay keeps the join running long enough for the list to see it, and times lets the
    // second join through.
    await control('POST', 'faults', {
      path: 'memberships/challenges',
      method: 'POST',
      delay: 300,
      status: 503,
      times: 1,
    });
    join();
    await waitFor(() => expect(store.getState().core.toasts).not.toEqual([]));
    // The toast alone does not prove that the join is over. A list that took the end of the
    // request for a success would leave or report only at this point, so the checks come after it.
    await waitFor(() =>
      expect(selectors.isJoiningChallengeByTeamId(store.getState(), teamId)).toBe(false),
    );
    // The exact list of types shows that no success followed the failure.
    expect(store.getState().core.toasts.map(({ type }) => type)).toEqual(['danger']);
    expect(getRoutes()).toEqual(['screen', 'list']);
    // The fault is used up, so this join succeeds and the list closes by itself.
    join();
    await waitFor(() => expect(getRoutes()).toEqual(['screen']));
  });

  // Names from "Team 10" to "Team 34", all with two digits, so that a search for "Team 1" fits ten
  // of them.
  const names = Array.from({ length: 25 }, (_, index) => `Team ${String(index + 10)}`);
  // Each team has one member of at most four, so none is full.
  const prepareTeams = () =>
    prepare({
      ...competition,
      entity: 'group',
      subentity: 'userTeam',
      isMember: false,
      maxTeamMembers: 4,
      teams: names.map((name) => ({ name, size: 1 })),
    });

  test('holds all of them after some scrolling, whatever else is loaded meanwhile', async () => {
    const { store, challengeId } = await prepareTeams();
    renderScreen(JoinTeamsList, { store, params: { challengeId }, routes: ROUTES_OF_CARDS });
    const getTeams = () => store.getState().challenges.members[challengeId] ?? [];
    // A page holds ten teams: 25 of them come as 10, 20 and 25.
    await waitFor(() => expect(getTeams()).toHaveLength(10));
    const list = screen.getByTestId('joinTeams:id/list');
    const scroll = async (count: number) => {
      // The test fires endReached itself, as no real scrolling happens here.
      fireEvent(list, 'endReached');
      await waitFor(() => expect(getTeams()).toHaveLength(count));
    };
    await scroll(20);
    // A look at a team loads the first page again.
    await act(
      () => store.dispatch(actions.getChallengeMembers(challengeId, true)) as Promise<unknown>,
    );
    // After the reload of the first page the next steps must again give 20 and then 25. A page
    // that was skipped or added twice would end in another number.
    await scroll(20);
    await scroll(25);
  });

  test('finds by name those of this challenge', async () => {
    // A search in another challenge comes first and leaves its results in the store, where the
    // list of the second challenge could pick them up by mistake.
    const other = await prepareTeams();
    const search = { challengeId: other.challengeId, searchText: 'Team 1' };
    const { store, member } = other;
    await act(
      () => store.dispatch(actions.searchTeamsForGroupChallenge(search)) as Promise<unknown>,
    );
    const plan = { ...competition, entity: 'group', isMember: false, teams: [{ name: 'Blue' }] };
    // Created directly and not through prepare, which would sign in anew with another store and
    // lose those results. The record is not loaded either, so the list has to fetch it.
    const { challengeId } = await control<Given>('POST', `members/${member.userId}/challenges`, {
      name: 'Other',
      ...plan,
    });
    // What comes with the record takes longer than the record itself.
    await control('POST', 'faults', { path: 'start=0', delay: 150, times: 1 });
    renderScreen(JoinTeamsList, { store, params: { challengeId }, routes: ROUTES_OF_CARDS });
    await screen.findByText('Blue');
    const field = screen.getByTestId('joinTeams:id/search');
    fireEvent.changeText(field, 'Team');
    // Checked right after typing, before a new search can have answered: the earlier results must
    // not flash up.
    expect(screen.queryByText('Team 10')).toBeNull();
    expect(await screen.findByText('No teams found')).toBeTruthy();
    fireEvent.changeText(field, 'Blu');
    // "Blu" is enough to find the team, and a press on its row opens the details.
    fireEvent.press(await screen.findByText('Blue'));
    expect(getRoutes()).toEqual(['screen', ROUTES.teamDetails()]);
  });
});

test('the member is among the rows of a final leaderboard, whatever their rank', () => {
  // The id serves as the name too, so the results can be compared as plain names.
  const row = (rank: number, id: string, isViewer: 0 | 1 = 0) => ({
    rank,
    name: id,
    score: '',
    isViewer,
    itemEntityId: id,
  });
  // "c" and the member share rank 3, and the member stands fourth, just outside the first three.
  const rows = [row(1, 'a'), row(2, 'b'), row(3, 'c'), row(3, '7', 1), row(5, 'd')];
  // Only the entity that identifies the member is filled in; the cast stands for the rest of a
  // challenge.
  const challenge = { userEntity: { id: 7, entityType: 'user' } } as never;
  const read = (items: typeof rows) =>
    leaderboardItems(challenge, { items }).map(({ name }) => name);
  // The first three stay and the member is added as a fourth row. When the member is already among
  // the first three, as below, no row is added and "c" drops out.
  expect(read(rows)).toEqual(['a', 'b', 'c', '7']);
  expect(read([rows[3]!, ...rows.slice(0, 3)])).toEqual(['7', 'a', 'b']);
});

// The limit is 100 visible characters. 96 letters, a blank and "and" make exactly 100: in
// "andmore" the cut falls inside a word, which is dropped whole, while before a blank "and" stays.
// Without blanks the text is cut at 100 sharp. Tags do not count: 94 letters, a blank and "one t"
// reach 100, so "two" goes although the long link precedes it.
test.each([
  ['short', 'Walk <b>more</b>', 'Walk <b>more</b>'],
  ['in a word', `${'a'.repeat(96)} andmore`, `${'a'.repeat(96)}...`],
  ['behind a word', `${'a'.repeat(96)} and`.padEnd(101) + 'more', `${'a'.repeat(96)} and...`],
  ['without blanks', 'a'.repeat(120), `${'a'.repeat(100)}...`],
  [
    'in a link',
    `${'a'.repeat(94)} <a href="https://a.example/${'b'.repeat(90)}">one two</a>`,
    `${'a'.repeat(94)} <a href="https://a.example/${'b'.repeat(90)}">one...`,
  ],
])('an instruction that is cut %s', (_name, html, expected) =>
  expect(instructionString(html)).toBe(expected),
);

describe('a bonus', () => {
  test.each([
    [{ potentialBonusCurrency: 1500 }, '+ 1,500'],
    [{ potentialBonusPoints: 250 }, '+ 250 pts bonus'],
    [{}, 'Bonus goal'],
  ])('of %j reads "%s"', (amounts, text) => {
    // The same goal in each case, so that only the amounts decide the text; without an amount a
    // general label is left.
    const plain = { goalName: 'Walk', recommendedGoalsId: 1, isBonusChallenge: '1' } as const;
    renderScreen(() => <BonusChallengeMark goal={{ ...plain, ...amounts }} />);
    expect(screen.getByText(text)).toBeTruthy();
  });

  test('is explained with its amount in bold', () => {
    // The unit contains an ampersand because the text is markup: it has to come out escaped, while
    // the strong tags around the amount stay real.
    const text = getBonusText({ amount: 500, unit: 'A&B', isPersonal: true, hasDeviceText: false });
    expect(text).toBe(
      'You’ll earn <strong>500 bonus A&amp;B</strong> for completing at least 85% of this goal.',
    );
  });
});
