import type { Challenge, DateText } from '../../types';

import { getPreviousRounds } from '../dayGrid';
import { addDays, startOfWeek, today } from '../days';
import type { Given } from '../kinds';
import { byLatestDay } from '../lists';
import { dateRange } from '../ranges';

import {
  datesUntilDeadline,
  groupActivityLogsByDay,
  type ActivityLogDayGroup,
  type Dated,
} from './groups';

/** One week, or one period, of a history. */
export interface ActivityLogWeekGroup<L = Dated> {
  /** With totals, newest first. */
  logs: ActivityLogDayGroup<L | { date: DateText }>[];
  period: string;
  pointsPerWeek: number;
}

/** A history shows the last quarter of a year. */
const MOST_WEEKS = 13;
const LAST_DAY = 6;

/** The entries with a placeholder for each day that has none, newest first. */
function fillDays<L extends Dated>(entries: L[], days: DateText[]): (L | { date: DateText })[] {
  const known = new Set(entries.map(({ date }) => date));
  const empty = days.filter((date) => !known.has(date)).map((date) => ({ date }));
  return [...empty, ...entries].sort(byLatestDay('date'));
}

function toWeek<L extends Dated>(
  entries: (L | { date: DateText })[],
  period: string,
): ActivityLogWeekGroup<L> {
  const logs = groupActivityLogsByDay<L | { date: DateText }>(entries, true);
  return { logs, period, pointsPerWeek: logs.reduce((sum, { points = 0 }) => sum + points, 0) };
}

/** The dates of the week that holds a day, from another start where one is given. */
export function getWeekString(date: DateText, isoWeek = false, startOverride?: DateText): string {
  const first = startOfWeek(date, isoWeek);
  return dateRange({
    startDate: startOverride || first,
    challengeDeadline: addDays(first, LAST_DAY),
  })!;
}

/** The weeks from the start on, newest first. A week is known by its first day, so years stay apart. */
export function groupActivityLogsByWeek<L extends Dated>(
  entries: L[],
  startDate?: DateText,
  isoWeek = false,
  deadline?: DateText,
  isEnded = false,
): ActivityLogWeekGroup<L>[] {
  const weeks = new Map<DateText, (L | { date: DateText })[]>();
  for (const entry of fillDays(entries, datesUntilDeadline(startDate, deadline, isEnded))) {
    const week = startOfWeek(entry.date, isoWeek);
    const items = weeks.get(week);
    if (items) items.push(entry);
    else weeks.set(week, [entry]);
  }
  const firstWeek = startDate && startOfWeek(startDate, isoWeek);
  return [...weeks].slice(0, MOST_WEEKS).map(([week, items]) => {
    const start = week === firstWeek ? startDate : undefined;
    return toWeek(items, getWeekString(week, isoWeek, start));
  });
}

/** The group of one progress period as far as it has come; none for a period that has not begun. */
export function groupActivityLogsByWeekPeriod<L extends Dated>(
  entries: L[],
  startDate: DateText,
  endDate: DateText,
  _isCurrent?: unknown,
  _index?: unknown,
): ActivityLogWeekGroup<L>[] {
  const now = today();
  const end = endDate > now ? now : endDate;
  const own = entries.filter(({ date }) => date >= startDate && date <= endDate);
  const items = fillDays(own, datesUntilDeadline(startDate, end, true));
  return items.length ? [toWeek(items, dateRange({ startDate, challengeDeadline: end })!)] : [];
}

/** The quantity that a restarting goal asked for in a week of its history. */
export function getPeriodSmartTarget(
  week: Pick<ActivityLogWeekGroup, 'period'>,
  isRestartGoal: boolean,
  challenge: Given<Challenge>,
): number | undefined {
  if (!isRestartGoal) return undefined;
  const target = challenge?.activityUnitDetails?.[0]?.target_quantity;
  if (week.period === getWeekString(today(), true, challenge?.startDate)) return target;
  if (!challenge?.progress?.restartGoalPreviousPeriods) return undefined;
  const rounds = getPreviousRounds(challenge).filter(
    ({ startDate, endDate }) => week.period === getWeekString(endDate, true, startDate),
  );
  return rounds.at(-1)?.challengeTarget || target;
}
