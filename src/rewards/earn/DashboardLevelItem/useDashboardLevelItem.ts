/*
 * Works out how far the member is with the given level and whether the highest level of all is
 * reached. The score of the period is measured against two marks, that of the current level for
 * the bar and that of the top level for the flag. When a request for the daily metrics ends, the
 * levels and balance are loaded again through the parent's loadData.
 */
import { selectors as core } from '@/core';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { actionTypes as feed } from '@/feed';

import * as selectors from '../../selectors';
import type { CompanyLevel } from '../../types';

export interface DashboardLevelItemProps {
  currentLevel: CompanyLevel;
  isFirstLoaded: boolean;
  isLoading: boolean;
  /** Loads the levels and the balance anew. */
  loadData: () => void;
  navigation: AppNavigation;
  onPress: (isHighestScoreReached: boolean) => void;
  onButtonPress: () => void;
}

/** Whole per cent, cut off and not rounded: a level counts as reached only when it is. */
export function getPercentFilled(score: number, levelScore: number): number {
  // A level without a score would mean a division by zero, so it counts as not begun.
  if (!levelScore) return 0;
  // With 999 of 1000 points this gives 99, where rounding would already show 100.
  const percent = Math.floor((score / levelScore) * 100);
  // Holds the result between 0 and 100: 1200 of 1000 points gives 120 and is cut to 100.
  return Number.isNaN(percent) ? 0 : Math.min(100, Math.max(0, percent));
}

export const WithDashboardLevelItemBase = withLogic(function useDashboardLevelItem(
  props: DashboardLevelItemProps,
) {
  const { currentLevel, loadData, onPress } = props;
  const i18n = useTranslator();
  const levels = useAppSelector(selectors.getLevels);
  const isRewardsEnabled = useAppSelector(selectors.isRewardsEnabled);
  // What was tracked elsewhere shows first among the day's figures.
  const isLoadingDailyMetrics = useAppSelector((state) =>
    core.isLoading(state, feed.GET_DAILY_METRICS.NAME),
  );
  useRequestEnd(isLoadingDailyMetrics, loadData);

  const scoreForPeriod = Number(levels.scoreForPeriod ?? 0);
  // A missing total becomes NaN, which equals no level, so the search finds nothing.
  const total = Number(levels.companyLevelsTotal ?? NaN);
  const highest = levels.companyLevels?.find(({ level }) => parseInt(String(level), 10) === total);
  // Without a top level the mark is NaN, and a comparison with NaN is false. Until the levels are
  // known, nobody has therefore reached the highest score.
  const isHighestScoreReached = scoreForPeriod >= Number(highest?.score ?? NaN);
  const rewardAmount = Number(currentLevel.externalRewardPoints) || 0;
  return {
    percentFilled: getPercentFilled(scoreForPeriod, Number(currentLevel.score ?? 0)),
    isHighestScoreReached,
    levelName: currentLevel.name ?? i18n.t('bronzeLevel'),
    rewardText: isRewardsEnabled && rewardAmount > 0 ? `+${rewardAmount}` : '',
    goToScore: () => onPress(isHighestScoreReached),
  };
});
