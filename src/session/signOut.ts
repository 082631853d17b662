/*
 * Ends a session and empties the store. logout first unregisters the device for push if it has an
 * id, then hands over to logoutInternal, which tells the service, clears the globals and the
 * stored login, and resets the state through logoutAndResetState.
 */
import { actions as coreActions, selectors as core } from '@/app/core';
import { global } from '@/app/session';
import type { AppThunk } from '@/app/state';
import { Storage } from '@/app/storage';
import { healthTask } from '@/platform/healthTask';
import { Platform } from '@/platform/os';

import * as types from './actionTypes';
import { LOGIN_STATUSES } from './constants';
import { _setGlobalsOnLoginLogout } from './directory';
import { features } from './features';
import { eject } from './http';
import * as service from './service';
import { getProgramConfigurations } from './tenant';

export const _setLoginStatus =
  (status: string): AppThunk =>
  (dispatch) =>
    void dispatch({ type: types.SET_LOGIN_STATUS, payload: status });

export const internalStateReset = (): AppThunk => (dispatch) => {
  dispatch({ type: types.INTERNAL_STATE_RESET });
  dispatch(coreActions.resetState());
};

/** Empties every slice; a partner's edition then loads its programme again for the signed-out screens. */
export const logoutAndResetState = (): AppThunk => (dispatch, getState) => {
  dispatch({ type: types.LOGOUT });
  dispatch(coreActions.resetState());
  // Read after both resets, so the programme is chosen from the state they leave behind.
  const programName = core.getPartnerSubdomain(getState());
  if (programName && !core.isGeneralLoginPage(getState())) {
    void dispatch(getProgramConfigurations({ programName }));
  }
};

export const clearAppleHealthBackgroundSync = (): AppThunk => () => {
  if (Platform.OS === 'ios') void healthTask.stop().catch(() => {});
};

export const logoutInternal =
  (delay = 0): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The service is told while `global` still holds the token; without a token the call is left
    // out. A failure is ignored so that the local sign-out goes on regardless.
    if (global.token) await service.logout().catch(() => {});
    eject();
    _setGlobalsOnLoginLogout({
      token: '',
      programName: '',
      subdomain: global.originalSystemSubdomain,
    });
    // A key chain that refuses must not keep the member signed in.
    await Storage.resetGenericSecureItem('loginUser').catch(() => {});
    void Storage.removeItem('rememberMe').catch(() => {});
    // Only the reset of the store waits. With logoutInternal(500) the globals are cleared
    // beforehand and the reset follows 500 ms later.
    if (delay) setTimeout(() => dispatch(logoutAndResetState()), delay);
    else dispatch(logoutAndResetState());
    dispatch(clearAppleHealthBackgroundSync());
  };

export const logout =
  (delay = 0): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = features().getPushNotificationsDeviceId(getState());
    if (!id) {
      void dispatch(logoutInternal(delay));
      return;
    }
    dispatch({ type: types.SIGNOUT.REQUEST });
    features().resetPushNotificationPermissions();
    // `finally` signs the member out whether or not the unregistering succeeds, but not before it
    // has settled, since logoutInternal clears the token.
    void dispatch(features().unregisterDeviceForPush(id)).finally(() => {
      dispatch({ type: types.SIGNOUT.SUCCESS });
      void dispatch(logoutInternal(delay));
    });
  };

export const restartApp = (): AppThunk => (dispatch) => {
  dispatch(_setLoginStatus(LOGIN_STATUSES.stateReset));
  dispatch(_setLoginStatus(LOGIN_STATUSES.loggedOut));
};

export const logoutUserAgeError = (): AppThunk => (dispatch) => {
  // logout isn't awaited. logoutInternal waits for storage at least once before it resets the
  // store, so both statuses of restartApp are dispatched before LOGOUT.
  void dispatch(logout());
  dispatch(restartApp());
};
