/*
 * Derives what the progress screens show of one challenge: the grid of days, its periods or rounds
 * with dates and points, and the logs that count for a period. Most selectors gather the challenge
 * and the logs from the state and hand them to a rule, which `remember` runs again when an input
 * is another object or value. An index is first turned into a period by getProgressPeriodByIndex,
 * and that period then feeds the points, the dates and the grouped logs.
 */
import type { Dayjs } from 'dayjs';

import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';
import { formatPoints } from '@/core/utils/pointsHelper';

import * as rules from '../rules';
import { groupActivityLogsByDay, type ActivityLogDayGroup } from '../rules/activities';
import type { ActivityLogEntry, Challenge, DateText, Id, RestartPeriod } from '../types';

import { getActivityLogItemsForChallenge } from './challengeLogs';
import { getActivityLogsExtended } from './logs';
import { getChallenge } from './records';
import { remember } from './remember';

type Log = ActivityLogEntry;

/**
 * Both progress selectors pass today's day as a fourth input that isn't taken here: it only makes
 * the grid anew on a new day. `index` is -1 when this week's Monday isn't in the grid.
 */
const toProgress = (challenge: rules.Given<Challenge>, logs: Log[], isCurrentWeek: boolean) => {
  const dailyProgress = rules.getDailyProgress(challenge, logs, isCurrentWeek);
  const monday = rules.getStartOfWeek();
  return { dailyProgress, index: dailyProgress.findIndex(({ date }) => date === monday) };
};

/** The day grid over all that the member has tracked, and where this week begins in it. */
export const getChallengeProgress = remember(
  (state: AppState, id: Id, isCurrentWeek?: boolean) => [
    getChallenge(state, id),
    getActivityLogsExtended(state),
    Boolean(isCurrentWeek),
    rules.today(),
  ],
  toProgress,
);

/** The logs of every round of a restarting goal, earliest first; else those that the record holds. */
const getLogsOfAllRounds = remember(
  (state: AppState, id: Id) => [
    getActivityLogItemsForChallenge(state, id),
    getChallenge(state, id)?.progress?.restartGoalPreviousPeriods,
    Boolean(getChallenge(state, id)?.isSolo && getChallenge(state, id)?.restartGoalTs),
  ],
  (logs, rounds, isRestarting) =>
    isRestarting
      ? [
          ...logs,
          ...Object.values(rounds ?? {}).flatMap((round) => round.userActivityLogs ?? []),
        ].sort(rules.byDay('date'))
      : logs,
);

/** The same over the logs that count for the challenge. */
export const getChallengeProgressByUserActivityLogs = remember(
  (state: AppState, id: Id, isCurrentWeek?: boolean) => [
    getChallenge(state, id),
    getLogsOfAllRounds(state, id),
    Boolean(isCurrentWeek),
    rules.today(),
  ],
  toProgress,
);

/**
 * Inputs are compared by identity, so a change made in place to the stored challenge would go
 * unseen; a reducer must replace the record.
 */
export const getPeriodSingleTrackedActivityValue = remember(
  (state: AppState, id: Id) => [getChallenge(state, id)],
  (challenge) => rules.getPeriodSingleTrackedActivityValue(challenge),
);
export const getOverallSingleTrackedActivityValue = remember(
  (state: AppState, id: Id) => [getChallenge(state, id)],
  (challenge) => rules.getOverallSingleTrackedActivityValue(challenge),
);

/** A period with the first day that it is counted from. */
export type DatedPeriod = rules.AnyPeriod & { date?: Dayjs };

/**
 * Makes a shallow copy, so that the period in the state stays as it was stored.
 */
const withDate = (period: rules.AnyPeriod, challenge: Challenge): DatedPeriod => ({
  ...period,
  date: rules.startDateForPeriod(period, challenge),
});

export const getProgressPeriods = remember(
  (state: AppState, id: Id) => [getChallenge(state, id)],
  (challenge): DatedPeriod[] => {
    if (!challenge) return [];
    // The sort by date below is stable, so rounds with equal dates keep this order and stand after
    // the record's own periods of that date.
    const rounds = rules.getPreviousRounds(challenge).sort(rules.byLatestDay('startDate'));
    // Every period must have got a date by the time of the sort, which reads it without a check.
    return [...(challenge.progress?.periods ?? []), ...rounds]
      .map((period) => withDate(period, challenge))
      .sort((a, b) => b.date!.valueOf() - a.date!.valueOf());
  },
);

