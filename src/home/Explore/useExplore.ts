import { useCallback, useEffect, useState } from 'react';

import { actions as challenges, selectors as challengeSelectors } from '@/challenges/model';
import { selectors as communities } from '@/communities';
import { selectors as content } from '@/content';
import { selectors as core } from '@/core';
import { CAROUSEL_ITEM_TYPES, MAX_COUNT } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppState } from '@/core/state';
import { constants as eventConstants, selectors as events } from '@/events';

const { CHALLENGES, CONTENT_LIBRARY, COMMUNITIES, EVENTS } = CAROUSEL_ITEM_TYPES;
const { EVENT_ENTITY_TYPES } = eventConstants;
const FIRST_SLIDES: Record<string, number> = {
  [CHALLENGES]: 0,
  [CONTENT_LIBRARY]: 0,
  [COMMUNITIES]: 0,
  [EVENTS]: 0,
};

const isLoadingAll = (state: AppState) =>
  Boolean(
    challengeSelectors.isLoadingExploreChallenges(state) ||
    communities.communitiesLoading(state) ||
    content.isLoadingContent(state) ||
    events.isLoadingAllEvents(state),
  );

/** Whether a section is empty because nothing came, which says nothing of what there is. */
const isIncomplete = (state: AppState) =>
  (challengeSelectors.isChallengesListUnanswered(state) &&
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
  const isLoadingAllExplore = useAppSelector(isLoadingAll);
  const [initialLoadDataComplete, setLoadStarted] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const hasFailed = useAppSelector(isIncomplete) && !isLoadingAllExplore;
  const [slides, setSlides] = useState(FIRST_SLIDES);

  useEffect(() => {
    setLoadStarted(true);
    void dispatch(
      challenges.getExploreChallenges(['company', 'recommended', 'invites', 'recent'], MAX_COUNT),
    );
    // Again in another language.
  }, [attempt, dispatch, i18n]);

  const title = i18n.t('explore');
  return {
    title,
    isFernwise: useAppSelector(core.isFernwise),
    /** Each section loads as it is drawn first. */
    attempt,
    hasFailed,
    retry: () => setAttempt((last) => last + 1),
    exploreLoadingStatus: { isLoadingAllExplore, initialLoadDataComplete },
    /** Where the member left each carousel; one that is drawn anew begins there. */
    slides,
    onSnapToItem: useCallback(
      (index: number, kind: string) => setSlides((last) => ({ ...last, [kind]: index })),
      [],
    ),
    stateChanged(isPassed: boolean) {
      const shadow = isPassed ? 1 : 0;
      navigation.setOptions({
        title: isPassed ? title : '',
        headerStyle: { elevation: shadow, shadowOpacity: shadow },
      });
    },
  };
});
