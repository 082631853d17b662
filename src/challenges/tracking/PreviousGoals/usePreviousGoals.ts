import { useState } from 'react';

import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, type Id } from '@/challenges/model';

export const WithPreviousGoalsBase = withLogic(function usePreviousGoals({
  navigation,
}: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const goals = useAppSelector(selectors.getCompletedPersonalGoals);
  // The home tab fills the same list, so the pages are counted by what came with them.
  const [total, setTotal] = useState<number>();
  const { isLoading, isLoadingMore, reload, ...pages } = usePages(
    async (start) => {
      const page = await dispatch(actions.getPreviousPersonalGoals({ start }, false));
      if (page) setTotal(Number(page.totalNumberOfChallenges) || undefined);
      return page?.challenges;
    },
    { shown: goals.length, total },
  );
  const [isRefreshing, setRefreshing] = useState(false);
  return {
    ...pages,
    goals,
    isBusy: isLoading || isLoadingMore,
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