/** The running round of a restarting goal and those before it, latest first. */
export const getRestartGoalPeriods = remember(
  (state: AppState, id: Id) => [getChallenge(state, id)],
  (challenge): Partial<RestartPeriod>[] => {
    if (!challenge) return [];
    // The challenge's own fields stand for the round under way, in the shape of the earlier ones.
    // The score becomes text: 7 points give "7", missing points "0".
    const running = {
      challengeId: challenge.challengeId,
      endDate: challenge.challengeDeadline,
      restartGoalPeriodIndex: challenge.restartIndex,
      startDate: challenge.startDate,
      totalPercentage: challenge.progress?.userPercentValue,
      totalScore: String(challenge.progress?.userPointsValue ?? 0),
    };
    return [running, ...rules.getPreviousRounds(challenge)].sort(rules.byLatestDay('startDate'));
  },
);

export const getProgressPeriodByIndex = remember(
  (state: AppState, id: Id, index: Id) => [getChallenge(state, id), index],
  (challenge, index): DatedPeriod => {
    if (!challenge) return {};
    // Both indexes are compared as text, so 2 finds a period stored with "2".
    const found: rules.AnyPeriod | undefined = rules.isRestartGoal(challenge)
      ? rules
          .getPreviousRounds(challenge)
          .find((round) => String(round.restartGoalPeriodIndex) === String(index))
      : challenge.progress?.periods?.find((period) => String(period.index) === String(index));
    // An index that nothing matches still gives a record, dated by the rule from an empty period.
    return withDate(found ?? {}, challenge);
  },
);

/**
 * The period is looked up by index only when the caller leaves it out. It needs no remembering,
 * since equal texts are the same value to a reader.
 */
export const getPointsForPeriod = (
  state: AppState,
  id: Id,
  index: Id,
  period: rules.AnyPeriod = getProgressPeriodByIndex(state, id, index),
): string =>
  formatPoints(
    rules.pointsForPeriod(period, getChallenge(state, id)),
    core.getCustomPointsUnit(state) ?? '',
  );

/**
 * A period that is passed in wins over the index. Being a record, it is no part of the answer's
 * name, so two periods under one id and index displace each other's answer.
 */
export const getArrayOfDatesInPeriod = remember(
  (state: AppState, id: Id, index: Id, period?: rules.AnyPeriod) => [
    period ?? getProgressPeriodByIndex(state, id, index),
    getChallenge(state, id),
    rules.today(),
  ],
  (period, challenge) => rules.arrayOfDatesInPeriod(period, challenge),
);

/** The logs that count for a period by day, each day's group as a list of one. */
function groupRelevant(
  period: rules.AnyPeriod | undefined,
  challenge: rules.Given<Challenge>,
  logs: Log[],
  restartGoal?: rules.Given<Challenge>,
): Record<DateText, ActivityLogDayGroup<Log>[]> {
  const relevant = rules.relevantActivitiesForPeriod(period, challenge, logs, restartGoal);
  // The lists are built anew on each run, so a run that finds logs gives a new record even if the
  // groups are the same.
  return Object.fromEntries(
    groupActivityLogsByDay(relevant, true).map((group) => [group.date, [group]]),
  );
}

/**
 * `restartGoal` is compared by identity: a caller that builds it on each call makes the grouping
 * run each time.
 */
export const getRelevantActivitiesGrouped = remember(
  (state: AppState, id: Id, index: Id, restartGoal?: rules.Given<Challenge>) => [
    getProgressPeriodByIndex(state, id, index),
    getChallenge(state, id),
    getActivityLogsExtended(state),
    restartGoal,
  ],
  groupRelevant,
);
/**
 * Takes the round itself where the selector above finds it by index. One id keeps one answer for
 * all the rounds passed as records, so asking for several in turn groups the logs each time.
 */
export const getActivitiesForRestartGoal = remember(
  (
    state: AppState,
    id: Id,
    restartPeriod?: rules.AnyPeriod,
    restartGoal?: rules.Given<Challenge>,
  ) => [restartPeriod, getChallenge(state, id), getActivityLogsExtended(state), restartGoal],
  groupRelevant,
);
