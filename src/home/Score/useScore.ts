import dayjs from 'dayjs';
import { useState } from 'react';

import { selectors as core } from '@/core';
import { DATE_FORMATS } from '@/core/constants';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { intOrZero, numberWithCommas } from '@/core/utils/numbers';
import { actions, selectors as rewards, type CompanyLevel } from '@/rewards';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** Shows who has earned most, in place of the levels. */
  isLeaderboard?: boolean;
  /** No level is left above. */
  isHighestScoreReached?: boolean;
}

const thresholdOf = ({ score }: CompanyLevel) => Number(score ?? 0);
const NO_BREAK = '\u00a0';
const formatDay = (day?: string) => dayjs(day).format(DATE_FORMATS.monthDay).replace(' ', NO_BREAK);

export const WithScoreBase = withLogic(function useScore({
  navigation,
  isLeaderboard = false,
  isHighestScoreReached = false,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const levels = useAppSelector(rewards.getLevels);
  const openLevels = useAppSelector(rewards.getNotCompletedLevelsOrLast);
  const isRewardsEnabled = useAppSelector(rewards.isRewardsEnabled);
  const isBadgesEnabled = useAppSelector(rewards.isBadgesEnabled);
  const currency = useAppSelector(rewards.externalRewardName);
  const pts = useAppSelector(core.getCustomPointsUnit);
  const defaultFilter = useAppSelector(core.getDefaultTimeFilter)?.filterId;
  const [selectedFilter, setSelectedFilter] = useState<string | number | undefined>(defaultFilter);

  const { startDate, endDate } = levels;
  const score = Number(levels.scoreForPeriod ?? 0);
  const hasPeriod = Boolean(startDate) && dayjs(startDate).isValid();

  // The home tab has loaded them; a new week may have begun since.
  useReturn(navigation, LIST_AGE, () => void dispatch(actions.getUserLevels('week')));

  const isLevelCompleted = (level: CompanyLevel) => score >= thresholdOf(level);
  const isCurrentLevel = ({ id }: CompanyLevel) =>
    Boolean(openLevels?.length) && String(openLevels![0]!.id) === String(id);
  /** Cut off and not rounded: a level is reached only when it is. */
  const getCurrentPercent = (level: CompanyLevel) =>
    isLevelCompleted(level) ? 100 : Math.trunc((score / thresholdOf(level)) * 100);

  return {
    isLeaderboard,
    isHighestScoreReached,
    isRewardsEnabled,
    currency,
    selectedFilter,
    setTimeFilter: (id: string | number | undefined = defaultFilter) => setSelectedFilter(id),
    levels: useAppSelector(rewards.getCompanyLevels),
    title: i18n.t(isLeaderboard ? 'leaderboard' : 'yourProgress'),
    currentPeriodText: i18n.t('currentPeriod'),
    levelDuration: hasPeriod ? `${formatDay(startDate)} - ${formatDay(endDate)}` : '',
    currentScoreText: i18n.t('currentScore'),
    currentScoreValue: `${numberWithCommas(intOrZero(score))} ${pts}`,
    encouragementText: isRewardsEnabled
      ? i18n.t('earn_withRewards', { pts, currency })
      : i18n.t('earn_noRewards', { pts }),
    buttonText: i18n.t('viewActivityLog'),
    isLevelCompleted,
    isCurrentLevel,
    getCurrentPercent,
    getPointsInfoText(level: CompanyLevel) {
      const threshold = `${numberWithCommas(thresholdOf(level))} ${pts}`;
      const isUnderWay = isCurrentLevel(level) && !isLevelCompleted(level);
      return isUnderWay ? `${numberWithCommas(score)} / ${threshold}` : threshold;
    },
    getIconUrl: (level: CompanyLevel) =>
      isBadgesEnabled || level.reward_id ? level.iconUrl || level.image_url : undefined,
    viewActivityLog: () => navigation.push(ROUTES.activityLog()),
    goToAchievementDetails: (level: CompanyLevel) =>
      navigateFrom(navigation, ROUTES.achievementDetails(), {
        achievementId: level.reward_id,
        levelPercentage: getCurrentPercent(level),
        isCurrentLevel: isCurrentLevel(level),
        isLevelCompleted: isLevelCompleted(level),
      }),
  };
});
