/*
 * Gathers from the store what a page about one badge shows: the badge itself, its reward,
 * instruction, progress and the days on which it was awarded. If the badge is missing on mount and
 * no load is running, the list is requested once, and retry requests it again at will. Days pass
 * through formatDate, whose empty string means that there is no day to show, and the flags and
 * filters below rely on that.
 */
import dayjs from 'dayjs';
import { useEffect } from 'react';

import { DATE_FORMATS } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { inPeriod } from '@/i18n';

import * as actions from '../../actions';
import * as selectors from '../../selectors';
import type { Id } from '../../types';
import { knownDay, useRewardText } from '../badge';

interface Props extends Pick<ScreenProps, 'navigation'> {
  achievementId: Id;
  /** Looks among the badges to come. */
  isUpcoming?: boolean;
  /** Of the navigation bar. */
  title?: string;
}

/** Badges that can be won once. */
const ONCE = 'none';

/**
 * An unknown day must become NaN here, because dayjs(undefined) means the present moment and would
 * show up as a real date. NaN gives an invalid date and so an empty string.
 */
function formatDate(day?: string | null): string {
  const date = dayjs(knownDay(day) ?? NaN);
  return date.isValid() ? date.format(DATE_FORMATS.monthFullDayYearFull) : '';
}

export const WithAchievementDetailsBase = withLogic(function useAchievementDetails({
  achievementId,
  isUpcoming,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const today = useToday();
  const getRewardText = useRewardText();
  const isLoading = Boolean(useAppSelector(selectors.isLoadingAchievements));
  // With isUpcoming the list of won or running badges is not consulted at all, while without it
  // the upcoming one serves as a fallback.
  const achievement = useAppSelector((state) => {
    const upcoming = selectors.getUpcomingAchievement(state, achievementId);
    // The tab of all badges shows those to come, too.
    return isUpcoming ? upcoming : (selectors.getAchievement(state, achievementId) ?? upcoming);
  });

  const open = useEffectEvent(() => {
    if (!isLoading && !achievement) void dispatch(actions.getAchievements());
  });
  // Once: what the list lacks it lacks again.
  useEffect(() => void open(), []);

  const { frequency, badgeInstruction = '', dateEarned } = achievement ?? {};
  // The end date is left empty for badges without a frequency and for those won once, which also
  // decides the form of the instruction further down.
  const endDate =
    frequency && frequency !== ONCE ? formatDate(achievement?.achievementEndDate) : '';
  const rewardText = achievement ? getRewardText(achievement) : '';
  // Of the awarded days, one that ends today is left out, as is one whose awarded value is zero or
  // not a number, or whose day can't be formatted. A completion of 0.4 becomes 40 per cent.
  return {
    achievement,
    isLoading,
    hasFailed: useAppSelector(selectors.isAchievementsUnanswered),
    retry: () => void dispatch(actions.getAchievements()),
    isEarned: formatDate(dateEarned) !== '',
    rewardText: rewardText && `+ ${rewardText}`,
    instruction: endDate
      ? `${i18n.t('badgeInstruction', { badgeInstruction })} `
      : badgeInstruction,
    endDate,
    progressPercentages: (achievement?.percentageCompletion ?? 0) * 100,
    showAwardsSection:
      Boolean(frequency) && frequency !== ONCE && frequency !== i18n.t('frequencyNone'),
    datesAwarded: (achievement?.datesAwarded ?? [])
      .filter(({ awarded, end_date: day }) => Number(awarded) && day !== today)
      .map(({ end_date: day }) => formatDate(day))
      .filter(Boolean),
    awardedDatesInfo: {
      title: i18n.t('past_dates_earned_heading'),
      subtitle: i18n.t('youCanEarnThisBadge', { period: inPeriod(frequency ?? '') }),
    },
  };
});
