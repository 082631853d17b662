import { actions as coreActions, selectors as core } from '@/core';
import { afterDrawing } from '@/core/later';
import { attempt } from '@/core/reportError';
import type { RequestError } from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppState, AppThunk, PlainAction } from '@/core/state';
import { tracker } from '@/core/tracker';

import * as types from '../actionTypes';
import { Apple } from '../apple';
import { LOGIN_STATUSES } from '../constants';
import { eject, hasGuard, setIntercept401Unauthorized } from '@/core/http';
import { getCompanyProgramName, getCompanySubdmain, getLoginStatus } from '../selectors';
import * as service from '../service';
import type { AuthState, LoginInfo } from '../types';

import { getAllData, loadInitData } from './dataLoad';
import {
  _setGlobalsOnLoginLogout,
  hasDirectory,
  loginError,
  queryDirectoryInternal,
  saveLogin,
  userKey,
} from './directory';
import { _setLoginStatus, logout, logoutInternal } from './signOut';
import { clearUserSSOInfo, updateUserSSOInfo } from './ssoDetails';
import { getCompanyConfiguration } from './tenant';

export interface Credentials {
  username?: string;
  email?: string;
  password?: string;
  token?: string;
  rememberMe?: boolean;
  ssotype?: string;
  [field: string]: unknown;
}

export const installGuard = (): AppThunk => (dispatch, getState) =>
  setIntercept401Unauthorized(
    () => void dispatch(logoutInternal()),
    () => getLoginStatus(getState()),
  );

/**
 * Whether the session of this token still runs. A start goes on only then: while it waited, the member
 * may have signed out or in again, or the platform may have refused the token.
 */
export const isRunning = (token = ''): boolean =>
  token !== '' && global.token === token && hasGuard();

/** The login record of a member who is known by a token alone. */
export function recordOfCurrentUser(state: AppState, token: string): LoginInfo {
  const user = core.getCurrentUser(state);
  return {
    companyId: user.companyId,
    partnerId: user.partnerId,
    registration: user.registration as string | undefined,
    isLocationSet: user.isLocationSet as boolean | undefined,
    isVerified: user.isVerified as boolean | undefined,
    role: user.role,
    programName: getCompanyProgramName(state),
    subdomain: getCompanySubdmain(state),
    token,
  };
}

const startLogin = (): PlainAction => ({ type: types.LOGIN.REQUEST });

const _loginErrorRegistration = (record: LoginInfo): PlainAction => ({
  type: types.LOGIN_ERROR_REGISTRATION,
  payload: { data: record },
});

const _refreshToken =
  (rememberMe: boolean): AppThunk<Promise<void>> =>
  async () => {
    await service.refreshToken(rememberMe).catch(() => {});
  };

export const loginSuccess =
  (record: LoginInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.LOGIN.SUCCESS });
    // The signed-in screens come up after everything else that the session start has dispatched.
    setTimeout(() => {
      if (isRunning(record.token)) dispatch({ type: types.SET_LOGIN_INFO, payload: record });
    }, 0);
  };

/** Asks for push permission, unless the walk through a new member's first steps will do so. */
export const updatePushServiceConfiguration =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { notifications }) => {
    if (!core.getOnboardingIncompleteValue(getState()))
      dispatch(notifications.actions.requestPushPermissions());
  };

/** Tells the platform that nothing is left to register. */
export const completeRegistration = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    await service.completeRegistration();
    dispatch(coreActions.retrieveCurrentUserInfoSuccess({ firstSignIn: 0 }));
  } catch (error) {
    console.log('registration done error', (error as RequestError).response);
  }
};

/** Leaves the sign-up wizard to go on at the step that a registration stopped at. */
const resumeRegistration =
  (record: LoginInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { partnerId, companyId, token } = record;
    try {
      await dispatch(getCompanyConfiguration({ partnerId, companyId }));
    } catch (refusal) {
      dispatch(loginError(refusal));
      return;
    }
    if (global.token === token) dispatch(_loginErrorRegistration(record));
  };

/** Starts a session from a login record: after a sign-in, and from the saved login at the app's start. */
export const relogin =
  (record: LoginInfo = {}): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { devices }) => {
    dispatch(_setGlobalsOnLoginLogout(record));
    // Members see their screens before the phone is busy with the requests for them.
    await afterDrawing();
    const isRevoked = await Apple.isRevoked();
    if (global.token !== (record.token ?? '')) return;
    if (isRevoked) {
      await Apple.removeUser().catch(() => {});
      void dispatch(logout());
      return;
    }
    if (record.registration) {
      await dispatch(resumeRegistration(record));
      return;
    }
    dispatch(installGuard());
    await dispatch(loadInitData());
    if (!isRunning(record.token)) return;
    void dispatch(_refreshToken(true));
    void dispatch(loginSuccess(record));
    // From here on the member is signed in, whatever becomes of a step.
    void attempt(() => dispatch(getAllData()));
    void attempt(() => dispatch(updatePushServiceConfiguration()));
    void attempt(() => dispatch(devices.actions.initNativeApps()));
  };

