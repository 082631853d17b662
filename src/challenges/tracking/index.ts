/** Recording activity by hand: the screens, and the rows and lists that other challenge screens share. */
export { components } from './components';
export { ACTIVITY_STATUSES } from './ActivityTrackItem/types';
export type { ActivityListProps } from './ActivityList';
export type { ActivityListSearchProps } from './ActivityListSearch';
export type { ActivityLogItemProps } from './ActivityLogItem';
export type { ActivityStatus, ActivityTrackItemProps } from './ActivityTrackItem';
export type { TrackActivitiesListProps } from './ActivityTrackingList';
export type { ActivityTrackingModalProps } from './ActivityTrackingModal';
export type { RecentActivityLogHandle, RecentActivityLogProps } from './RecentActivityLog';
