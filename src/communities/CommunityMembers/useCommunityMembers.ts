import { useEffect } from 'react';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { Id } from '../types';

export const WithCommunityMembersBase = withLogic(function useCommunityMembers({
  communityId,
  navigation,
}: {
  communityId: Id;
  navigation: AppNavigation;
}) {
  const dispatch = useAppDispatch();
  const title = useTranslator().t('members');
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const count = useAppSelector((state) => selectors.getCommunityMembersCount(state, communityId));
  const hidden = useAppSelector((state) =>
    selectors.getCommunityPrivateMembersCount(state, communityId),
  );
  const members = useAppSelector((state) =>
    selectors.getCommunityMembersAndPrivateSummary(state, communityId),
  );
  const { isLoading, isLoadingMore, hasFailed, loadMore, retry } = usePages(
    async (start) => {
      // Its counts tell when the list is over.
      const community = start ? undefined : dispatch(actions.getSingleCommunity(communityId));
      const page = await dispatch(
        actions.getCommunityMembers(communityId, start ? { start } : undefined),
      );
      await community;
      return page && (page.groupMembers ?? []);
    },
    { shown: members.length, question: communityId, total: count - hidden },
  );
  return {
    members,
    isLoading: isLoading || isLoadingMore,
    loadMore,
    onRetry: hasFailed ? retry : undefined,
  };
});
