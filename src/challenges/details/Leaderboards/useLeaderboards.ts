import { useCallback, useEffect, useRef, useState } from 'react';

import { MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { firebaseEventNamesHelper, useTimers } from '@/core/utils';
import { actions, selectors, type Id, type LeaderboardRecord } from '@/challenges/model';

export interface LeaderboardsProps {
  navigation: AppNavigation;
  /** Told the chosen period. */
  setTimeFilter?: (timePeriodId?: Id) => void;
}

const LABEL_DELAY = 2000;
const MAX_EVENT_NAME = 23;
/** The platform's word for groups, whatever the language. */
const GROUP = 'Group';

/** A leaderboard's page, with the names that the platform gives it. */
export type Board = LeaderboardRecord & { leaderboardNameDisplay?: string; slug?: string };

/** Whether something has loaded for so long that an explanation is due. */
function useLongLoading(isLoading: boolean): boolean {
  const [isLong, setLong] = useState(false);
  const { setTimeout, clearTimeout } = useTimers();
  useEffect(() => {
    if (!isLoading) return;
    setLong(false);
    const timer = setTimeout(() => setLong(true), LABEL_DELAY);
    return () => clearTimeout(timer);
  }, [isLoading, setTimeout, clearTimeout]);
  return isLong;
}

/** All challenges of the member, for the filter: a list that shows no row goes on to its end by itself. */
function useOwnChallenges(): () => void {
  const dispatch = useAppDispatch();
  const total = useAppSelector(selectors.getMyChallengesCount);
  const { reload } = usePages(
    async (start) => {
      const query = { filter: 'attending', start, maxCount: MAX_COUNT } as const;
      return (await dispatch(actions.getChallengesList(query, start === 0)))?.challenges;
    },
    { shown: 0, total },
  );
  return () => void reload();
}

function logView({ slug = '' }: Board): void {
  tracker.logEvent(`Leaderboard_${firebaseEventNamesHelper(slug).slice(0, MAX_EVENT_NAME)}_View`);
}

export const WithLeaderboardsBase = withLogic(function useLeaderboards({
  navigation,
}: LeaderboardsProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const leaderboards: Board[] = useAppSelector(selectors.getScoreLeaderboards);
  const isLoadingBoards = useAppSelector(selectors.isLoadingLeaderboards);
  const isLoadingChallenges = useAppSelector(selectors.isLoadingChallengesList);
  const hasFailed = useAppSelector(selectors.isLeaderboardsUnanswered);
  // What was asked for by nobody changes only what it brings.
  const [isSilent, setSilent] = useState(false);
  const isLoading = !isSilent && (isLoadingBoards || isLoadingChallenges);
  const loadOwnChallenges = useOwnChallenges();

  const [challengeId, setChallengeId] = useState<Id>();
  const [chosenSlide, setActiveSlide] = useState(0);
  const activeSlide = chosenSlide < leaderboards.length ? chosenSlide : 0;
  if (activeSlide !== chosenSlide && leaderboards.length) setActiveSlide(0);
  const shown = leaderboards[activeSlide];
  useRequestEnd(isLoadingChallenges, () => {
    if (shown?.leaderboardNameDisplay) logView(shown);
  });

  const asked = useRef<Record<string, unknown>>(undefined);
  const fetcher = useCallback(
    (params?: Record<string, unknown>) => {
      asked.current = params;
      setSilent(false);
      void dispatch(actions.getLeaderboards(params));
    },
    [dispatch],
  );
  useReturn(navigation, LIST_AGE, () => {
    const question = asked.current;
    if (!question) return;
    // Without boards there is nothing to leave as it is.
    setSilent(leaderboards.length > 0 && (!hasFailed || isSilent));
    void dispatch(actions.getLeaderboards(question));
    loadOwnChallenges();
  });

  const labels: (string | undefined)[] = [i18n.t('name'), GROUP];
  return {
    i18n,
    leaderboards,
    isLoading,
    showLoadingLabel: useLongLoading(isLoading),
    title: shown?.leaderboardNameDisplay,
    activeSlide,
    onSnapToItem(index: number) {
      setActiveSlide(index);
      const board = leaderboards[index];
      if (board) logView(board);
    },
    challengeId,
    setChallengeId,
    // Only members and teams have pages.
    isDisabledPress: !labels.includes(shown?.contestantLabelDisplay ?? ''),
    fetcher,
    hasFailed: hasFailed && !isSilent,
    retry: () => fetcher(asked.current),
  };
});
