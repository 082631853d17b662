import { ICON_CATEGORIES } from '@/core/constants';

import { getLogDays, getLogsOfDay, getTotalsOfDay } from '../../logIndex';
import type { ActivityCategory, ActivityUnit, DateText } from '../../types';

import { addDays, listDays, startOfWeek, today } from '../days';

/** Whatever belongs to a day: a log, an entry to be tracked, or the day alone. */
export interface Dated {
  date: DateText;
  points?: number | string;
  quantity?: number | string;
}

export interface ActivityLogDayGroup<L = Dated> {
  date: DateText;
  /** A day without entries, where such days show, holds one record with the date alone. */
  logs: L[];
  /** Only where totals are asked for. */
  points?: number;
  unitQuantity?: number;
}

/** One group a day, in the order in which the days first occur. */
export const groupActivityLogsByDay = <L extends Dated>(
  entries: L[],
  withTotals = false,
): ActivityLogDayGroup<L>[] =>
  getLogDays(entries).map((date) => {
    const logs = getLogsOfDay(entries, date);
    if (!withTotals) return { date, logs };
    const { points, quantity } = getTotalsOfDay(entries, date);
    return { date, logs, points, unitQuantity: quantity };
  });

export interface DayWithPoints<L> {
  logs: L[];
  date: DateText;
  points: number;
}

/** The entries by day; with totals, each day's group. */
export function groupActivityLogsByDayObject<L extends Dated>(
  entries: L[],
  withTotals: true,
): Record<DateText, DayWithPoints<L>>;
export function groupActivityLogsByDayObject<L extends Dated>(
  entries: L[],
  withTotals?: false,
): Record<DateText, L[]>;
export function groupActivityLogsByDayObject<L extends Dated>(entries: L[], withTotals = false) {
  return Object.fromEntries(
    getLogDays(entries).map((date) => {
      const logs = getLogsOfDay(entries, date);
      const { points } = getTotalsOfDay(entries, date);
      return [date, withTotals ? { logs, date, points } : logs];
    }),
  );
}

/** Every day from the start to today, or to the end with `untilEnd`; newest first. */
export const datesUntilDeadline = (
  start?: DateText,
  end?: DateText,
  untilEnd = false,
): DateText[] => listDays(start, untilEnd ? end : today()).reverse();

const WEEK = 7;
const weekFrom = (start: DateText): DateText[] =>
  listDays(start, addDays(start, WEEK - 1)).reverse();
const isNotAfterToday = (date: DateText): boolean => date <= today();

/** The days of the week that holds a day, newest first. */
export const datesInWeek = (date: DateText, isoWeek = false): DateText[] =>
  weekFrom(startOfWeek(date, isoWeek));

/** A day and the six after it, as far as they have come; newest first. */
export const datesInWeekPeriod = (start: DateText): DateText[] =>
  weekFrom(start).filter(isNotAfterToday);

/** The days of a calendar week as far as they have come, from the start on where that is asked for. */
export const arrayOfDatesInPeriod = (
  date: DateText,
  start: DateText,
  fromStart = false,
  isoWeek = false,
): DateText[] =>
  datesInWeek(date, isoWeek).filter((day) => isNotAfterToday(day) && (!fromStart || day >= start));

type Groups<L> = ActivityLogDayGroup<L>[];

export const daysWithActivities = (groups: Groups<Dated>): DateText[] => [
  ...new Set(groups.flatMap(({ logs }) => logs.map(({ date }) => date))),
];

type Log = Dated & { activityLogId?: number };

/** The groups with each log once; what has no id yet stays. */
export const filteredActivities = <L extends Log>(groups: Groups<L>): Groups<L> =>
  groups.map((group) => {
    const ids = group.logs.map(({ activityLogId }) => activityLogId);
    const logs = group.logs.filter((_, at) => !ids[at] || ids.indexOf(ids[at]) === at);
    return { ...group, logs };
  });

/** What a list shows, less the logs that are gone since. */
export function filterDeletedActivities<L extends Log>(
  shown: Groups<L>,
  current: Groups<Log>,
): Groups<L> {
  const ids = new Set(current.flatMap(({ logs }) => logs.map((log) => log.activityLogId)));
  return shown
    .map((group) => ({ ...group, logs: group.logs.filter((log) => ids.has(log.activityLogId)) }))
    .filter(({ logs }) => logs.length > 0);
}

export interface CategorySection {
  title: string;
  color?: string;
  data: ActivityUnit[];
}

/** One section a category, with its units by the name of their activity. */
export function sortActivitiesByCategory(
  units: ActivityUnit[],
  categories: Record<string, ActivityCategory>,
): CategorySection[] {
  if (!Object.keys(categories).length) return [];
  const slugs = [...new Set(units.map((unit) => unit.activityCategorySlug))];
  return slugs.map((slug) => {
    const data = units.filter((unit) => unit.activityCategorySlug === slug);
    return {
      title: categories[slug]?.activityCategoryDisplayName ?? data[0]!.activityCategory,
      color: ICON_CATEGORIES[slug]?.bgr,
      data: data.sort(({ activityName: a }, { activityName: b }) => (a === b ? 0 : a < b ? -1 : 1)),
    };
  });
}
