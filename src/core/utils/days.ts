import dayjs, { type Dayjs } from 'dayjs';

/** A day as the platform writes it: "YYYY-MM-DD". */
export type DateText = string;

const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** The day that the phone shows at a time. */
export const dayOf = (time: Date): DateText =>
  `${time.getFullYear()}-${twoDigits(time.getMonth() + 1)}-${twoDigits(time.getDate())}`;

const NOON = 12;

/**
 * The middle of a day, as far as can be from the neighbouring ones. A text is read as the day that stands in
 * it: a moment of that day can be another day here.
 */
export const noonOf = (day: Date | string): Date =>
  dayjs(typeof day === 'string' ? day.slice(0, 'YYYY-MM-DD'.length) : day)
    .startOf('day')
    .hour(NOON)
    .toDate();

export const today = (): DateText => dayOf(new Date());

/** Today and the days before it, the latest first, each at the present time of day. */
export function getNumberOfLastDays(count: number): Dayjs[] {
  const now = dayjs();
  return Array.from({ length: Math.max(count, 0) }, (_, days) => now.subtract(days, 'day'));
}
