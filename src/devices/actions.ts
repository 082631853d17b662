import { request } from '@/core/request';
import { addToast, TOAST_TYPES } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';

import * as types from './actionTypes';
import { getItems } from './selectors';
import * as service from './service';

export const getAppsDevices = () => request(types.GET_APPS_DEVICES, service.getAppsDevices);

/** Loads the member's apps and devices when none are held yet. */
export const initNativeApps = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!Object.keys(getItems(getState())).length) await dispatch(getAppsDevices());
};

export const finishConnecting = (isSuccessfullyConnected = true): PlainAction => ({
  type: types.FINISH_CONNECTING,
  payload: { isConnecting: false, isSuccessfullyConnected },
});

export const connectDevice =
  (actionType = 'connectingDevice'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(getAppsDevices());
    dispatch(addToast(TOAST_TYPES.SUCCESS, actionType));
    dispatch(finishConnecting());
  };

/** Finishes a connection whose vendor answered with a page of ours. */
export const deviceConnectOauthReceiveCode =
  (link: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.START_CONNECTING });
    try {
      const { data, headers } = await service.openReturnPage(link);
      const isPage = String(headers['content-type']).includes('html');
      const isConnected = isPage && /status=success|Success - Device Added/.test(data);
      if (isConnected) dispatch(addToast(TOAST_TYPES.SUCCESS, 'connectingDevice'));
      dispatch(finishConnecting(isConnected));
      if (isPage) await dispatch(getAppsDevices());
    } catch {
      dispatch(finishConnecting(false));
    }
  };
