import dayjs, { type Dayjs } from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { formatDays } from '@/i18n';

import { FREQUENCY, UNIT_TYPES } from '../constants';
import { getLogsOfCategory, getLogsOfUnit } from '../logIndex';
import { toNumber, toWhole } from '../numbers';
import type {
  ActivityLogEntry,
  ActivityUnitDetail,
  Challenge,
  DateText,
  ProgressPeriod,
  RestartPeriod,
} from '../types';

import type { ActivityLogDayGroup } from './activities';
import { addDays, countDays, formatDay, listDays, today } from './days';
import { getPeriodLength } from './frequency';
import type { Given } from './kinds';
import { isSameMonth } from './ranges';

/** A period of a challenge, or one round of a restarting goal, which carries dates but no index. */
export type AnyPeriod = Partial<ProgressPeriod & RestartPeriod>;

/** Rounds up, but not for the crumbs that decimals leave behind: 30 × 0.1 is 3. */
const roundUp = (value: number): number => Math.ceil(Number(value.toFixed(6)));

const isRestartPeriod = (period?: AnyPeriod | null): boolean =>
  Boolean(period?.restartGoalPeriodIndex);

/** The first day of a period that is counted from the challenge's start. */
const firstDayOf = (period: AnyPeriod | null | undefined, challenge: Given<Challenge>): DateText =>
  addDays(challenge?.startDate, toWhole(period?.index) * getPeriodLength(challenge?.frequency));

export const startDateForPeriod = (
  period: AnyPeriod | null | undefined,
  challenge: Given<Challenge>,
): Dayjs => dayjs(firstDayOf(period, challenge));

const longDay = (day: DateText): string => formatDay(day, DATE_FORMATS.monthFullDayShort);

const longRange = (first: DateText, last: DateText, dayFormat: string): string =>
  isSameMonth(first, last)
    ? formatDays(first, formatDay(last, dayFormat), 'MMMM', ' - ')
    : `${longDay(first)} - ${longDay(last)}`;

/** "March 3 - 09"; with the period's own dates "March 3 - 9". */
export function dateLabelForPeriod(
  period: AnyPeriod | null | undefined,
  challenge: Given<Challenge>,
  isFromPeriodDates = false,
): string | undefined {
  if (!challenge) return undefined;
  const { startDate = '', challengeDeadline = '', frequency } = challenge;
  if (isFromPeriodDates) {
    const { startDate: first = '', endDate: last = '' } = period ?? {};
    return longRange(first, last, DATE_FORMATS.dayShort);
  }
  const isWhole = frequency === FREQUENCY.total;
  const first = isWhole ? startDate : firstDayOf(period, challenge);
  const last = isWhole ? challengeDeadline : addDays(first, getPeriodLength(frequency) - 1);
  return first === last ? longDay(first) : longRange(first, last, DATE_FORMATS.day);
}

const isCurrent = (period: AnyPeriod, { progress }: Partial<Challenge>): boolean =>
  Boolean(period.isCurrent) ||
  (period.index !== undefined && Number(period.index) === progress?.currentPeriodIndex);

/** Points per unit decide where every unit has its own; a category's units are not listed. */
const isCountedByUnits = (details: ActivityUnitDetail[]): boolean =>
  details[0]?.points !== undefined &&
  details.every(({ unit_type }) => unit_type !== UNIT_TYPES.category);

export function pointsForPeriod(
  period: AnyPeriod | null | undefined,
  challenge: Given<Challenge>,
): number {
  if (!period) return 0;
  if (isRestartPeriod(period)) return roundUp(toNumber(period.totalScore));
  const details = challenge?.activityUnitDetails ?? [];
  if (period.activities && isCountedByUnits(details)) {
    const points = period.activities.map(({ unit_id, value }) => {
      const detail = details.find((one) => String(one.unit_id) === String(unit_id));
      return toNumber(detail?.points) * toNumber(value);
    });
    return roundUp(points.reduce((sum, one) => sum + one, 0));
  }
  const current = challenge?.progress?.currentPeriodPoints;
  if (current && isCurrent(period, challenge!)) return current;
  return roundUp((toWhole(period.goal) * toNumber(period.value)) / 100);
}

export const pointsForPeriodPercentage = ({ goal, value }: AnyPeriod): number =>
  Math.round((toWhole(goal) * toNumber(value)) / 100);

function getWindow(
  period: AnyPeriod | null | undefined,
  challenge: Partial<Challenge>,
  isOwn: boolean,
): (DateText | undefined)[] {
  if (challenge.frequency === FREQUENCY.total) {
    return [challenge.startDate, challenge.challengeDeadline];
  }
  if (isOwn) return [period?.startDate, period?.endDate];
  const first = firstDayOf(period, challenge);
  return [first, addDays(first, getPeriodLength(challenge.frequency) - 1)];
}

/** The logs that count for a period, those of the first activity first. */
export function relevantActivitiesForPeriod(
  period: AnyPeriod | null | undefined,
  challenge: Given<Challenge>,
  logs: ActivityLogEntry[],
  restartGoal?: Given<Challenge>,
): ActivityLogEntry[] {
  if (!challenge) return [];
  const isOwn = Boolean(restartGoal) || isRestartPeriod(period);
  const [first, last] = getWindow(period, challenge, isOwn);
  if (!first || !last) return [];
  const details = (restartGoal ?? challenge).activityUnitDetails ?? [];
  const matches = details.flatMap(({ unit_id, unit_type }) => {
    if (unit_type === UNIT_TYPES.category) return getLogsOfCategory(logs, unit_id);
    return unit_type === UNIT_TYPES.unit ? getLogsOfUnit(logs, unit_id) : [];
  });
  // A unit may be listed beside its own category.
  return [...new Set(matches)].filter(({ date }) => date >= first && date <= last);
}

/** The days of the whole challenge so far. One that starts tomorrow shows its first day already. */
function listDaysSoFar({ startDate = '', challengeDeadline = '' }: Partial<Challenge>) {
  const now = today();
  if (countDays(now, startDate) === 1) return [startDate];
  return listDays(startDate, challengeDeadline < now ? challengeDeadline : now);
}

export function arrayOfDatesInPeriod(
  period: AnyPeriod | null | undefined,
  challenge: Given<Challenge>,
): DateText[] {
  if (!challenge) return [];
  if (challenge.frequency === FREQUENCY.total) return listDaysSoFar(challenge);
  if (isRestartPeriod(period)) return listDays(period!.startDate, period!.endDate);
  const first = firstDayOf(period, challenge);
  return listDays(first, addDays(first, getPeriodLength(challenge.frequency) - 1));
}

/** The groups of one day with the challenge's own logs alone; nothing when it has none that day. */
export function trackedChallengeActivities<L extends { activityLogId?: number }>(
  groups: ActivityLogDayGroup<L>[] | undefined,
  logIds: number[],
): ActivityLogDayGroup<L>[] | undefined {
  const [first, ...others] = groups ?? [];
  const logs = first?.logs.filter(({ activityLogId }) => logIds.includes(activityLogId!));
  return logs?.length ? [{ ...first!, logs }, ...others] : undefined;
}
