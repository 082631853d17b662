export { PriorityNotifications } from './PriorityNotifications';
