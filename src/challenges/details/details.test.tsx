import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { goBack, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { actions, selectors, services, type Challenge } from '@/challenges/model';
import { ActionSheetModal, Button, InfoModal } from '@/ui';

import { ChallengeDetails } from './ChallengeDetails';
import { ChallengeMembers } from './ChallengeMembers';
import { getDateInfo } from './ChallengeSubHeader/dateInfo';
import { CreateEditTeam } from './CreateEditTeam';
import { LeaderboardItem } from './LeaderboardItem';
import { Leaderboards } from './Leaderboards';
import { getPeriodFigures, getTodayFigures } from './Progress/figures';
import { TeamDetails } from './TeamDetails';

// Time goes on as usual, and what is due after a test goes with it.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const { addDays, today } = services.helper;
const STEPS = [{ activity: 'Walking', unit: 'steps' }];
const RACE = { type: 'competition', counts: STEPS, start: -9, days: 20 };
const MODALS = {
  [ROUTES.infoModal()]: InfoModal,
  [ROUTES.actionSheet()]: ActionSheetModal,
};

const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const isShown = (text: string) => screen.queryAllByText(text).length > 0;
const waitUntil = (isTrue: () => boolean) => waitFor(() => expect(isTrue()).toBe(true));

/** A signed-in member with a challenge of their own. */
async function createRunner(plan: object) {
  const { store, member } = await signInMember();
  const { challengeId, teamIds } = await control<{ challengeId: number; teamIds: number[] }>(
    'POST',
    `members/${member.userId}/challenges`,
    { name: 'The race', ...plan },
  );
  await store.dispatch(actions.getChallenge(challengeId));
  return { store, member, challengeId, teamIds };
}

const TEAM = { entity: 'group', subentity: 'userTeam' };
const OWN_TEAM = [{ name: 'Mates', hasMember: true, size: 1 }];

describe('the page of a challenge', () => {
  test.each([
    ['a company’s competition', { entity: 'company' }, 'About Progress Leaderboard Stream'],
    [
      'a competition of teams',
      { ...TEAM, teams: OWN_TEAM },
      'About Progress Leaderboard My team Stream',
    ],
    [
      'a goal of teams',
      { ...TEAM, type: 'goal', teams: OWN_TEAM },
      'About Progress My team Stream',
    ],
    ['a personal goal', { type: 'goal', isSolo: true }, 'About Progress'],
    ['one to come', { type: 'goal', isSolo: true, start: 2 }, 'About'],
    ['one to join', { isMember: false, invitedBy: 1, share: 9 }, ''],
  ])('%s has its tabs', async (_name, plan, tabs) => {
    const { store, challengeId } = await createRunner({ ...RACE, ...plan });
    renderScreen(ChallengeDetails, { store, params: { challengeId } });
    await screen.findByText('The race');
    const labels = screen.queryAllByRole('tab').map((tab) => {
      const [text] = tab.findAllByType('Text' as never);
      return (text!.props as { children: string }).children;
    });
    expect(labels.join(' ')).toBe(tabs);
  });

  test('closes once the member has left it, and tells when that was refused', async () => {
    // A private one, which is out of sight once it is left.
    const { store, challengeId } = await createRunner({ ...RACE, isSolo: false, members: [1] });
    const screens = { [ROUTES.challengeDetails()]: ChallengeDetails, ...MODALS };
    const params = { challengeId };
    const Start = ({ navigation }: ScreenProps) => {
      return <Opener onPress={() => navigation.navigate(ROUTES.challengeDetails(), params)} />;
    };
    renderScreen(Start, { store, screens });
    const leave = async () => {
      press('Open');
      fireEvent.press(await screen.findByTestId('headerRight'));
      fireEvent.press(await screen.findByText('Leave The race'));
      fireEvent.press(await screen.findByText('Leave challenge'));
      await waitUntil(() => isShown('Open'));
    };
    const path = 'memberships/challenges';
    const body = { displayMessage: 'Not today.' };
    await control('POST', 'faults', { path, method: 'DELETE', status: 500, body, times: 1 });
    await leave();
    expect(store.getState().core.toasts[0]).toMatchObject({
      type: 'danger',
      message: 'Not today.',
    });
    await leave();
    expect(selectors.getChallengeObject(store.getState(), challengeId)).toMatchObject({
      isMember: 0,
    });
    expect(store.getState().core.toasts).toHaveLength(1);
  });

  test('the number over a bar follows the week and what is tracked', async () => {
    const { store, member, challengeId } = await createRunner({ ...RACE, start: -14, days: 28 });
    const track = (quantity: number, daysAgo: number) =>
      control('POST', `members/${member.userId}/activity_logs`, {
        logs: [{ activity: 'Walking', unit: 'steps', quantity, daysAgo }],
      });
    await track(4000, 0);
    await track(3000, 7);
    await store.dispatch(actions.getChallenge(challengeId));
    renderScreen(ChallengeDetails, { store, params: { challengeId } });
    fireEvent.press(await screen.findByLabelText(/, 4000 step/));
    await screen.findByText(/: 4,000 steps/);
    fireEvent.press(screen.getByTestId('progress:id/left'));
    screen.getByText(/: 3,000 steps/);
    await track(500, 7);
    await store.dispatch(actions.getChallenge(challengeId));
    await screen.findByText(/: 3,500 steps/);
  });
});

const Opener = ({ onPress }: { onPress: () => void }) => <Button label="Open" onPress={onPress} />;

const day = (count: number) => addDays(today(), count);
const record = (fields: object) =>
  ({
    startDate: day(-1),
    challengeDeadline: day(9),
    challengeType: 'goal',
    ...fields,
  }) as Challenge;

test.each([
  ['today', 0, '1 day left', true],
  ['tomorrow', 1, '2 days left', true],
  ['in three days', 3, '4 days left', false],
  ['yesterday', -1, /^Ended on \w+ \d+, \d{4}$/, undefined],
])('a challenge that ends %s', (_name, end, details, isDanger) => {
  const info = getDateInfo(record({ startDate: day(-5), challengeDeadline: day(end) }));
  expect(info.details).toEqual(
    typeof details === 'string' ? details : expect.stringMatching(details),
  );
  expect([info.isDanger, Boolean(info.duration)]).toEqual([isDanger, end >= 0]);
});
test('a challenge that is still to start, and one that starts anew', () => {
  expect(getDateInfo(record({ startDate: day(1) })).details).toBe('Starts tomorrow');
  expect(getDateInfo(record({ startDate: day(5) })).details).toBe('Starts in 5 days');
  expect(getDateInfo(record({ restartDay: 'monday' }))).toEqual({});
});

test('figures: a competition has no target, a daily goal has one', () => {
  const detail = { unit_id: 1, unit_type: 'activity_unit', unit: 'steps', unit_singular: 'step' };
  const log = { activityLogId: 1, date: today(), quantity: 1234.56, points: 12 };
  const common = {
    activityUnitDetails: [detail],
    userActivityLogs: [log],
    dailyAverageAmount: { value: 1, unit: 'steps' },
  };
  const race = record({ ...common, challengeType: 'competition', frequency: 'total' });
  expect(getPeriodFigures(race, 'pts')).toMatchObject({ unit: 'steps', result: [] });
  expect(getTodayFigures(race, 'pts', false)).toMatchObject({
    value: '1,234.5',
    unit: 'steps',
    result: [{ text: 'Your daily average is' }, { text: ' 1 step' }],
  });
  const goal = record({
    ...common,
    activityUnitDetails: [{ ...detail, target_quantity: 5000 }],
    frequency: 'daily',
    userCompletedPeriodsStreak: 3,
  });
  expect(getTodayFigures(goal, 'pts', false)).toMatchObject({
    unit: '/ 5,000 steps',
    result: [{ text: '25% ' }, { text: 'complete' }],
    streak: '3-day streak!',
  });
});

describe('teams', () => {
  test('a form that was refused stays as it is, and one press makes one team', async () => {
    const { store, challengeId } = await createRunner({
      ...RACE,
      ...TEAM,
      isMember: false,
      invitedBy: 1,
      isTeamOpen: true,
      teams: [{ name: 'Others', size: 2 }],
    });
    const createdCallback = jest.fn();
    const screens = { [ROUTES.teamEdit()]: CreateEditTeam, ...MODALS };
    const Start = ({ navigation }: ScreenProps) => {
      const params = { challengeId, createdCallback };
      return <Opener onPress={() => navigation.navigate(ROUTES.teamEdit(), params)} />;
    };
    renderScreen(Start, { store, screens });
    press('Open');
    await screen.findByText('Create a team');
    press('Create');
    await screen.findByText('Please specify a team name');
    fireEvent.changeText(screen.getByTestId('createEditTeam:id/name'), 'The Walkers');

    const posts = () =>
      calls.filter(({ method, url }) => method === 'POST' && url.endsWith('/teams'));
    const fault = { path: '/teams', method: 'POST', status: 500, delay: 300, times: 1 };
    await control('POST', 'faults', fault);
    press('Create');
    // Whoever left now would think that nothing was sent.
    act(goBack);
    await waitFor(() => expect(store.getState().core.toasts[0]?.type).toBe('danger'));
    expect(screen.getByTestId('createEditTeam:id/name')).toHaveProp('value', 'The Walkers');
    expect(createdCallback).not.toHaveBeenCalled();
    const create = screen.getAllByText('Create').at(-1)!;
    fireEvent.press(create);
    fireEvent.press(create);
    await waitFor(() => expect(createdCallback).toHaveBeenCalled());
    await waitUntil(() => isShown('Open'));
    expect([posts().length, createdCallback.mock.calls.length]).toEqual([2, 1]);
  });

  test('is joined, left and made although the answers get lost', async () => {
    const open = { isMember: false, isPublic: true, isTeamOpen: true };
    const teams = [{ name: 'Others', size: 2 }];
    const plan = { ...RACE, ...TEAM, ...open, teams };
    const { store, challengeId, teamIds } = await createRunner(plan);
    const getTeam = () => {
      const { isMember, userEntity } = selectors.getChallenge(store.getState(), challengeId)!;
      return isMember ? userEntity?.name : undefined;
    };
    for (const [action, method, team] of [
      [actions.joinChallengeByTeamId(teamIds[0]!, 'Others'), 'POST', 'Others'],
      [actions.leaveChallenge(challengeId), 'DELETE', undefined],
      [actions.createTeam(challengeId, 'The Walkers', [], undefined), 'POST', 'The Walkers'],
    ] as const) {
      const fault = { path: `challenges/${challengeId}`, method, isCut: 'answer', times: 1 };
      await control('POST', 'faults', fault);
      expect([await store.dispatch(action), getTeam()]).toEqual([true, team]);
    }
    expect(store.getState().core.toasts.map(({ type }) => type)).toEqual(['success', 'success']);
  });

  test('one beyond the first ten can be joined, also when the platform fails right after it', async () => {
    const teams = Array.from({ length: 12 }, (_, at) => ({ name: `Team ${at + 10}`, size: 1 }));
    const plan = { ...RACE, ...TEAM, isMember: false, invitedBy: 1, maxTeamMembers: 4, teams };
    const { store, challengeId, teamIds } = await createRunner(plan);
    const params = { challengeId, entityId: teamIds.at(-1) };
    renderScreen(TeamDetails, { store, params, routes: [ROUTES.challengeDetails()] });
    const join = await screen.findByText('Join team');
    await waitUntil(() => !selectors.isLoadingChallengeInfo(store.getState(), challengeId));
    const path = `v1/challenges/${challengeId}`;
    await control('POST', 'faults', { path, method: 'GET', status: 503 });
    fireEvent.press(join);
    await screen.findAllByText(ROUTES.challengeDetails());
    expect(selectors.getChallenge(store.getState(), challengeId)!.isMember).toBe(1);
  });

  test('one that its last member has left is gone from the list, and its page with it', async () => {
    const teams = [
      { name: 'Mates', hasMember: true, size: 0 },
      { name: 'Others', size: 1 },
    ];
    const { store, challengeId } = await createRunner({ ...RACE, ...TEAM, isPublic: true, teams });
    const screens = { [ROUTES.teamDetails()]: TeamDetails, ...MODALS };
    renderScreen(ChallengeMembers, { store, screens, params: { challengeId } });
    fireEvent.press(await screen.findByText('Mates'));
    fireEvent.press(await screen.findByTestId('teamDetails:id/teamActions'));
    fireEvent.press(await screen.findByText('Leave team'));
    fireEvent.press(await screen.findByText('Leave challenge'));
    await waitUntil(() => isShown('Others') && !isShown('Mates'));
  });

  test('all of them are listed, whoever hides', async () => {
    const teams = Array.from({ length: 13 }, (_, at) => ({ name: `Team ${at + 10}`, size: 1 }));
    const { store, challengeId } = await createRunner({
      ...RACE,
      ...TEAM,
      teams: [...teams, ...OWN_TEAM],
    });
    const state = store.getState().challenges.items[challengeId]!;
    store.dispatch({
      type: 'CHALLENGES/GET_CHALLENGE_SUCCESS',
      payload: { challenge: { ...state, numPrivateChallengeParticipants: 4 } },
    });
    renderScreen(ChallengeMembers, { store, params: { challengeId } });
    await screen.findByText('Team 10');
    const held = () => selectors.getChallengeMembers(store.getState(), challengeId).length;
    fireEvent(screen.getByText('Team 10'), 'endReached');
    await waitUntil(() => held() === 14);
  });
});

describe('leaderboards', () => {
  test.each([
    ['department', ROUTES.teamDetails()],
    ['partner', undefined],
    ['company', ROUTES.userProfile()],
  ])('a row opens who competes: a %s', async (entity, route) => {
    const { store, challengeId } = await createRunner({ ...RACE, entity, isPublic: true });
    const row = { rank: 1, name: 'First', score: '9 pts', isViewer: 0, itemEntityId: '1' } as const;
    const Row = ({ navigation }: ScreenProps) => (
      <LeaderboardItem leaderboard={row} challengeId={challengeId} navigation={navigation} />
    );
    const routes = [ROUTES.teamDetails(), ROUTES.userProfile()];
    renderScreen(Row, { store, routes });
    press('First');
    expect(routes.filter(isShown)).toEqual(route ? [route] : []);
  });

  test('whoever ranks beyond the list stands at its end, once', async () => {
    const { store, challengeId } = await createRunner({
      ...RACE,
      entity: 'company',
      share: 100,
      days: 30,
    });
    renderScreen(ChallengeDetails, { store, params: { challengeId, isLeaderboard: true } });
    await waitFor(() => expect(screen.getAllByTestId(/^leaderboardItem:id/).length).toBe(101));
    expect(screen.getAllByText('You').length).toBe(1);
  });

  test('the member’s challenges are asked for until a page fails', async () => {
    const { store, member } = await signInMember();
    for (let at = 0; at < 12; at += 1) {
      await control('POST', `members/${member.userId}/challenges`, { ...RACE, name: `Race ${at}` });
    }
    await control('POST', 'faults', { path: 'start=10', status: 500 });
    calls.length = 0;
    renderScreen(Leaderboards, { store });
    const starts = () =>
      calls
        .filter(({ url }) => url.includes('filter=attending'))
        .map(({ url }) => new URL(url).searchParams.get('start'));
    await waitUntil(() => starts().length === 2);
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect(starts()).toEqual(['0', '10']);
  });
});
