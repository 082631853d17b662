import { useCallback, useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { hideKeyboardBeforePush } from '@/core/utils/modals';

import * as actions from '../actions';
import { MAX_COUNT, TYPES } from '../constants';
import * as selectors from '../selectors';
import type { Community, Id } from '../types';
import { useCommunityList } from '../useCommunityList';

import { TAB_IDS, useTabSearch } from './useTabSearch';

export interface CommunitiesProps {
  navigation: AppNavigation;
  activeTab?: string;
  myTab?: boolean;
  /** Called after the way back. */
  onClose?: () => void;
}

export const WithCommunitiesBase = withLogic(function useCommunities(props: CommunitiesProps) {
  const { navigation, onClose } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isOwnFirst = props.myTab || props.activeTab === TAB_IDS.MY;
  const { activeTab, tabsSearchValue, debouncingSearch, searchField, showTab } = useTabSearch(
    isOwnFirst ? TAB_IDS.MY : TAB_IDS.ALL,
  );
  const lists = {
    my: useCommunityList(TYPES.ATTENDED, tabsSearchValue.my),
    all: useCommunityList(TYPES.ALL, tabsSearchValue.all),
  };
  const loadCarousels = useCallback(() => {
    void dispatch(actions.getRecentCommunities());
    const query = { filter: TYPES.INVITATIONS, limit: MAX_COUNT, start: 0 };
    void dispatch(actions.getCommunities(query, true));
  }, [dispatch]);
  useEffect(loadCarousels, [loadCarousels]);

  const end = useEffectEvent(() => {
    const query = { filter: TYPES.ATTENDED, limit: MAX_COUNT, start: 0 };
    if (tabsSearchValue.my) void dispatch(actions.getCommunities(query, true));
  });
  // Other pages show the own communities, too, and all of them.
  useEffect(() => () => end(), []);

  const open = useCallback(
    (id: Id) => hideKeyboardBeforePush(ROUTES.communityDetails(), { id }, navigation),
    [navigation],
  );
  const join = useCallback(
    async ({ id, name = '' }: Community, isInvitation: boolean) => {
      const message = i18n.t('joiningCommunityToast.success.message', { name });
      const hasJoined = await dispatch(actions.joinCommunity(id, isInvitation, undefined, message));
      // The member may have gone on to something else.
      if (hasJoined && navigation.isFocused()) open(id);
    },
    [dispatch, i18n, navigation, open],
  );

  const { communities, isLoading, hasFailed, retry, loadMore } = lists[activeTab];
  const isEmpty = !communities.length && !isLoading && !debouncingSearch;
  const isAll = activeTab === TAB_IDS.ALL;
  const hasCarousels = isAll && !tabsSearchValue.all;
  const invited = useAppSelector((state) => selectors.getInvitedCommunities(state, true));
  const recent = useAppSelector((state) => selectors.getRecentCommunities(state, true));
  const emptyMessage = () => {
    if (!isEmpty || hasFailed) return undefined;
    return i18n.t(searchField.value || isAll ? 'searchCommunitiesEmpty' : 'myCommunitiesEmpty');
  };
  return {
    i18n,
    tabs: [
      { id: TAB_IDS.MY, label: i18n.t('myCommunities') },
      { id: TAB_IDS.ALL, label: i18n.t('all') },
    ],
    activeTab,
    showTab,
    searchField,
    isAll,
    isSearch: searchField.value !== '',
    invited: hasCarousels ? invited : [],
    recent: hasCarousels ? recent : [],
    communities,
    isLoading,
    loadMore,
    hasFailed: hasFailed && !debouncingSearch,
    retry() {
      if (isEmpty) loadCarousels();
      retry();
    },
    emptyMessage: emptyMessage(),
    open,
    join,
    back() {
      navigation.goBack();
      onClose?.();
    },
    create() {
      tracker.logEvent('add_group', { plus: false });
      navigateFrom(navigation, ROUTES.createCommunity(), {
        onDone: (isDone = true) => isDone && navigation.goBack(),
        onClose: () => navigateFrom(navigation, ROUTES.communities()),
      });
    },
  };
});
