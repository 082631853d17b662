import { request } from '@/core/request';
import { removeError, TOAST_TYPES } from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { t } from '@/i18n';

import * as types from '../actionTypes';
import { EXTERNAL_SERVICES, USER_REGISTRATION_STEPS } from '../constants';
import { getEnabledExternalAccountNames } from '../selectors';
import * as service from '../service';
import type { LoginInfo } from '../types';

import { loadInitData, refreshCurrentUser } from './dataLoad';
import { _setGlobalsOnLoginLogout, loginError, saveLogin } from './directory';
import {
  completeRegistration,
  installGuard,
  isRunning,
  login,
  recordOfCurrentUser,
  relogin,
  type Credentials,
} from './signIn';
import { getSSODetailsForCurrentUser } from './ssoDetails';

const samlFailure = () => ({
  type: types.CHECK_SAML_STATUS.ERROR,
  payload: {
    error: { displayMessage: t('authentication.saml.error') },
    toast: { type: TOAST_TYPES.DANGER, actionType: '' },
    isErrorStore: true,
  },
});

/** Takes up the session of a token, so far that the wizards can finish the sign-in or the sign-up. */
const openSession =
  (token: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    global.token = token;
    dispatch(installGuard());
    await Promise.all([dispatch(loadInitData()), dispatch(getSSODetailsForCurrentUser())]);
    if (!isRunning(token)) return false;
    const found = recordOfCurrentUser(getState(), token);
    const record = { ...found, subdomain: found.subdomain || found.programName };
    tracker.logEvent('login', { method: 'sso', subdomain: record.subdomain });
    dispatch(_setGlobalsOnLoginLogout(record));
    void saveLogin(record);
    return true;
  };

/** Asks what a SAML sign-on came to. The request ends well only when its session is there. */
export const checkGUIDStatus =
  (guid: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(removeError(types.CHECK_SAML_STATUS.NAME));
    // It fails, too, when the platform answers without a session.
    dispatch({ type: types.CHECK_SAML_STATUS.REQUEST });
    try {
      const { data: token } = await service.checkGUIDStatus(guid);
      const isOpen = Boolean(token) && (await dispatch(openSession(token!)));
      dispatch(isOpen ? { type: types.CHECK_SAML_STATUS.SUCCESS, payload: {} } : samlFailure());
    } catch {
      dispatch(samlFailure());
    }
  };

/** Whether the platform itself lists an outside account as the member's. */
export const isAccountLinked =
  (accountType: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(refreshCurrentUser());
    return getEnabledExternalAccountNames(getState()).includes(accountType);
  };

/** Finishes a registration that came in through a sign-on service, and signs the new member in. */
export const loginFromSSORegistration =
  (record: Credentials & LoginInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.LOGIN.REQUEST });
    const { none } = USER_REGISTRATION_STEPS;
    try {
      await dispatch(
        request(types.UPDATE_USER, () => service.updateUser({ currentRegistrationStep: none }), {
          isThrowing: true,
        }),
      );
    } catch (error) {
      console.log('loginFromRegistration', (error as Error).message);
      dispatch(loginError(error, true));
      return;
    }
    if (record.ssotype === EXTERNAL_SERVICES.saml) {
      // The record that the status check kept may still name a step.
      void saveLogin({ ...record, registration: none });
      await dispatch(relogin(record));
      if (!isRunning(record.token)) return;
    } else {
      if (!(await dispatch(login(record, true)))) return;
      void dispatch(refreshCurrentUser());
    }
    await dispatch(completeRegistration());
  };
