export { RecentActivityLog, WithRecentActivityLogBase } from './RecentActivityLog';
export type { RecentActivityLogHandle, RecentActivityLogProps } from './useRecentActivityLog';
