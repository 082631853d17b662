export { MonthCalendar, type MonthCalendarProps } from './MonthCalendar';
export { getMonthPages, INITIAL_MONTH_INDEX, type MonthPage } from './months';
