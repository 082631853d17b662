import { useCallback, useEffect, useMemo, useState } from 'react';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { AppNavigation } from '@/core/navigationRef';
import { usePages } from '@/core/hooks/usePages';
import { useSearch } from '@/core/hooks/useSearch';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as session } from '@/session';

import * as actions from '../actions';
import * as selectors from '../selectors';

import { useFriendsTour } from './useFriendsTour';

export const WithFindFriendsAndFamilyBase = withLogic(function useFindFriendsAndFamily({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { question: debounceSearch, field } = useSearch();
  const platformUsersCount = useAppSelector(selectors.getPlatformUsersCount);
  const platformUsers = useAppSelector(selectors.getPlatformUsersIds);
  const acceptedPlatformUsers = useAppSelector(selectors.getAcceptedPlatformInvitations);
  const isLoadingInvitations = useAppSelector(selectors.isLoadingPlatformInvitations);
  const wasLearnModalShown = useAppSelector(selectors.isShownLearnFriendsAndFamilyModal);
  const [isShownLearnModal, setShownLearnModal] = useState(wasLearnModalShown);

  const isUnanswered = useAppSelector(selectors.isPlatformInvitationsUnanswered);
  const loadInvitations = useCallback(
    () => void dispatch(actions.getPlatformInvitations()),
    [dispatch],
  );
  useEffect(loadInvitations, [loadInvitations]);
  const pages = usePages(
    async (offset) => {
      if (!debounceSearch) {
        dispatch(actions.clearUsersToPlatformInvitation());
        return [];
      }
      const query = { search: debounceSearch, offset };
      const page = await dispatch(actions.getUsersToPlatformInvitation(query, offset > 0));
      return page && (page.data ?? []);
    },
    { shown: platformUsers.length, question: debounceSearch, total: platformUsersCount },
  );

  const isSearch = debounceSearch !== '';
  const isLoading = isSearch && pages.isLoading;
  const isQuiet =
    !isSearch && !isLoadingInvitations && acceptedPlatformUsers.length > 0 && isShownLearnModal;
  const rows = useMemo(
    () => (isSearch ? [...new Set(platformUsers)] : acceptedPlatformUsers.map(({ id }) => id)),
    [acceptedPlatformUsers, isSearch, platformUsers],
  );
  return {
    ...useFriendsTour(navigation, isQuiet),
    i18n,
    programName: useAppSelector(session.getProgramName) ?? '',
    title: i18n.t('friendsAndFamily.friends&Family'),
    field,
    isSearch,
    rows: isLoadingInvitations || (isSearch && pages.isMistaken) ? [] : rows,
    isLoading,
    isLoadingMore: pages.isLoadingMore || isLoadingInvitations,
    loadMore: pages.loadMore,
    hasFailed: isSearch ? pages.hasFailed : isUnanswered && !rows.length,
    retry: isSearch ? pages.retry : loadInvitations,
    wasLearnModalShown,
    showLearnFriendsAndFamilyModal: () => dispatch(actions.showLearnFriendsAndFamilyModal()),
    onCloseLearnModal: () => setShownLearnModal(true),
  };
});
