import { useCallback, useEffect, useMemo, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic, type ViewProps } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../../actions';
import { EARN_PARTNERS_TABS } from '../../constants';
import * as selectors from '../../selectors';
import type { EarnPartnerTab } from '../../types';

interface WrapperProps {
  navigation: AppNavigation;
}

/** Holds the tab and the search, and loads what they choose from. */
export const WithEarnPartnersListBaseWrapper = withLogic(function useEarnPartnersListWrapper(
  _props: WrapperProps,
) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const load = useCallback(() => {
    void dispatch(actions.getEarnPartners());
    void dispatch(actions.getEarnPartnerCategories());
  }, [dispatch]);
  useEffect(load, [load]);

  const categoriesTabs = useAppSelector(selectors.getCategoriesTabs);
  const hasLinks = useAppSelector(selectors.getPartnersWithLinkStatus).length > 0;
  const scrollableTabs = useMemo(() => {
    const { linkedTabId, allTabId } = EARN_PARTNERS_TABS;
    const linked: EarnPartnerTab = {
      id: linkedTabId,
      label: i18n.t('linked'),
      emptyMessage: i18n.t('noLinkedPartners'),
    };
    const all: EarnPartnerTab = {
      id: allTabId,
      label: i18n.t('all'),
      emptyMessage: i18n.t('noPartnersFound'),
    };
    return [...(hasLinks ? [linked] : []), all, ...categoriesTabs];
  }, [i18n, categoriesTabs, hasLinks]);

  const [chosen, setChosen] = useState<EarnPartnerTab>();
  const [search, setSearch] = useState('');
  const all = scrollableTabs.find(({ id }) => id === EARN_PARTNERS_TABS.allTabId)!;
  return {
    scrollableTabs,
    activeTab: chosen ?? all,
    onTabPress: setChosen,
    search,
    onSearch: setSearch,
    onClearSearch: () => setSearch(''),
    isLoading: Boolean(useAppSelector(selectors.isLoadingEarnPartners)),
    hasFailed: useAppSelector(selectors.isEarnPartnersUnanswered),
    retry: load,
    earnPartnersProgramName: useAppSelector(selectors.getEarnPartnersProgramName),
    emptySearchText: i18n.t('noPartnersFound'),
    searchText: i18n.t('search'),
  };
});

type ListProps = ViewProps<typeof WithEarnPartnersListBaseWrapper>;

const NO_TABS: EarnPartnerTab[] = [];

/** Picks the partners of the tab or the search. */
export const WithEarnPartnersListBase = withLogic(function useEarnPartnersList(props: ListProps) {
  const { activeTab, search, scrollableTabs, isLoading } = props;
  return {
    partnersForCategory: useAppSelector((state) =>
      selectors.getPartnersForCategory(state, activeTab, search),
    ),
    scrollableTabs: isLoading ? NO_TABS : scrollableTabs,
  };
});
