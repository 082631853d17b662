import { useEffect, useRef } from 'react';

import { MAX_COUNT } from '@/core/constants';
import { useLatest } from '@/core/hooks/useLatest';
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

/** The records of the lists that grow, and their next pages, once the first ones have been answered. */
export function useListPages(hasFirstPages: boolean) {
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
  const held = JSON.stringify(Object.values(records).map(({ length }) => length));
  useEffect(() => {
    // One that brought something is done with: another screen may load the first page anew.
    for (const type of Object.keys(records) as PagedList[]) {
      if (asked.current[type] !== records[type].length) delete asked.current[type];
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only when a list has grown or shrunk
  }, [held]);
  const hasMore = (type: PagedList): boolean => {
    const { length } = records[type];
    return length < (counts[type] ?? 0) && asked.current[type] !== length;
  };

  /** All lists share one loading flag, and the member's own decides whether any has a further page. */
  const isReady = hasFirstPages && !isLoadingList && records.attending.length > 0;
  const wanted = useRef<PagedList[]>(undefined);
  /** Asks for the next page of the first of these lists that has one. */
  const loadMoreContent = (...types: PagedList[]): void => {
    // Who reaches the end too early gets the page as soon as it can be had.
    wanted.current = isReady ? undefined : types;
    const filter = types.find(hasMore);
    if (!isReady || !filter) return;
    const start = records[filter].length;
    asked.current[filter] = start;
    const query = { filter, maxCount: MAX_COUNT, start, ...QUERIES[filter] };
    void dispatch(actions.getChallengesList(query, false));
  };
  const latest = useLatest(loadMoreContent);
  useEffect(() => {
    if (isReady && wanted.current) latest.current(...wanted.current);
  }, [isReady, latest]);

  return { records, loadMoreContent };
}
