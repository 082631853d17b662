import { selectors as core } from '@/core';
import { unanswered } from '@/core/requestFlags';
import type { RequestTypes } from '@/core/requests';
import type { AppState } from '@/core/state';

import * as types from '../actionTypes';

const loading =
  ({ NAME }: RequestTypes) =>
  (state: AppState) =>
    core.isLoading(state, NAME);

export const isLoadingRewards = loading(types.GET_REWARDS);
export const isLoadingProducts = loading(types.GET_REWARDS_PRODUCTS);
export const isLoadingTransactions = loading(types.GET_REWARDS_TRANSACTIONS);
export const isLoadingOrders = loading(types.GET_REWARDS_ORDERS);
export const isLoadingShippingAddress = loading(types.GET_SHIPPING_ADDRESS);
export const isLoadingLevels = loading(types.GET_LEVELS);
export const isLoadingAchievements = loading(types.GET_ACHIEVEMENTS);
export const isAchievementsUnanswered = unanswered(types.GET_ACHIEVEMENTS);
export const isEarnPartnersUnanswered = unanswered(types.GET_EARNPARTNERS_PARTNERS);
export const isLoadingEarnPartners = loading(types.GET_EARNPARTNERS_PARTNERS);
export const isLoadingEarnPartner = loading(types.GET_EARNPARTNERS_PARTNER);
/** On during a link, an unlink and the whole of a change. */
export const isLinkingEarnPartner = loading(types.UPDATE_EARNPARTNERS_LINK);
