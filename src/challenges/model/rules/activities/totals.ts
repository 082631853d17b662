/*
 * Turns entries into the totals, names and dates that a tracking screen shows. Quantities and
 * points may arrive as text, so they become numbers before any sum. Day texts try "today" and
 * "yesterday" first and fall back to a formatted date, and the calendar names come from the dayjs
 * locale that fits a language tag best.
 */
import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import type { Translator } from '@/i18n';

import { toNumber } from '../../numbers';
import type { DateText, NumberOrText } from '../../types';

import { addDays, formatDay, today } from '../days';

import type { ActivityLogDayGroup } from './groups';

interface Counted {
  quantity?: NumberOrText;
}

/** The quantity of some entries; unless `flat`, of those of day groups. */
export function getSingleActivityTotal(items: Counted[], flat: true): number;
export function getSingleActivityTotal(
  items: Pick<ActivityLogDayGroup<Counted>, 'logs'>[],
  flat?: false,
): number;
export function getSingleActivityTotal(
  items: Counted[] | Pick<ActivityLogDayGroup<Counted>, 'logs'>[],
  flat = false,
): number {
  // The two shapes are not told apart at run time; `flat` alone decides, and the overloads tie it
  // to the type of the items.
  const entries = flat
    ? (items as Counted[])
    : (items as ActivityLogDayGroup<Counted>[]).flatMap(({ logs }) => logs);
  return entries.reduce((sum, { quantity }) => sum + toNumber(quantity), 0);
}

interface Earning extends Counted {
  unitPoints?: NumberOrText;
  pointsPerUnit?: number;
  points?: NumberOrText;
}

/**
 * The first rate that is neither missing nor zero counts: unitPoints, then pointsPerUnit, then
 * points. Rounding happens per entry, so two entries of 2.5 points bring 3 + 3 = 6, not 5.
 */
function pointsOf({ unitPoints, pointsPerUnit, points, quantity }: Earning): number {
  const perUnit = parseFloat(String(unitPoints)) || pointsPerUnit || toNumber(points);
  return Math.round(perUnit * toNumber(quantity));
}

/** The whole points that the added entries bring, less those of the removed ones. */
export const getTotalPointsEarned = (added: Earning[], removed: Earning[] = []): number =>
  added.reduce((sum, entry) => sum + pointsOf(entry), 0) -
  removed.reduce((sum, entry) => sum + pointsOf(entry), 0);

/**
 * A name that occurs again is listed once, at its first place: Walking, Running, Walking gives
 * "Walking, Running".
 */
export const getTotalActivityNames = (entries: { activityName: string }[]): string =>
  [...new Set(entries.map(({ activityName }) => activityName))].join(', ');

/**
 * The singular needs the number 1 and a unitSingular that is not empty; otherwise unitName serves,
 * and without a unit the text is empty.
 */
export const getActivityUnitName = (
  unit?: { unitName?: string; unitSingular?: string } | null,
  quantity: NumberOrText = 0,
): string => (quantity === 1 && unit?.unitSingular) || unit?.unitName || '';

/**
 * Undefined for other days lets the callers go on to their own format with `??`.
 */
const getNearDay = (date: DateText, { t }: Pick<Translator, 't'>): string | undefined => {
  if (date === today()) return t('today');
  return date === addDays(today(), -1) ? t('yesterday') : undefined;
};

/** "Today", "Yesterday" or the name of the weekday. */
export const getDateName = (date: DateText, i18n: Pick<Translator, 't'>): string =>
  getNearDay(date, i18n) ?? formatDay(date, DATE_FORMATS.dayFullString);

export const getDateString = (date: DateText): string => formatDay(date, DATE_FORMATS.monthDay);

/** "Today", "Yesterday" or "Monday Mar 4, 2024". */
export const overTrackedDateFormatted = (date: DateText, i18n: Pick<Translator, 't'>): string =>
  getNearDay(date, i18n) ??
  `${formatDay(date, DATE_FORMATS.dayFullString)} ${formatDay(date, DATE_FORMATS.monthDayYearFull)}`;

/**
 * Looks for the whole tag, then its first two letters, then the locale in use, among the locales
 * that dayjs has loaded: "fr_FR" is tried as "fr-fr", then as "fr".
 */
const localeOf = (tag: string) => {
  const full = tag.toLowerCase().replace('_', '-');
  return dayjs.Ls[full] ?? dayjs.Ls[full.slice(0, 2)] ?? dayjs.Ls[dayjs.locale()]!;
};

/** The names that the month calendar shows, Sunday first. */
export function calendarLocaleConfig(tag: string) {
  const { months = [], monthsShort, weekdays = [], weekdaysShort } = localeOf(tag);
  // Stands in where a locale brings no short names: "Sunday" becomes "Sun".
  const short = (names: string[]) => names.map((name) => name.slice(0, 3));
  const days = (weekdaysShort as string[] | undefined) ?? short(weekdays as string[]);
  // Abbreviations such as "lun." stand at the head of a column: "Lun".
  const asHeading = (name: string) =>
    name.charAt(0).toUpperCase() + name.slice(1).replace(/\.$/, '');
  return {
    monthNames: months as string[],
    monthNamesShort: (monthsShort as string[] | undefined) ?? short(months as string[]),
    dayNames: weekdays as string[],
    dayNamesShort: tag.includes('en') ? days : days.map(asHeading),
  };
}
