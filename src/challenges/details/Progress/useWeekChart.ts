import { useMemo, useState } from 'react';

import { numbers } from '@/core/utils';
import { constants, services, type Challenge, type DayProgressCell } from '@/challenges/model';

const {
  dailyWeeksProgressHelper,
  dateRange,
  getCurrentWeekIndex,
  getCustomPointsName,
  getWeeklyProgress,
  hasMultipleActivitiesToTrack,
} = services.helper;

interface Input {
  challenge?: Challenge;
  /** Every day of the challenge. */
  dailyProgress: DayProgressCell[];
  pointsUnit?: string | null;
}

/** "Mar 3-9" or "Mar 31 - Apr 6". */
const getTitle = (week: DayProgressCell[]): string =>
  dateRange({ startDate: week[0]?.date, challengeDeadline: week.at(-1)?.date }) ?? '';

/** What the selected bar tells: the day's points, or the quantity of the one unit that counts. */
function getDayNumber(
  challenge: Challenge,
  cell: DayProgressCell | undefined,
  bar: number,
  isDaily: boolean,
): number {
  const [detail, ...others] = challenge.activityUnitDetails ?? [];
  if (!cell) return 0;
  if (!others.length && detail?.unit !== constants.UNIT_POINTS) return cell.trackedQuantity;
  // The bars of a daily challenge are percents of its target, which are capped; the cells' are not.
  const target = Math.trunc(challenge.progress?.overallPointsTargetValue ?? 0);
  return Math.round(isDaily ? (target / 100) * cell.value : bar);
}

/** One week of the challenge at a time, day by day. */
export function useWeekChart({ challenge, dailyProgress, pointsUnit }: Input) {
  const weeksProgress = useMemo(() => getWeeklyProgress(dailyProgress), [dailyProgress]);
  const [chosenWeek, setChosenWeek] = useState(() => getCurrentWeekIndex(weeksProgress));
  const weekIndex = Math.max(0, Math.min(chosenWeek, weeksProgress.length - 1));
  const [barIndex, setBarIndex] = useState<number | null>(null);

  const week = weeksProgress[weekIndex] ?? [];
  const isDaily = challenge?.frequency === constants.FREQUENCY.daily;
  const dailyWeeksProgress = dailyWeeksProgressHelper(weeksProgress, weekIndex, isDaily, challenge);

  const [detail, ...others] = challenge?.activityUnitDetails ?? [];
  const isSelected = barIndex !== null && Boolean(detail);
  const dayNumber =
    isSelected && challenge
      ? getDayNumber(challenge, week[barIndex], dailyWeeksProgress[barIndex] ?? 0, isDaily)
      : 0;
  const isInPoints = others.length > 0 || detail?.unit === constants.UNIT_POINTS;
  const barChartUnit =
    (hasMultipleActivitiesToTrack(challenge)
      ? getCustomPointsName(pointsUnit)
      : dayNumber > 1
        ? detail?.unit
        : detail?.unit_singular) ?? '';

  const isShowLeftChevron = weekIndex > 0;
  const isShowRightChevron = weekIndex < weeksProgress.length - 1;
  return {
    week,
    dailyWeeksProgress,
    hasProgressPerPeriod: Math.max(0, ...dailyWeeksProgress) > 0,
    paginationControlTitle: getTitle(week),
    isShowLeftChevron,
    isShowRightChevron,
    onPressLeftChevron: () => isShowLeftChevron && setChosenWeek(weekIndex - 1),
    onPressRightChevron: () => isShowRightChevron && setChosenWeek(weekIndex + 1),
    barIndex,
    isShowBarDetails: isSelected,
    // A day without the one unit that counts has nothing to tell.
    dayState:
      isSelected && (isInPoints || dayNumber)
        ? `${numbers.numberWithCommas(dayNumber)} ${barChartUnit}`
        : '',
    barChartUnit,
    changeBarIndex(index: number) {
      if (detail) setBarIndex(index);
      return barChartUnit;
    },
    hideBarDetails: () => setBarIndex(null),
  };
}
