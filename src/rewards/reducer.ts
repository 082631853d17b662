/*
 * Keeps the rewards part of the store: the SUCCESS action of each load brings a payload, and its
 * handler places it in RewardsState. Lists hold their records by id in `items` and their order in
 * `ids`; pages go in through withPage, single records through withRecord, so a record can be in
 * `items` without being listed. On the way to storage toStored takes out the redemption token and
 * the codes of orders. After a restore, RECALL_CREDENTIALS puts the codes back on orders that are
 * already here.
 */
import { keepEqual, mergeRecords } from '@/core/keepEqual';
import { withSavedForm } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';

import * as types from './actionTypes';
import { MAX_RANDOM_ITEMS } from './constants';
import { getProductIdsByCategories, subtract } from './services';
import type {
  Achievement,
  CatalogCategory,
  CatalogProduct,
  Credential,
  EarnPartner,
  EarnPartnerCategory,
  Id,
  RecordList,
  RewardOrder,
  RewardsState,
  RewardsSummary,
  RewardTransaction,
  ShippingAddress,
  UserLevels,
} from './types';

/**
 * The kinds of these values matter beyond the first start, because what was saved is taken back
 * only in a matching form. A change from number to text or from object to list also changes what
 * toStored has to write.
 */
export const initialState: RewardsState = {
  isRewardsEnabled: false,
  isBadgesEnabled: false,
  rewards: { numEarned: '', externalRewardName: '', numRedeemable: 0 },
  redemptionSession: { token: '', orderId: '' },
  products: { items: {}, ids: [], featured: [], randomIds: [], total: 0, categories: {} },
  rewardsCategories: { items: {}, total: 0 },
  heros: { items: [], total: 0 },
  transactions: { items: {}, ids: [], total: 0 },
  orders: { items: {}, ids: [], total: 0 },
  achievements: {
    items: {},
    ids: [],
    earned: [],
    inProgress: [],
    upcoming: { items: {}, ids: [] },
  },
  levels: {},
  shippingAddress: {},
  earnPartners: { items: {}, ids: [], total: 0 },
  earnPartnersCategories: [],
};

interface Listed<T> extends RecordList<T> {
  /**
   * True when the load began from the start: nothing of the old list is kept then. The total is
   * taken from the page either way.
   */
  isReplace: boolean;
}

/** A list's next page, or the first one in place of all. An id that comes again is held again. */
const withPage = <T, L extends RecordList<T>>(
  list: L,
  { items, ids, total, isReplace }: Listed<T>,
): L =>
  keepEqual(list, {
    ...list,
    items: isReplace ? items : mergeRecords(list.items, items),
    ids: isReplace ? ids : [...list.ids, ...ids],
    total,
  });

/** A record that was asked for alone; it takes no place in the list. */
const withRecord = <T, L extends { items: Record<string, T> }>(list: L, id: Id, record: T): L =>
  change(list, { items: mergeRecords(list.items, { [id]: record }) } as Partial<L>);

/**
 * Draws without putting back: each pick is cut out of the array, so no place is drawn twice. With
 * fewer ids than the limit all come, in random order; an empty page gives an empty list.
 */
function pickAtRandom(ids: readonly Id[]): Id[] {
  // splice changes its array, and the page's own ids still have to become the list's ids.
  const left = [...ids];
  // Never more draws than ids, which is what makes the `!` below hold.
  const count = Math.min(MAX_RANDOM_ITEMS, left.length);
  return Array.from(
    { length: count },
    () => left.splice(Math.floor(Math.random() * left.length), 1)[0]!,
  );
}

/**
 * The same products in two forms: `items` by id for the list, `data` in order for sorting them
 * into categories.
 */
interface ProductsPage extends Listed<CatalogProduct> {
  data: CatalogProduct[];
  featured: Id[];
}

/**
 * Adds a page to the list, the featured ones and the categories. The random picks are made once,
 * from the first page that has ids, and stay even when a later page replaces the list, so the
 * choice does not jump while the member looks at it.
 */
