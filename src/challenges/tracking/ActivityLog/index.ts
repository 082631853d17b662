export { ActivityLog, WithActivityLogBase } from './ActivityLog';
export { ActivityLogList, WithActivityLogListBase } from './ActivityLogList';
