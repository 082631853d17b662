import { formatPoints } from '@/core/utils/pointsHelper';

export interface Rewarding {
  activity_quantity?: string | number | null;
  externalRewardPoints?: string | number | null;
}

/** Points of "0" stand for no reward, whatever the partner pays. */
export const hasReward = (item: Rewarding): boolean =>
  Boolean(Number(item.activity_quantity || item.externalRewardPoints));

/** "+ 50 pts"; what a partner pays, if anything, goes before points. */
export const getBonusLabel = (item: Rewarding, unit: string): string =>
  `+ ${formatPoints(Number(item.externalRewardPoints) || item.activity_quantity || 0, unit)}`;
