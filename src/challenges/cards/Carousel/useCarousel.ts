import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { hasSucceeded } from '@/core/request';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useLatest } from '@/core/hooks/useLatest';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, services } from '@/challenges/model';
import { selectors as notifications } from '@/notifications';

import { COMPLETED_NUMBER_TO_SHOW, getChallengesData, getGoalsData } from './slides';

/** What the home tab may ask of one of its blocks. */
export interface CarouselHandle {
  refreshContent: () => void;
}

export interface CarouselProps {
  navigation: AppNavigation;
  onRef?: (handle: CarouselHandle | null) => void;
}

/** Loads the three lists. The first time the carousel waits until each has come, or has failed. */
function useLists() {
  const dispatch = useAppDispatch();
  const [isFirstLoaded, setFirstLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isShown = useRef(true);
  const loadData = useCallback(async () => {
    const [own] = await Promise.all([
      dispatch(actions.getOwnChallenges()),
      dispatch(actions.getFeaturedChallenges()),
      // Ended challenges would take the places of the goals, whose results alone are shown.
      dispatch(actions.getPersonalGoalsAndChallengesCompleted({ isSolo: 1 })),
    ]);
    if (!isShown.current) return;
    setFailed(!hasSucceeded(own));
    setFirstLoaded(true);
  }, [dispatch]);
  useEffect(() => {
    isShown.current = true;
    void loadData();
    return () => {
      isShown.current = false;
    };
  }, [loadData]);
  const retry = () => {
    setFirstLoaded(false);
    void loadData();
  };
  return { isFirstLoaded, hasFailed, loadData, retry };
}

export const WithCarouselBase = withLogic(function useCarousel({ onRef }: CarouselProps) {
  const i18n = useTranslator();
  const day = useToday();
  const dispatch = useAppDispatch();
  const { isFirstLoaded, hasFailed, loadData, retry } = useLists();
  const challenges = useAppSelector(selectors.getMyIsMemberChallengesFiltered);
  const featuredChallenges = useAppSelector(selectors.getFeaturedChallengesNotHidden);
  const goalsCompletedNotDismissed = useAppSelector(selectors.getCompletedNotDismissedGoals);
  const isAllowedToSetGoal = useAppSelector(selectors.isAllowedToSetGoal);
  const isFirstPriorityLoad = useAppSelector(notifications.isFirstPriorityLoad);

  /* eslint-disable react-hooks/exhaustive-deps -- a challenge starts and ends with a day */
  const challengesData = useMemo(
    () => getChallengesData(challenges, featuredChallenges),
    [challenges, featuredChallenges, day],
  );
  const goalsData = useMemo(
    () => getGoalsData(challenges, goalsCompletedNotDismissed),
    [challenges, goalsCompletedNotDismissed, day],
  );
  /* eslint-enable react-hooks/exhaustive-deps */

  // Cards that come later ask for their own leaderboards; those that are there want new ones.
  const latest = useLatest({ challenges, onRef });
  const refreshContent = useCallback(() => {
    void loadData();
    for (const challenge of latest.current.challenges) {
      if (services.helper.isCompetition(challenge)) {
        void dispatch(actions.getChallengeLeaderboard(challenge.challengeId));
      }
    }
  }, [dispatch, latest, loadData]);
  useEffect(() => {
    const register = latest.current.onRef;
    register?.({ refreshContent });
    return () => register?.(null);
  }, [latest, refreshContent]);

  const completedCount = goalsCompletedNotDismissed.length;
  const tileCount =
    challenges.length +
    (isAllowedToSetGoal ? 1 : 0) +
    (completedCount <= COMPLETED_NUMBER_TO_SHOW ? completedCount : 0);
  useEffect(() => tracker.logEvent('Home_Carousel_View'), []);
  const wasFirstPriorityLoad = useRef(isFirstPriorityLoad);
  useEffect(() => {
    if (wasFirstPriorityLoad.current && !isFirstPriorityLoad) {
      tracker.logEvent('Home_Carousel_TilesTotal', { index: tileCount });
      if (tileCount) tracker.logEvent('Home_Carousel_TilesViewed', { index: 1 });
    }
    wasFirstPriorityLoad.current = isFirstPriorityLoad;
  }, [isFirstPriorityLoad, tileCount]);

  return {
    day,
    isFirstLoaded,
    // Nothing is known of the member's challenges, which is not the same as having none.
    hasFailed: hasFailed && !challengesData.length && !goalsData.length,
    retry,
    challengesData,
    goalsData,
    challengesTitle: i18n.t('challenges'),
    goalsTitle: i18n.t('goals'),
    isAllowedToSetGoal,
    onTileViewed: (index: number) => {
      if (index < tileCount) tracker.logEvent('Home_Carousel_TilesViewed', { index: index + 1 });
    },
  };
});
