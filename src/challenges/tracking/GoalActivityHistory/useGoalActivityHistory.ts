/*
 * Prepares the list of a goal's periods and the functions that word each of them. Whether the goal
 * restarts decides which selector delivers the periods and which title stands above them. The
 * challenge is fetched on opening if the store has none, and pressing a period leads to the route
 * with its details.
 */
import { useEffect } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { formatPoints, formatPointsValue } from '@/core/utils/pointsHelper';
import { actions, selectors, services, type AnyPeriod, type Id } from '@/challenges/model';

interface Props extends ScreenProps {
  challengeId: Id;
}

const { helper: rules } = services;

export const WithGoalActivityHistoryBase = withLogic(function useGoalActivityHistory(props: Props) {
  const { challengeId, navigation } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isLoading = useAppSelector((state) => selectors.isLoadingChallengeInfo(state, challengeId));
  const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const isRestartGoal = rules.isRestartGoal(challenge);
  const periods = useAppSelector((state): AnyPeriod[] =>
    isRestartGoal
      ? selectors.getRestartGoalPeriods(state, challengeId)
      : selectors.getProgressPeriods(state, challengeId),
  );
  // Looks at the challenge when the effect runs, so the effect itself can depend on challengeId
  // alone and a stored challenge is not requested again.
  const open = useEffectEvent(() => {
    if (!challenge) void dispatch(actions.getChallenge(challengeId));
  });
  useEffect(() => void open(), [challengeId]);
  // Loading is reported only while the challenge is missing, so a later request does not bring the
  // loader back over an empty history.
  return {
    periods,
    isLoading: isLoading && !challenge,
    subheaderTitle: i18n.t(isRestartGoal ? 'weeklyBreakdown' : 'progressHistory'),
    getNoActivitiesLabel: i18n.t(
      rules.isPersonal(challenge) ? 'havent_tracked_goal' : 'havent_tracked_challenge',
    ),
    getPeriodLabel: (period: AnyPeriod) =>
      rules.dateLabelForPeriod(period, challenge, isRestartGoal),
    getPeriodPointsEarned: (period: AnyPeriod) =>
      `${i18n.t('earned')} ${formatPoints(rules.pointsForPeriod(period, challenge), customPointsUnit)}`,
    // A value of 0 is kept and shown as 0%; totalPercentage steps in only where value is null or
    // undefined.
    getPeriodPercentage: ({ value, totalPercentage }: AnyPeriod) =>
      `${formatPointsValue(value ?? totalPercentage)}%`,
    // A challengeId on the period itself marks a round, and then the whole period travels along.
    // For other periods only the index tells the details which one was pressed.
    openPeriod: (period: AnyPeriod) =>
      navigation.push(ROUTES.goalActivityHistoryDetails(), {
        challengeId: challenge?.challengeId,
        periodIndex: period.index,
        // A round of a restarting goal is known by itself.
        restartGoalPeriod: period.challengeId ? period : undefined,
      }),
  };
});
