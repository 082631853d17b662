import { numberWithCommas } from '@/core/utils/numbers';
import { t } from '@/i18n';

import { CHALLENGE_ENTITY_TYPES, FREQUENCY, UNIT_POINTS, UNIT_TYPES } from '../constants';
import { getLogDays, getTotalsOfDay } from '../logIndex';
import { toNumber, toWhole } from '../numbers';
import type { ActivityLogEntry, Challenge } from '../types';

import { daysLeft, today } from './days';
import { isGoalType, type Given } from './kinds';
import { getCustomPointsName } from './looks';
import { pointsForPeriodPercentage } from './periods';
import { isAfterDeadline, isCompleted } from './states';

/** One progress circle. */
export interface GoalProgressView {
  frequency?: string;
  title: string;
  goalName: string;
  progressCircleHeading: string;
  earned: string;
  remaining: string;
  daysLeft: number;
  /** A translation key, whose text takes the target as `num`. */
  ofThisPeriod: string;
  percentFilled: number;
  overallPointsTargetValue: number;
  /** The points reached, with thousands commas. */
  currentPeriodValue: string;
  isOverallProgress: boolean;
  unitName?: string;
  overallUserValue?: number;
}

const toShownPoints = (points: number): string => numberWithCommas(Math.round(toNumber(points)));

type Wording = readonly [string, string, string, string, string, string];

// Translation keys: title, target, word in the circle, what is earned, what remains, and the part of
// the target, which the screen translates itself.
const OVERALL: Wording = [
  ...(['my_overall_progress', 'challenge_completion_bonus', 'overall'] as const),
  ...(['of_this_overall', 'remaining_this_overall', 'of_this_overall'] as const),
];
const TOTAL: Wording = [
  ...(['my_total_progress', 'total_goal', 'overall'] as const),
  ...(['earned_in_total', 'remaining', 'of_this_total'] as const),
];
const PERIODS: Record<string, Wording | undefined> = {
  [FREQUENCY.daily]: [
    ...(['todays_progress', 'daily_goal', 'today'] as const),
    ...(['earned_today', 'remaining_this_total', 'of_this_day'] as const),
  ],
  [FREQUENCY.weekly]: [
    ...(['this_weeks_progress', 'weekly_goal', 'this_week'] as const),
    ...(['earned_this_week', 'remaining_this_week', 'of_this_week'] as const),
  ],
  [FREQUENCY.monthly]: [
    ...(['this_months_progress', 'monthly_goal', 'this_month'] as const),
    ...(['earned_this_month', 'remaining_this_month', 'of_this_month'] as const),
  ],
};

function toTexts([title, goalName, heading, earned, remaining, ofThisPeriod]: Wording) {
  return {
    title: t(title),
    goalName: t(goalName),
    progressCircleHeading: t(heading),
    earned: t(earned),
    remaining: t(remaining),
    ofThisPeriod,
  };
}

const isCategory = ({ eligibleActivities }: Partial<Challenge>): boolean =>
  eligibleActivities?.[0]?.type.toLowerCase() === 'category';

/** What a percentage of the target is worth, for records that carry no points of the period. */
function estimatePoints(challenge: Partial<Challenge>, percent: number): number {
  const target = toNumber(challenge.progress?.overallPointsTargetValue);
  if (isCategory(challenge)) return (percent * target) / 100;
  const points = challenge.activityUnitDetails?.[0]?.points;
  if (!toNumber(points)) return 0;
  const unitsTarget = Math.round(target / toNumber(points));
  return Math.round((unitsTarget * percent) / 100) * toNumber(points);
}

function getPeriodView(challenge: Partial<Challenge>): GoalProgressView {
  const { frequency, progress, challengeDeadline } = challenge;
  const isTotal = frequency === FREQUENCY.total;
  const percentFilled = toNumber(
    isTotal ? progress?.overallUserValue : progress?.currentPeriodValue,
  );
  const isLongPeriod = frequency === FREQUENCY.weekly || frequency === FREQUENCY.monthly;
  const points = progress?.currentPeriodPoints ?? estimatePoints(challenge, percentFilled);
  return {
    frequency,
    ...toTexts(PERIODS[String(frequency)] ?? TOTAL),
    daysLeft: daysLeft(isLongPeriod ? progress?.currentPeriodEndDate : challengeDeadline),
    percentFilled,
    overallPointsTargetValue: toNumber(progress?.overallPointsTargetValue),
    currentPeriodValue: toShownPoints(points),
    isOverallProgress: false,
  };
}

function getOverallView({ frequency, progress, challengeDeadline }: Partial<Challenge>) {
  const periods = progress?.periods ?? [];
  const value = periods.reduce((sum, period) => sum + pointsForPeriodPercentage(period), 0);
  const goal = periods.reduce((sum, period) => sum + toNumber(period.goal), 0);
  const overallUserValue = progress?.overallUserValue ?? 0;
  return {
    frequency,
    ...toTexts(OVERALL),
    daysLeft: daysLeft(challengeDeadline),
    percentFilled: overallUserValue,
    overallPointsTargetValue: goal || toNumber(progress?.overallPointsTargetValue),
    currentPeriodValue: toShownPoints(value),
    isOverallProgress: true,
    unitName: progress?.unitName ?? '',
    overallUserValue,
  };
}

