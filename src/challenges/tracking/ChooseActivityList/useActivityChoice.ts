/*
 * Narrows the catalogue and the recent activities down to what the search text and the chosen tab
 * allow. The catalogue passes through two memoised steps, first category and order, then search.
 * The recent activities pass through the search alone, so changing the tab leaves them as they
 * are.
 */
import { useMemo, useState } from 'react';

import { selectors as core } from '@/core';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actionTypes, constants, selectors, type ActivityUnit } from '@/challenges/model';
import { searchAndHighlightEntities, type Tab } from '@/ui';

const { ACTIVITIES_SEARCH_KEYS } = constants;
const ALL = 'all';
/** Recent activities that show above the catalogue. */
const MOST_RECENT = 3;

/**
 * Compares by character code, so capitals come before small letters: 'Yoga' sorts ahead of
 * 'aerobics'.
 */
const byName = ({ activityName: a }: ActivityUnit, { activityName: b }: ActivityUnit) =>
  a === b ? 0 : a < b ? -1 : 1;

/** The activities on offer, after the search and the chosen category. */
export function useActivityChoice() {
  const i18n = useTranslator();
  const activities = useAppSelector(selectors.getVisibleActivityUnits);
  const recent = useAppSelector(selectors.getPreparedRecentActivities);
  const categories = useAppSelector(selectors.getActivityCategoryTabs);
  const isLoading = useAppSelector((state) =>
    Boolean(core.isLoading(state, actionTypes.GET_ACTIVITY_UNITS.NAME)),
  );
  const [searchText, setSearchText] = useState('');
  // Only the id is kept, so the tab itself is always taken from the current list.
  const [selectedId, setSelectedId] = useState<Tab['id']>(ALL);

  const allLabel = i18n.t('all');
  const tabs: Tab[] = useMemo(
    () => [{ id: ALL, label: allLabel }, ...categories],
    [allLabel, categories],
  );
  // If the chosen category is gone, the choice falls back to the first tab, which shows
  // everything.
  const selectedTab = tabs.find(({ id }) => id === selectedId) ?? tabs[0]!;

  // Sorted when the category changes, so that a keystroke only filters.
  const ofCategory = useMemo(() => {
    // Units name their category by its label, so the label is compared here and not the tab's id.
    const isOwn = (one: ActivityUnit) => one.activityCategory === selectedTab.label;
    // Sorting works in place, so the store's array is copied first; filter already returns a new
    // one.
    return (selectedTab.id === ALL ? [...activities] : activities.filter(isOwn)).sort(byName);
  }, [activities, selectedTab]);
  const filteredActivities = useMemo(
    () => searchAndHighlightEntities(ofCategory, ACTIVITIES_SEARCH_KEYS, searchText),
    [ofCategory, searchText],
  );
  // The cut comes after the search: three are taken from all matches, so a match further down the
  // recent list can still show.
  const activityLogs = useMemo(
    () =>
      searchAndHighlightEntities(recent, ACTIVITIES_SEARCH_KEYS, searchText).slice(0, MOST_RECENT),
    [recent, searchText],
  );
  return {
    tabs,
    selectedTab,
    selectTab: (tab: Tab) => setSelectedId(tab.id),
    searchText,
    onChangeSearchText: setSearchText,
    onClearSearchText: () => setSearchText(''),
    filteredActivities,
    activityLogs,
    isLoading,
    isCatalogueMissing: !activities.length,
  };
}
