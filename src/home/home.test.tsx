import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { CreateChallenge } from '@/challenges/create/CreateChallenge';
import { actions as core } from '@/core';
import { navigationRef, type ScreenProps } from '@/core/navigationRef';
import { ROUTES, type RouteKey } from '@/core/routes';
import { actions as onboarding } from '@/onboarding';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { actions as rewards } from '@/rewards';
import { baseColors } from '@/theme';
import { ActionSheetModal } from '@/ui';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import { Feeds } from './Feeds';
import { useOpenings } from './Feeds/useOpenings';
import { Me } from './Me';
import { More } from './More';
import { PlusTab } from './PlusTab';
import { PlusTabModal } from './PlusTabModal';
import { actions, selectors } from './resources';
import { ResourceLinksList } from './resources/ResourceLinksList';
import { ResourceLinksOnFeeds } from './resources/ResourceLinksOnFeeds';
import { Score } from './Score';

const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
const named = (...routes: RouteKey[]) => routes.map((route) => ROUTES[route]());
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const openRoute = () => navigationRef.getCurrentRoute()!;
const goBack = () => act(async () => navigationRef.goBack());
const callsOf = (path: RegExp) => calls.filter(({ url }) => path.test(url));

describe('quick links', () => {
  const offsets = () =>
    callsOf(/resource_links/).map(({ url }) => new URL(url).searchParams.get('offset'));

  test('the first three stand on the home tab, without their markup, and not while they load', async () => {
    const { store } = await signInMember();
    renderScreen(ResourceLinksOnFeeds, { store, routes: named('resourcesList') });
    expect(screen.queryByText('Quick links')).toBeNull();
    await act(async () => void (await store.dispatch(actions.getResourceLinks())));
    screen.getByText('Book the company gym');
    expect(screen.getAllByRole('link')).toHaveLength(3);
    expect(screen.queryByText(/</)).toBeNull();
    await press('resourceLink:id/1');
    expect(inAppBrowser.open).toHaveBeenCalledWith('http://localhost:4010/links/1');

    act(() => void store.dispatch(actions.getResourceLinks()));
    expect(screen.queryByText('Quick links')).toBeNull();
    await screen.findByText('Quick links');
    await press('resourceLinks:id/all');
    expect(openRoute().name).toBe(ROUTES.resourcesList());
  });

  test('the list goes on to its end; a failed page waits for another try', async () => {
    const { store } = await signInMember();
    renderScreen(ResourceLinksList, { store });
    const list = await screen.findByTestId('resourceLinks:id/list');
    const end = () => act(async () => void fireEvent(list, 'endReached', { distanceFromEnd: 0 }));
    const holds = (count: number) =>
      waitFor(() => expect(selectors.getResourceLinks(store.getState())).toHaveLength(count));
    await holds(10);
    await control('POST', 'faults', { path: 'resource_links', status: 503, times: 1 });
    await end();
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    await end();
    expect(offsets()).toEqual(['0', '10']);
    await act(async () => void fireEvent.press(screen.getByText('Retry')));
    await holds(20);
    await end();
    await holds(25);
    await end();
    expect(offsets()).toEqual(['0', '10', '10', '20']);
  });

  test('a programme without any says so', async () => {
    const { store } = await signInMember({ companyId: 9 });
    renderScreen(ResourceLinksList, { store });
    await screen.findByText('No resources available');
  });
});

describe('the score', () => {
  const show = async (points: number, params?: object) => {
    const { store, member } = await signInMember();
    if (points) await control('POST', `members/${member.userId}/points`, { points });
    await store.dispatch(rewards.getUserLevels('week'));
    await store.dispatch(rewards.getRewards());
    renderScreen(Score, {
      store,
      params: { ...params },
      routes: named('achievementDetails', 'activityLog'),
    });
  };

  test('stands between two levels, and leads to their badges', async () => {
    await show(1199);
    screen.getByText('1,199 pts');
    screen.getByText('1,199 / 1,200 pts');
    screen.getByText('99%');
    await act(async () => void fireEvent.press(screen.getByText('Silver')));
    expect(openRoute()).toMatchObject({
      name: ROUTES.achievementDetails(),
      params: { levelPercentage: 99, isCurrentLevel: true, isLevelCompleted: false },
    });
    await goBack();
    await press('score:id/activityLog');
    expect(openRoute().name).toBe(ROUTES.activityLog());
  });

  test('is above the last level', async () => {
    await show(4000, { isHighestScoreReached: true });
    await screen.findByText('You’ve completed every level!');
    screen.getByText('3,500 pts');
    expect(screen.queryByText(/%$/)).toBeNull();
  });
});

