/*
 * Serves the tracked entries of a challenge by day, by week or for one date, and finds which
 * challenges a new entry counts for. The history selectors start from the challenge's own
 * `userActivityLogs` and leave the grouping to the rules. The last function works the other way
 * round, from entries to challenges, by comparing dates and unit ids.
 */
import type { AppState } from '@/core/state';
import { i18n } from '@/i18n';

import { UNIT_TYPES } from '../constants';
import { getLogsOfDay, getTotalsOfDay } from '../logIndex';
import * as rules from '../rules';
import {
  groupActivityLogsByDay,
  groupActivityLogsByWeek,
  groupActivityLogsByWeekPeriod,
} from '../rules/activities';
import type { ActivityLogEntry, DateText, Id } from '../types';

import { getUnitsForActivityCategory } from './catalogue';
import { getMyOrInvitedChallenges } from './lists';
import { getChallenge } from './records';
import { remember } from './remember';

/**
 * One shared empty array, so that a challenge without logs yields the same reference on each call.
 * It must not be changed in place.
 */
const NO_LOGS: ActivityLogEntry[] = [];

export const getActivityLogItemsForChallenge = (state: AppState, id: Id): ActivityLogEntry[] =>
  getChallenge(state, id)?.userActivityLogs ?? NO_LOGS;

export const getActivityLogsForChallengeByDay = remember(
  (state: AppState, id: Id) => [getActivityLogItemsForChallenge(state, id)],
  (logs) => groupActivityLogsByDay(logs, true).sort(rules.byLatestDay('date')),
);
export const getActivityLogsForChallengeByDayForDate = remember(
  (state: AppState, id: Id, date: DateText) => [getActivityLogItemsForChallenge(state, id), date],
  (items, date) => {
    const logs = getLogsOfDay(items, date);
    // A day without entries gives undefined rather than an empty group.
    return logs.length ? { logs, date, points: getTotalsOfDay(items, date).points } : undefined;
  },
);

/** The history of a challenge: by its periods, or by calendar weeks where it starts again each week. */
export const getActivityLogsForChallengeByWeek = remember(
  (state: AppState, id: Id, startDate?: DateText) => [
    getChallenge(state, id),
    startDate,
    rules.today(),
    i18n.currentLocale(),
  ],
  (challenge, startDate) => {
    const { userActivityLogs = NO_LOGS, progress, challengeDeadline, isEnded } = challenge ?? {};
    // Without periods this branch gives an empty history, even if there are logs.
    if (!rules.isRestartGoal(challenge)) {
      return (progress?.periods ?? []).flatMap((period) =>
        groupActivityLogsByWeekPeriod(userActivityLogs, period.startDate, period.endDate),
      );
    }
    // Earlier rounds are separate records, so their logs are put before the current ones. The
    // start of the first round, if there is one, takes precedence over the `startDate` passed in.
    const rounds = rules.getPreviousRounds(challenge);
    const logs = [...rounds.flatMap((round) => round.userActivityLogs ?? []), ...userActivityLogs];
    const start = rounds[0]?.startDate ?? startDate;
    return groupActivityLogsByWeek(logs, start, true, challengeDeadline, Boolean(isEnded));
  },
);

/** The ids of the units that the member tracks by hand for a challenge, in the catalogue or not. */
const getTrackedUnitIds = remember(
  (state: AppState, id: Id) => [
    getChallenge(state, id)?.activityUnitDetails,
    getUnitsForActivityCategory(state, id),
  ],
  (details = [], units) => {
    const named = details.filter(
      (one) => one.unit_type === UNIT_TYPES.unit && one.show_in_tracker !== '0',
    );
    // Ids are compared as text, so 12 and '12' match; the lookup in `getActiveChallengesForDate`
    // converts its id the same way.
    return new Set(
      [...named.map((one) => one.unit_id), ...units.map((one) => one.unitId)].map(String),
    );
  },
);

/** The challenges of the carousel that the entries count for, in the order in which these touch them. */
export function getActiveChallengesForDate(
  state: AppState,
  entries: { activityUnitId: Id; date: DateText }[],
): number[] {
  const challenges = getMyOrInvitedChallenges(state);
  const touched = entries.flatMap(({ activityUnitId, date }) =>
    challenges.filter(
      (challenge) =>
        rules.isDateInChallengeRange(date, challenge) &&
        getTrackedUnitIds(state, challenge.challengeId).has(String(activityUnitId)),
    ),
  );
  // The Set drops repeats but keeps the first position: entries that touch challenges 7, 9 and
  // then 7 again give 7, 9.
  return [...new Set(touched.map(({ challengeId }) => challengeId))];
}
