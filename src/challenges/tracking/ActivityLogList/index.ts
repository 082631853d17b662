export { ActivityLogList } from './ActivityLogList';