function addProducts(products: RewardsState['products'], page: ProductsPage) {
  const { isReplace, data, featured, ids } = page;
  // Copies the list of each category, so that the helper below is handed arrays of its own and not
  // those in the state.
  const categories = Object.fromEntries(
    Object.entries(products.categories).map(([name, listed]) => [name, [...listed]]),
  );
  return {
    ...withPage(products, page),
    featured: isReplace ? featured : [...products.featured, ...featured],
    randomIds: products.randomIds.length ? products.randomIds : pickAtRandom(ids),
    categories: getProductIdsByCategories(data, categories, isReplace),
  };
}

/**
 * Takes in a fresh order without another load: the balance drops by the points spent, the session
 * remembers the order's id, and the id goes to the end of the list. That last step is needed
 * because withRecord alone would leave the order unlisted.
 */
function addOrder(state: RewardsState, order: RewardOrder): RewardsState {
  const { rewards, redemptionSession, orders } = state;
  const numRedeemable = subtract(rewards.numRedeemable, order.pointsRedeemed);
  return {
    ...state,
    rewards: { ...rewards, numRedeemable },
    redemptionSession: { ...redemptionSession, orderId: order.id },
    orders: { ...withRecord(orders, order.id, order), ids: [...orders.ids, order.id] },
  };
}

type Data<T> = { data: T };
/**
 * Badges to come are left out because a load of their own brings them.
 */
type Achievements = Omit<RewardsState['achievements'], 'upcoming'>;

