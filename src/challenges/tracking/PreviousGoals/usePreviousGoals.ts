import { useEffect, useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, type Id } from '@/challenges/model';

/** The home tab fills the same list, so the pages are counted by what came with them. */
function useGoalPages() {
  const dispatch = useAppDispatch();
  const goals = useAppSelector(selectors.getCompletedPersonalGoals);
  const [total, setTotal] = useState<number>();
  const pages = usePages(
    async (start) => {
      const page = await dispatch(actions.getPreviousPersonalGoals({ start }, false));
      if (page) setTotal(Number(page.totalNumberOfChallenges) || undefined);
      return page?.challenges;
    },
    { total },
  );

  // The list reports its end once for each length: also while a page is on its way, and not again after
  // a page that brought nothing new.
  const isEndReached = useRef(false);
  const { isLoading, isLoadingMore, hasFailed, loadMore } = pages;
  const isBusy = isLoading || isLoadingMore;
  useEffect(() => {
    isEndReached.current = false;
  }, [goals.length]);
  const goOn = useEffectEvent(() => {
    if (!isBusy && !hasFailed && isEndReached.current) loadMore();
  });
  useEffect(() => void goOn(), [isBusy]);
  return {
    goals,
    isBusy,
    hasFailed,
    retry: pages.retry,
    reload: pages.reload,
    loadMore: () => {
      isEndReached.current = true;
      loadMore();
    },
  };
}

export const WithPreviousGoalsBase = withLogic(function usePreviousGoals({
  navigation,
}: ScreenProps) {
  const i18n = useTranslator();
  const { reload, ...pages } = useGoalPages();
  const [isRefreshing, setRefreshing] = useState(false);
  return {
    ...pages,
    title: i18n.t('previousGoalsTitle'),
    emptyMessage: i18n.t('previousGoalsEmptyMessage'),
    isRefreshing,
    onRefresh: () => {
      setRefreshing(true);
      void reload().finally(() => setRefreshing(false));
    },
    openGoal: (challengeId: Id) => navigation.push(ROUTES.challengeDetails(), { challengeId }),
  };
});
