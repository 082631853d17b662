export interface NotificationRecord {
  notificationId: number;
  [field: string]: unknown;
}

export interface NotificationsState {
  /** By `notificationId`. */
  items: Record<string, NotificationRecord>;
  unreadCount: number;
  pushNotifications: { deviceId: string };
  isFirstPriorityLoad: boolean;
}

declare module '@/core/state' {
  interface AppState {
    notifications: NotificationsState;
  }
  interface Features {
    notifications: typeof import('./index');
  }
}
