import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { selectors as core } from '@/core';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { actions as onboarding } from '@/onboarding';
import { selectors as session, services } from '@/session';
import { actions as tourActions, constants as tours, selectors as tourSelectors } from '@/tours';

const { NEW_FEATURE_TOUR, NEW_FEATURE_MODAL_VOSK_EAP_PROMO } = tours.TOURS;

/** What opens over the home tab by itself: the first steps in the app, or an announcement. */
export function useOpenings(navigation: AppNavigation): void {
  const dispatch = useAppDispatch();
  const timers = useTimers();
  const { firstSignIn, onboardingIncomplete } = useAppSelector(core.getCurrentUser);
  const subdomain = useAppSelector(session.getCompanySubdmain);
  const isAnnounced = useAppSelector((state) =>
    tourSelectors.isFinishedTour(state, NEW_FEATURE_MODAL_VOSK_EAP_PROMO),
  );
  const isNew = Boolean(Number(firstSignIn) || Number(onboardingIncomplete));
  const isAnnouncementDue =
    !isNew && !isAnnounced && services.helper.isCompanySubdomainVosk(subdomain ?? '');

  // Who the member is may be known only after the tab is there.
  const isFirstVisit = Boolean(Number(firstSignIn));
  const isStarted = useRef(false);
  useEffect(() => {
    if (!isNew || isStarted.current) return;
    isStarted.current = true;
    // Somebody who sees the app for the first time knows no older one.
    if (isFirstVisit) dispatch(tourActions.finishTour(NEW_FEATURE_TOUR));
    timers.setTimeout(() => {
      dispatch(onboarding.startShowingOnboarding());
      navigation.navigate(ROUTES.onboarding());
    });
  }, [dispatch, isFirstVisit, isNew, navigation, timers]);

  // The first steps count as done while their last page is still open.
  const isFocused = useIsFocused();
  const hasAnnounced = useRef(false);
  useEffect(() => {
    if (!isAnnouncementDue || !isFocused || hasAnnounced.current) return;
    hasAnnounced.current = true;
    timers.setTimeout(() =>
      navigation.navigate(ROUTES.newFeatureModal(), { showTitle: true, showImage: true }),
    );
  }, [isAnnouncementDue, isFocused, navigation, timers]);
}
