import axios from 'axios';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type { Id, NotificationRecord, PushRegistration, UnreadCount } from './types';

const PAGE = 25;
const LIST = 'notifications_clicked';

export const getNotifications = (params: { idLessThan?: number } = {}) =>
  axios.get<NotificationRecord[]>(getBaseUrl(LIST), { params: { maxCount: PAGE, ...params } });

export const getPriorityNotifications = () =>
  axios.get<NotificationRecord[]>(getBaseUrl(LIST), { params: { priority: 1 } });

export const markAsClicked = (record: { notificationId: Id; read: 1; clicked: 1 }) =>
  axios.put<NotificationRecord | ''>(getBaseUrl('notifications'), record);

export const markAllAsRead = () => axios.post<unknown>(getBaseUrl('notifications/read'), {});

export const markAllAsClicked = () => axios.post<unknown>(getBaseUrl('notifications/clicked'), {});

export const getUnreadCount = () =>
  axios.get<UnreadCount>(getBaseUrl('notifications/unread_count'));

export const registerDeviceForPush = (registration: PushRegistration) =>
  axios.post<unknown>(getBaseUrl('notifications/registrations'), registration);

export const unregisterDeviceForPush = (deviceId: string) =>
  axios.delete<unknown>(url`notifications/registrations/${deviceId}`);
