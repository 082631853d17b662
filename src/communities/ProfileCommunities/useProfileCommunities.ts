import { useCallback, useEffect } from 'react';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';

import * as actions from '../actions';
import { MAX_COUNT, TYPES } from '../constants';
import * as selectors from '../selectors';
import type { Id } from '../types';

export const WithProfileCommunitiesBase = withLogic(function useProfileCommunities({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  useEffect(() => {
    const query = { filter: TYPES.ATTENDED, limit: MAX_COUNT, start: 0 };
    void dispatch(actions.getCommunities(query, true));
  }, [dispatch]);
  return {
    title: i18n.t('myCommunities'),
    discoverLabel: i18n.t('discoverMoreCommunities'),
    prompt: i18n.t('promptJoinCommunities'),
    exploreLabel: i18n.t('exploreCommunities'),
    communities: useAppSelector((state) => selectors.getMyCommunities(state, true)),
    count: useAppSelector(selectors.numAttended),
    openOwn: () => navigation.push(ROUTES.communities(), { activeTab: 'my' }),
    openAll: () => navigation.push(ROUTES.communities()),
    open: useCallback((id: Id) => navigation.push(ROUTES.communityDetails(), { id }), [navigation]),
  };
});
