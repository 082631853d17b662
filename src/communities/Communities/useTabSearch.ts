import { useEffect, useState } from 'react';

import { SEARCH_INPUT_DELAY } from '@/core/constants';

export const TAB_IDS = { MY: 'my', ALL: 'all' } as const;
export type TabId = (typeof TAB_IDS)[keyof typeof TAB_IDS];

/** One search field over two tabs. Each list keeps the search that it was loaded with until it is shown anew. */
export function useTabSearch(firstTab: TabId) {
  const [activeTab, setActiveTab] = useState(firstTab);
  const [search, setSearch] = useState('');
  const [tabsSearchValue, setTabsSearchValue] = useState({ my: '', all: '' });
  const setTabSearch = (tab: TabId, text: string) =>
    setTabsSearchValue((all) => (all[tab] === text ? all : { ...all, [tab]: text }));

  const wanted = search.trim();
  useEffect(() => {
    const timer = setTimeout(() => setTabSearch(activeTab, wanted), SEARCH_INPUT_DELAY);
    return () => clearTimeout(timer);
  }, [activeTab, wanted]);
  return {
    activeTab,
    tabsSearchValue,
    debouncingSearch: tabsSearchValue[activeTab] !== wanted,
    searchField: { value: search, onChangeText: setSearch, onClear: () => setSearch('') },
    showTab({ id }: { id: TabId }) {
      setActiveTab(id);
      setSearch('');
      setTabSearch(id, '');
    },
  };
}
