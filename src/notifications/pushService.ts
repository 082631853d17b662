import { logMessage } from '@/core/actions';
import { APP_PREFIX, appName, googleAppStoreId, pushNotificationsConfig } from '@/core/editions';
import { getTraceForm, splitLink } from '@/core/links/address';
import { resetStackToProperRoute } from '@/core/links/deepLinkingHandler';
import type { AppDispatch, AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { getLinkContext } from '@/access';
import { DeviceInfo } from '@/platform/device';
import { systemLinks } from '@/platform/links';
import { getCountry } from '@/platform/locale';
import { Platform } from '@/platform/os';
import { push, type PushNotification, type PushPayload } from '@/platform/push';

import { openCentre } from './openCentre';

/** The link table's words for what a push is about; it shares all others. */
const PLURALS: Record<string, string> = {
  challenge: 'challenges',
  group: 'groups',
  event: 'events',
};

const isTrue = (value: unknown) => value === true || /^(true|1)$/i.test(String(value));

const toText = (value: unknown) => String(value ?? '');

/** Where the fields of a push stand: on iOS beside what the system itself reads. */
function getFields(payload: PushPayload): PushPayload {
  const { aps } = payload;
  return Platform.OS === 'ios' && aps && typeof aps === 'object' ? (aps as PushPayload) : payload;
}

/** What a push leads to. Its texts stay out of the logs: they name people and quote what they wrote. */
function describe({ id, payload }: PushNotification): string {
  const fields = payload && getFields(payload);
  return JSON.stringify({
    id,
    payload: payload && {
      _od: payload._od && getTraceForm(toText(payload._od)),
      deep_link: fields?.deep_link && getTraceForm(toText(fields.deep_link)),
      notification_action_entity_type: fields?.notification_action_entity_type,
      notification_action_type: fields?.notification_action_type,
      notification_action_entity_id: fields?.notification_action_entity_id,
    },
  });
}

function trace(action: string, notification: PushNotification): void {
  const { bundleId, model, readableVersion, systemVersion } = DeviceInfo;
  const notificationInfo = JSON.stringify({
    action,
    notification: describe(notification),
    bundleId,
    model,
    readableVersion,
    systemVersion,
    country: getCountry(),
  });
  tracker.logEvent(action, { notificationInfo });
  logMessage(notificationInfo).catch(() => {});
}

/**
 * Opens a path of the app. The system would only hand the link back, and while the app starts nobody may be
 * listening yet; so it goes to the link router at once, with the checks that all links meet there.
 */
const openPushURL =
  (path: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const link = APP_PREFIX + path;
    const canOpen = APP_PREFIX && (await systemLinks.canOpen(link).catch(() => false));
    if (canOpen) await resetStackToProperRoute(link, undefined, ...dispatch(getLinkContext()));
    else openCentre();
  };

/** The address may be whole, or a path alone. */
const pathOf = (address: string) =>
  address.startsWith('/') ? address.slice(1).split(/[?#]/)[0]! : splitLink(address).path;

let lastOpened: string | undefined;

/** Opens what a tapped push is about. The one that launched the app may also arrive as an opened one. */
const processNotification =
  (notification: PushNotification): AppThunk =>
  (dispatch) => {
    const { id, payload } = notification;
    if (id && id === lastOpened) return;
    lastOpened = id;
    trace('processNotification', notification);
    if (!payload) return;
    if (payload._od) {
      void dispatch(openPushURL(pathOf(toText(payload._od))));
      return;
    }
    const fields = getFields(payload);
    const kind = toText(fields.notification_action_entity_type);
    const steps = [
      PLURALS[kind] ?? kind,
      toText(fields.notification_action_type),
      toText(fields.notification_action_entity_id),
    ];
    if (fields.deep_link) void dispatch(openPushURL(toText(fields.deep_link).slice(1)));
    else if (steps.every(Boolean)) void dispatch(openPushURL(steps.join('/')));
    else openCentre();
  };

const registerToken =
  (token: string): AppThunk =>
  (dispatch, _getState, { notifications }) => {
    const { platform } = pushNotificationsConfig;
    if (token) void dispatch(notifications.actions.registerDeviceForPush(token, platform));
  };

const updateCount =
  (): AppThunk =>
  (dispatch, _getState, { notifications }) =>
    void dispatch(notifications.actions.getUnreadCount());

/** Installs the handlers of push notifications; the app does so once. */
export function initializePushService(dispatch: AppDispatch): void {
  push.listen({
    onToken: (token) => dispatch(registerToken(token)),
    onReceived({ payload }) {
      dispatch(updateCount());
      return isTrue(payload?.showAlert);
    },
    onOpened: (notification) => dispatch(processNotification(notification)),
  });
  setAndroidNotificationChannel();
}

/** Opens what the push that launched the app is about. */
export function popInitialNotification(dispatch: AppDispatch): void {
  const notification = push.getInitial();
  if (!notification) return;
  trace('popInitialNotification', notification);
  dispatch(processNotification(notification));
}

/** On iOS the member is asked the first time. The phone's token follows. */
export const requestPermissions = (): void => void push.register().catch(() => {});

/** iOS lets an app give its registration up again. */
export function abandonPermissions(): void {
  if (Platform.OS === 'ios') void push.unregister().catch(() => {});
}

export const setApplicationIconBadgeCount = (count: number): void =>
  void push.setBadge(count).catch(() => {});

export const setAndroidNotificationChannel = (): void =>
  void push.createChannel(googleAppStoreId, appName).catch(() => {});
