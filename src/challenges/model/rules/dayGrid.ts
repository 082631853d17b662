import { FREQUENCY } from '../constants';
import { getLogDays, getTotalsOfDay } from '../logIndex';
import type { ActivityLogEntry, Challenge, DateText, RestartPeriod } from '../types';

import { addDays, listDays, startOfWeek, today } from './days';
import { hasMultipleActivitiesToTrack, isPersonal, isRestarting, type Given } from './kinds';
import { cutIntoPieces } from './lists';

/** One day of a progress grid. */
export interface DayProgressCell {
  date: DateText;
  /** Percent of the day's target, or of the best day; neither rounded nor capped. */
  value: number;
  /** Whether the day can hold progress: none of the three flags below. */
  enable: boolean;
  today: boolean;
  afterCurrentDate: boolean;
  beforeStartDate: boolean;
  afterDeadline: boolean;
  trackedQuantity: number;
}

const WEEK = 7;

/** The earlier rounds of a restarting goal, earliest first. */
export const getPreviousRounds = (challenge: Given<Challenge>): RestartPeriod[] =>
  Object.values(challenge?.progress?.restartGoalPreviousPeriods ?? {});

/** A restarting goal's grid begins with its first round. */
function getFirstDay(challenge: Given<Challenge>): DateText | undefined {
  const [first] =
    isPersonal(challenge) && challenge?.restartGoalTs ? getPreviousRounds(challenge) : [];
  return first?.startDate ?? challenge?.startDate;
}

/** Whole weeks, Monday first: those of the challenge or the one that holds today. */
export function getTotalDays(
  challenge: Given<Challenge>,
  isCurrentWeek = false,
): DayProgressCell[] {
  const now = today();
  const first = getFirstDay(challenge) ?? '';
  const deadline = challenge?.challengeDeadline ?? '';
  const [from, to] = isCurrentWeek ? [now, now] : [first, deadline];
  return listDays(startOfWeek(from), addDays(startOfWeek(to), WEEK - 1)).map((date) => {
    const flags = {
      afterCurrentDate: date > now,
      beforeStartDate: date < first,
      afterDeadline: date > deadline,
    };
    const enable = !flags.afterCurrentDate && !flags.beforeStartDate && !flags.afterDeadline;
    return { date, ...flags, enable, today: date === now, value: 0, trackedQuantity: 0 };
  });
}

const pointsOfDay = (logs: ActivityLogEntry[], day: DateText): number =>
  Math.round(getTotalsOfDay(logs, day).points);

const bestDays = new WeakMap<ActivityLogEntry[], number>();

/** The most points of any one day; worked out once for a list of logs. */
function getBestDay(logs: ActivityLogEntry[]): number {
  let best = bestDays.get(logs);
  if (best === undefined) {
    best = Math.max(0, ...getLogDays(logs).map((day) => pointsOfDay(logs, day)));
    bestDays.set(logs, best);
  }
  return best;
}

/** Whatever was done shows: at least 1, and all of a target that is missing. */
const getPercentage = (part: number, whole: number): number =>
  whole ? Math.max((part / whole) * 100, 1) : 100;

/** The grid with what the logs make of each day. */
export function getDailyProgress(
  challenge: Given<Challenge>,
  logs: ActivityLogEntry[] = [],
  isCurrentWeek = false,
): DayProgressCell[] {
  const isDaily = challenge?.frequency === FREQUENCY.daily;
  const target = isDaily ? challenge.progress?.overallPointsTargetValue : getBestDay(logs);
  return getTotalDays(challenge, isCurrentWeek).map((cell) => {
    const points = cell.enable ? pointsOfDay(logs, cell.date) : 0;
    if (!points) return cell;
    const trackedQuantity = Math.round(getTotalsOfDay(logs, cell.date).quantity);
    return { ...cell, value: getPercentage(points, target ?? 0), trackedQuantity };
  });
}

export const getWeeklyProgress = (cells: DayProgressCell[]): DayProgressCell[][] =>
  cutIntoPieces(cells, WEEK);

/** The week that holds today, else the last one. */
export function getCurrentWeekIndex(weeks: DayProgressCell[][]): number {
  const index = weeks.map((week) => week.some((cell) => cell.today)).lastIndexOf(true);
  return index < 0 ? weeks.length - 1 : index;
}

/** What was tracked on a day: points where several activities count, else the quantity of the one. */
export function dailyPointsHelper(date: DateText, challenge: Given<Challenge>): number {
  const { points, quantity } = getTotalsOfDay(challenge?.userActivityLogs ?? [], date);
  return hasMultipleActivitiesToTrack(challenge) ? points : quantity;
}

/** The values of the bars of one week. */
export function dailyWeeksProgressHelper(
  weeks: DayProgressCell[][],
  weekIndex: number,
  asPercent: boolean,
  challenge: Given<Challenge>,
): number[] {
  const week = weeks[weekIndex] ?? [];
  if (asPercent) return week.map(({ value }) => Math.min(value, 100));
  // The logs of a restarting goal's earlier rounds are in the cells alone.
  const isInCells =
    isRestarting(challenge) && isPersonal(challenge) && !hasMultipleActivitiesToTrack(challenge);
  return week.map(({ date, trackedQuantity }) =>
    isInCells ? trackedQuantity : dailyPointsHelper(date, challenge),
  );
}
