import { MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors } from '@/challenges/model';

/** What members made themselves; every page must ask for the same list. */
export const MADE_BY_MEMBERS = { isAdminChallenge: 0, isEnded: 0 };

/** The lists of the screen that grow as it scrolls. */
const LISTS = {
  attending: {
    query: {},
    items: selectors.getMyChallenges,
    count: selectors.getMyChallengesCount,
  },
  completed: {
    query: { isEnded: 1 },
    items: selectors.getCompletedChallengesList,
    count: selectors.getCompletedChallengesListCount,
  },
  user: {
    query: MADE_BY_MEMBERS,
    items: selectors.getChallengesCreatedByUser,
    count: selectors.getChallengesCreatedByUserCount,
  },
};

/** A list's records and their further pages; the first one comes with those of the screen's other lists. */
export function useListPages(filter: keyof typeof LISTS, hasFirstPage: boolean) {
  const dispatch = useAppDispatch();
  const { query, items, count } = LISTS[filter];
  const records = useAppSelector(items);
  const total = useAppSelector(count) ?? 0;
  const pages = usePages(
    async (start) => {
      if (!start) return records;
      const page = { filter, maxCount: MAX_COUNT, start, ...query };
      return (await dispatch(actions.getChallengesList(page, false)))?.challenges;
    },
    {
      shown: records.length,
      question: hasFirstPage,
      held: records.length,
      total: hasFirstPage ? total : 0,
    },
  );
  return { ...pages, records };
}
