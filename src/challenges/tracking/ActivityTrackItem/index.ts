export { ActivityTrackItem } from './ActivityTrackItem';
export {
  ACTIVITY_STATUSES,
  ANIMATION_DURATION,
  withoutHighlights,
  type ActivityStatus,
  type ActivityTrackItemProps,
  type RowActivity,
} from './types';
