import type { AppState } from '@/core/state';

export const getPushNotificationsDeviceId = (state: AppState) =>
  state.notifications.pushNotifications.deviceId;
