import { actions as core } from '@/core';
import { APP_RATING_DELAY, TOAST_LIVE_MS_TIME } from '@/core/constants';
import { dispatchLater } from '@/core/later';
import { request } from '@/core/request';
import {
  addToast,
  isAnswer,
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
  getUnconfirmedOrders,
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

/** After so long an order is not placed any more, and one of the same product is another one. */
const ORDER_LIFETIME = 60 * 60 * 1000;

/** Whether that is the order whose answer got lost. The phone's clock may differ from the platform's. */
const isLost =
  ({ productName, time, earlierIds }: UnconfirmedOrder) =>
  (order: RewardOrder): boolean =>
    order.productName === productName &&
    Number(order.timestampCreated) * 1000 > time - ORDER_LIFETIME &&
    !earlierIds.includes(String(order.id));

/**
 * Looks for the orders whose answers got lost. Answers that of the product, null when there is none, and nothing
 * when the platform can't tell. Of those of other products the member hears by name.
 */
const findLostOrder =
  (productId: string): AppThunk<Promise<RewardOrder | null | undefined>> =>
  async (dispatch, getState) => {
    const lost = getUnconfirmedOrders(getState()).filter(
      ({ time }) => Date.now() - time < ORDER_LIFETIME,
    );
    if (!lost.length) return null;
    const newest = await dispatch(getRewardsOrders());
    if (!newest) return lost.some((order) => order.productId === productId) ? undefined : null;
    let found: RewardOrder | null = null;
    const stillLost = lost.filter((order) => {
      const placed = newest.data.find(isLost(order));
      if (!placed) return true;
      if (order.productId === productId) found = placed;
      else {
        const toast = [ORDER_PLACED.actionType, undefined, placed.productName] as const;
        // The toast about the product that is being ordered is read first.
        dispatch(dispatchLater(TOAST_LIVE_MS_TIME, () => addToast(TOAST_TYPES.SUCCESS, ...toast)));
      }
      return false;
    });
    dispatch({ type: types.SET_UNCONFIRMED_ORDERS, payload: stillLost });
    // What was placed has taken its price.
    if (stillLost.length < lost.length) await dispatch(getRewards());
    return found;
  };

const confirmOrder =
  ({ id: orderId }: RewardOrder): AppThunk<Id> =>
  (dispatch) => {
    dispatch({ type: types.FIND_PLACED_ORDER, payload: { orderId } });
    dispatch(addToast(TOAST_TYPES.SUCCESS, ORDER_PLACED.actionType));
    return orderId;
  };

/**
 * Places an order once: nothing happens while another one is under way, and one whose answer got lost is looked
 * for at once and before the same product is ordered again, since a slow platform may place it later. Answers the
 * id of the placed order.
 */
export const placeOrder =
  (order: OrderRequest): AppThunk<Promise<Id | undefined>> =>
  async (dispatch, getState) => {
    if (isPlacingOrder(getState())) return undefined;
    const productId = String(order.productId);
    const { token } = global;
    const hasLeft = () => global.token !== token;
    const setUnconfirmed = (...own: UnconfirmedOrder[]) => {
      const others = getUnconfirmedOrders(getState()).filter((one) => one.productId !== productId);
      dispatch({ type: types.SET_UNCONFIRMED_ORDERS, payload: [...others, ...own] });
    };
    dispatch({ type: types.PLACE_ORDER.REQUEST });
    try {
      const earlier = await dispatch(findLostOrder(productId));
      if (hasLeft()) return undefined;
      if (earlier) return dispatch(confirmOrder(earlier));
      if (earlier === undefined) {
        dispatch(addToast(TOAST_TYPES.DANGER));
        return undefined;
      }
      const { productName } = getProduct(getState(), productId) ?? {};
      const earlierIds = Object.keys(getState().rewards.orders.items);
      setUnconfirmed({ productId, productName, time: Date.now(), earlierIds });
      let lost: RequestError | undefined;
      const placed = await dispatch(
        sendOrder(order, (error) => {
          if (isAnswer(error)) return ORDER_FAILED;
          // Whether it has failed isn't known yet.
          lost = error;
          return undefined;
        }),
      );
      if (hasLeft()) return undefined;
      if (!lost) {
        setUnconfirmed();
        return placed?.id;
      }
      const found = await dispatch(findLostOrder(productId));
      if (hasLeft()) return undefined;
      if (found) return dispatch(confirmOrder(found));
      const { displayMessage, message } = lost.response?.data ?? {};
      dispatch(addToast(TOAST_TYPES.DANGER, undefined, displayMessage || message));
      return undefined;
    } finally {
      if (!hasLeft()) dispatch({ type: types.PLACE_ORDER.SUCCESS });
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
