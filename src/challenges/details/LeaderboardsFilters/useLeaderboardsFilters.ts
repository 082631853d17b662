import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { firebaseEventNamesHelper } from '@/core/utils';
import { selectors, type Id } from '@/challenges/model';

import type { Choice, Option } from './choice';
import { useKindSheets } from './useKindSheets';
import { useTimeSheet } from './useTimeSheet';

export interface LeaderboardsFiltersProps {
  navigation: AppNavigation;
  /** Asks for the leaderboards. */
  fetcher: (params: Record<string, unknown>) => void;
  /** Told the challenge whose leaderboard is asked for, or that it is none's. */
  setChallengeId: (challengeId?: Id) => void;
  /** Offers activities and challenges beside the periods. */
  isLeaderBoard?: boolean;
  setTimeFilter?: (timePeriodId?: Id) => void;
}

function logPeriod(referenceName = ''): void {
  tracker.logEvent(`Leaderboard_${firebaseEventNamesHelper(referenceName, true)}_View`);
}

export const WithLeaderboardsFiltersBase = withLogic(function useLeaderboardsFilters({
  navigation,
  fetcher,
  setChallengeId,
  isLeaderBoard = false,
  setTimeFilter,
}: LeaderboardsFiltersProps) {
  const defaultTime = useAppSelector(selectors.getDefaultTimeFilter) as Option | undefined;
  const defaultActivity = useAppSelector(selectors.getDefaultActivitiesFilter) as
    Option | undefined;
  const isLoading = useAppSelector(selectors.isLoadingLeaderboards);
  const [choice, setChoice] = useState<Choice>({
    time: defaultTime?.id === undefined ? undefined : defaultTime,
    activity: defaultActivity,
  });

  const askFirst = useEffectEvent(() => {
    setTimeFilter?.(choice.time?.id);
    if (!choice.time) return;
    fetcher({ timePeriodId: choice.time.id });
    logPeriod(choice.time.referenceName);
  });
  useEffect(() => void askFirst(), []);

  const choose = (next: Choice) => {
    const { time, activity, challenge } = next;
    setChoice(next);
    setChallengeId(challenge?.id);
    if (!isLeaderBoard) fetcher({ timePeriodId: time?.id });
    else if (challenge) fetcher({ challengeId: challenge.id });
    else fetcher({ timePeriodId: time?.id, activityFilterId: activity?.id });
  };
  const openTimes = useTimeSheet(navigation, choice.time, (time) => {
    setTimeFilter?.(time?.id);
    logPeriod(time?.referenceName);
    choose({ ...choice, time });
  });
  const openKinds = useKindSheets(navigation, choice, (kind) => choose({ ...choice, ...kind }));

  const ifIdle = (open: () => void) => () => {
    if (!isLoading) open();
  };
  return {
    kindText: isLeaderBoard ? (choice.challenge ?? choice.activity)?.label : undefined,
    timeText: choice.challenge ? undefined : (choice.time?.label ?? ''),
    openKinds: ifIdle(openKinds),
    openTimes: ifIdle(openTimes),
  };
});
