import { createSelector } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import { MAX_SLIDES_COUNT } from '@/core/constants';
import { busy } from '@/core/requestFlags';
import type { ErrorBody } from '@/core/requests';
import type { AppState } from '@/core/state';

import { GET_REWARD_REDEMPTION_TOKEN, REDEEM_REWARDS_PRODUCT } from '../actionTypes';
import type { CatalogProduct, Id, RewardOrder } from '../types';

import { listOf } from './listOf';

export const isRewardsEnabled = (state: AppState) => state.rewards.isRewardsEnabled;
export const isBadgesEnabled = (state: AppState) => state.rewards.isBadgesEnabled;
export const getRewards = (state: AppState) => state.rewards.rewards;
export const getExternalRewardName = (state: AppState) => getRewards(state).externalRewardName;
export const externalRewardName = (state: AppState) => getExternalRewardName(state) ?? '';
export const getExternalRewardsDescription = (state: AppState) =>
  getRewards(state).externalRewardsDescription;
/** The store is a page outside the app. */
export const isExternalCatalog = (state: AppState): boolean => {
  const { rewardType, catalogUrl } = getRewards(state);
  return !rewardType && Boolean(catalogUrl);
};

const getCatalogue = (state: AppState) => state.rewards.products;
const getProductItems = (state: AppState) => getCatalogue(state).items;

export const getProducts = createSelector(
  getProductItems,
  (state: AppState) => getCatalogue(state).ids,
  listOf<CatalogProduct>,
);
/** With the flag, as many as a carousel shows. */
export const getFeaturedProducts = createSelector(
  getProductItems,
  (state: AppState) => getCatalogue(state).featured,
  (_state: AppState, isCarousel?: boolean) => isCarousel,
  (items, ids, isCarousel): CatalogProduct[] =>
    listOf(items, isCarousel ? ids.slice(0, MAX_SLIDES_COUNT) : ids),
);
export const getFeaturedProductsCount = (state: AppState) => getCatalogue(state).featured.length;
export const getRandomProducts = createSelector(
  getProductItems,
  (state: AppState) => getCatalogue(state).randomIds,
  listOf<CatalogProduct>,
);
export const getHeroProducts = (state: AppState) => state.rewards.heros.items;
export const getProduct = (state: AppState, productId: Id): CatalogProduct | undefined =>
  getProductItems(state)[productId];

export const productRegions = (state: AppState, productId: Id) =>
  getProduct(state, productId)?.regions;
export const productCountry = (state: AppState, productId: Id) =>
  getProduct(state, productId)?.country;

const toOption = ({ value, label }: { value: string; label: string }) => ({ id: value, label });
export const getProductRegions = createSelector(productRegions, (regions) =>
  (regions ?? []).map(toOption),
);
export const getProductCountry = createSelector(productCountry, (country) =>
  country ? toOption(country) : undefined,
);

/** The offset of the next page. */
export const getProductsCurrentAmount = (state: AppState) => getCatalogue(state).ids.length;
export const getProductsAmount = (state: AppState) => getCatalogue(state).total;

const NO_IDS: Id[] = [];
export const getProductByCategory = createSelector(
  getProductItems,
  (state: AppState, category: string) => {
    const { categories } = getCatalogue(state);
    return Object.hasOwn(categories, category) ? categories[category]! : NO_IDS;
  },
  listOf<CatalogProduct>,
);
export const getRewardsCategories = (state: AppState) => state.rewards.rewardsCategories;
export const getProductRewardsCategories = createSelector(getRewardsCategories, ({ items }) =>
  Object.values(items).flatMap(({ name }) => name ?? []),
);

export const getTransactions = createSelector(
  (state: AppState) => state.rewards.transactions,
  ({ items, ids }) => listOf(items, ids),
);
export const getTransactionsAmount = (state: AppState) => state.rewards.transactions.total;
export const getOrders = createSelector(
  (state: AppState) => state.rewards.orders,
  ({ items, ids }) => listOf(items, ids),
);
export const getOrder = (state: AppState, orderId: Id): RewardOrder | undefined =>
  state.rewards.orders.items[orderId];
export const getOrdersAmount = (state: AppState) => state.rewards.orders.total;

export const getShippingAddress = (state: AppState) => state.rewards.shippingAddress;

/** The order that the member has just placed; 0 for none. */
export const getCurrentOrderId = (state: AppState) =>
  Number(state.rewards.redemptionSession.orderId);
/** An order is on its way, whichever screen has sent it. */
export const isPlacingOrder = busy(REDEEM_REWARDS_PRODUCT);
export const getRedemptionToken = (state: AppState) => state.rewards.redemptionSession.token;
export const getRedemptionTokenError = (state: AppState) =>
  core.getError(state, GET_REWARD_REDEMPTION_TOKEN.NAME);
export const isRedemptionTokenError = (state: AppState) => Boolean(getRedemptionTokenError(state));

const getOrderError = (state: AppState) =>
  core.getError(state, REDEEM_REWARDS_PRODUCT.NAME) as
    (ErrorBody & { errorDetails?: { token?: number | string } | null }) | undefined;
export const isOrderError = (state: AppState) => Boolean(getOrderError(state));
/** The order was refused because the token of its sign-on is too old. */
export const isRedemptionTokenExpired = (state: AppState) =>
  Number(getOrderError(state)?.errorDetails?.token) > 0;
