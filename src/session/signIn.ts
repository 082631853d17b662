/*
 * Starts member sessions and keeps their login records. A sign-in runs login, loginInternal and
 * relogin in turn: the directory is asked about the user, except in one edition, then the service
 * checks the credentials, and the record it answers becomes the session. restoreLoginWithToken
 * begins with a bare token and builds the record itself once the user's data has loaded. Both
 * starts compare the token in `global` again after loading, so a sign-out in the meantime stops
 * them.
 */
import { actions as coreActions, selectors as core } from '@/app/core';
import { BUILD, BUILDS } from '@/app/editions';
import { global } from '@/app/session';
import type { AppThunk, PlainAction } from '@/app/state';
import { Storage } from '@/app/storage';
import { tracker } from '@/app/tracker';

import * as types from './actionTypes';
import { LOGIN_STATUSES } from './constants';
import { getAllData, loadInitData } from './dataLoad';
import { _setGlobalsOnLoginLogout, loginError, queryDirectoryInternal, userKey } from './directory';
import { features } from './features';
import { setIntercept401Unauthorized } from './http';
import { getCompanyProgramName, getCompanySubdmain, getLoginStatus } from './selectors';
import * as service from './service';
import { logoutInternal } from './signOut';
import { getCompanyConfiguration } from './tenant';
import type { LoginInfo } from './types';

export interface Credentials {
  username?: string;
  email?: string;
  password?: string;
  token?: string;
  rememberMe?: boolean;
  ssotype?: string;
  [field: string]: unknown;
}

/**
 * The login status is read from the store on each call, so the guard sees the status of that
 * moment and not the one at the time it was installed.
 */
const installGuard = (): AppThunk => (dispatch, getState) =>
  setIntercept401Unauthorized(
    () => void dispatch(logoutInternal()),
    () => getLoginStatus(getState()),
  );

export const loginSuccess =
  (record: LoginInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.LOGIN.SUCCESS });
    // After everything else that the session start has dispatched.
    setTimeout(() => {
      // The timer can fire after a sign-out or another sign-in. The record is then dropped,
      // because the token in `global` no longer matches it.
      if (global.token === record.token) dispatch({ type: types.SET_LOGIN_INFO, payload: record });
    }, 0);
  };

export const updatePushServiceConfiguration =
  (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
    if (!core.getOnboardingIncompleteValue(getState())) features().requestPushPermissions();
  };

/** Starts a session from a login record. Stops when the session it started has ended meanwhile. */
export const relogin =
  (record: LoginInfo = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    _setGlobalsOnLoginLogout(record);
    const isCurrent = () => global.token === record.token;
    // An unfinished registration step ends the start here: the record goes out with
    // LOGIN_ERROR_REGISTRATION, and neither the guard nor the initial data is set up. With "" the
    // start goes on.
    if (record.registration) {
      const { partnerId, companyId } = record;
      await dispatch(getCompanyConfiguration({ partnerId, companyId }));
      dispatch({ type: types.LOGIN_ERROR_REGISTRATION, payload: { data: record } });
      return;
    }
    dispatch(installGuard());
    await dispatch(loadInitData());
    if (!isCurrent()) return;
    // Nothing from here on is awaited, so relogin resolves while this work may still be under way.
    // A failed token refresh is ignored.
    void service.refreshToken(true).catch(() => {});
    void dispatch(loginSuccess(record));
    void dispatch(getAllData());
    void dispatch(updatePushServiceConfiguration());
    dispatch(features().initNativeApps());
  };

/** Starts a session from a token alone, as the previous generation of the app left it. */
export const restoreLoginWithToken =
  (token: string, expiration: Date): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    global.token = token;
    dispatch(installGuard());
    await dispatch(loadInitData());
    if (global.token !== token) return;
    const user = core.getCurrentUser(getState());
    // The token alone doesn't tell whose it is. Without a userId in the loaded state no record can
    // be built, so the session is ended.
    if (!user.userId) {
      await dispatch(logoutInternal());
      return;
    }
    const subdomain = getCompanySubdmain(getState());
    // Built from the store, so this must come after loadInitData. `expiration` has to be a valid
    // date, as toISOString throws a RangeError on an invalid one.
    const record: LoginInfo = {
      companyId: user.companyId,
      partnerId: user.partnerId,
      registration: (user.registration as string | undefined) ?? '',
      isLocationSet: user.isLocationSet as boolean | undefined,
      isVerified: user.isVerified as boolean | undefined,
      role: user.role,
      programName: getCompanyProgramName(getState()),
      subdomain,
      token,
      expirationDateTime: expiration.toISOString(),
    };
    tracker.logEvent('login', { method: 'restoreMobile2', subdomain });
    _setGlobalsOnLoginLogout(record);
    // Awaited, unlike in loginInternal: the logged-in status is set only after the record is
    // stored, and a refused write rejects the whole call.
    await Storage.setGenericSecureItem('loginUser', { login_info: record });
    void Storage.setItem('rememberMe', true).catch(() => {});
    void service.refreshToken(true).catch(() => {});
    dispatch({ type: types.SET_LOGIN_STATUS, payload: LOGIN_STATUSES.loggedIn });
    void dispatch(getAllData());
    void dispatch(updatePushServiceConfiguration());
  };

export const loginInternal =
  (credentials: Credentials, showToast = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.LOGIN.REQUEST });
    try {
      const { data } = await service.login(credentials);
      void Storage.setGenericSecureItem('loginUser', { login_info: data }).catch(() => {});
      void Storage.setItem('rememberMe', true).catch(() => {});
      // Not awaited: loginInternal resolves once the credentials are accepted, and the session
      // start goes on by itself.
      void dispatch(relogin(data));
    } catch (error) {
      dispatch(loginError(error, showToast));
    }
  };

export const login =
  (credentials: Credentials, showToast = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.LOGIN.REQUEST });
    if (BUILD !== BUILDS.myfernwise) {
      const { environment } = global.systemEnvironment;
      // With `||` an empty username also falls back to the e-mail.
      const key = userKey(credentials.username || credentials.email);
      const failure = await queryDirectoryInternal(dispatch, 'user', environment, key);
      if (failure) {
        dispatch(loginError(failure, showToast));
        return;
      }
    }
    await dispatch(loginInternal(credentials, showToast));
  };

export const clearLoginError = (): AppThunk => (dispatch) =>
  void dispatch(coreActions.removeError(types.LOGIN.NAME));

export const updateRememberEmail =
  (username: string, rememberMe: boolean): AppThunk =>
  (dispatch) =>
    void dispatch({ type: types.UPDATE_REMEMBER_EMAIL, payload: { username, rememberMe } });

export const updateLocalLoginStep = (step: string): PlainAction => ({
  type: types.UPDATE_LOCAL_LOGIN_STEP,
  payload: { step },
});
