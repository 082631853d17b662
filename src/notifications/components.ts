import { notBuilt } from '@/ui/lazy';

export const components = {
  // Screens
  Notifications: notBuilt,
  // Widgets
  NotificationsIcon: notBuilt,
  PriorityNotificationFeedBanner: notBuilt,
  PriorityNotifications: notBuilt,
};
