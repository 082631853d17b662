import { useMemo, useState, type ReactNode } from 'react';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services, type ActivityCategory, type ActivityUnit } from '@/challenges/model';
import { searchAndHighlightEntities } from '@/ui';

import type { RowActivity } from '../ActivityTrackItem';

type SearchKey = 'activityName' | 'unitName';

export interface ActivityListSearchProps {
  activities: ActivityUnit[];
  /** The fields that are searched; without one there is no search field. */
  searchKey: readonly SearchKey[];
  // Declared as methods, so that callers can name their own kind of activity.
  onItemClick(activity: RowActivity): void;
  deleteActivityData(activity: RowActivity): void;
  /** The units already chosen, with their quantities. */
  addedActivities?: object[] | Record<string, object>;
  isAnimated?(activity: RowActivity): boolean;
  isFocusedInput?: boolean;
  focusCallback?: () => void;
  stopSearching?: () => void;
  isInModal?: boolean;
  /** Stands between the search field and the list. */
  children?: ReactNode;
}

export const WithActivityListSearchBase = withLogic(function useActivityListSearch({
  activities,
  searchKey,
}: ActivityListSearchProps) {
  const i18n = useTranslator();
  const categoriesBySlug = useAppSelector(selectors.getActivityCategoriesKeyedBySlug);
  const [searchText, setSearchText] = useState('');
  const sections = useMemo(
    () =>
      services.activitiesHelper.sortActivitiesByCategory(
        searchAndHighlightEntities(activities, searchKey, searchText),
        categoriesBySlug as Record<string, ActivityCategory>,
      ),
    [activities, searchKey, searchText, categoriesBySlug],
  );
  return {
    searchText,
    sections,
    onChangeSearchText: setSearchText,
    onClearSearchText: () => setSearchText(''),
    placeholder: i18n.t('search_activities'),
    emptyText: i18n.t('no_activities'),
  };
});
