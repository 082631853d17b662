import type { Id } from '@/core/types';

import type { NOTIFICATION_ENTITY_TYPES } from './constants';

export type { Id };

export interface NotificationAction {
  entityType?: keyof typeof NOTIFICATION_ENTITY_TYPES | (string & {});
  entityId?: Id;
}

/** One notification as the platform lists it. */
export interface NotificationRecord extends NotificationAction {
  notificationId: number;
  /** 1 once the member has seen the list that holds it; counts and badges follow it. */
  read?: number;
  /** 1 once the member has opened it; the row's dot follows it. */
  clicked?: number;
  dateTime?: string;
  notificationType?: string;
  /** The title of an important update. */
  notificationName?: string;
  notificationMessage?: {
    /** Words, and names of values in braces. */
    template?: string;
    /** May hold HTML links. */
    values?: Record<string, unknown>;
  };
  imageUrl?: string;
  /** Stands in for a missing picture. */
  notificationIcon?: string;
  /** What it is about; the first one counts. */
  actions?: NotificationAction[];
  /** A path within the app that an administrator has given it. */
  deep_link?: string;
}

export interface UnreadCount {
  count?: number;
  priorityNotificationCount?: number;
}

export interface PushRegistration {
  deviceId: string;
  /** The platform's name for this edition on this system. */
  platform: string;
}

export interface NotificationsState {
  unread_count: UnreadCount;
  /** The notification centre's list. */
  regular: Id[];
  priority: Id[];
  /** By `notificationId`. */
  items: Record<string, NotificationRecord>;
  isFirstPriorityLoad: boolean;
  pushNotifications: { deviceId: string };
}

declare module '@/core/state' {
  interface AppState {
    notifications: NotificationsState;
  }
  interface Features {
    notifications: typeof import('./index');
  }
}
