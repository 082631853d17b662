/*
 * Renders the earning screens for a signed-in test member and checks what the member reads, which
 * screens open and which requests go out. The bar's percentage and the orders of the badge lists
 * are checked directly, without a screen. A test steers the platform through `control`, with
 * points or faults, or goes round it by dispatching a SUCCESS action with a payload of its own.
 * Requests gather in the shared `calls`, which a test empties in place before it counts.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { analytics } from '@/platform/analytics';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';
import { renderScreen } from '@test/render';

import * as types from '../actionTypes';
import * as actions from '../actions';
import type { Achievement } from '../types';

import { AchievementDetails } from './AchievementDetails';
import { Dashboard, type DashboardProps } from './Dashboard';
import { getPercentFilled } from './DashboardLevelItem/useDashboardLevelItem';
import { EarnPartnersDetail } from './EarnPartnersDetail';
import { EarnPartnersList } from './EarnPartnersList';
import { HowToEarn } from './HowToEarn';
import { MyAchievements } from './MyAchievements';
import { getAllList, getEarnedList } from './MyAchievements/lists';

/**
 * The async act waits for the promises that a handler starts, so what follows a press sees the
 * settled screen.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
const pressText = (text: string) => press(screen.getByText(text));

// In floating point 29 / 100 * 100 is 28.999999999999996, so rounding down gives the 28 of the
// first row. A score above the level's stops at 100 and one below zero at 0; a level score of zero
// and a score that is no number give 0 as well.
test.each([
  [29, 100, 28],
  [150, 100, 100],
  [-5, 100, 0],
  [50, 0, 0],
  [NaN, 100, 0],
])('%s of %s points fill %s %% of the bar', (score, levelScore, percent) => {
  expect(getPercentFilled(score, levelScore)).toBe(percent);
});

test('the level card follows the points, and its buttons open one screen each', async () => {
  const { store, member } = await signInMember();
  const routes = [
    ROUTES.score(),
    ROUTES.leaderboard(),
    ROUTES.rewards(),
    ROUTES.trackActivityForm(),
  ];
  // Filled through onRef once the card has mounted. Should the card be given as null, the function
  // held before stays.
  let refresh: () => void = () => {};
  const Home = (props: DashboardProps) => (
    <Dashboard {...props} onRef={(card) => (refresh = card?.refreshContent ?? refresh)} />
  );
  renderScreen(Home, { store, routes });
  await screen.findByText('Bronze');
  await screen.findByText('+2');
  expect(screen.getByRole('progressbar').props.accessibilityValue).toMatchObject({ now: 0 });

  // The points change on the platform alone; the card learns of them through the refresh that
  // follows.
  await control('POST', `members/${member.userId}/points`, { points: 4000 });
  await act(async () => refresh());
  // All levels are reached: the last one stays, which pays nothing.
  await screen.findByText('Platinum');
  screen.getByText('You’ve completed every level!');
  expect(screen.queryByText(/^\+/)).toBeNull();
  await waitFor(() =>
    expect(within(screen.getByTestId('dash:id/rewards')).getByText('10')).toBeTruthy(),
  );

  // Forgets what was logged until now, so that only the press can meet the expectation below.
  jest.mocked(analytics.log).mockClear();
  await press(screen.getByTestId('dash:id/second'));
  const { routes: open } = navigationRef.getRootState()!;
  // The rendered screen stays beneath and exactly one screen is put on top of it. Tabs count from
  // zero, hence tabIndex 1 for the second button.
  expect(open.map(({ name }) => name)).toEqual(['screen', ROUTES.leaderboard()]);
  expect(analytics.log).toHaveBeenCalledWith('dashboard', { levelIndex: 0, tabIndex: 1 });
});

test('without rewards the card stands under the word "Home"', async () => {
  const { store } = await signInMember({ companyId: 3 });
  renderScreen(Dashboard, { store });
  await screen.findByText('Home');
  await screen.findByText('Bronze');
  // Asked only once the level has shown; earlier, the absence would prove nothing.
  expect(screen.queryByTestId('dash:id/rewards')).toBeNull();
  expect(screen.queryByText('+2')).toBeNull();
});

test('without levels the card keeps its buttons alone', async () => {
  // Company 6 is the one without levels, as it is in rewards.test.ts.
  const { store } = await signInMember({ companyId: 6 });
  renderScreen(Dashboard, { store });
  await waitFor(() => expect(screen.queryByTestId('dash:id/level')).toBeNull());
  screen.getByText('Track activity');
});

test('the ways to earn name the currency, where there is one', async () => {
  const { store } = await signInMember();
  // Puts a rewards record straight into the store. Called without a name, the record still has one
  // key, whose value is undefined, so the reducer leaves the rewards enabled and only the
  // currency's name is gone.
  const showWith = (externalRewardName?: string) =>
    act(() => {
      store.dispatch({
        type: types.GET_REWARDS.SUCCESS,
        payload: { data: { externalRewardName } },
      });
    });
  await store.dispatch(actions.getRewards());
  renderScreen(HowToEarn, { store });
  await screen.findAllByText('How do I earn credits?');
  screen.getByText(/rewarded with credits/);
  showWith();
  expect(screen.getAllByText('How to Earn Points')).toBeTruthy();
  // Looks for what a sentence would keep if an empty name were put into it: "to earn ." or "a" and
  // "bonus" with two spaces between.
  expect(screen.queryByText(/rewarded with|to earn \.|a {2}bonus/)).toBeNull();
});

/**
 * A record with just the fields that a test is about.
 */
