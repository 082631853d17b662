import type {
  ActivityLogEntry,
  ChallengeProgress,
  NumberFlag,
  RestartPeriod,
} from '../../../src/challenges/model/types';
import { keyOf, type Language } from '../../data/activities';
import { dayText } from '../../days';

import { rounded } from './habits';
import { accountOf, type Account } from './progress';
import { sum, type ChallengeRecord, type Log, type Team } from './records';
import { isOfTeams, standingsOf } from './standings';
import type { Viewer } from './viewer';

export const flag = (value: unknown): NumberFlag => (value ? 1 : 0);

export function presentLog(log: Log, language: Language): ActivityLogEntry {
  const { activity, names, points } = log.unit;
  return {
    activityLogId: log.id,
    date: dayText(log.day),
    quantity: log.quantity,
    points: log.points,
    pointsPerUnit: points,
    unit: names[language][0],
    activityUnitId: log.unit.id,
    activityId: activity.id,
    activityName: activity.name[language],
    categoryId: activity.category.id,
    categoryName: keyOf(activity.category),
    inputDevice: log.inputDevice,
    vendorId: log.vendorId,
  };
}

/** Earlier weeks of a goal that starts anew, earliest first. */
function previousPeriods(viewer: Viewer, { restart }: ChallengeRecord) {
  const { book, userId, today, language } = viewer;
  const periods: Record<string, RestartPeriod> = {};
  for (let past = restart?.previous; past; past = past.restart?.previous) {
    const account = accountOf(book, past, userId, today);
    const index = past.restart!.index;
    periods[index] = {
      challengeId: past.id,
      startDate: dayText(past.start),
      endDate: dayText(past.end),
      restartGoalPeriodIndex: index,
      totalPercentage: account.current.percent,
      totalScore: String(account.points),
      challengeTarget: past.targets[0]!.quantity,
      userActivityLogs: account.logs.map((log) => presentLog(log, language)),
    };
  }
  return periods;
}

export function presentProgress(
  viewer: Viewer,
  challenge: ChallengeRecord,
  account: Account,
  team?: Team,
): ChallengeProgress {
  const { book, userId, today, language } = viewer;
  const { current } = account;
  const isStarted = challenge.start <= today;
  const isMember = challenge.people.has(userId);
  const standings = challenge.goal || !isStarted ? [] : standingsOf(book, challenge, today);
  const own = isMember
    ? standings.find(({ id }) => id === (isOfTeams(challenge) ? team?.id : userId))
    : undefined;
  return {
    overallUserValue: challenge.goal ? account.percent : (own?.score ?? 0),
    overallPointsTargetValue: challenge.goal,
    overallUserTotalPercentage: account.percent,
    overallAverageValue: standings.length
      ? rounded(sum(standings.map(({ score }) => score)) / standings.length)
      : 0,
    currentPeriodIndex: current.index,
    currentPeriodStartDate: dayText(current.start),
    currentPeriodEndDate: dayText(current.end),
    currentPeriodValue: current.percent,
    currentPeriodPoints: current.points,
    periods: account.periods.map(({ index, start, end, percent, quantities }) => ({
      index,
      goal: challenge.goal,
      value: percent,
      activities: [...quantities].map(([id, value]) => ({ unit_id: id, value: String(value) })),
      startDate: dayText(start),
      endDate: dayText(end),
      isCurrent: flag(start <= today && today <= end),
    })),
    restartGoalPreviousPeriods: previousPeriods(viewer, challenge),
    userPercentValue: current.percent,
    userPointsValue: account.points,
    unitName:
      challenge.targets.length === 1 ? (challenge.targets[0]!.unit?.names[language][0] ?? '') : '',
    rank: own?.rank ?? 0,
  };
}

/** What the member did for it on an average day. */
export function dailyAverage(
  { targets, start, end }: ChallengeRecord,
  account: Account,
  viewer: Viewer,
) {
  const days = Math.max(1, Math.min(viewer.today, end) - start + 1);
  const unit = targets.length === 1 ? targets[0]!.unit : undefined;
  const total = unit ? sum(account.logs.map(({ quantity }) => quantity)) : account.points;
  const value = total / days;
  return {
    value: value < 10 ? Math.round(value * 10) / 10 : Math.round(value),
    unit: unit ? unit.names[viewer.language][0] : 'pts',
  };
}
