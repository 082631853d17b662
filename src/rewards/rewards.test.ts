/*
 * Runs the rewards actions, reducer and selectors together on real stores, with the test platform
 * answering. The first tests watch requests and what the watch is told; the next two save and
 * restore, reading the stored text directly. The last ones skip the platform: they lay fields over
 * a fresh state or dispatch pages by hand, and then compare what comes out.
 */
import { waitFor } from '@testing-library/react-native';

import { createStore } from '@/app/store';
import { followChanges, restore } from '@/core/persistence';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureItem } from '@/platform/secureItem';
import { sendToWatch } from '@/platform/watch';
import { actions as session } from '@/session';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';

import * as types from './actionTypes';
import * as actions from './actions';
import { keepCredentials } from './credentials';
import * as selectors from './selectors';
import type { Achievement, CompanyLevel, RewardsState } from './types';

const { entries } = keyValueStore as unknown as { entries: Map<string, string> };

/**
 * Counts since `calls` was last emptied, so empty it before the step that is to be measured.
 */
const asked = (path: string) => calls.filter(({ url }) => url.includes(path)).length;

test('of several loads of the levels that ask at once, one runs at a time and one follows for all', async () => {
  const { store, member } = await signInMember();
  const load = () => store.dispatch(actions.getUserLevels());
  // The delay keeps the first load running while the points change and two more loads are asked
  // for.
  await control('POST', 'faults', { path: 'achievements', delay: 300, times: 1 });
  calls.length = 0;
  const first = load();
  await control('POST', `members/${member.userId}/points`, { points: 550 });
  await Promise.all([first, load(), load()]);
  // Three loads, two requests: the first one's, and one that the two later loads share.
  expect(asked('user_levels')).toBe(2);

  const levels = selectors.getLevels(store.getState());
  // 550 is the number given while the first load was under way; it shows that the one that
  // followed has been taken in.
  expect(levels).toMatchObject({ scoreForPeriod: 550, nextLevelName: 'Silver' });
  // What a level pays is its achievement's, whose id comes as a number; the last one pays nothing.
  expect(levels.companyLevels!.map((level) => level.externalRewardPoints)).toEqual([
    2,
    3,
    5,
    undefined,
  ]);
  // The 3 is the second of the rewards above, and only the last message counts, since earlier
  // loads may have sent their own.
  expect(jest.mocked(sendToWatch).mock.lastCall).toEqual([
    expect.objectContaining({ levelScore: 1200, earnString: 'Earn 3 credits' }),
  ]);

  // Without the achievements the levels come all the same.
  await control('POST', 'faults', { path: 'achievements', status: 503, times: 1 });
  await load();
  // The 2 of the load before must be gone: the levels are replaced as a whole, not merged with the
  // old ones.
  expect(selectors.getCompanyLevels(store.getState())[0]!.externalRewardPoints).toBeUndefined();
});

test('a watch hears of the highest level only where there are levels', async () => {
  const { store } = await signInMember({ companyId: 6 });
  // The rewards come first because they bring the currency's name that the watch is told.
  await store.dispatch(actions.getRewards());
  await store.dispatch(actions.getUserLevels());
  expect(jest.mocked(sendToWatch).mock.lastCall).toEqual([
    expect.objectContaining({ externalRewardsName: 'credits', earnString: '' }),
  ]);
});

test('neither an order’s token nor its codes are saved in the clear; the codes come back from the key chain', async () => {
  const { store } = await signInMember();
  // Set up before the dispatches, whose changes the later write() has to save.
  const write = followChanges(store, keyValueStore);
  const credentials = [{ label: 'Code', value: 'GIFT-7788' }];
  const order = { id: 7, productName: 'Gift card', pointsRedeemed: 5, credentials };
  store.dispatch({
    type: types.GET_REWARDS_ORDERS.SUCCESS,
    payload: { items: { 7: order }, ids: [7], total: 1, isReplace: true },
  });
  store.dispatch({ type: types.GET_REWARD_REDEMPTION_TOKEN.SUCCESS, payload: { token: 'T-99' } });
  // With the platform failing for orders, codes that turn up in the second store cannot be its
  // answer to getRewardsOrder.
  await control('POST', 'faults', { path: 'rewards/orders', status: 503, times: 2 });
  store.dispatch(keepCredentials());
  await write();
  // Shows that the order was written at all; otherwise the next line would pass on empty storage.
  expect([...entries.values()].join()).toContain('Gift card');
  expect([...entries.values()].join()).not.toMatch(/GIFT-7788|T-99/);

  // A second store stands for the next start of the app and knows only what was saved.
  const next = createStore();
  await restore(next, keyValueStore);
  // toEqual treats an undefined field like a missing one, so this holds for an order that has lost
  // the field altogether.
  expect(selectors.getOrder(next.getState(), 7)).toEqual({ ...order, credentials: undefined });
  await next.dispatch(actions.getRewardsOrder(7));
  await waitFor(() => expect(selectors.getOrder(next.getState(), 7)).toEqual(order));

  await store.dispatch(session.logoutInternal());
  const { items } = secureItem as unknown as { items: Map<string, string> };
  await waitFor(() => expect([...items.values()].join()).not.toContain('GIFT-7788'));
});

