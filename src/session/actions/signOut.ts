import { actions as coreActions, selectors as core } from '@/core';
import { popToTop } from '@/core/navigationRef';
import { global } from '@/core/sessionRecord';
import type { AppThunk } from '@/core/state';
import { Storage } from '@/core/storage';

import * as types from '../actionTypes';
import { LOGIN_STATUSES } from '../constants';
import { eject, hasEnded } from '@/core/http';
import * as service from '../service';

import { _setGlobalsOnLoginLogout } from './directory';
import { clearAppleHealthBackgroundSync } from './healthSync';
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
export const logoutAndResetState =
  (): AppThunk =>
  (dispatch, getState, { feed }) => {
    dispatch({ type: types.LOGOUT });
    dispatch(feed.actions.forgetChoices());
    dispatch(coreActions.resetState());
    const programName = core.getPartnerSubdomain(getState());
    if (programName && !core.isGeneralLoginPage(getState())) {
      void dispatch(getProgramConfigurations({ programName }));
    }
  };

/** From the press on, a session start that is under way stops, and the next start takes up no login. */
function leave(): void {
  eject();
  void Storage.removeItem('rememberMe').catch(() => {});
}

/** Ends the session. With a delay in milliseconds the screens stay for that long, without a session. */
export const logoutInternal =
  (delay = 0): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { rewards }) => {
    const { token } = global;
    leave();
    if (token) await service.logout().catch(() => {});
    // Whoever has signed in meanwhile stays signed in.
    if (global.token && hasEnded(token)) return;
    const subdomain = global.originalSystemSubdomain;
    dispatch(_setGlobalsOnLoginLogout({ token: '', programName: '', subdomain }));
    // What the start of the app read from the key chain holds the token too.
    global.savedLoginUser = null;
    await Storage.resetGenericSecureItem('loginUser').catch(() => {});
    void rewards.forgetCredentials();
    const finish = () => {
      if (!global.token) dispatch(logoutAndResetState());
    };
    if (delay) setTimeout(finish, delay);
    else finish();
    void dispatch(clearAppleHealthBackgroundSync());
  };

/** Signs out, the device's push registration first. The sign-out goes on by itself. */
export const logout =
  (delay = 0): AppThunk<Promise<void>> =>
  async (dispatch, getState, { notifications }) => {
    const id = notifications.selectors.getPushNotificationsDeviceId(getState());
    if (!id) {
      void dispatch(logoutInternal(delay));
      return;
    }
    const { token } = global;
    leave();
    // The sign-out goes on whatever becomes of the registration.
    dispatch({ type: types.SIGNOUT.REQUEST });
    dispatch(notifications.actions.resetPushNotificationPermissions());
    void dispatch(notifications.actions.unregisterDeviceForPush(id)).finally(() => {
      dispatch({ type: types.SIGNOUT.SUCCESS });
      // Whoever has signed in meanwhile stays signed in.
      if (global.token === token) void dispatch(logoutInternal(delay));
    });
  };

/** Brings the signed-out screens back to their start. */
export const restartApp = (): AppThunk => (dispatch) => {
  dispatch(_setLoginStatus(LOGIN_STATUSES.stateReset));
  dispatch(_setLoginStatus(LOGIN_STATUSES.loggedOut));
  popToTop();
};

export const logoutUserAgeError = (): AppThunk => (dispatch) => {
  void dispatch(logout());
  dispatch(restartApp());
};
