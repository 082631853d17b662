export { ActivityTrackingCalendar } from './ActivityTrackingCalendar';
export { DOT_TYPES } from './CalendarDay';
export type { ActivityTrackingCalendarProps } from './useActivityTrackingCalendar';
