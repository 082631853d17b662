/*
 * Gathers what the history of a challenge shows: weeks for a weekly or restarting one, single days
 * for the others, with the state of loading and the texts around them. The challenge is fetched on
 * opening only if the store lacks it, and loading or failure is reported only while it is still
 * missing. Both lists are cut to one shared count that grows as the reader reaches the end.
 */
import { useEffect, useMemo, useState } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors, services, type Id } from '@/challenges/model';

import { createAmounts, type Day, type Week } from './amounts';

interface Props extends ScreenProps {
  challengeId: Id;
}

const { helper: rules, activitiesHelper } = services;

/** How many weeks or days are shown at first, and how many more at the list's end. */
const LOAD_NUMBER = 10;

export const WithCompetitionActivityHistoryBase = withLogic(function useCompetitionActivityHistory({
  challengeId,
}: Props) {
  const i18n = useTranslator();
  const today = useToday();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isLoading = useAppSelector((state) => selectors.isLoadingChallengeInfo(state, challengeId));
  const hasFailed = useAppSelector((state) =>
    Boolean(selectors.getChallengeInfoError(state, challengeId)),
  );
  const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const activityUnits = useAppSelector(selectors.getActivityUnits);
  const { startDate, challengeDeadline, frequency } = challenge ?? {};
  const isWeekly = frequency === constants.FREQUENCY.weekly || rules.isRestartGoal(challenge);
  // Stays undefined, not empty, when the history goes by days: count below relies on that to fall
  // back to the number of days.
  const weeks = useAppSelector((state) =>
    isWeekly
      ? selectors.getActivityLogsForChallengeByWeek(state, challengeId, startDate)
      : undefined,
  ) as Week[] | undefined;
  const days = useAppSelector((state) =>
    selectors.getActivityLogsForChallengeByDay(state, challengeId),
  ) as Day[];

  // Serves the first opening and the retry. It fetches without looking at the store, so the check
  // for a challenge already present belongs to open.
  const load = () => void dispatch(actions.getChallenge(challengeId));
  // Wrapped so that the effect can depend on challengeId alone and does not run again whenever the
  // challenge itself changes.
  const open = useEffectEvent(() => {
    if (!challenge) load();
  });
  useEffect(() => void open(), [challengeId]);

  const amounts = useMemo(
    () => createAmounts(challenge ?? {}, activityUnits, customPointsUnit),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- numbers follow the language
    [activityUnits, challenge, customPointsUnit, i18n],
  );
  /** Every day so far, those without a log too. A watch may be in tomorrow already. */
  const allDays = useMemo((): Day[] => {
    // Without a single log no placeholder days are made either, so the list stays empty instead of
    // filling with blank days.
    if (isWeekly || !days.length) return [];
    // The list follows the dates up to the deadline, and logs are only looked up by date. With
    // logs on the 1st and the 3rd, the 2nd gets a placeholder holding one entry with just its date
    // and 0 points. A logged day outside those dates is left out.
    const byDate = new Map(days.map((day) => [day.date, day]));
    const isOver = rules.isAfterDeadline(challenge);
    return activitiesHelper
      .datesUntilDeadline(startDate, challengeDeadline, isOver)
      .map((date) => byDate.get(date) ?? { date, logs: [{ date }], points: 0 });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a new day begins while the screen is open
  }, [challenge, challengeDeadline, days, isWeekly, startDate, today]);

  const [shownCount, setShownCount] = useState(LOAD_NUMBER);
  const count = weeks?.length ?? allDays.length;
  return {
    amounts,
    today,
    isLoading: isLoading && !challenge,
    hasFailed: hasFailed && !challenge,
    retry: load,
    weeks: weeks?.slice(0, shownCount),
    days: allDays.slice(0, shownCount),
    hasMore: shownCount < count,
    // With 25 entries the count goes 10, 20, 30 and then stays, as 30 is no longer below 25. The
    // updater form makes quick calls in a row build on each other.
    loadMore: () => setShownCount((shown) => (shown < count ? shown + LOAD_NUMBER : shown)),
    isSmartModeKnown: rules.isSmartModeGoal(challenge) !== undefined,
    progressDetailsText: i18n.t('progressDetails'),
    dailyTargetText: i18n.t('dailyTarget'),
    noTrackedText: i18n.t('no_activities_tracked'),
    earnedText: i18n.t('earned'),
    noActivitiesText: rules.isGoal(challenge)
      ? i18n.t('havent_tracked_goal')
      : i18n.t('havent_tracked_challenge'),
  };
});
