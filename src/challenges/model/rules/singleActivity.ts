import { numberWithCommas } from '@/core/utils/numbers';

import { ELIGABLE_ACTIVITY_TYPES } from '../constants';
import { toNumber } from '../numbers';
import type { Challenge, NumberOrText } from '../types';

import type { Given } from './kinds';

/** How much of the one unit that a goal counts was tracked, and how much it asks for. */
export interface SingleActivityValue {
  trackedValue?: NumberOrText;
  unit?: string;
  unit_singular?: string;
  challengeTotalUnits?: number;
}

/** In the current period; an empty record for a challenge that counts several units or a category. */
export function getPeriodSingleTrackedActivityValue(
  challenge: Given<Challenge>,
): SingleActivityValue {
  const { activityUnitDetails = [], eligibleActivities, progress } = challenge ?? {};
  const [detail] = activityUnitDetails;
  const isCategory = eligibleActivities?.[0]?.type === ELIGABLE_ACTIVITY_TYPES.category;
  if (!detail || activityUnitDetails.length > 1 || isCategory) return {};
  const period = progress?.periods?.find(
    ({ index }) => String(index) === String(progress.currentPeriodIndex),
  );
  return {
    trackedValue: String(period?.activities?.[0]?.value || 0),
    unit: detail.unit,
    unit_singular: detail.unit_singular,
    challengeTotalUnits: detail.target_quantity,
  };
}

/** Over the whole challenge. */
export function getOverallSingleTrackedActivityValue(
  challenge: Given<Challenge>,
): SingleActivityValue {
  const { activityUnitDetails, userActivityLogs = [], progress } = challenge ?? {};
  const detail = activityUnitDetails?.[0];
  return {
    trackedValue: userActivityLogs.reduce((sum, { quantity }) => sum + toNumber(quantity), 0),
    unit: detail?.unit ?? '',
    challengeTotalUnits:
      detail?.target_quantity && detail.target_quantity * (progress?.periods?.length || 1),
  };
}

/** The current period as a member reads it. */
export function getSingleTrackedActivityValueString(challenge: Given<Challenge>) {
  const { trackedValue, unit, unit_singular, challengeTotalUnits } =
    getPeriodSingleTrackedActivityValue(challenge);
  const tracked = Math.round(toNumber(trackedValue) * 10) / 10;
  return {
    trackedValue: numberWithCommas(tracked),
    periodValue: challengeTotalUnits ? numberWithCommas(challengeTotalUnits) : undefined,
    unit: challengeTotalUnits === 1 ? unit_singular : unit,
  };
}

/** The decimals that a quantity can have; what subtractions leave behind them is no quantity. */
const DECIMALS = 4;

/** The units still to do. */
export function getSingleTrackedActivityRemainingProgress(
  challenge: Given<Challenge>,
  isOverall = false,
  tracked?: NumberOrText,
): number {
  const value = isOverall
    ? getOverallSingleTrackedActivityValue(challenge)
    : getPeriodSingleTrackedActivityValue(challenge);
  const remaining = Number(value.challengeTotalUnits) - Number(tracked ?? value.trackedValue);
  return remaining > 0 ? Number(remaining.toFixed(DECIMALS)) : 0;
}
