import dayjs, { type Dayjs } from 'dayjs';

/** Today and the days before it, the latest first, each at the present time of day. */
export function getNumberOfLastDays(count: number): Dayjs[] {
  const now = dayjs();
  return Array.from({ length: Math.max(count, 0) }, (_, days) => now.subtract(days, 'day'));
}
