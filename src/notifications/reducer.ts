import { RESET } from '@/core/requests';
import { persisted } from '@/core/persistence';
import type { PlainAction } from '@/core/state';

import { GET_ALL_NOTIFICATIONS, GET_UNREAD_COUNT, SET_PUSH_REGISTRATION } from './actionTypes';
import { NAME } from './constants';
import type { NotificationRecord, NotificationsState } from './types';

export const initialState: NotificationsState = {
  items: {},
  unreadCount: 0,
  pushNotifications: { deviceId: '' },
  isFirstPriorityLoad: true,
};

export function sliceReducer(
  state: NotificationsState | undefined = initialState,
  { type, payload }: PlainAction,
): NotificationsState {
  switch (type) {
    case GET_UNREAD_COUNT.SUCCESS:
      return { ...state, unreadCount: (payload as { count: number }).count };
    case GET_ALL_NOTIFICATIONS.SUCCESS:
      return {
        ...state,
        items: Object.fromEntries(
          (payload as { data: NotificationRecord[] }).data.map((item) => [
            item.notificationId,
            item,
          ]),
        ),
      };
    case SET_PUSH_REGISTRATION:
      return { ...state, pushNotifications: { deviceId: payload as string } };
    case RESET:
      return initialState;
    default:
      return state;
  }
}

export const reducer = persisted<NotificationsState>(
  {
    key: NAME,
    read: (state) => state.notifications,
    keep: ['items', 'unreadCount', 'pushNotifications'],
    message: 'Failed to serialize notifications data',
  },
  sliceReducer,
);
