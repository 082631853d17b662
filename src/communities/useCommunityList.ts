import { useEffect, useRef, useState } from 'react';

import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';

import * as actions from './actions';
import { MAX_COUNT, TYPES } from './constants';
import { COMMUNITIES_DATA_BY_TYPE } from './selectors';
import type { CommunityList } from './types';

/** These come whole. */
const WHOLE: Partial<Record<CommunityList, () => AppThunk<Promise<unknown>>>> = {
  [TYPES.RECOMMENDED]: actions.getRecommendedCommunities,
  [TYPES.RECENT]: actions.getRecentCommunities,
};

/**
 * A list from its first page on, anew for each search. Joining, leaving and creating change it meanwhile,
 * so a page begins behind the communities that are held.
 */
export function useCommunityList(type: CommunityList, search = '') {
  const dispatch = useAppDispatch();
  const { items, count } = COMMUNITIES_DATA_BY_TYPE[type];
  const communities = useAppSelector((state) => items(state));
  const total = useAppSelector(count);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const isLoading = status === 'loading';
  const newest = useRef<object>(undefined);
  const asked = useRef<number>(undefined);
  const { length } = communities;
  useEffect(() => {
    // A list that has grown or been cut may ask for the same page again.
    asked.current = undefined;
  }, [length]);

  const load = async (start: number) => {
    const own = {};
    newest.current = own;
    asked.current = start;
    setStatus('loading');
    const query = { filter: type, limit: MAX_COUNT, start, ...(search && { search }) };
    const request: AppThunk<Promise<unknown>> =
      WHOLE[type]?.() ?? actions.getCommunities(query, start === 0);
    const answer = await dispatch(request);
    if (newest.current === own) setStatus(answer ? 'ready' : 'failed');
  };
  const reload = () => void load(0);
  useEffect(() => {
    reload();
    return () => {
      newest.current = undefined;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another question alone starts anew
  }, [type, search]);

  return {
    communities,
    isLoading,
    hasFailed: status === 'failed',
    reload,
    /** Asks again for the page that has failed. */
    retry: () => void load(asked.current ?? 0),
    loadMore() {
      // A page that has brought nothing is not asked for again, and one that has failed by `retry` alone.
      const isAsked = asked.current === length;
      if (!WHOLE[type] && !isLoading && !isAsked && length < total) void load(length);
    },
  };
}
