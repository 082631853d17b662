import { actions as core } from '@/core';
import { Alert } from '@/core/alert';
import { APP_RATING_DELAY } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { request } from '@/core/request';
import { addToast, removeError, TOAST_TYPES, type RequestError } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';
import { normalizeArray } from '@/core/utils/normalize';
import { t } from '@/i18n';

import * as types from '../actionTypes';
import { REDEEM_PRODUCT_ID } from '../constants';
import { keepCredentials, recallCredentials } from '../credentials';
import { isPlacingOrder } from '../selectors';
import * as service from '../service';
import type { Id, OrderRequest, Page, RewardOrder } from '../types';

export const getRewards = () =>
  request(types.GET_REWARDS, service.getRewards, { latest: types.GET_REWARDS.NAME });

export const getHeroProducts = (query?: service.Query) =>
  request(types.GET_HEROS, () => service.getHeroProducts(query), {
    toPayload: ({ data: items, total }) => ({ items, total }),
  });

const toPage = <T extends object>({ data, total }: Page<T>, isReplace: boolean) => ({
  ...normalizeArray(data),
  total,
  isReplace,
});

export const getRewardsProducts = (query?: service.Query, isReplace = true) =>
  request(types.GET_REWARDS_PRODUCTS, () => service.getProducts(query), {
    toPayload: (page) => ({
      ...toPage(page, isReplace),
      data: page.data,
      featured: page.data.filter(({ isFeatured }) => isFeatured === 1).map(({ id }) => id),
    }),
  });

export const getRewardsProduct = (productId: Id) =>
  request(types.GET_REWARDS_PRODUCT, () => service.getProduct(productId));

export const getRewardsCategories = (query?: service.Query) =>
  request(types.GET_REWARDS_CATEGORIES, () => service.getRewardsCategories(query), {
    toPayload: (categories) => ({ ...normalizeArray(categories), total: categories.length }),
  });

export const getRewardsTransactions = (query?: service.Query, isReplace = true) =>
  request(types.GET_REWARDS_TRANSACTIONS, () => service.getTransactions(query), {
    toPayload: (page) => toPage(page, isReplace),
  });

/** Has the credentials that an answer brings kept where they are safe. */
const keeping =
  <T>(load: AppThunk<Promise<T | undefined>>): AppThunk<Promise<T | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(load);
    if (answer) dispatch(keepCredentials());
    return answer;
  };

export const getRewardsOrders = (query?: service.Query, isReplace = true) =>
  keeping(
    request(types.GET_REWARDS_ORDERS, () => service.getOrders(query), {
      toPayload: (page) => toPage(page, isReplace),
    }),
  );

export const getRewardsOrder =
  (orderId: Id): AppThunk<Promise<RewardOrder | undefined>> =>
  (dispatch) => {
    void dispatch(recallCredentials(orderId));
    return dispatch(keeping(request(types.GET_REWARDS_ORDER, () => service.getOrder(orderId))));
  };

/**
 * Whether the platform has refused, by its status or in words for the member: a gateway that gave up waiting has
 * only a message of its own. After any other failure nobody knows.
 */
const isRefused = ({ response }: RequestError): boolean =>
  Boolean(response && (response.status < 500 || response.data?.displayMessage));

/** Places an order; nothing happens while another one is under way. */
export const redeemProduct =
  (order: OrderRequest): AppThunk<Promise<RewardOrder | undefined>> =>
  async (dispatch, getState) => {
    if (isPlacingOrder(getState())) return undefined;
    dispatch(clearRedeemProductError());
    try {
      const placed = await dispatch(
        keeping(
          request(types.REDEEM_REWARDS_PRODUCT, () => service.redeemProduct(order), {
            toast: { actionType: 'redeemRewardSuccessful' },
            errorToast: (error) => (isRefused(error) ? {} : undefined),
            isErrorStore: true,
            isThrowing: true,
          }),
        ),
      );
      if (placed) {
        void dispatch(getRewardsTransactions());
        dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
      }
      return placed;
    } catch (failure) {
      const error = failure as RequestError;
      if (error.isLate) return undefined;
      // The credits may have gone, here or on another phone.
      void dispatch(getRewards());
      if (!isRefused(error)) {
        // It may have been placed, or still be: the member looks, and decides. Whoever missed a toast would pay twice.
        Alert.alert?.('', t('redeemRewardUnconfirmed'), [], { cancelable: false });
        void dispatch(getRewardsOrders());
        void dispatch(getRewardsTransactions());
      }
      return undefined;
    }
  };

export const clearRedeemProductError = (): PlainAction =>
  removeError(types.REDEEM_REWARDS_PRODUCT.NAME);
export const clearRedeemRewardOrderId = (): PlainAction => ({
  type: types.CLEAR_REDEEM_REWARD_ORDER_ID,
});

export const gettingShippingAddress = () =>
  request(types.GET_SHIPPING_ADDRESS, service.getShippingAddress);

/** Tells that fields of the address are still empty. */
export const validateShippingAddress = (): PlainAction =>
  addToast(TOAST_TYPES.DANGER, 'validateShippingAddress');

/** Asks for the token of one order, after the sign-on that the details tell of. */
export const getTemporaryRewardRedemptionToken = (ssoDetails: object) =>
  request(types.GET_REWARD_REDEMPTION_TOKEN, () => service.getRedemptionToken(ssoDetails), {
    toPayload: ({ token }) => ({ token }),
    errorToast: { actionType: 'getTemporaryRewardRedemptionToken' },
    isErrorStore: true,
  });

export const clearTemporaryRewardRedemptionToken = (): PlainAction => ({
  type: types.CLEAR_REWARD_REDEMPTION_TOKEN,
});
export const clearTemporaryRewardRedemptionTokenError = (): PlainAction =>
  removeError(types.GET_REWARD_REDEMPTION_TOKEN.NAME);

/** Remembers the product whose order waits for a sign-on. */
export const saveProductId =
  (productId: Id): AppThunk =>
  () => {
    void Storage.setItem(REDEEM_PRODUCT_ID, productId).catch(() => {});
  };

/** Has the member sign on once more with their partner; a link that names the context ends it. */
export const signOnForOrder =
  (context: string): AppThunk =>
  (_dispatch, getState, { access, session }) => {
    const target = session.selectors.getPartnerSsoUri(getState()) ?? '';
    access.services.sso.triggerSSO({ target }, context);
  };

/** The token that the sign-on is good for; nothing when there is none, of which the member is told. */
export const getOrderToken =
  (): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState, { session }) => {
    dispatch(clearTemporaryRewardRedemptionTokenError());
    const details = session.selectors.getSsoDetails(getState());
    const answer = await dispatch(getTemporaryRewardRedemptionToken(details));
    if (answer && !answer.token) {
      dispatch(addToast(TOAST_TYPES.DANGER, 'getTemporaryRewardRedemptionToken'));
    }
    // Whoever has asked hands it on; it is good for one order.
    dispatch(clearTemporaryRewardRedemptionToken());
    return answer?.token || undefined;
  };