const reduce = createReducer(initialState, {
  [types.GET_REWARDS.SUCCESS](state, { data }: Data<RewardsSummary | null>) {
    // Both null and an empty record mean that there are no rewards; the fields then go back to
    // their initial values instead of keeping those of an earlier load.
    const isRewardsEnabled = Object.keys(data ?? {}).length > 0;
    const rewards = isRewardsEnabled ? data! : initialState.rewards;
    return change(state, { isRewardsEnabled, rewards: keepEqual(state.rewards, rewards) });
  },
  // Only the first one is kept, while the total stays as the platform counts it.
  [types.GET_HEROS.SUCCESS]: (state, { items, total }: RewardsState['heros']) =>
    change(state, { heros: { items: items.slice(0, 1), total } }),
  [types.GET_REWARDS_PRODUCTS.SUCCESS]: (state, page: ProductsPage) =>
    change(state, { products: keepEqual(state.products, addProducts(state.products, page)) }),
  [types.GET_REWARDS_PRODUCT.SUCCESS]: (state, { data }: Data<CatalogProduct>) =>
    change(state, { products: withRecord(state.products, data.id, data) }),
  [types.GET_REWARDS_CATEGORIES.SUCCESS]: (
    state,
    { items, total }: { items: Record<string, CatalogCategory>; total: number },
  ) => change(state, { rewardsCategories: keepEqual(state.rewardsCategories, { items, total }) }),
  [types.REDEEM_REWARDS_PRODUCT.SUCCESS]: (state, { data }: Data<RewardOrder>) =>
    addOrder(state, data),
  [types.GET_REWARDS_TRANSACTIONS.SUCCESS]: (state, page: Listed<RewardTransaction>) =>
    change(state, { transactions: withPage(state.transactions, page) }),
  [types.GET_REWARDS_ORDERS.SUCCESS]: (state, page: Listed<RewardOrder>) =>
    change(state, { orders: withPage(state.orders, page) }),
  [types.GET_REWARDS_ORDER.SUCCESS]: (state, { data }: Data<RewardOrder>) =>
    change(state, { orders: withRecord(state.orders, data.id, data) }),
  [types.RECALL_CREDENTIALS](
    state,
    { orderId, credentials }: { orderId: Id; credentials: Credential[] },
  ) {
    // After a restore the order lies here without its codes. One that is not here yet gets none,
    // and codes that are already there are never overwritten; an empty list counts as there, too.
    const order = state.orders.items[orderId];
    // The platform's answer may have come first.
    if (!order || order.credentials) return state;
    const recalled: RewardOrder = { ...order, credentials };
    return change(state, { orders: withRecord(state.orders, orderId, recalled) });
  },
  [types.GET_ACHIEVEMENTS.SUCCESS](
    state,
    { items, ids, earned, inProgress }: Achievements & { items: Record<string, Achievement> },
  ) {
    // This load says nothing of the badges to come, so they are carried over; without that each
    // load would lose them. They do not count for isBadgesEnabled either, which looks at the ids
    // of this load alone.
    const { upcoming } = state.achievements;
    const achievements = { items, ids, earned, inProgress, upcoming };
    return change(state, {
      achievements: keepEqual(state.achievements, achievements),
      isBadgesEnabled: ids.length > 0,
    });
  },
  [types.GET_UPCOMING_ACHIEVEMENTS.SUCCESS](
    state,
    { items, ids }: RewardsState['achievements']['upcoming'],
  ) {
    const { achievements } = state;
    const upcoming = keepEqual(achievements.upcoming, { items, ids });
    return change(state, { achievements: change(achievements, { upcoming }) });
  },
  [types.GET_LEVELS.SUCCESS]: (state, { levels }: { levels: UserLevels }) =>
    change(state, { levels: keepEqual(state.levels, levels) }),
  [types.GET_REWARD_REDEMPTION_TOKEN.SUCCESS]: (state, { token = '' }: { token?: string }) =>
    change(state, { redemptionSession: { ...state.redemptionSession, token } }),
  // The order's id stays when the token goes; the next action clears that one on its own.
  [types.CLEAR_REWARD_REDEMPTION_TOKEN]: (state) =>
    change(state, { redemptionSession: { ...state.redemptionSession, token: '' } }),
  [types.CLEAR_REDEEM_REWARD_ORDER_ID]: (state) =>
    change(state, { redemptionSession: { ...state.redemptionSession, orderId: 0 } }),
  // Who has never had anything sent has none.
  [types.GET_SHIPPING_ADDRESS.SUCCESS]: (state, { data }: Data<ShippingAddress | null>) =>
    change(state, { shippingAddress: data || {} }),
  [types.GET_EARNPARTNERS_CATEGORIES.SUCCESS]: (state, { data }: Data<EarnPartnerCategory[]>) =>
    change(state, { earnPartnersCategories: keepEqual(state.earnPartnersCategories, data) }),
  [types.GET_EARNPARTNERS_PARTNERS.SUCCESS]: (state, page: Listed<EarnPartner>) =>
    change(state, { earnPartners: withPage(state.earnPartners, page) }),
  // Partners are keyed by earnPartnerId, where products and orders use id.
  [types.GET_EARNPARTNERS_PARTNER.SUCCESS]: (state, { data }: Data<EarnPartner>) =>
    change(state, { earnPartners: withRecord(state.earnPartners, data.earnPartnerId, data) }),
});

/**
 * Makes a copy, so the order in the running store keeps its codes while only the saved one lacks
 * them.
 */
function withoutCredentials({ credentials: _secret, ...order }: RewardOrder): RewardOrder {
  return order;
}

/** What may lie on the phone in the clear: neither the token of an order nor the codes of gift cards. */
function toStored({ rewards, redemptionSession, orders, ...fields }: Partial<RewardsState>) {
  // Any part may be absent here, and the spreads below then add nothing for it, rather than
  // writing an empty one. A balance of '250' is saved as 250, and text that is no number as 0.
  const { numRedeemable } = rewards ?? {};
  return {
    ...fields,
    // A balance that came as text would not be taken back for the number of the initial state.
    ...(rewards && { rewards: { ...rewards, numRedeemable: Number(numRedeemable) || 0 } }),
    ...(redemptionSession && { redemptionSession: { ...redemptionSession, token: '' } }),
    ...(orders && {
      orders: {
        ...orders,
        items: Object.fromEntries(
          Object.entries(orders.items).map(([id, order]) => [id, withoutCredentials(order)]),
        ),
      },
    }),
  };
}

export const reducer = withSavedForm<RewardsState>({ toStored }, reduce);