test('what an earlier build has saved in other forms is dropped', async () => {
  // Each entry misses today's form in its own way: names that the state does not have, lists where
  // it has objects, and null.
  const old = {
    summary: { numRedeemable: 5 },
    achievements: [{ id: 1 }],
    levels: [],
    rewards: null,
    unconfirmedOrders: [{ productId: '401', time: 1 }],
  };
  entries.set('state/root/rewards', JSON.stringify(old));
  const store = createStore();
  // Taken before the restore, as the untouched state to compare with.
  const { rewards } = store.getState();
  await restore(store, keyValueStore);
  expect(store.getState().rewards).toEqual(rewards);
  expect(selectors.getAchievements(store.getState())).toEqual([]);
});

/**
 * Lays fields over a fresh state without any action; the store itself stays as it was.
 */
const stateWith = (fields: Partial<RewardsState>) => {
  const store = createStore();
  const state = store.getState();
  return { ...state, rewards: { ...state.rewards, ...fields } };
};

// With levels at 100, 200 and 300, 150 points leave two. At 300 a level counts as reached by its
// exact score, so none is left and the last one is given. The text '250' must be compared as a
// number, like the level's own '200'.
test.each([
  ['some are left', 150, [200, 300]],
  ['the last is just reached', 300, [300]],
  ['points come as text', '250', [300]],
])('the level to work on, when %s', (_when, scoreForPeriod, scores) => {
  const companyLevels: CompanyLevel[] = [100, '200', 300].map((score) => ({ score }));
  const state = stateWith({ levels: { companyLevels, scoreForPeriod } });
  const left = selectors.getNotCompletedLevelsOrLast(state)!;
  expect(left.map(({ score }) => Number(score))).toEqual(scores);
});

test('badges that pay are sorted, each slug once: for the balance the levels’ first, to earn without them', () => {
  const badges: [slug: string, points: number | null, name?: string][] = [
    ['tavlin-goldlevelunlocked', 5],
    ['walk', 50, 'Walk'],
    ['free', 0],
    ['none', null],
    ['swim', 20],
    ['tavlin-bronzelevelunlocked', 2],
    ['eat', 50, 'Eat'],
    ['eat', 10],
  ];
  // The place in the list serves as the id, so the two badges named 'eat' stay separate records.
  const list = badges.map(([slug, externalRewardPoints, name], id): Achievement => {
    return { id, slug, externalRewardPoints, name };
  });
  const items = Object.fromEntries(list.map((badge) => [badge.id, badge]));
  const none = { earned: [], inProgress: [], upcoming: { items: {}, ids: [] } };
  const state = stateWith({ achievements: { items, ids: list.map(({ id }) => id), ...none } });
  const slugs = (sorted: Achievement[]) => sorted.map(({ slug }) => slug);
  // After the levels the points rise if 'eat' counts with its 10: 10, 20, 50. Those with 0 or null
  // pay nothing and are left out.
  expect(slugs(selectors.getAllRewardsAcheivementsSorted(state))).toEqual([
    'tavlin-bronzelevelunlocked',
    'tavlin-goldlevelunlocked',
    'eat',
    'swim',
    'walk',
  ]);
  // Here the highest pay leads: 'eat' counts with its 50, ties with 'walk' and goes first by name,
  // before the 20 of 'swim'.
  expect(slugs(selectors.getAllNotLevelAchievementsSorted(state))).toEqual(['eat', 'walk', 'swim']);
});

test('pages of products append as they come, and the random picks stay', () => {
  const store = createStore();
  // Odd ids fall into ODD and even ones into EVEN, and the first id of each page is featured.
  const load = (ids: number[], isReplace: boolean) => {
    const data = ids.map((id) => ({ id, category: id % 2 ? 'ODD' : 'EVEN' }));
    const items = Object.fromEntries(data.map((product) => [product.id, product]));
    const payload = { items, ids, data, featured: ids.slice(0, 1), total: 9, isReplace };
    store.dispatch({ type: types.GET_REWARDS_PRODUCTS.SUCCESS, payload });
    return store.getState().rewards.products;
  };
  const { randomIds } = load([1, 2], true);
  // Sorted because the picks come in random order, and on a copy so that the state's array is left
  // alone.
  expect([...randomIds].sort()).toEqual([1, 2]);
  // Product 2 is on both pages and is held twice, in ids and in EVEN; the picks are still those of
  // the first page.
  expect(load([2, 3, 4], false)).toMatchObject({
    ids: [1, 2, 2, 3, 4],
    featured: [1, 2],
    categories: { ODD: [1, 3], EVEN: [2, 2, 4] },
    randomIds,
  });
  // A replacing page clears the ids and the categories, but not the picks, although 1 and 2 are no
  // longer listed.
  expect(load([5], true)).toMatchObject({ ids: [5], categories: { ODD: [5] }, randomIds });
});
