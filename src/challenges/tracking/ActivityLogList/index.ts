export { ActivityLogList, WithActivityLogListBase } from './ActivityLogList';
