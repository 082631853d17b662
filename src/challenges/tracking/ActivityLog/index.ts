export { ActivityLog, WithActivityLogBase } from './ActivityLog';
