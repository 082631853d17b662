/*
 * Prepares the challenge section of the explore tab. The challenges come from the store, while the
 * loading status comes from the owner and covers the whole tab. From the two the hook decides
 * whether to keep room for the carousel, whether it still loads and whether its own request went
 * unanswered.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/challenges/model';

import { useCreation } from '../useCreation';

export interface ExploreChallengesProps {
  navigation: AppNavigation;
  /** Whether any section still loads, and whether the tab's first load has begun. */
  exploreLoadingStatus?: { isLoadingAllExplore?: boolean; initialLoadDataComplete?: boolean };
  onSnapToItem: (index: number, type: string) => void;
  /** The slide to open on. */
  firstItem: number;
}

export const WithExploreChallengesBase = withLogic(function useExploreChallenges({
  navigation,
  exploreLoadingStatus = {},
}: ExploreChallengesProps) {
  const { isLoadingAllExplore, initialLoadDataComplete } = exploreLoadingStatus;
  const i18n = useTranslator();
  const challenges = useAppSelector(selectors.getExploreChallengesCarousel);
  const isLoadingOwn = useAppSelector(selectors.isLoadingExploreChallenges);
  const isUnanswered = useAppSelector(selectors.isExploreChallengesUnanswered);
  // True until the tab's load has begun and no section is loading. Without exploreLoadingStatus
  // both flags are undefined, so this is true and the carousel stays in place. Once it turns
  // false, an empty list sets hasCarousel to false.
  const isUnloaded = Boolean(isLoadingAllExplore) || !initialLoadDataComplete;
  return {
    title: i18n.t('challenges'),
    challenges,
    hasCarousel: isUnloaded || challenges.length > 0,
    isLoading: isUnloaded,
    /** The tab tells of it. */
    hasFailed: isUnanswered && !isLoadingOwn,
    createTitle: i18n.t('challengeCarousel.emptyChallenge.prompt'),
    createButtonLabel: i18n.t('challengeCarousel.createChallengeButton'),
    onCreate: useCreation(navigation),
    viewAll: () => navigation.push(ROUTES.challenges()),
  };
});
