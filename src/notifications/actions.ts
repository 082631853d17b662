import { AppEventBus } from '@/core/eventBus';
import { request } from '@/core/request';
import type { AppThunk } from '@/core/state';
import { push } from '@/platform/push';

import * as types from './actionTypes';
import * as service from './service';

/** Loads the unread count and shows it on the tab and on the app's icon. */
export const getUnreadCount = (): AppThunk<Promise<void>> => async (dispatch) => {
  const data = await dispatch(
    request(types.GET_UNREAD_COUNT, service.getUnreadCount, {
      toPayload: (answer) => ({ count: answer.count ?? 0 }),
    }),
  );
  if (!data) return;
  const count = data.count ?? 0;
  void push.setBadge(count).catch(() => {});
  AppEventBus.emit('updateInAppBadgeCount', { count });
};

export const getAllNotifications = () =>
  request(types.GET_ALL_NOTIFICATIONS, service.getAllNotifications);

export const registerDeviceForPush =
  (deviceId: string, platform: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await service.registerForPush(deviceId, platform);
      dispatch({ type: types.SET_PUSH_REGISTRATION, payload: deviceId });
    } catch (error) {
      console.log('Push registration failed:', (error as Error).message);
    }
  };

export const unregisterDeviceForPush =
  (id: string): AppThunk<Promise<void>> =>
  async () => {
    await service.unregisterForPush(id).catch((error: Error) => {
      console.warn('Push registration was not removed:', error.message);
    });
  };
