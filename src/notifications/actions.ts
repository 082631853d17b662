/*
 * Holds the thunks that load notifications, mark them and register the phone for push. Each load
 * calls followMarks before its request and applies the outcome to the answer, while a mark-all
 * that succeeds calls noteAllMarked. Through these shared counts an answer that was under way
 * cannot undo a mark. The unread count also goes out as badges, to the phone's icon and over the
 * event bus.
 */
import { AppEventBus } from '@/core/eventBus';
import { hasSucceeded, request } from '@/core/request';
import type { RequestTypes } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';

import * as types from './actionTypes';
import { followMarks, noteAllMarked } from './marks';
import * as PushService from './pushService';
import * as service from './service';
import type { Id, NotificationRecord } from './types';

/** On the app's icon and on the tab. */
function showBadges(count: number): void {
  PushService.setApplicationIconBadgeCount(count);
  AppEventBus.emit('updateInAppBadgeCount', { count });
}

export const getUnreadCount = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Must come before the request: only marks agreed after this call override the answer.
  const getMarks = followMarks();
  // Only a read mark clears the count; a clicked one leaves it. If the platform says 4 but all was
  // marked read meanwhile, the payload says 0.
  const toCount = (answer: object) =>
    getMarks().read ? { count: 0, priorityNotificationCount: 0 } : answer;
  const data = await dispatch(
    request(types.GET_UNREAD_COUNT, service.getUnreadCount, {
      toPayload: (answer) => ({ unreadCount: toCount(answer) }),
    }),
  );
  // The marks are asked again, as one may have come in since the payload was made. Without data
  // the badges stay as they are.
  if (data) showBadges(getMarks().read ? 0 : (data.count ?? 0));
};

function getList(
  type: RequestTypes,
  call: () => Promise<{ data: NotificationRecord[] }>,
): AppThunk<Promise<NotificationRecord[] | undefined>> {
  // Runs when the action is created, so marks are followed from before the request starts.
  const getMarks = followMarks();
  return request(type, call, {
    toPayload(list) {
      const marks = getMarks();
      // The marks are spread last and so win over the item's own fields: read 0 becomes 1 if all
      // was marked read in between. Without marks the spread adds nothing.
      return normalizeArray(
        list.map((item) => ({ ...item, ...marks })),
        'notificationId',
      );
    },
  });
}

/** The newest ones, with which the notification centre begins anew. */
export const getAllNotifications = () =>
  getList(types.GET_NOTIFICATIONS, () => service.getNotifications());

/** Those behind the one with this id. */
export const getMoreNotifications = (idLessThan?: Id) =>
  getList(types.GET_MORE_NOTIFICATIONS, () =>
    service.getNotifications(
      Number.isInteger(idLessThan) && idLessThan ? { idLessThan: Number(idLessThan) } : {},
    ),
  );

export const getPriorityNotifications = (): AppThunk<Promise<unknown>> => (dispatch) => {
  // Not waited for: the promise returned is that of the list alone.
  void dispatch(getUnreadCount());
  return dispatch(getList(types.GET_PRIORITY_NOTIFICATIONS, service.getPriorityNotifications));
};

/** For a notification that the member opens. */
export function markNotificationAsClicked(notificationId: Id, actionType = 'markingAsRead') {
  // Serves twice: as the body of the request, and as the item in the payload if the platform
  // answers with nothing.
  const sent = { notificationId, read: 1, clicked: 1 } as const;
  return request(types.MARK_NOTIFICATION_READ, () => service.markAsClicked(sent), {
    toPayload: (answer) => ({ item: answer || sent }),
    errorToast: { actionType },
  });
}

/** For a member who has seen the list; the counts and badges follow this mark. */
export const markAllNotificationsAsRead =
  (actionType = 'markingAllNotifications'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(types.MARK_ALL_NOTIFICATIONS_READ, service.markAllAsRead, {
        errorToast: { actionType },
      }),
    );
    if (!hasSucceeded(answer)) return;
    // Noted before the badges go to 0, so that a count still under way ends at 0 too instead of
    // bringing its older number back. A failed request has returned above and changes neither.
    noteAllMarked('read');
    showBadges(0);
  };

/** What members call "read": the dots and the bright texts go. */
export const markAllNotificationsAsClicked =
  (actionType = 'markingAllNotifications'): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(
      request(types.MARK_ALL_NOTIFICATIONS_CLICKED, service.markAllAsClicked, {
        toast: { type: 'success', actionType },
      }),
    );
    // No badge changes here, because the count follows the read mark and not the clicked one.
    if (hasSucceeded(answer)) noteAllMarked('clicked');
  };

export const requestPushPermissions = (): AppThunk => () => PushService.requestPermissions();

export const resetPushNotificationPermissions = (): AppThunk => () =>
  PushService.abandonPermissions();

/** Never fails: the next token is registered again. */
export const registerDeviceForPush =
  (deviceId: string, platform: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const registration = { deviceId, platform };
    try {
      // The service is called without request, so SUCCESS is dispatched by hand, and only once the
      // platform has accepted the registration. A failure dispatches nothing.
      await service.registerDeviceForPush(registration);
      dispatch({ type: types.REGISTER_DEVICE_FOR_PUSH.SUCCESS, payload: { data: registration } });
    } catch (error) {
      console.warn('The phone was not registered for push:', (error as Error).message);
    }
  };

/** Never fails: a sign-out goes on behind it. */
export const unregisterDeviceForPush =
  (deviceId: string): AppThunk<Promise<void>> =>
  async () => {
    await service.unregisterDeviceForPush(deviceId).catch((error: Error) => {
      console.warn('The push registration was not removed:', error.message);
    });
  };
