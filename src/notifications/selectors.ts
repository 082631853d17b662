import type { AppState } from '@/core/state';

export const getPushNotificationsDeviceId = (state: AppState) =>
  state.notifications.pushNotifications.deviceId;

/** Until the first priority notifications have come, since the start or the last sign-out. */
export const isFirstPriorityLoad = (state: AppState) => state.notifications.isFirstPriorityLoad;
