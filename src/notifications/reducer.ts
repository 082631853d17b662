import { addPage, keepEqual, mergeRecords } from '@/core/keepEqual';
import { persisted } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';

import * as types from './actionTypes';
import { NAME } from './constants';
import type {
  Id,
  NotificationRecord,
  NotificationsState,
  PushRegistration,
  UnreadCount,
} from './types';

interface Page {
  items: Record<string, NotificationRecord>;
  ids: Id[];
}

export const initialState: NotificationsState = {
  unread_count: { count: 0, priorityNotificationCount: 0 },
  regular: [],
  priority: [],
  items: {},
  isFirstPriorityLoad: true,
  pushNotifications: { deviceId: '' },
};

/** Lays a mark over every record. */
const mark = (items: NotificationsState['items'], fields: Partial<NotificationRecord>) =>
  mergeRecords(
    items,
    Object.fromEntries(Object.entries(items).map(([id, item]) => [id, { ...item, ...fields }])),
  );

/** The records that a list names. All others only pile up, and each change would write them anew. */
function toStored(fields: Partial<NotificationsState>): Partial<NotificationsState> {
  const { regular = [], priority = [], items = {} } = fields;
  const listed = [...regular, ...priority].filter((id) => items[id]);
  return { ...fields, items: Object.fromEntries(listed.map((id) => [id, items[id]!])) };
}

export const reducer = persisted<NotificationsState>(
  {
    key: NAME,
    read: (state) => state.notifications,
    keep: ['unread_count', 'regular', 'priority', 'items', 'pushNotifications'],
    toStored,
    message: 'Failed to serialize notifications data',
  },
  createReducer(initialState, {
    [types.GET_NOTIFICATIONS.SUCCESS]: (state, { items, ids }: Page) =>
      change(state, {
        items: mergeRecords(state.items, items),
        regular: addPage(state.regular, ids, true),
      }),
    [types.GET_MORE_NOTIFICATIONS.SUCCESS]: (state, { items, ids }: Page) =>
      change(state, {
        items: mergeRecords(state.items, items),
        regular: addPage(state.regular, ids),
      }),
    [types.GET_PRIORITY_NOTIFICATIONS.SUCCESS]: (state, { items, ids }: Page) =>
      change(state, {
        isFirstPriorityLoad: false,
        items: mergeRecords(state.items, items),
        priority: addPage(state.priority, ids, true),
      }),
    [types.GET_UNREAD_COUNT.SUCCESS]: (state, { unreadCount }: { unreadCount: UnreadCount }) =>
      change(state, { unread_count: keepEqual(state.unread_count, unreadCount) }),
    [types.MARK_NOTIFICATION_READ.SUCCESS]: (state, { item }: { item: NotificationRecord }) => {
      const { notificationId: id } = item;
      const { count = 0, priorityNotificationCount = 0 } = state.unread_count;
      const isPriority = state.priority.some((one) => String(one) === String(id));
      return change(state, {
        items: mergeRecords(state.items, { [id]: { ...state.items[id], ...item } }),
        unread_count: {
          count: count - 1,
          priorityNotificationCount: priorityNotificationCount - (isPriority ? 1 : 0),
        },
      });
    },
    [types.MARK_ALL_NOTIFICATIONS_READ.SUCCESS]: (state) =>
      change(state, {
        items: mark(state.items, { read: 1 }),
        unread_count: keepEqual(state.unread_count, initialState.unread_count),
      }),
    [types.MARK_ALL_NOTIFICATIONS_CLICKED.SUCCESS]: (state) =>
      change(state, { items: mark(state.items, { clicked: 1 }) }),
    [types.REGISTER_DEVICE_FOR_PUSH.SUCCESS]: (state, { data }: { data: PushRegistration }) =>
      change(state, { pushNotifications: { deviceId: data.deviceId } }),
  }),
);