describe('the me tab', () => {
  const routes = named('setPersonalGoal', 'challenges', 'activityLog', 'wellbeingScore');

  test('invites a fresh member', async () => {
    const { store } = await signInMember();
    renderScreen(Me, { store, routes });
    await screen.findByText('Set a goal');
    screen.getByText('Join a challenge');
    screen.getByText('--');
    // Whoever the platform has not described yet may have a score all the same.
    const survey = (isHealthSurveyEnabled?: 0 | 1) =>
      act(
        () => void store.dispatch(core.retrieveCurrentUserInfoSuccess({ isHealthSurveyEnabled })),
      );
    survey();
    expect(screen.queryByTestId('me:id/wellbeingScore')).toBeNull();
    survey(1);
    screen.getByTestId('me:id/wellbeingScore');
    await press('me:id/challenges');
    expect(openRoute()).toMatchObject({ name: ROUTES.challenges(), params: { myTab: 0 } });
  });

  test('counts goals and challenges, and shows the latest score', async () => {
    const { store, member } = await signInMember();
    const give = (plan: object) =>
      control('POST', `members/${member.userId}/challenges`, {
        counts: [{ activity: 'Walking' }],
        ...plan,
      });
    await give({ name: 'Walk', isSolo: true });
    for (const name of ['One', 'Two']) await give({ name, type: 'competition' });
    await control('POST', `members/${member.userId}/survey`, {
      scores: { overall: 49.5, move: 40, eat: 50, feel: 60 },
      daysAgo: 3,
    });
    // The home tab loads this one.
    await store.dispatch(onboarding.getHealthSurveyResults());
    renderScreen(Me, { store, routes });
    await screen.findByText('goal');
    expect(screen.getByText('49.5')).toHaveStyle({ color: baseColors.dangerDarker });
    screen.getByText('Last updated 3 days ago');
    await screen.findByText('challenges');
    await press('me:id/wellbeingScore');
    expect(openRoute()).toMatchObject({ name: ROUTES.wellbeingScore(), params: { myTab: true } });
  });
});

