/** Recording activity by hand: the screens, and the rows and lists that other challenge screens share. */
export { ActivityList, type ActivityListProps } from './ActivityList';
export { ActivityListSearch, type ActivityListSearchProps } from './ActivityListSearch';
export { ActivityLog } from './ActivityLog';
export { ActivityLogItem, type ActivityLogItemProps } from './ActivityLogItem';
export { ActivityLogList } from './ActivityLogList';
export { ActivityLogModal } from './ActivityLogModal';
export {
  ACTIVITY_STATUSES,
  ActivityTrackItem,
  type ActivityStatus,
  type ActivityTrackItemProps,
} from './ActivityTrackItem';
export { ActivityTrackingCalendar, DOT_TYPES } from './ActivityTrackingCalendar';
export { ActivityTrackingList, type TrackActivitiesListProps } from './ActivityTrackingList';
export {
  ActivityTrackingModal,
  MINIMUM_QUANTITY_VALUE,
  UNIT_FIELD_LENGTH,
  type ActivityTrackingModalProps,
} from './ActivityTrackingModal';
export { ChooseActivityList } from './ChooseActivityList';
export { OverTrackingModal } from './OverTrackingModal';
export {
  RecentActivityLog,
  type RecentActivityLogHandle,
  type RecentActivityLogProps,
} from './RecentActivityLog';
export { TrackActivityDatepicker } from './TrackActivityDatepicker';
export { TrackActivityForm } from './TrackActivityForm';
