export { NotificationsIcon } from './NotificationsIcon';
