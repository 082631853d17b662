export { ActivityTrackingList } from './ActivityTrackingList';
export type { TrackActivitiesListProps } from './useActivityTrackingList';