/** Starts the session of a member who has just confirmed their address. */
export const setLoginInformationAfterVerification =
  (record: LoginInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(_setGlobalsOnLoginLogout(record));
    await saveLogin(record);
    if (global.token !== record.token) return;
    dispatch(installGuard());
    await dispatch(loadInitData());
    if (!isRunning(record.token)) return;
    void dispatch(loginSuccess(record));
    void dispatch(getAllData());
    void dispatch(completeRegistration());
  };

/** Starts a session from a token alone, as the previous generation of the app left it. */
export const restoreLoginWithToken =
  (token: string, expiration: Date): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    global.token = token;
    dispatch(installGuard());
    await dispatch(loadInitData());
    if (global.token !== token) return;
    if (!core.getCurrentUserId(getState())) {
      await dispatch(logoutInternal());
      return;
    }
    const known = recordOfCurrentUser(getState(), token);
    const record: LoginInfo = {
      ...known,
      registration: known.registration ?? '',
      expirationDateTime: expiration.toISOString(),
    };
    tracker.logEvent('login', { method: 'restoreMobile2', subdomain: record.subdomain });
    dispatch(_setGlobalsOnLoginLogout(record));
    await saveLogin(record);
    if (!isRunning(token)) return;
    void dispatch(_refreshToken(true));
    dispatch(_setLoginStatus(LOGIN_STATUSES.loggedIn));
    void dispatch(getAllData());
    void dispatch(updatePushServiceConfiguration());
  };

let lastSignIn = 0;

/** Gives way to the newest sign-in: an older one that is still under way ends here, its session start too. */
function beginSignIn(): () => boolean {
  eject();
  const own = (lastSignIn += 1);
  return () => own === lastSignIn;
}

/** Sends the credentials to the environment at hand. Answers whether the platform took them. */
export const loginInternal =
  (credentials: Credentials, showToast = false): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isNewest = beginSignIn();
    dispatch(startLogin());
    // Whoever came in by a sign-on before, and stopped, may be somebody else.
    dispatch(clearUserSSOInfo());
    if (credentials.ssotype) dispatch(updateUserSSOInfo(credentials));
    try {
      const { data } = await service.login(credentials);
      if (!isNewest()) return false;
      if (!data?.token) throw { message: '' };
      void saveLogin(data);
      void dispatch(relogin(data));
      return true;
    } catch (error) {
      if (isNewest()) dispatch(loginError(error, showToast));
      return false;
    }
  };

/** Finds the member's regional platform and signs in there. Answers whether it took the credentials. */
export const login =
  (credentials: Credentials, showToast = false): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isNewest = beginSignIn();
    dispatch(startLogin());
    if (hasDirectory) {
      const key = userKey(credentials.username || credentials.email);
      const failure = await queryDirectoryInternal(dispatch, 'user', key);
      if (!isNewest()) return false;
      if (failure) {
        dispatch(loginError(failure, showToast));
        return false;
      }
    }
    return dispatch(loginInternal(credentials, showToast));
  };

export const clearLoginError = (): AppThunk => (dispatch) =>
  void dispatch(coreActions.removeError(types.LOGIN.NAME));

export const updateRememberEmail =
  (username: string, rememberMe: boolean): AppThunk =>
  (dispatch) =>
    void dispatch({ type: types.UPDATE_REMEMBER_EMAIL, payload: { username, rememberMe } });

export const toggleRememberMe = (): AppThunk => (dispatch) =>
  void dispatch({ type: types.TOGGLE_REMEMBER_ME });

export const updateLocalLoginStep = (step: string): PlainAction => ({
  type: types.UPDATE_LOCAL_LOGIN_STEP,
  payload: { step },
});

export const updateLocalRegistrationStep = (step: string): PlainAction => ({
  type: types.UPDATE_LOCAL_REGISTRATION_STEP,
  payload: { step },
});

export const saveLoginQueryParams = (params: AuthState['loginQueryParams']): PlainAction => ({
  type: types.SAVE_LOGIN_QUERY_PARAMS,
  payload: params,
});
