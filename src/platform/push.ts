import * as Notifications from 'expo-notifications';

import { Platform } from './os';

export type PushPayload = Record<string, unknown>;

export interface PushHandlers {
  onToken: (token: string) => void;
  onReceived: (payload: PushPayload) => void;
  onOpened: (payload: PushPayload) => void;
}

const payloadOf = (notification: Notifications.Notification): PushPayload =>
  notification.request.content.data ?? {};

/** Push notifications of both phone systems. */
export const push = {
  listen({ onToken, onReceived, onOpened }: PushHandlers): void {
    Notifications.setNotificationHandler({
      handleNotification: async ({ request }) => ({
        shouldShowBanner: Boolean(request.content.data?.showAlert),
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    Notifications.addPushTokenListener(({ data }) => onToken(String(data)));
    Notifications.addNotificationReceivedListener((notification) =>
      onReceived(payloadOf(notification)),
    );
    Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      onOpened(payloadOf(notification)),
    );
  },
  async createChannel(id: string, name: string): Promise<void> {
    if (Platform.OS !== 'android') return;
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  },
  /** Asks for the permission and, once it is there, for the device's token (`onToken` gets it). */
  async register(): Promise<void> {
    const { granted } = await Notifications.requestPermissionsAsync();
    if (granted) await Notifications.getDevicePushTokenAsync();
  },
  unregister: (): Promise<void> => Notifications.unregisterForNotificationsAsync(),
  /** The notification that launched the app, if one did. */
  getInitial(): PushPayload | null {
    const response = Notifications.getLastNotificationResponse();
    return response ? payloadOf(response.notification) : null;
  },
  async setBadge(count: number): Promise<void> {
    if (Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count);
  },
};
