/*
 * Holds the logic of the explore tab: it loads the challenges itself, lets the other sections load
 * as they mount, and sums up their loading and failure for the screen. Raising `attempt` starts
 * everything over, since it reruns the effect here and remounts the sections in `Explore`. A
 * return to the tab refreshes through the registered cards instead, with the loading state hidden.
 */
import { useCallback, useEffect, useState } from 'react';

import { actions as challenges, selectors as challengeSelectors } from '@/challenges/model';
import { selectors as communities } from '@/communities';
import { selectors as content } from '@/content';
import { selectors as core } from '@/core';
import { CAROUSEL_ITEM_TYPES, MAX_COUNT } from '@/core/constants';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppState, type AppThunk } from '@/core/state';
import { constants as eventConstants, selectors as events } from '@/events';

import { createCards } from '../cards';

const { CHALLENGES, CONTENT_LIBRARY, COMMUNITIES, EVENTS } = CAROUSEL_ITEM_TYPES;
const { EVENT_ENTITY_TYPES } = eventConstants;
const FIRST_SLIDES: Record<string, number> = {
  [CHALLENGES]: 0,
  [CONTENT_LIBRARY]: 0,
  [COMMUNITIES]: 0,
  [EVENTS]: 0,
};

const createExploreCards = () => createCards('library', 'communities', 'events');

/**
 * The challenges are loaded from here because their section registers no card, so
 * `cards.refresh()` does not reach them.
 */
const loadChallenges = (): AppThunk => (dispatch) =>
  void dispatch(
    challenges.getExploreChallenges(['company', 'recommended', 'invites', 'recent'], MAX_COUNT),
  );

/**
 * One section that is still loading is enough to keep the whole tab in its loading state.
 */
const isLoadingAll = (state: AppState) =>
  Boolean(
    challengeSelectors.isLoadingExploreChallenges(state) ||
    communities.communitiesLoading(state) ||
    content.isLoadingContent(state) ||
    events.isLoadingAllEvents(state),
  );

/** Whether a section is empty because nothing came, which says nothing of what there is. */
const isIncomplete = (state: AppState) =>
  (challengeSelectors.isExploreChallengesUnanswered(state) &&
    !challengeSelectors.getExploreChallengesCarousel(state).length) ||
  (content.isRecommendedContentUnanswered(state) && !content.getRecommendedContent(state).length) ||
  (communities.isCommunitiesUnanswered(state) &&
    !communities.getRecommendedCommunities(state, true).length) ||
  (events.isEventsListUnanswered(state, EVENT_ENTITY_TYPES.ALL_ITEMS) &&
    !events.getAllEventsLength(state));

export const WithExploreBase = withLogic(function useExplore({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(isLoadingAll);
  // Turns true when the first load is started, not when it ends. Until then nothing is loading
  // yet, and the flag keeps that moment from looking like a finished load.
  const [initialLoadDataComplete, setLoadStarted] = useState(false);
  // What is there stays while a return to the tab loads it anew.
  const [isSilent, setSilent] = useState(false);
  // During a silent reload this stays false although requests are running, so the sections are not
  // told to show a loading state.
  const isLoadingAllExplore = isLoading && !isSilent;
  const [cards] = useState(createExploreCards);
  const [attempt, setAttempt] = useState(0);
  // Uses the real `isLoading`, not the silenced one, so that the failure message also disappears
  // while a silent reload is running.
  const hasFailed = useAppSelector(isIncomplete) && !isLoading;
  const [slides, setSlides] = useState(FIRST_SLIDES);

  // Runs on mount, on a retry and when the translator changes. It ends the silent mode first, so
  // that these loads are visible even after an earlier return to the tab.
  useEffect(() => {
    setLoadStarted(true);
    setSilent(false);
    dispatch(loadChallenges());
    // Again in another language.
  }, [attempt, dispatch, i18n]);
  useReturn(navigation, LIST_AGE, () => {
    setSilent(true);
    dispatch(loadChallenges());
    cards.refresh();
  });

  const title = i18n.t('explore');
  return {
    title,
    isFernwise: useAppSelector(core.isFernwise),
    /** Each section loads as it is drawn first. */
    attempt,
    hasFailed,
    // Counts up from the last value, so each call gives a key not used before, such as 0, 1, 2.
    retry: () => setAttempt((last) => last + 1),
    register: cards.register,
    exploreLoadingStatus: { isLoadingAllExplore, initialLoadDataComplete },
    /** Where the member left each carousel; one that is drawn anew begins there. */
    slides,
    onSnapToItem: useCallback(
      (index: number, kind: string) => setSlides((last) => ({ ...last, [kind]: index })),
      [],
    ),
    // Before the heading has been passed, the header has no title and no shadow. Both elevation
    // (Android) and shadow opacity (iOS) are set to 0 or 1 together.
    stateChanged(isPassed: boolean) {
      const shadow = isPassed ? 1 : 0;
      navigation.setOptions({
        title: isPassed ? title : '',
        headerStyle: { elevation: shadow, shadowOpacity: shadow },
      });
    },
  };
});
