import { useCallback } from 'react';

import { DATE_FORMATS } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useLatest } from '@/core/hooks/useLatest';
import { useTranslator } from '@/core/hooks/useTranslator';
import { capitalized } from '@/core/utils/capitalized';
import { selectors, services, type DayProgressCell } from '@/challenges/model';

import { useShownDay } from '../today';

import { openDay, type TilesContext } from './openDay';

export interface DatesSwiperProps extends TilesContext {
  /** The seven days, in place of those of the current week. */
  weekProgress?: DayProgressCell[];
  /** Half faded, and deaf to taps. */
  isDisabled?: boolean;
  isShowTodayIndicator?: boolean;
  /** Shows markers, and takes taps. */
  isShowIcons?: boolean;
}

const { formatDay, getPreviousRounds } = services.helper;

export const WithDatesSwiperBase = withLogic(function useDatesSwiper(props: DatesSwiperProps) {
  const { challengeId, isCurrentWeek, isWeekProgress, weekProgress } = props;
  useShownDay();
  // The weekdays follow the language.
  useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const progressData = useAppSelector((state) =>
    selectors.getChallengeProgressByUserActivityLogs(state, challengeId, isCurrentWeek),
  );
  const latest = useLatest(props);
  const onTap = useCallback(
    (cell: DayProgressCell, isDoubleTap: boolean, isResting: boolean) => {
      const { isHomeCarousel, navigation } = latest.current;
      // It was waiting for a second tap when the member went on to another screen.
      if (!navigation.isFocused()) return;
      if (!isResting) dispatch(openDay(cell, isDoubleTap, latest.current));
      else if (isHomeCarousel) tracker.logEvent('ActivityTile_TrackDayDisabled_Click');
    },
    [dispatch, latest],
  );
  const hasPreviousPeriods = getPreviousRounds(challenge).length > 0;
  return {
    days: challenge && ((isWeekProgress ? weekProgress : undefined) ?? progressData.dailyProgress),
    onTap,
    dayFirstLetter: ({ date }: DayProgressCell) => {
      // Thai writes the vowel of Saturday before the letter that the day begins with.
      const name = formatDay(date, DATE_FORMATS.dayFull).replace(/^เ/, '');
      // Chinese and Vietnamese days begin alike, and have short names.
      return capitalized(name.length > 2 ? name.charAt(0) : name);
    },
    dayNumber: ({ date }: DayProgressCell) => formatDay(date, DATE_FORMATS.dayShort),
    /** Those days belong to another round of the goal. */
    isRestartGoalPreviousPeriods: ({ date }: DayProgressCell) =>
      hasPreviousPeriods && date < (challenge?.startDate ?? ''),
  };
});
