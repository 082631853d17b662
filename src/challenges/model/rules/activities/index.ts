/** Grouping of activity logs, their totals and texts, and the batch of a tracking screen. */
export * from './groups';
export * from './totals';
export * from './weeks';
export {
  _trackActivities,
  deleteActivityData,
  hasActivityLog,
  removeActivity,
  removePendingActivity,
  submitActivities,
  updateActivityData,
  type DeleteLogs,
  type Track,
  type TrackingBatch,
} from './batch';
