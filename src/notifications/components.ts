/*
 * Gathers the feature's screen and widgets behind lazy imports, each paired with the name of the
 * export to take from its module.
 */
import { lazy } from '@/ui/lazy';

export const components = {
  // Screens
  Notifications: lazy(() => import('./Notifications'), 'Notifications'),
  // Widgets
  NotificationsIcon: lazy(() => import('./NotificationsIcon'), 'NotificationsIcon'),
  PriorityNotificationFeedBanner: lazy(
    () => import('./PriorityNotificationFeedBanner'),
    'PriorityNotificationFeedBanner',
  ),
  PriorityNotifications: lazy(() => import('./PriorityNotifications'), 'PriorityNotifications'),
};
