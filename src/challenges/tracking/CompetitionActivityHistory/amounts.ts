/*
 * Turns a challenge and its log groups into display text: quantities with their unit, points, and
 * the share of the target that was reached. createAmounts settles once whether the challenge is
 * counted in one activity's unit or in points, and returns functions for a week, a day and a
 * single log that share this choice. Since they close over the arguments, a changed challenge,
 * unit table or points unit needs a new object.
 */
import { formatPoints } from '@/core/utils/pointsHelper';
import { numberWithCommas } from '@/core/utils/numbers';
import {
  constants,
  services,
  type ActivityLogDayGroup,
  type ActivityLogEntry,
  type ActivityLogWeekGroup,
  type ActivityUnit,
  type Challenge,
  type DateText,
  type Id,
} from '@/challenges/model';

const { helper: rules, activitiesHelper } = services;

/** A log, or what stands for a day without one. */
export type Entry = Partial<ActivityLogEntry> & { date: DateText };
export type Day = ActivityLogDayGroup<Entry>;
export type Week = ActivityLogWeekGroup<Entry>;

export const MAX_PERCENTAGE_STRING = '100%';
export const MIN_PERCENTAGE_STRING = '0%';

/** Quantities add up to crumbs behind the point. */
const DECIMALS = 3;
/**
 * The rounded text is turned back into a number to drop trailing zeros: 0.1 + 0.2 becomes 0.300,
 * then 0.3.
 */
const format = (quantity: number) => numberWithCommas(Number(quantity.toFixed(DECIMALS)));

/** How a history words what was tracked for one challenge, and how much of its target that is. */
export function createAmounts(
  challenge: Partial<Challenge>,
  units: Record<string, ActivityUnit | undefined>,
  pointsUnit: string,
) {
  const {
    activityUnitDetails = [],
    activityUnitsIds = [],
    dailyAverageAmount,
    progress,
  } = challenge;
  const [detail] = activityUnitDetails;
  /** One activity is counted in its own unit, several in points. */
  const isOneActivityToTrack = !rules.hasMultipleActivitiesToTrack(challenge);
  const isRestartGoal = rules.isRestartGoal(challenge);
  const isWeeklyPeriod = challenge.frequency === constants.FREQUENCY.weekly;
  const isDailyPeriod = challenge.frequency === constants.FREQUENCY.daily;
  // For several activities a points target of 0 counts as missing too, and the detail's amount is
  // taken instead.
  const overallTargetValue = isOneActivityToTrack
    ? detail?.target_quantity
    : progress?.overallPointsTargetValue || detail?.amount;

  // Without an id this is the unit of the challenge itself, with one it is looked up in the table.
  // The singular is used for a quantity of exactly 1. An unknown id gives empty text, and inUnits
  // then trims the space left after the number.
  const activityUnit = (id?: Id, quantity?: number): string => {
    if (id === undefined) {
      return isOneActivityToTrack ? (dailyAverageAmount?.unit ?? detail?.unit ?? '') : pointsUnit;
    }
    const unit = units[id];
    return (quantity === 1 ? unit?.unitSingular : unit?.unitName) ?? '';
  };
  const inUnits = (quantity: number, id?: Id) =>
    `${format(quantity)} ${activityUnit(id, quantity)}`.trim();
  const quantityOf = (days: Day[]) =>
    activitiesHelper.getSingleActivityTotal(
      days.flatMap(({ logs }) => logs),
      true,
    );

  /** What a restarting goal asked for in a week; only one activity has such a target. */
  const getPeriodSmartTarget = (week?: Week) =>
    week && isOneActivityToTrack
      ? activitiesHelper.getPeriodSmartTarget(week, isRestartGoal, challenge)
      : undefined;

  // For one activity, 25 of a target of 40 is 62.5 and gives 63%, while 50 of 40 is held at 100%.
  // A target that is missing, 0 or not a number gives undefined, so nothing is ever divided by
  // zero. A smart target of 0 also ends here, because only a missing one falls back to the overall
  // target.
  const toPercentage = (days: Day[], points: number, week?: Week): string | undefined => {
    const target = Number(getPeriodSmartTarget(week) ?? overallTargetValue);
    if (!target) return undefined;
    const value = isOneActivityToTrack ? quantityOf(days) : points;
    return `${Math.min(Math.round((value / target) * 100), 100)}%`;
  };

  return {
    isDailyPeriod,
    getWeek: (week: Week) => {
      const target = getPeriodSmartTarget(week);
      return {
        points: isOneActivityToTrack
          ? inUnits(quantityOf(week.logs), activityUnitsIds[0])
          : formatPoints(week.pointsPerWeek, pointsUnit),
        weeklyTarget: target ? `${numberWithCommas(target)} ${activityUnit()}` : undefined,
        completionPercentage: isWeeklyPeriod
          ? toPercentage(week.logs, week.pointsPerWeek, week)
          : undefined,
      };
    },
    // The unit follows the day's first log. A placeholder day has no activity id there, so
    // activityUnit falls back to the challenge's own unit.
    getDay: (day: Day, week?: Week) => ({
      points: isOneActivityToTrack
        ? inUnits(quantityOf([day]), day.logs[0]?.activityUnitId)
        : formatPoints(day.points, pointsUnit),
      completionPercentage: isDailyPeriod ? toPercentage([day], day.points ?? 0, week) : undefined,
    }),
    // The main text is the amount for one activity and the points for several. The other figure
    // goes into earned or activityDetails, so callers can tell the two cases apart by which field
    // is present.
    getLog: ({ activityUnitId, quantity = 0, points = 0 }: Entry) => {
      const [amount, earned] = [
        inUnits(quantity, activityUnitId),
        formatPoints(points, pointsUnit),
      ];
      return isOneActivityToTrack
        ? { activityPoints: amount, earned }
        : { activityPoints: earned, activityDetails: amount };
    },
  };
}

export type Amounts = ReturnType<typeof createAmounts>;
