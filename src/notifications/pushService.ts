import { appName, googleAppStoreId, pushNotificationsConfig } from '@/core/editions';
import { navigate } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import type { AppDispatch } from '@/core/state';
import { Platform } from '@/platform/os';
import { push, type PushPayload } from '@/platform/push';

import { getUnreadCount, registerDeviceForPush } from './actions';

const openNotification = (_payload: PushPayload) => navigate(ROUTES.notifications());

/** Registers the handlers of push notifications; the app does so once. */
export function initializePushService(dispatch: AppDispatch): void {
  push.listen({
    onToken(token) {
      void dispatch(registerDeviceForPush(token, pushNotificationsConfig.platform));
    },
    onReceived: () => void dispatch(getUnreadCount()),
    onOpened: openNotification,
  });
  void push.createChannel(googleAppStoreId, appName).catch(() => {});
}

/** Opens what the notification that launched the app is about. */
export function popInitialNotification(): void {
  const payload = push.getInitial();
  if (payload) openNotification(payload);
}

export const setApplicationIconBadgeCount = (count: number): void =>
  void push.setBadge(count).catch(() => {});

export const requestPushPermissions = (): void => void push.register().catch(() => {});

/** iOS lets an app give its permission up again. */
export function resetPushNotificationPermissions(): void {
  if (Platform.OS === 'ios') void push.unregister().catch(() => {});
}
