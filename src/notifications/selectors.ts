import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import { selectors as core } from '@/core';
import { busy } from '@/core/requestFlags';
import type { AppState } from '@/core/state';

import * as types from './actionTypes';
import type { Id, NotificationRecord, NotificationsState } from './types';

const getItems = (state: AppState) => state.notifications.items;
const getRegularIds = (state: AppState) => state.notifications.regular;
const getPriorityIds = (state: AppState) => state.notifications.priority;

const pick = (items: NotificationsState['items'], ids: Id[]) =>
  ids.flatMap((id) => items[id] ?? []);

const timeOf = ({ dateTime }: NotificationRecord) => dayjs(dateTime ?? '').valueOf() || 0;

/** Until the first priority notifications have come, since the start or the last sign-out. */
export const isFirstPriorityLoad = (state: AppState) => state.notifications.isFirstPriorityLoad;

export const getAllRegular = createSelector([getItems, getRegularIds], pick);
export const getAllPriority = createSelector([getItems, getPriorityIds], pick);

/** The important updates that have come since the session began. */
export const hasNewPriorityNotifications = createSelector(
  [getAllPriority, core.getInitTime],
  (priority, initTime) => {
    const start = initTime || Infinity;
    return priority.filter((item) => timeOf(item) > start);
  },
);

export const getRegularWithoutPriority = createSelector(
  [getAllRegular, getPriorityIds],
  (regular, ids) => {
    const priority = new Set(ids.map(String));
    return regular.filter(({ notificationId }) => !priority.has(String(notificationId)));
  },
);

export const getUnreadNotificationsLength = createSelector(
  [getAllRegular],
  (regular) => regular.filter(({ read }) => !read).length,
);

/** The notification centre's list, newest first. */
export const getAllNotifications = createSelector(
  [getRegularWithoutPriority, getAllPriority],
  (regular, priority) =>
    [...regular, ...priority]
      .map((item) => ({ item, time: timeOf(item) }))
      .sort((one, other) => other.time - one.time)
      .map(({ item }) => item),
);

/** Behind it the next page begins: an old important update may stand further down. */
export const getLastRegularId = createSelector(
  [getRegularIds],
  // Those that came later stand behind the first page here.
  (ids): Id | undefined => (ids.length ? Math.min(...ids.map(Number)) : undefined),
);

export const getUnreadCount = (state: AppState) => state.notifications.unread_count.count;
export const getUnreadPriorityCount = (state: AppState) =>
  state.notifications.unread_count.priorityNotificationCount;

export const isLoadingNotifications = busy(types.GET_NOTIFICATIONS);
export const isLoadingMoreNotifications = busy(types.GET_MORE_NOTIFICATIONS);
export const isMarkingRead = busy(types.MARK_NOTIFICATION_READ);
export const isMarkingAllRead = busy(types.MARK_ALL_NOTIFICATIONS_READ);
export const isMarkingAllClicked = busy(types.MARK_ALL_NOTIFICATIONS_CLICKED);

export const getPushNotificationsDeviceId = (state: AppState) =>
  state.notifications.pushNotifications.deviceId;
