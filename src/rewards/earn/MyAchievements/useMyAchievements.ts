import { useCallback, useEffect, useMemo, useState } from 'react';

import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';

import * as actions from '../../actions';
import { ACHIEVEMENTS_TABS } from '../../constants';
import * as selectors from '../../selectors';
import type { Achievement, Id } from '../../types';

import { getAllList, getEarnedList } from './lists';

type TabId = keyof typeof ACHIEVEMENTS_TABS;

interface Props {
  navigation: AppNavigation;
  /** The id of the tab that is open first. */
  selectedTab?: string;
}

const TABS: { id: TabId; label: string; emptyText?: string }[] = [
  {
    id: ACHIEVEMENTS_TABS.achievementsInProgress,
    label: 'in_progress',
    emptyText: 'noInProgressAchievements',
  },
  {
    id: ACHIEVEMENTS_TABS.achievementsEarned,
    label: 'earned',
    emptyText: 'noEarchedAchievements',
  },
  { id: ACHIEVEMENTS_TABS.allAchievements, label: 'all' },
  {
    id: ACHIEVEMENTS_TABS.upcomingAchievements,
    label: 'upcoming',
    emptyText: 'noUpcomingAchievements',
  },
];

function useLists(): Record<TabId, readonly Achievement[]> {
  const inProgress = useAppSelector((state) => selectors.getInProgressAchievements(state));
  const won = useAppSelector((state) => selectors.getEarnedAchievements(state));
  const upcoming = useAppSelector((state) => selectors.getUpcomingAchievements(state));
  const available = useAppSelector(selectors.getAvailableAchievements);
  const year = useToday().slice(0, 4);

  const earned = useMemo(() => getEarnedList(won), [won]);
  const all = useMemo(
    () => getAllList({ inProgress, available, upcoming, earned }, year),
    [inProgress, available, upcoming, earned, year],
  );
  return {
    achievementsInProgress: inProgress,
    achievementsEarned: earned,
    allAchievements: all,
    upcomingAchievements: upcoming,
  };
}

export const WithMyAchievementsBase = withLogic(function useMyAchievements(props: Props) {
  const { navigation } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const lists = useLists();
  const [selectedId, select] = useState(
    () => TABS.find(({ id }) => id === props.selectedTab)?.id ?? TABS[0]!.id,
  );
  const load = useCallback(() => {
    void dispatch(actions.getAchievements());
    void dispatch(actions.getUpcomingAchievements());
  }, [dispatch]);
  useEffect(load, [load]);
  useReturn(navigation, LIST_AGE, load);

  const tabs = useMemo(
    () =>
      TABS.map(({ id, label, emptyText = '' }) => {
        return { id, label: i18n.t(label), emptyText: emptyText && i18n.t(emptyText) };
      }),
    [i18n],
  );
  const isUpcoming = selectedId === ACHIEVEMENTS_TABS.upcomingAchievements;
  const openDetails = useCallback(
    (achievementId: Id) =>
      navigateFrom(navigation, ROUTES.achievementDetails(), { achievementId, isUpcoming }),
    [navigation, isUpcoming],
  );
  return {
    title: i18n.t('my_achievements'),
    tabs,
    selectedTab: tabs.find(({ id }) => id === selectedId)!,
    achievements: lists[selectedId],
    isLoading: Boolean(useAppSelector(selectors.isLoadingAchievements)),
    hasFailed: useAppSelector(selectors.isAchievementsUnanswered),
    retry: load,
    tabSelected(tab: { id: TabId }) {
      select(tab.id);
      tracker.setCurrentScreen(`Rewards.MyAchievements.${tab.id}`);
    },
    openDetails,
  };
});
