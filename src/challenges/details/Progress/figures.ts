import { numbers } from '@/core/utils';
import { t } from '@/i18n';
import { constants, services, type Challenge } from '@/challenges/model';

const { FREQUENCY, SINGLE_DAILY_AVERAGE_UNIT_TYPES, UNIT_POINTS } = constants;
const {
  getCompletedPercent,
  getCustomPointsName,
  getPeriodTotalPoints,
  getSingleTrackedActivityValueString,
  getTodayProgress,
  hasMultipleActivitiesToTrack,
  isGoalType,
  isTodayFirstDayOfChallenge,
  oneDecimal,
} = services.helper;

/** A run of text in a line of which some runs stand back. */
export interface Run {
  text: string;
  isGrey?: boolean;
}

/** A figure, what it is measured in, and what it comes to. */
export interface Figures {
  title?: string;
  value?: string;
  unit?: string;
  result: Run[];
  streak?: string;
  average?: Run[];
}

const withCommas = (value: number | string): string => numbers.numberWithCommas(Number(value));

function getStreak({ frequency, userCompletedPeriodsStreak: n = 0 }: Challenge, period: string) {
  if (frequency !== period || !(n > 1)) return undefined;
  return t(period === FREQUENCY.daily ? 'dayStreak' : 'weekStreak', { n });
}

const getPercentage = (challenge: Challenge): Run[] => [
  { text: `${withCommas(getCompletedPercent(challenge))}% ` },
  { text: t('complete'), isGrey: true },
];

/** What the member does on an average day; nothing for a record that doesn't tell. */
function getDailyAverage(challenge: Challenge, pointsUnit: string): Run[] {
  const { dailyAverageAmount, activityUnitDetails = [] } = challenge;
  if (!dailyAverageAmount) return [];
  const { value, unit } = dailyAverageAmount;
  const [detail, ...others] = activityUnitDetails;
  const isInPoints = others.length > 0 || detail?.unit === UNIT_POINTS;
  const word =
    (value === 1 ? SINGLE_DAILY_AVERAGE_UNIT_TYPES[unit] : unit) ||
    (isInPoints ? pointsUnit : (detail?.unit ?? ''));
  return [
    { text: t('your_daily_avarage'), isGrey: true },
    { text: ` ${withCommas(value)} ${word}` },
  ];
}

export function getTodayFigures(
  challenge: Challenge,
  pointsUnit: string,
  isTeamChallenge: boolean,
): Figures {
  const isDaily = challenge.frequency === FREQUENCY.daily;
  const isDailyGoal = isDaily && isGoalType(challenge);
  const title = t(isTeamChallenge ? 'your_progress_today' : 'today');
  const today = getTodayProgress(challenge, pointsUnit);
  const average = getDailyAverage(challenge, pointsUnit);
  const result = isDailyGoal ? getPercentage(challenge) : average;
  const hasAverage = isDaily && !isTodayFirstDayOfChallenge(challenge);
  const target = isDailyGoal && today?.periodValue ? `/ ${withCommas(today.periodValue)} ` : '';
  return {
    title,
    value: today && withCommas(oneDecimal(today.trackedValue)),
    unit: today && `${target}${today.unit ?? ''}`,
    result,
    streak: getStreak(challenge, FREQUENCY.daily),
    // What is grey in one line is dark in the other.
    average: hasAverage
      ? average.map(({ text }, at) => ({ text, isGrey: !result[at]?.isGrey }))
      : undefined,
  };
}

const PERIODS: Record<string, string | undefined> = {
  [FREQUENCY.monthly]: 'this_month_progress',
  [FREQUENCY.weekly]: 'this_week_progress',
  [FREQUENCY.total]: 'overall_progress',
};

/** The running week or month, or the whole of it; nothing where days count. */
export function getPeriodFigures(challenge: Challenge, pointsUnit: string): Figures | undefined {
  const { frequency, activityUnitDetails, progress } = challenge;
  if (!frequency || frequency === FREQUENCY.daily) return undefined;
  const target = progress?.overallPointsTargetValue;
  const isInPoints = hasMultipleActivitiesToTrack(challenge) && activityUnitDetails?.length;
  const figures = isInPoints
    ? {
        trackedValue: withCommas(getPeriodTotalPoints(challenge)),
        periodValue: target ? withCommas(target) : undefined,
        unit: getCustomPointsName(pointsUnit),
      }
    : getSingleTrackedActivityValueString(challenge);
  const { trackedValue, periodValue, unit = '' } = figures;
  const title = PERIODS[frequency];
  return {
    title: title && t(title),
    value: trackedValue,
    unit: periodValue ? `/ ${periodValue} ${unit}` : unit,
    // Without a target there is nothing to complete.
    result: periodValue ? getPercentage(challenge) : [],
    streak: getStreak(challenge, FREQUENCY.weekly),
  };
}

const SUCCESS: Record<string, string | undefined> = {
  [FREQUENCY.monthly]: 'participantsSuccessCount.month',
  [FREQUENCY.weekly]: 'participantsSuccessCount.week',
  [FREQUENCY.daily]: 'participantsSuccessCount.day',
};

/** How many have hit the target, with the numbers as runs of their own. */
export function getParticipantsSuccess(challenge: Challenge): Run[] {
  const { frequency, participantsCompletedPeriod, numChallengeParticipants } = challenge;
  const text = t(SUCCESS[frequency] ?? 'participantsSuccessCount.overall', {
    amount: participantsCompletedPeriod?.total ?? 0,
    total: numChallengeParticipants ?? 0,
  });
  return text
    .split(/(\d+)(?= )/)
    .filter(Boolean)
    .map((piece) => ({ text: piece, isGrey: !/^\d+$/.test(piece) }));
}
