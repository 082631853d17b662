import { useCallback, useEffect } from 'react';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useRefreshable, type OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { Id } from '../types';

export interface ExploreCommunitiesProps {
  navigation: AppNavigation;
  exploreLoadingStatus?: { isLoadingAllExplore?: boolean; initialLoadDataComplete?: boolean };
  onSnapToItem?: (index: number, type: string) => void;
  /** The card that was looked at last. */
  firstItem?: number;
  onRef?: OnRefreshable;
}

export const WithExploreCommunitiesBase = withLogic(function useExploreCommunities({
  navigation,
  exploreLoadingStatus = {},
  onRef,
}: ExploreCommunitiesProps) {
  const dispatch = useAppDispatch();
  const load = () => void dispatch(actions.getRecommendedCommunities());
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  useRefreshable(onRef, load);
  const { isLoadingAllExplore, initialLoadDataComplete } = exploreLoadingStatus;
  return {
    title: useTranslator().t('communities'),
    communities: useAppSelector((state) => selectors.getRecommendedCommunities(state, true)),
    isLoading: Boolean(isLoadingAllExplore) || !initialLoadDataComplete,
    viewAll: () => navigation.push(ROUTES.communities()),
    open: useCallback((id: Id) => navigation.push(ROUTES.communityDetails(), { id }), [navigation]),
  };
});