const badge = (id: number, more: Partial<Achievement>): Achievement => ({ id, ...more });
const ids = (list: Achievement[]) => list.map(({ id }) => id);
const wonOn = (end_date: string) => ({ datesAwarded: [{ end_date, percentage_completion: 1 }] });

test('the lists of badges have their orders', () => {
  const earned = getEarnedList([
    badge(1, wonOn('2021-03-01')),
    badge(2, {}),
    badge(3, wonOn('2021-05-01')),
    badge(4, wonOn('2021-03-01')),
    badge(5, { dateEarned: '2020-12-30', ...wonOn('2020-12-30') }),
  ]);
  // The latest win comes first: 3 from May, then the two of March 1, with 4 ahead of 1 though it
  // was given later, then 5 from 2020. Badge 2 has no day and goes last.
  expect(ids(earned)).toEqual([3, 4, 1, 5, 2]);
  const all = getAllList(
    {
      inProgress: [
        badge(10, { percentageCompletion: 0.5, achievementEndDate: '2021-06-01', name: 'B' }),
        badge(11, { percentageCompletion: 0.5, achievementEndDate: '2021-06-01', name: 'A' }),
        badge(12, { percentageCompletion: 0.5, achievementEndDate: '2021-07-01' }),
        badge(1, { percentageCompletion: 0.8 }),
      ],
      available: [badge(21, { name: 'b' }), badge(20, { name: 'a' })],
      upcoming: [
        badge(30, { achievementStartDate: '2022-01-01' }),
        badge(31, { achievementStartDate: '2021-12-31' }),
        badge(32, {}),
      ],
      earned,
    },
    '2021',
  );
  // In progress, 1 leads with 0.8; among those at 0.5 the later deadline puts 12 first, and the
  // names put 11 (A) before 10 (B). Available ones go by name. Of those to come, 30 starts after
  // 2021 and is left out, while 32 without a day stays. Of the earned, 5 was won in 2020 and drops
  // out. Badge 1 stands twice, in progress and earned.
  expect(ids(all)).toEqual([1, 12, 11, 10, 20, 21, 31, 32, 3, 4, 1, 2]);
});

test('a badge to come opens from the tab of all badges, too', async () => {
  const { store } = await signInMember();
  await store.dispatch(actions.getAchievements());
  // The details screen is registered for real, so that the press below can open it.
  renderScreen(MyAchievements, {
    store,
    screens: { [ROUTES.achievementDetails()]: AchievementDetails },
  });
  await screen.findByText('Bronze');
  await pressText('All');
  await press(await screen.findByText('Fresh air'));
  await screen.findByText('Walk outside on five days');
  screen.getByText('+ 8 credits');
});

test('a badge tells its deadline, its reward and when it was won before', async () => {
  const { store } = await signInMember();
  // The zeros in dateEarned count as no day, so "April 30, 2021" can only come from datesAwarded.
  // The March entry has awarded 0 and must not show. The badge's own "stars" goes before the
  // programme's currency.
  const record = badge(12, {
    name: 'Runner',
    badgeInstruction: 'Run 10 km',
    frequency: 'month',
    achievementEndDate: '2021-06-05',
    dateEarned: '0000-00-00',
    externalRewardPoints: 20,
    externalRewardName: 'stars',
    datesAwarded: [
      { awarded: 1, end_date: '2021-04-30' },
      { awarded: 0, end_date: '2021-03-31' },
    ],
  });
  // The badge is in items and ids but in neither of the two lists, so the screen has to find it by
  // its id.
  const payload = { items: { 12: record }, ids: [12], earned: [], inProgress: [] };
  store.dispatch({ type: types.GET_ACHIEVEMENTS.SUCCESS, payload });
  // A link names it by text.
  renderScreen(AchievementDetails, { store, params: { achievementId: '12' } });
  screen.getByText('Run 10 km by June 05, 2021');
  await screen.findByText('+ 20 stars');
  screen.getByText('You can earn this badge once every month');
  screen.getByText('April 30, 2021');
  expect(screen.queryByText('March 31, 2021')).toBeNull();
});

