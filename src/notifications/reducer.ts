import { persisted } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';

import { GET_ALL_NOTIFICATIONS, GET_UNREAD_COUNT, SET_PUSH_REGISTRATION } from './actionTypes';
import { NAME } from './constants';
import type { NotificationRecord, NotificationsState } from './types';

export const initialState: NotificationsState = {
  items: {},
  unreadCount: 0,
  pushNotifications: { deviceId: '' },
  isFirstPriorityLoad: true,
};

export const reducer = persisted<NotificationsState>(
  {
    key: NAME,
    read: (state) => state.notifications,
    keep: ['items', 'unreadCount', 'pushNotifications'],
    message: 'Failed to serialize notifications data',
  },
  createReducer(initialState, {
    [GET_UNREAD_COUNT.SUCCESS]: (state, { count: unreadCount }: { count: number }) =>
      change(state, { unreadCount }),
    [GET_ALL_NOTIFICATIONS.SUCCESS]: (state, { data }: { data: NotificationRecord[] }) =>
      change(state, { items: Object.fromEntries(data.map((item) => [item.notificationId, item])) }),
    [SET_PUSH_REGISTRATION]: (state, deviceId: string) =>
      change(state, { pushNotifications: { deviceId } }),
  }),
);
