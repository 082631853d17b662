import dayjs, { type ConfigType, type QUnitType } from 'dayjs';

import { today, type DateText } from '@/core/utils/days';

export { dayOf, today } from '@/core/utils/days';

/**
 * Days are counted as whole numbers, which know no hours: a clock change or a midnight that a time
 * zone skips moves none of them.
 */
const LENGTH = 24 * 60 * 60 * 1000;
const toNumber = (day?: DateText | null): number => Date.parse(String(day).slice(0, 10)) / LENGTH;
const toText = (number: number): DateText => new Date(number * LENGTH).toISOString().slice(0, 10);

/** The day some days later, or earlier; without a day there is none. */
export function addDays(day: DateText | undefined, count: number): DateText {
  const number = toNumber(day) + count;
  return Number.isFinite(number) ? toText(number) : '';
}

/** How many days lie between two days: 1 from a day to the next one. */
export const countDays = (from: DateText, to: DateText): number => toNumber(to) - toNumber(from);

/** Every day from the first to the last; none when a bound is missing. */
export function listDays(first?: DateText, last?: DateText): DateText[] {
  const days: DateText[] = [];
  const end = toNumber(last);
  for (let number = toNumber(first); number <= end; number += 1) days.push(toText(number));
  return days;
}

const MONDAY = 1;
/** The weekday of day number 0. */
const THURSDAY = 4;

/** The first day of the week that holds a day: the Monday, or what the language's calendar begins with. */
export function startOfWeek(day: DateText, isoWeek = true): DateText {
  const first = isoWeek ? MONDAY : (dayjs.Ls[dayjs.locale()]?.weekStart ?? 0);
  const weekday = toNumber(day) + THURSDAY - first;
  return addDays(day, -(((weekday % 7) + 7) % 7));
}

export const getStartOfWeek = (): DateText => startOfWeek(today());

export const formatDay = (day: DateText, format: string): string => dayjs(day).format(format);

/**
 * Whole units from now to a date. The hours of today that have passed are dropped with the rest: from
 * noon to tomorrow's midnight it is 0 days.
 */
export const daysUntil = (date?: ConfigType, unit: QUnitType = 'days'): number =>
  date ? dayjs(date).diff(dayjs(), unit) : 0;

/** Whole units until a day has ended. */
export const daysLeft = (
  date?: ConfigType,
  from: ConfigType = undefined,
  unit: QUnitType = 'days',
): number => (date ? dayjs(date).add(1, 'day').diff(dayjs(from), unit) : 0);

/** Whole units from one date to another, both counted. */
export const daysDuration = (
  start: ConfigType,
  end: ConfigType,
  unit: QUnitType = 'days',
): number => dayjs(end).diff(dayjs(start), unit) + 1;
