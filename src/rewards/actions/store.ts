import { actions as core } from '@/core';
import { APP_RATING_DELAY } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { request } from '@/core/request';
import {
  addToast,
  removeError,
  TOAST_TYPES,
  type RequestError,
  type ToastRequest,
} from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppState, AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';
import { normalizeArray } from '@/core/utils/normalize';

import * as types from '../actionTypes';
import { REDEEM_PRODUCT_ID } from '../constants';
import { keepCredentials, recallCredentials } from '../credentials';
import {
  getProduct,
  getUnconfirmedOrder,
  isLoadingOrders,
  isLoadingProducts,
  isLoadingRewards,
  isLoadingTransactions,
  isPlacingOrder,
} from '../selectors';
import * as service from '../service';
import type { Id, OrderRequest, Page, RewardOrder, UnconfirmedOrder } from '../types';

const ORDER_PLACED = { actionType: 'redeemRewardSuccessful' };
const ORDER_FAILED = { title: '' };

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

/** Without an answer, or with one of a platform in trouble, an order may have been placed all the same. */
const isAnswered = ({ response }: RequestError) => response !== undefined && response.status < 500;

const sendOrder =
  (
    order: OrderRequest,
    errorToast: (error: RequestError) => ToastRequest | undefined,
  ): AppThunk<Promise<RewardOrder | undefined>> =>
  async (dispatch) => {
    const placed = await dispatch(
      keeping(
        request(types.REDEEM_REWARDS_PRODUCT, () => service.redeemProduct(order), {
          toast: ORDER_PLACED,
          errorToast,
          isErrorStore: true,
        }),
      ),
    );
    if (placed) dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    return placed;
  };

export const redeemProduct = (order: OrderRequest) => sendOrder(order, () => ORDER_FAILED);

/** Tells of an order whose answer got lost, if it is among the newest ones. */
const confirmOrder =
  (newest: RewardOrder[]): AppThunk<Promise<Id | undefined>> =>
  async (dispatch, getState) => {
    const lost = getUnconfirmedOrder(getState());
    const found = newest.find(
      ({ id, productName }) =>
        productName === lost?.productName && !lost?.earlierIds.includes(String(id)),
    );
    if (!lost || !found) return undefined;
    const { token } = global;
    await dispatch(getRewards());
    if (global.token !== token) return undefined;
    dispatch({ type: types.FIND_PLACED_ORDER, payload: { orderId: found.id } });
    dispatch(addToast(TOAST_TYPES.SUCCESS, ORDER_PLACED.actionType));
    return found.id;
  };

/**
 * Places an order once: nothing happens while another one is under way, and one whose answer got lost is looked
 * for at once and before the next order, since a slow platform may place it later. Answers the id of the placed
 * order.
 */
export const placeOrder =
  (order: OrderRequest): AppThunk<Promise<Id | undefined>> =>
  async (dispatch, getState) => {
    if (isPlacingOrder(getState())) return undefined;
    const { token } = global;
    dispatch({ type: types.PLACE_ORDER.REQUEST });
    try {
      const before = await dispatch(getRewardsOrders());
      if (global.token !== token) return undefined;
      if (!before) {
        dispatch(addToast(TOAST_TYPES.DANGER));
        return undefined;
      }
      const earlier = await dispatch(confirmOrder(before.data));
      if (earlier || global.token !== token) return earlier;
      const payload: UnconfirmedOrder = {
        productName: getProduct(getState(), order.productId)?.productName,
        earlierIds: before.data.map(({ id }) => String(id)),
      };
      dispatch({ type: types.SET_UNCONFIRMED_ORDER, payload });
      let isLost = false;
      const placed = await dispatch(
        sendOrder(order, (error) => {
          isLost = !isAnswered(error);
          // Whether it has failed isn't known yet.
          return isLost ? undefined : ORDER_FAILED;
        }),
      );
      if (placed || global.token !== token) return placed?.id;
      if (!isLost) {
        dispatch({ type: types.SET_UNCONFIRMED_ORDER });
        return undefined;
      }
      const after = await dispatch(getRewardsOrders());
      if (global.token !== token) return undefined;
      const found = after && (await dispatch(confirmOrder(after.data)));
      if (!found && global.token === token) dispatch(addToast(TOAST_TYPES.DANGER));
      return found;
    } finally {
      if (global.token === token) dispatch({ type: types.PLACE_ORDER.SUCCESS });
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

type List = 'products' | 'transactions' | 'orders';
type LoadPage = (
  query: service.Query,
  isReplace: boolean,
) => AppThunk<Promise<{ data: unknown[] } | undefined>>;

/** A list's next page, one at a time; answers whether it has brought anything. */
const getMore =
  (
    name: List,
    isLoading: (state: AppState) => boolean | undefined,
    load: LoadPage,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { ids, total } = state.rewards[name];
    if (isLoading(state) || ids.length >= total) return false;
    // What came twice counts twice: the platform counts what it has sent.
    const page = await dispatch(load({ offset: ids.length }, false));
    return Boolean(page?.data.length);
  };

export const getMoreProducts = () =>
  getMore(
    'products',
    (state) => isLoadingProducts(state) || isLoadingRewards(state),
    getRewardsProducts,
  );
export const getMoreTransactions = () =>
  getMore('transactions', isLoadingTransactions, getRewardsTransactions);
export const getMoreOrders = () => getMore('orders', isLoadingOrders, getRewardsOrders);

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