/** The current period, while there is one, and the whole challenge. */
export function getGoalProgress(
  challenge: Given<Challenge>,
  isOverallOnly = false,
): GoalProgressView[] | undefined {
  if (!challenge) return undefined;
  const hasNoPeriod = challenge.frequency === FREQUENCY.total || isAfterDeadline(challenge);
  const overall = getOverallView(challenge);
  return isOverallOnly || hasNoPeriod ? [overall] : [getPeriodView(challenge), overall];
}

export interface TodayProgress {
  trackedValue: number;
  unit?: string;
  periodValue?: number;
}

/** What was tracked today beside the day's target; nothing for a record without activities. */
export function getTodayProgress(
  challenge: Given<Challenge>,
  pointsUnit?: string,
): TodayProgress | undefined {
  const [detail, ...others] = challenge?.activityUnitDetails ?? [];
  if (!detail) return undefined;
  const { points, quantity } = getTotalsOfDay(challenge?.userActivityLogs ?? [], today());
  const target = challenge?.progress?.overallPointsTargetValue;
  if (others.length || detail.unit_type === UNIT_TYPES.category) {
    return { trackedValue: points, unit: getCustomPointsName(pointsUnit), periodValue: target };
  }
  return {
    trackedValue: detail.unit === UNIT_POINTS ? points : quantity,
    unit: quantity === 1 ? detail.unit_singular : detail.unit,
    periodValue: detail.target_quantity || target,
  };
}

/** A share as whole percent; something of nothing is all of it. */
export const percentHelper = (part: unknown, whole: unknown): string => {
  const [value, total] = [toNumber(part), toNumber(whole)];
  if (!total) return value ? '100' : '0';
  return String(Math.round((value / total) * 100));
};

/** The points of the current period, with one decimal. */
export function getPeriodTotalPoints(challenge: Given<Challenge>): number {
  const {
    userActivityLogs = [],
    progress,
    startDate = '',
    challengeDeadline = '',
  } = challenge ?? {};
  const first = progress?.currentPeriodStartDate ?? startDate;
  const last = progress?.currentPeriodEndDate ?? challengeDeadline;
  const sum = getLogDays(userActivityLogs)
    .filter((day) => day >= first && day <= last)
    .reduce((total, day) => total + getTotalsOfDay(userActivityLogs, day).points, 0);
  return Math.round(sum * 10) / 10;
}

/** Whole percent of the target, at most 100. */
export function getCompletedPercent(challenge: Given<Challenge>): number {
  const isDailyGoal = isGoalType(challenge) && challenge?.frequency === FREQUENCY.daily;
  const day = isDailyGoal ? getTodayProgress(challenge) : undefined;
  const percent = day
    ? percentHelper(day.trackedValue, day.periodValue)
    : percentHelper(getPeriodTotalPoints(challenge), challenge?.progress?.overallPointsTargetValue);
  return Math.min(Number(percent), 100);
}

/** The text cut one digit after the point. */
export function oneDecimal(value: number | string): string {
  const [whole, decimals] = String(value).split('.');
  return decimals ? `${whole}.${decimals[0]}` : whole!;
}

/** The points still to earn in a view, whose reached points are whole and written in the member's language. */
export const getPeriodRemainingPoints = (
  view: Pick<GoalProgressView, 'overallPointsTargetValue' | 'currentPeriodValue'>,
): number =>
  Math.max(view.overallPointsTargetValue - Number(view.currentPeriodValue.replace(/\D/g, '')), 0);

/** Whether the platform counts anew what the member tracks: not for a completed challenge or a small team. */
function isCounting(challenge: Given<Challenge>): boolean {
  const isTeam = challenge?.challengeEntityType === CHALLENGE_ENTITY_TYPES.group;
  const { numberOfUsers = 0 } = challenge?.userEntity ?? {};
  const isTeamTooSmall = isTeam && Number(numberOfUsers) < (challenge?.minTeamMembers ?? 0);
  return !isCompleted(challenge) && !isTeamTooSmall;
}

/** Whether the platform has still to count the member's newest log. */
export function isChallengeUpdating(challenge: Given<Challenge>): boolean {
  const counted = toWhole(challenge?.latest_activity_log_id);
  const isNew = (log: ActivityLogEntry) => Number(log.activityLogId) > counted;
  return isCounting(challenge) && (challenge?.userActivityLogs ?? []).some(isNew);
}

/**
 * Whether the platform has still to take back what the member has deleted since an earlier record. No field
 * tells, but then what the member has reached changes.
 */
export function isDeletionUpdating(before: Given<Challenge>, challenge: Given<Challenge>): boolean {
  const [old, now] = [before?.progress, challenge?.progress];
  const isSame = old?.periods === now?.periods && old?.overallUserValue === now?.overallUserValue;
  return isCounting(challenge) && isSame;
}
