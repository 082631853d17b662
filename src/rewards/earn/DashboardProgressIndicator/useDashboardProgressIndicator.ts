/*
 * Decides which parts of the progress card appear and what its presses do. The score and the
 * leaderboard open through callbacks of the parent, whereas the activity form and the page on how
 * to earn are opened from here. The second button has two roles, chosen by one flag that sets both
 * its text and its target, so the two must change together.
 */
import { useRef, type ReactNode } from 'react';

import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTimers } from '@/core/utils/timers';

import * as selectors from '../../selectors';

export interface DashboardProgressIndicatorProps {
  levelName: ReactNode;
  rewardSection: ReactNode;
  percentFilled: number;
  isHighestScoreReached: boolean;
  isFirstLoaded: boolean;
  isLoading: boolean;
  navigation: AppNavigation;
  onPress: () => void;
  viewLeaderboard: () => void;
}

/** For so long a second press doesn't open the form once more. */
const REST = 1000;
/**
 * In a text such as "Resets in 5 days" it takes the place of the last space, so that a line break
 * can't part "5" from "days".
 */
const NO_BREAK = '\u00a0';

/** The number stays with the word behind it. */
const keepEndTogether = (text: string) => text.replace(/ (?=[^ ]*$)/, NO_BREAK);

export const WithDashboardProgressIndicatorBase = withLogic(function useDashboardProgressIndicator(
  props: DashboardProgressIndicatorProps,
) {
  const { navigation, onPress, viewLeaderboard } = props;
  const i18n = useTranslator();
  const { remainingDays } = useAppSelector(selectors.getLevels);
  const isFernwise = useAppSelector(core.isFernwise);
  const timers = useTimers();
  const isResting = useRef(false);

  // A missing value gives NaN and the last day may give 0. Both are falsy, so daysLeftText is
  // undefined and the card leaves the line out.
  const daysLeft = Number(remainingDays);
  // The skeleton belongs to the first load alone: a later reload keeps the old figures in view.
  return {
    isLevelShown: !useAppSelector(selectors.isWithoutLevels),
    isSkeletonShown: !props.isFirstLoaded && props.isLoading,
    daysLeftText: daysLeft
      ? keepEndTogether(i18n.t('resetsIn', { daysNumber: daysLeft }))
      : undefined,
    trackActivityText: i18n.t('trackActivity.text'),
    secondText: i18n.t(isFernwise ? 'dashboard.howToEarn' : 'dashboard.viewLeaderboard'),
    openScore() {
      tracker.logEvent('Dashboard_Click_PointsOverview');
      onPress();
      tracker.logEvent('Dashboard_Click_Progress');
    },
    // The press is logged before the check, so one that comes 400 ms after the first is counted
    // but opens nothing. The flag sits in a ref, which lets the very next press see it without
    // waiting for a render.
    trackActivity() {
      tracker.logEvent('YourDay_TrackActivity');
      if (!isResting.current) navigateFrom(navigation, ROUTES.trackActivityForm());
      isResting.current = true;
      timers.setTimeout(() => {
        isResting.current = false;
      }, REST);
    },
    // The branch to the earning page returns early, so neither the leaderboard event nor the
    // parent's callback is reached from it.
    openSecond() {
      if (isFernwise) {
        navigation.push(ROUTES.howToEarn());
        return;
      }
      tracker.logEvent('Dashboard_Click_ViewLeaderboard');
      viewLeaderboard();
    },
  };
});
