import axios from 'axios';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type { NotificationRecord } from './types';

const FIRST_PAGE = 25;

export const getUnreadCount = () =>
  axios.get<{ count?: number }>(getBaseUrl('notifications/unread_count'));

export const getAllNotifications = () =>
  axios.get<NotificationRecord[]>(getBaseUrl('notifications_clicked'), {
    params: { maxCount: FIRST_PAGE },
  });

export const registerForPush = (deviceId: string, platform: string) =>
  axios.post<unknown>(getBaseUrl('notifications/registrations'), {
    deviceId,
    platform,
  });

export const unregisterForPush = (id: string) =>
  axios.delete<unknown>(url`notifications/registrations/${id}`);
