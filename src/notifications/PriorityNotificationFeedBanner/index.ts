export { PriorityNotificationFeedBanner } from './PriorityNotificationFeedBanner';
