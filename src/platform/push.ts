import * as Notifications from 'expo-notifications';

import { Platform } from './os';

export type PushPayload = Record<string, unknown>;

export interface PushNotification {
  /** The same when one push arrives in two ways. */
  id: string;
  payload: PushPayload | null;
}

export interface PushHandlers {
  onToken: (token: string) => void;
  /** For a push that arrives while the app is in use; answers whether the phone shows it. */
  onReceived: (push: PushNotification) => boolean;
  onOpened: (push: PushNotification) => void;
}

/**
 * The platform's fields. The library hands over what its own service sends; of other senders' pushes the
 * trigger holds the whole: on iOS as they are, on Android every value as a text.
 */
function read({ request }: Notifications.Notification): PushNotification {
  const { identifier: id, trigger, content } = request;
  const sent =
    trigger && 'type' in trigger && trigger.type === 'push'
      ? (trigger.payload ?? trigger.remoteMessage?.data)
      : undefined;
  return { id, payload: sent ?? content.data ?? null };
}

/** Push notifications of both phone systems. */
export const push = {
  listen({ onToken, onReceived, onOpened }: PushHandlers): void {
    Notifications.setNotificationHandler({
      async handleNotification(notification) {
        const isShown = onReceived(read(notification));
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: false,
          shouldSetBadge: false,
        };
      },
    });
    Notifications.addPushTokenListener(({ data }) => onToken(String(data ?? '')));
    Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      onOpened(read(notification)),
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
  getInitial(): PushNotification | null {
    const response = Notifications.getLastNotificationResponse();
    return response ? read(response.notification) : null;
  },
  async setBadge(count: number): Promise<void> {
    if (Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count);
  },
};
