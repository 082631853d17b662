import { useAppSelector } from '@/core/state';

import { externalRewardName } from '../selectors';
import type { Achievement } from '../types';

const UNKNOWN = /^0000/;

/** A day that a badge tells; the platform writes those that are not known as zeros. */
export const knownDay = (day?: string | null): string | undefined =>
  day && !UNKNOWN.test(day) ? day : undefined;

/** When a badge was won last, as far as it tells. */
export const getEarnedDay = ({ dateEarned, datesAwarded }: Achievement): string | undefined =>
  knownDay(dateEarned) ?? knownDay(datesAwarded?.[0]?.end_date);

/** Writes what a badge pays, in its own currency or the programme's; "" when it pays nothing. */
export function useRewardText(): (achievement: Achievement) => string {
  const currencyName = useAppSelector(externalRewardName);
  return ({ externalRewardPoints, externalRewardName: ownName }) =>
    Number(externalRewardPoints) > 0
      ? `${externalRewardPoints} ${ownName || currencyName}`.trim()
      : '';
}
