export { ActivityTrackingList, WithActivityTrackingListBase } from './ActivityTrackingList';
export type { TrackActivitiesListProps } from './useActivityTrackingList';
