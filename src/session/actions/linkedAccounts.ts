import { selectors as core } from '@/core';
import { request } from '@/core/request';
import { addToast, TOAST_TYPES, type RequestError, type ToastRequest } from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppThunk, PlainAction } from '@/core/state';
import { t } from '@/i18n';

import * as types from '../actionTypes';
import { EXTERNAL_SERVICES, MYTRELWICK_AGE_ERROR } from '../constants';
import { getEnabledExternalAccountNames, isLoggedIn } from '../selectors';
import * as service from '../service';
import { openAgeAlert } from '../underAge';

import { getUser, handleLinking, refreshCurrentUser } from './dataLoad';
import { logout, logoutInternal } from './signOut';

const LAST_ACCOUNT_SIGN_OUT_DELAY = 2000;

const LINKING = { actionType: 'accountLinking' };
const UNLINKING = { actionType: 'accountUnlinking' };

/** What a link changed of the member's own data; the toast has its own words when that is nothing. */
const messageOf = ({ updatedUserInfo }: service.LinkAnswer = {}) =>
  updatedUserInfo?.includes('email')
    ? `${t('accountLinkSuccessful')} ${t('accountLinkEmailChanged')}`
    : undefined;

export const linkExternalAccountSuccess = (
  result: service.LinkAnswer,
  accountLinkType: string,
): PlainAction => ({
  type: types.LINK_EXTERNAL_ACCOUNT.SUCCESS,
  payload: {
    accountLinkType,
    toast: { ...LINKING, msg: messageOf(result), title: accountLinkType },
  },
});

export const linkExternalAccountError = (
  error: unknown,
  title?: string,
  withToast = true,
): PlainAction => ({
  type: types.LINK_EXTERNAL_ACCOUNT.ERROR,
  payload: { error, toast: withToast ? { ...LINKING, title } : undefined },
});

export const linkCorporateAccountSuccess = (
  result?: service.LinkAnswer,
  accountLinkType: string = EXTERNAL_SERVICES.corporate,
): PlainAction => ({
  type: types.LINK_CORPORATE_ACCOUNT.SUCCESS,
  payload: { accountLinkType, toast: { ...LINKING, msg: messageOf(result) } },
});

export const linkCorporateAccountError = (error: unknown, title?: string): PlainAction => ({
  type: types.LINK_CORPORATE_ACCOUNT.ERROR,
  payload: { error, toast: { ...LINKING, title } },
});

export const ssoLinkUserSuccess =
  (result: service.LinkAnswer, accountType: string): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { rewards }) => {
    dispatch(linkExternalAccountSuccess(result, accountType));
    dispatch(rewards.actions.getRewards());
  };

/** Links the account of a sign-on service to the member. */
export const ssoLinkUser =
  (details: { ssotype: string; token?: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { ssotype, token } = details;
    // The callback of a sign-on page announces the same outcomes.
    dispatch({ type: types.LINK_EXTERNAL_ACCOUNT.REQUEST });
    try {
      const { data } = await service.ssoLinkUser({ ssotype, token });
      void dispatch(ssoLinkUserSuccess(data, ssotype));
      void dispatch(refreshCurrentUser());
      void dispatch(getUser());
    } catch (error) {
      const code = (error as RequestError).response?.data?.errorCode;
      const isTooYoung = core.isFernwise(getState()) && code === MYTRELWICK_AGE_ERROR;
      dispatch(linkExternalAccountError(error, ssotype, !isTooYoung));
      if (isTooYoung) openAgeAlert();
    }
  };

/**
 * Mails a member who has just lost their last linked account the way to a password. Without that mail
 * they would not get in again, so a failure is told and they stay signed in.
 */
const sendPasswordMail =
  (email = ''): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await service.resetPassword(email);
      return true;
    } catch (error) {
      const body = (error as RequestError).response?.data;
      const text = body?.displayMessage || body?.message || t('resetPasswordNotCompleted');
      dispatch(addToast(TOAST_TYPES.DANGER, undefined, text, t('reset_password')));
      return false;
    }
  };

export const disconnectExternalAccount =
  ({ ssotype }: { ssotype: string }, isLastAccount: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { email } = core.getCurrentUser(getState());
    const errorToast: ToastRequest = { ...UNLINKING, title: ssotype };
    const disconnect = async () => {
      await service.disconnectExternalAccount({ ssotype });
      return { data: !isLastAccount || (await dispatch(sendPasswordMail(email))) };
    };
    const isMailed = await dispatch(
      request(types.UNLINK_EXTERNAL_ACCOUNT, disconnect, {
        toPayload: () => ({ accountLinkType: ssotype }),
        toast: (isDone) => (isDone ? errorToast : undefined),
        errorToast,
      }),
    );
    if (isLastAccount && isMailed) void dispatch(logout(LAST_ACCOUNT_SIGN_OUT_DELAY));
  };

export const updateCorporateAccountLinkData = (
  data: Record<string, unknown>,
  replace = false,
): PlainAction => ({
  type: types.UPDATE_CORPORATE_ACCOUNT_LINK_DATA,
  payload: { data, replace },
});

/** Has the platform mail the proof of the member's work address. */
export const generateCorporateAccountLinkEmail = (
  linkData: Record<string, unknown>,
  toast?: ToastRequest,
) =>
  request(
    types.GENERATE_CORPORATE_ACCOUNT_LINK_EMAIL,
    () => service.generateCorporateAccountLinkEmail(linkData),
    { toast, errorToast: LINKING },
  );

/** Links the work account that a mailed link proves. */
export const linkCorporateAccount =
  ({ jwt }: { jwt: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!global.token) {
      dispatch(linkCorporateAccountError({}));
      return;
    }
    // A page outside may tell the outcome, too.
    dispatch({ type: types.LINK_CORPORATE_ACCOUNT.REQUEST });
    try {
      const { data } = await service.linkCorporateAccount({ jwt });
      dispatch(linkCorporateAccountSuccess(data));
      void dispatch(handleLinking());
    } catch (error) {
      dispatch(linkCorporateAccountError(error));
    }
  };

/** Somebody outside says that a work account has been linked; the member's own record decides. */
export const confirmCorporateAccountLink =
  (): AppThunk<Promise<void>> => async (dispatch, getState) => {
    if (!isLoggedIn(getState())) return;
    await dispatch(handleLinking());
    const isLinked = getEnabledExternalAccountNames(getState()).includes(
      EXTERNAL_SERVICES.corporate,
    );
    dispatch(isLinked ? linkCorporateAccountSuccess() : linkCorporateAccountError({}));
  };

export const unlinkCorporateAccount =
  (_account: unknown, isLastAccount: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState, { notifications }) => {
    const { email } = core.getCurrentUser(getState());
    const deviceId = notifications.selectors.getPushNotificationsDeviceId(getState());
    const unlink = async () => {
      if (deviceId) await dispatch(notifications.actions.unregisterDeviceForPush(deviceId));
      await service.unlinkCorporateAccount({});
      return { data: !isLastAccount || (await dispatch(sendPasswordMail(email))) };
    };
    const isMailed = await dispatch(
      request(types.UNLINK_CORPORATE_ACCOUNT, unlink, {
        toPayload: () => ({ accountLinkType: EXTERNAL_SERVICES.corporate }),
        toast: (isDone) => (isDone ? UNLINKING : undefined),
        errorToast: { ...UNLINKING, msg: '' },
      }),
    );
    if (isMailed) await dispatch(logoutInternal());
    else if (deviceId) {
      const { platform } = core.getPushNotificationsConfig(getState());
      void dispatch(notifications.actions.registerDeviceForPush(deviceId, platform));
    }
  };
