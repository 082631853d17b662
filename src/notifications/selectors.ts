import type { AppState } from '@/app/state';

export const getPushNotificationsDeviceId = (state: AppState) =>
  state.notifications.pushNotifications.deviceId;
