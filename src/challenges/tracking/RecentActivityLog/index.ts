export { RecentActivityLog } from './RecentActivityLog';
export type { RecentActivityLogHandle, RecentActivityLogProps } from './useRecentActivityLog';
