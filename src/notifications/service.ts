import { getRecord, http, SIGN_OUT_TIMEOUT } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type { Id, NotificationRecord, PushRegistration, UnreadCount } from './types';

const PAGE = 25;
const LIST = 'notifications_clicked';

export const getNotifications = (params: { idLessThan?: number } = {}) =>
  http.get<NotificationRecord[]>(getBaseUrl(LIST), { params: { maxCount: PAGE, ...params } });

export const getPriorityNotifications = () =>
  http.get<NotificationRecord[]>(getBaseUrl(LIST), { params: { priority: 1 } });

export const markAsClicked = (record: { notificationId: Id; read: 1; clicked: 1 }) =>
  http.put<NotificationRecord | ''>(getBaseUrl('notifications'), record);

export const markAllAsRead = () => http.post<unknown>(getBaseUrl('notifications/read'), {});

export const markAllAsClicked = () => http.post<unknown>(getBaseUrl('notifications/clicked'), {});

export const getUnreadCount = () =>
  getRecord<UnreadCount>(getBaseUrl('notifications/unread_count'));

export const registerDeviceForPush = (registration: PushRegistration) =>
  http.post<unknown>(getBaseUrl('notifications/registrations'), registration);

export const unregisterDeviceForPush = (deviceId: string) =>
  http.delete<unknown>(url`notifications/registrations/${deviceId}`, { timeout: SIGN_OUT_TIMEOUT });