test.each([
  ['settings', 'settings', { myTab: true }],
  ['appsAndDevices', 'appsDevices', { myTab: true }],
  ['feedback', 'feedback', { myTab: true }],
  ['termsService', 'legals', { legalType: 'terms' }],
  ['privacyPolicy', 'legals', { legalType: 'policy' }],
  ['helpAndSupport', 'actionSheet', { options: [{}, {}, {}] }],
] as const)('the more tab leads from %s to %s', async (row, route, params) => {
  const { store } = await signInMember();
  renderScreen(More, { store, routes: named(route) });
  await waitFor(() => expect(callsOf(/\/feedback\//)).not.toHaveLength(0));
  await act(async () => {});
  await press(`more:id/${row}`);
  expect(openRoute()).toMatchObject({ name: ROUTES[route](), params });
});

test('the way to assistance is there without a survey, and after a failure with the next visit', async () => {
  await control('POST', 'faults', { path: 'hra_questions', status: 503 });
  await control('POST', 'faults', { path: 'status_enabled', status: 503, times: 1 });
  const { store } = await signInMember();
  renderScreen(More, { store, routes: named('settings', 'reachGoal') });
  await waitFor(() => expect(callsOf(/status_enabled/)).toHaveLength(1));
  await act(async () => {});
  expect(screen.queryByTestId('more:id/EAP')).toBeNull();

  AppState.currentState = 'active';
  await press('more:id/settings');
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 301000);
  await goBack();
  later.mockRestore();
  await screen.findByTestId('more:id/EAP');
  await press('more:id/EAP');
  expect(openRoute().name).toBe(ROUTES.reachGoal());
  await control('DELETE', 'faults');
});

test('help that has failed to come is asked for again', async () => {
  await control('POST', 'faults', { path: '/feedback/', status: 503 });
  const { store } = await signInMember();
  renderScreen(More, { store, routes: named('actionSheet') });
  const openHelp = async () => {
    const count = callsOf(/\/feedback\//).length;
    await press('more:id/helpAndSupport');
    await waitFor(() => expect(callsOf(/\/feedback\//).length).toBeGreaterThan(count));
    await act(async () => {});
  };
  await openHelp();
  expect(openRoute().name).not.toBe(ROUTES.actionSheet());
  await control('DELETE', 'faults');
  await openHelp();
  await waitFor(() => expect(openRoute()).toMatchObject({ params: { options: [{}, {}, {}] } }));
});

test('a pull on the home tab loads the feed and its cards anew', async () => {
  const { store } = await signInMember();
  renderScreen(Feeds, { store });
  const list = await screen.findByTestId('feed:id/list');
  await screen.findByText('Challenges');
  await screen.findByText('Quick links');
  const paths = [/stream_items/, /unread|notifications/, /levels/, /challenges/];
  const count = () => paths.map((path) => callsOf(path).length);
  const before = count();
  await act(async () => void fireEvent(list, 'refresh'));
  await waitFor(() => {
    const after = count();
    expect(after.map((calls, index) => calls > before[index]!)).toEqual(paths.map(() => true));
  });
});

describe('the create menu', () => {
  const show = async (role?: string) => {
    const { store } = await signInMember(role ? { role } : {});
    renderScreen(PlusTab, {
      store,
      screens: {
        [ROUTES.plusTabModal()]: PlusTabModal,
        [ROUTES.createChallenge()]: CreateChallenge,
        [ROUTES.actionSheet()]: ActionSheetModal,
      },
      routes: named('trackActivityForm', 'feedPostEditor'),
    });
    const plus = screen.getByTestId('tab:id/plus');
    await act(async () => {
      fireEvent.press(plus);
      fireEvent.press(plus);
    });
    await screen.findByTestId('plus:id/goal');
  };

  test('opens once, and gives way to what is created', async () => {
    await show();
    expect(openRoutes()).toEqual(['screen', ROUTES.plusTabModal()]);
    await press('plus:id/post');
    expect(openRoutes()).toEqual(['screen', ROUTES.feedPostEditor()]);
    expect(openRoute().params).toMatchObject({ showVisibilityControl: true });
    await goBack();
    await press('tab:id/plus');
    await press('plus:id/goal');
    expect(openRoutes()).toEqual(['screen', ROUTES.plusTabModal(), ROUTES.createChallenge()]);
    expect(openRoute().params).toMatchObject({ step: 'personalGoal' });
    const { onClose } = openRoute().params as { onClose: () => void };
    await act(async () => onClose());
    expect(openRoutes()).toEqual(['screen']);
  });

  test('goes with the wizard that it has opened', async () => {
    await show();
    await press('plus:id/challenge');
    await act(async () => void fireEvent.press(screen.getByText('Compete as an individual')));
    await screen.findByText('Choose a challenge type');
    expect(openRoutes()).toEqual(['screen', ROUTES.plusTabModal(), ROUTES.createChallenge()]);
    await press('headerLeft');
    expect(openRoutes()).toEqual(['screen']);
  });

  test.each([
    ['user', 2, null],
    ['admin', 4, 'Company'],
  ])('offers a member with the role %s %s kinds of challenges', async (role, count, title) => {
    await show(role);
    await press('plus:id/challenge');
    const params = openRoute().params as { options: unknown[]; title: string | null };
    expect([params.options.length, params.title]).toEqual([count, title]);
  });
});

test('an announcement waits until the last page of the first steps has gone', async () => {
  const { store } = await signInMember({ companyId: 11 });
  store.dispatch(core.retrieveCurrentUserInfoSuccess({ onboardingIncomplete: true }));
  const Home = ({ navigation }: ScreenProps) => {
    useOpenings(navigation);
    return null;
  };
  renderScreen(Home, { store, routes: named('onboarding', 'newFeatureModal') });
  await waitFor(() => expect(openRoute().name).toBe(ROUTES.onboarding()));
  await act(async () => void store.dispatch(onboarding.setOnboardingComplete()));
  expect(openRoute().name).toBe(ROUTES.onboarding());
  await goBack();
  await waitFor(() => expect(openRoute().name).toBe(ROUTES.newFeatureModal()));
  // Left open, it comes back with the next start, not with the next visit.
  await goBack();
  await act(async () => {});
  expect(openRoutes()).toHaveLength(1);
});