test('a membership is refused, corrected, linked and unlinked; only the number that shows is sent', async () => {
  const { store } = await signInMember();
  const open = () => renderScreen(EarnPartnersDetail, { store, params: { partnerId: '302' } });
  const type = (text: string) =>
    fireEvent.changeText(screen.getByTestId('earnPartner:id/number'), text);
  // Reads `calls` anew each time and keeps the method and the number of each request about linked
  // accounts. A DELETE carries no number, hence undefined.
  const sent = () =>
    calls
      .filter(({ url }) => url.includes('linked_accounts'))
      .map(({ method, body }) => [method, (body as { accountNumber?: string })?.accountNumber]);

  // Each unmount followed by open() is a member who leaves and comes back: what shows then cannot
  // come from the old screen's own state.
  let { unmount } = open();
  await screen.findByText('Link to Fitness Hub');
  calls.length = 0;
  await pressText('Link membership');
  screen.getByText('Your membership identifier is required to link');
  expect(sent()).toEqual([]);

  // Only the next request fails. The number must stay in the field after it, so that the member
  // can try again without typing.
  await control('POST', 'faults', { path: 'linked_accounts', status: 503, times: 1 });
  type('0000');
  await pressText('Link membership');
  expect(screen.getByTestId('earnPartner:id/number').props.value).toBe('0000');
  // Both presses fall into one act, before the screen can draw again. They must make one request:
  // the second '0000' in the list at the end, the first being the refused one.
  await act(async () => {
    fireEvent.press(screen.getByTestId('earnPartner:id/link'));
    fireEvent.press(screen.getByTestId('earnPartner:id/link'));
  });
  await screen.findByText(/being linked/);
  unmount();

  ({ unmount } = open());
  await screen.findByText(/There was a problem linking/);
  expect(screen.getByTestId('earnPartner:id/number').props.value).toBe('0000');
  // Correcting a refused number first takes the old link away and then sends the new one, which is
  // the first DELETE and the 'F-77' at the end.
  type('F-77');
  await pressText('Link membership');
  await screen.findByText(/being linked/);
  unmount();

  ({ unmount } = open());
  await press(await screen.findByText('Unlink account'));
  await screen.findByText(/being unlinked/);
  unmount();

  open();
  await screen.findByText('Link to Fitness Hub');
  expect(screen.getByTestId('earnPartner:id/number').props.value).toBe('');
  // The field is empty after the unlinking, so this press sends nothing and the list ends with the
  // second DELETE. The earlier 'F-77' must not be sent from memory.
  await pressText('Link membership');
  expect(sent()).toEqual([
    ['POST', '0000'],
    ['POST', '0000'],
    ['DELETE', undefined],
    ['POST', 'F-77'],
    ['DELETE', undefined],
  ]);
});

test('partners are found by name through all tabs; one without a name breaks nothing', async () => {
  const { store } = await signInMember();
  renderScreen(EarnPartnersList, { store, routes: [ROUTES.earnPartnersDetails()] });
  await screen.findByText('Harvest Box');
  await press(await screen.findByRole('tab', { name: 'Food' }));
  expect(screen.queryByText('Fitness Hub')).toBeNull();

  // A record with an id and nothing else; getPartnersBySearch reads a missing name as empty text.
  const nameless = { data: { earnPartnerId: 303 } };
  act(() => {
    store.dispatch({ type: types.GET_EARNPARTNERS_PARTNER.SUCCESS, payload: nameless });
  });
  const field = screen.getByTestId('earnPartners:id/search');
  // Capitals do not matter, and Fitness Hub is found although the Food tab, which does not list
  // it, is open.
  await act(async () => fireEvent.changeText(field, 'FIT'));
  screen.getByText('Fitness Hub');
  expect(screen.queryByRole('tab')).toBeNull();
  await act(async () => fireEvent.changeText(field, 'zzz'));
  screen.getByText('No partners found');
  // Emptying the field brings back the tab that was open before the search, not the whole list.
  await act(async () => fireEvent.changeText(field, ''));
  screen.getByText('Harvest Box');
  expect(screen.queryByText('Fitness Hub')).toBeNull();
});

test('a partner that only sells opens its shop', async () => {
  const { store } = await signInMember();
  // Here the id is a number, in the membership test it is text; as the key of a record both work
  // alike.
  renderScreen(EarnPartnersDetail, { store, params: { partnerId: 304 } });
  await press(await screen.findByText('Shop with partner'));
  expect(inAppBrowser.open).toHaveBeenCalledWith(
    expect.stringContaining('/earn-partners/304/shop'),
  );
});
