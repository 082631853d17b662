import { DATE_FORMATS } from '@/core/constants';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { numberWithCommas } from '@/core/utils/numbers';
import {
  constants,
  selectors,
  services,
  type Challenge,
  type GoalProgressView,
  type Id,
} from '@/challenges/model';
import { inSentence } from '@/i18n';

import { useShownDay } from '../today';

export interface GoalProgressInfoProps {
  challengeId: Id;
  /** The view of the goal that is shown. */
  period: Partial<GoalProgressView>;
  progressType?: string;
  /** Counts the periods that were completed. */
  isMemberPeriod?: boolean;
  /** Shows the average of a team's goal. */
  isTotalRightStats?: boolean;
  isRightStats?: boolean;
}

const { helper: rules } = services;
const { CHALLENGE_TYPES, FREQUENCY, UNIT_POINTS } = constants;

const toOneDecimal = (value: unknown): number => Math.round((Number(value) || 0) * 10) / 10;

const formatShortDay = (day = '') => (day ? rules.formatDay(day, DATE_FORMATS.monthDay) : '');

/** The days of a view: of the whole challenge, or of the current period. */
function periodDurationString(challenge: Partial<Challenge>, isOverall?: boolean): string {
  const { progress, startDate, challengeDeadline } = challenge;
  const [first, last] = isOverall
    ? [startDate, challengeDeadline]
    : [progress?.currentPeriodStartDate, progress?.currentPeriodEndDate];
  if (!isOverall && first === last) return '';
  return `${formatShortDay(first)} - ${formatShortDay(last)}`;
}

interface Target {
  periodValue?: number | string;
  unit?: string;
}

/** What the member has to reach; nothing for the whole of a goal that has a target for each period. */
function pointsRowTitle(
  challenge: Partial<Challenge>,
  isOverall: boolean | undefined,
  pointsUnit: string,
): Target | undefined {
  const { activityUnitDetails = [], frequency, progress } = challenge;
  const isInPoints = activityUnitDetails.length > 1 || activityUnitDetails[0]?.unit === UNIT_POINTS;
  if (isInPoints) {
    const unit = rules.getCustomPointsName(pointsUnit);
    return { periodValue: progress?.overallPointsTargetValue, unit };
  }
  if (isOverall && frequency !== FREQUENCY.total) return undefined;
  return rules.getSingleTrackedActivityValueString(challenge);
}

const EMPTY: Partial<Challenge> = {};

export const WithGoalProgressInfoBase = withLogic(function useGoalProgressInfo(
  props: GoalProgressInfoProps,
) {
  const { challengeId, period, isMemberPeriod, isTotalRightStats } = props;
  useShownDay();
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId)) ?? EMPTY;
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const competitionScore = useAppSelector((state) =>
    rules.isTeamChallenge(challenge)
      ? selectors.getCompetitionTeamScore(state, challengeId)
      : selectors.getCompetitionScore(state, challengeId),
  );
  const isTeamChallenge = rules.isTeamChallenge(challenge);
  const { totalPeriods = 0 } = challenge;
  const frequency: string = challenge.frequency ?? '';
  const isTotal = frequency === FREQUENCY.total;
  const isOfWhole = isTotal || frequency === FREQUENCY.overall;

  const progressHeading = (): string | undefined => {
    if (isTeamChallenge && isOfWhole) return i18n.t('yourProgress');
    return isTotal ? period.title : period.progressCircleHeading;
  };
  const goalPeriodTitle = isMemberPeriod
    ? i18n.t(isTeamChallenge ? 'team_success' : 'yourProgress')
    : progressHeading();

  const singleActivityValue = (): string => {
    if (isRestartGoal && frequency !== FREQUENCY.weekly) {
      const today = rules.getTodayProgress(challenge, customPointsUnit);
      return numberWithCommas(toOneDecimal(today?.trackedValue));
    }
    return rules.getSingleTrackedActivityValueString(challenge).trackedValue;
  };
  const pointsRowTitleText = (): string => {
    if (isMemberPeriod) return numberWithCommas(challenge.userTotalCompletedPeriods ?? 0);
    return rules.hasMultipleActivitiesToTrack(challenge)
      ? numberWithCommas(rules.getPeriodTotalPoints(challenge))
      : singleActivityValue();
  };

  const getTotalPeriods = (): string => {
    const unit = rules.getPeriodsUnit(frequency, totalPeriods);
    return unit ? `${numberWithCommas(totalPeriods)} ${inSentence(i18n.t(unit))}` : '0';
  };
  const target = pointsRowTitle(challenge, period.isOverallProgress, customPointsUnit);
  const pointsPeriodValue = (): string => {
    if (isMemberPeriod) return `/ ${getTotalPeriods()}`;
    const { periodValue = 0, unit = '' } = target ?? {};
    return `/ ${numberWithCommas(periodValue || 0)} ${inSentence(unit)}`.trim();
  };

  return {
    isGoal: (props.progressType ?? CHALLENGE_TYPES.goal) === CHALLENGE_TYPES.goal,
    isCompetition: props.progressType === CHALLENGE_TYPES.competition,
    isUpdating: rules.isChallengeUpdating(challenge),
    goalPeriodTitle,
    // A heading without numbers: the whole has no target of its own.
    isRowVisible: isMemberPeriod || target !== undefined,
    periodDurationString: periodDurationString(challenge, period.isOverallProgress),
    isTotalTeamChallenge: isTeamChallenge && isTotal && Boolean(isTotalRightStats),
    getGoalPointsString: `${period.percentFilled ?? 0}%`,
    averageTitle: inSentence(i18n.t('average')),
    pointsRowTitleText: pointsRowTitleText(),
    pointsPeriodValue: pointsPeriodValue(),
    competitionScoreTitle: i18n.t(isTeamChallenge ? 'teamScore' : 'wellbeing.table.score'),
    // The unit stands beside the number in a style of its own.
    getCompetitionPointsString: isTeamChallenge
      ? competitionScore
      : competitionScore.slice(0, competitionScore.length - customPointsUnit.length).trim(),
    getPointsUnit: customPointsUnit,
  };
});
