import { i18n } from '@/i18n';

import { formatNumber } from './localeNumber';

type Amount = number | string | null | undefined;

/** The amount as the member's language writes it. */
export const formatPointsValue = (value: Amount): string =>
  formatNumber(Number(value) || 0, i18n.currentLocale());

export const formatPoints = (value: Amount, unit: string): string =>
  `${formatPointsValue(value)} ${unit}`;

export const formatPointsByName = formatPoints;

/** Rounds by the digits as they are written, halves up: 1.05 gives 1.1. */
function round(value: number, decimals: number): number {
  const [digits, exponent = '0'] = String(value).split('e');
  const shifted = Math.round(Number(`${digits}e${Number(exponent) + decimals}`));
  return Number(`${shifted}e${-decimals}`);
}

/** Small amounts keep three decimals, others one. */
export const roundedPoints = (value: number): number => round(value, value <= 0.99 ? 3 : 1);

interface RestartGoal {
  progress?: { overallPointsTargetValue?: number | null };
}

/** The target of one period of a restarting goal, whose own target is that of a day. */
export function getRestartGoalTotal(goal: RestartGoal, isWeekly = false) {
  const target = goal.progress?.overallPointsTargetValue;
  return target && !isWeekly ? target * 7 : target;
}

interface Rewarding {
  points?: number | string;
  externalRewardPoints?: number | string;
  externalRewardName?: string;
}

/** What something earns: an outside reward goes before points. */
export const getPointsUnits = (record: Rewarding, unit: string) => ({
  points: record.externalRewardPoints || record.points || 0,
  unit: record.externalRewardName || unit,
});
