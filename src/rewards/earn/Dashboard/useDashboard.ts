/*
 * Drives the head of the home screen: it loads levels and rewards on mount, repeats that on a
 * refresh from outside, and picks the level to show. The loading flags of both requests are merged
 * with that of the surrounding screen. Presses on the card are logged with level and tab before
 * the navigation happens.
 */
import { useEffect, useRef, useState } from 'react';

import { selectors as core } from '@/core';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useRefreshable, type OnRefreshable, type Refreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useFirstLoaded } from '@/core/utils/firstLoading';

import * as actions from '../../actions';
import * as selectors from '../../selectors';
import type { CompanyLevel } from '../../types';

export interface DashboardProps {
  navigation: AppNavigation;
  /** The screen loads data of its own. */
  isLoadingData?: boolean;
  onRef?: OnRefreshable;
  /** Which of the levels still to reach is shown. */
  levelIndex?: number;
}

/** Stands for the level until there are any. */
const NO_LEVEL: CompanyLevel = { name: '', score: 0 };
/**
 * These numbers go into the log, and the first one also tells the score screen which tab to open.
 */
const PROGRESS_TAB = 0;
const LEADERBOARD_TAB = 1;

export const WithDashboardBase = withLogic(function useDashboard(props: DashboardProps) {
  const { navigation, isLoadingData = false, onRef, levelIndex = 0 } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const notCompletedLevels = useAppSelector(selectors.getNotCompletedLevelsOrLast);
  const isRewardsEnabled = useAppSelector(selectors.isRewardsEnabled);
  const isLoadingRewards = useAppSelector(selectors.isLoadingRewards);
  const isLoadingLevels = useAppSelector(selectors.isLoadingLevels);
  const userFirstName = useAppSelector(core.getUserFirstName) ?? '';

  const isLoading = Boolean(isLoadingRewards || isLoadingLevels);
  const isFirstLoaded = useFirstLoaded(isLoading, isLoading || isLoadingData);
  // Keeps the index of the first render. A levelIndex that changes later has no effect until the
  // component is mounted again.
  const [currentLevelIndex] = useState(levelIndex);

  // Starts both requests side by side without waiting for either, and their progress is seen
  // through the loading selectors.
  const loadData = () => {
    void dispatch(actions.getUserLevels('week'));
    void dispatch(actions.getRewards());
  };
  const loadFirst = useEffectEvent(loadData);
  // The empty dependency list makes this run on mount, while loadFirst lets the effect call
  // loadData without naming it as a dependency.
  useEffect(() => void loadFirst(), []);

  // A ref and not state, as a new instance needn't cause a render. It is null while the status
  // isn't mounted, and a refresh then skips that part and still loads the data.
  const status = useRef<Refreshable | null>(null);
  useRefreshable(onRef, () => {
    status.current?.refreshContent();
    loadData();
  });

  const log = (tabIndex: number) =>
    tracker.logEvent('dashboard', { levelIndex: currentLevelIndex, tabIndex });
  // An index past the end of the list, or a list not there yet, gives NO_LEVEL, so the card has a
  // level to work with. Rewards count as shown while they are still loading, too, which settles
  // the layout before the answer comes.
  return {
    currentLevel: notCompletedLevels?.[currentLevelIndex] ?? NO_LEVEL,
    isRewardsShown: isRewardsEnabled || Boolean(isLoadingRewards),
    isLoading: isLoading || isLoadingData,
    isFirstLoaded,
    loadData,
    homeText: i18n.t('home'),
    welcomeText: i18n.t('welcomeUser', { userFirstName }),
    keepStatus: (card: Refreshable | null) => {
      status.current = card;
    },
    // The card reports whether the top score is reached, because it is the card's hook that works
    // this out. The value travels on to the score screen.
    goToScore(isHighestScoreReached: boolean) {
      log(PROGRESS_TAB);
      navigation.push(ROUTES.score(), {
        levelIndex: currentLevelIndex,
        tabIndex: PROGRESS_TAB,
        isHighestScoreReached,
      });
    },
    goToLeaderboard() {
      log(LEADERBOARD_TAB);
      navigation.push(ROUTES.leaderboard());
    },
  };
});
