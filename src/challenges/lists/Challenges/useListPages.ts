import { useRef } from 'react';

import { MAX_COUNT } from '@/core/constants';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors } from '@/challenges/model';

/** The lists of the screen that grow as it scrolls. */
export type PagedList = 'attending' | 'completed' | 'user';

/** What members made themselves; every page must ask for the same list. */
export const MADE_BY_MEMBERS = { isAdminChallenge: 0, isEnded: 0 };

const QUERIES = {
  attending: { isEnded: 0 },
  completed: { isEnded: 1 },
  user: MADE_BY_MEMBERS,
};

/** The records of the lists that grow, and their next pages. */
export function useListPages() {
  const dispatch = useAppDispatch();
  const isLoadingList = useAppSelector(selectors.isLoadingChallengesList);
  const records = {
    attending: useAppSelector(selectors.getMyChallenges),
    completed: useAppSelector(selectors.getCompletedChallengesList),
    user: useAppSelector(selectors.getChallengesCreatedByUser),
  };
  const counts = {
    attending: useAppSelector(selectors.getMyChallengesCount),
    completed: useAppSelector(selectors.getCompletedChallengesListCount),
    user: useAppSelector(selectors.getChallengesCreatedByUserCount),
  };

  /** Where the last page of each list began: one that failed or brought nothing ends the asking. */
  const asked = useRef<Partial<Record<PagedList, number>>>({});
  const hasMore = (type: PagedList): boolean => {
    const count = records.attending.length ? (counts[type] ?? 0) : 0;
    return records[type].length < count && asked.current[type] !== records[type].length;
  };

  const wanted = useRef<PagedList[]>(undefined);
  /** Asks for the next page of the first of these lists that has one. */
  const loadMoreContent = (...types: PagedList[]): void => {
    // All lists share one flag; who reaches the end while another one loads gets the page after it.
    wanted.current = isLoadingList ? types : undefined;
    const filter = types.find(hasMore);
    if (isLoadingList || !filter) return;
    const start = records[filter].length;
    asked.current[filter] = start;
    const query = { filter, maxCount: MAX_COUNT, start, ...QUERIES[filter] };
    void dispatch(actions.getChallengesList(query, false));
  };
  useRequestEnd(isLoadingList, () => wanted.current && loadMoreContent(...wanted.current));

  return { records, isLoadingList, loadMoreContent };
}
