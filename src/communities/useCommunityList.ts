/*
 * Gives a screen one list of communities together with its loading state and paging. The records
 * and the total come from the store, while `usePages` decides when to call the loader, which
 * dispatches the action that fetches them.
 */
import { usePages } from '@/core/hooks/usePages';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';

import * as actions from './actions';
import { MAX_COUNT, TYPES } from './constants';
import { COMMUNITIES_DATA_BY_TYPE } from './selectors';
import type { Community, CommunityList } from './types';

/** These come whole. */
const WHOLE: Partial<Record<CommunityList, () => AppThunk<Promise<unknown>>>> = {
  [TYPES.RECOMMENDED]: actions.getRecommendedCommunities,
  [TYPES.RECENT]: actions.getRecentCommunities,
};

/**
 * A constant rather than a new `[]`, so the reference stays the same from render to render.
 */
const NONE: Community[] = [];

/**
 * A list from its first page on, anew for each search. Joining, leaving and creating change it meanwhile,
 * so a page begins behind the communities that are held.
 */
export function useCommunityList(type: CommunityList, search = '') {
  const dispatch = useAppDispatch();
  const { items, count } = COMMUNITIES_DATA_BY_TYPE[type];
  const communities = useAppSelector((state) => items(state));
  const total = useAppSelector(count);
  const loadWhole = WHOLE[type];
  const { isLoading, isLoadingMore, ...pages } = usePages(
    async (start) => {
      // A list that comes whole ignores `start` and reports an empty page on success, as its
      // communities reach the screen through the store. Undefined stands for a load that gave
      // nothing.
      if (loadWhole) return (await dispatch(loadWhole())) ? [] : undefined;
      // An empty search spreads nothing, so the query then has no `search` key at all.
      const query = { filter: type, limit: MAX_COUNT, start, ...(search && { search }) };
      const page = await dispatch(actions.getCommunities(query, start === 0));
      return page && (page.groups ?? []);
    },
    {
      shown: communities.length,
      question: [type, search],
      held: communities.length,
      total: loadWhole ? 0 : total,
    },
  );
  // `isLoading` covers first and further pages, `isRefreshing` the first load alone.
  return {
    communities: pages.isMistaken ? NONE : communities,
    isLoading: isLoading || isLoadingMore,
    isRefreshing: isLoading,
    ...pages,
  };
}
