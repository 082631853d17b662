import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services, type GoalProgressView, type Id } from '@/challenges/model';

import { useShownDay } from '../today';

export interface GoalProgressProps {
  challengeId: Id;
  /** Shows the current period alone; else every view of the goal is a slide. */
  isCurrentPeriod?: boolean;
  /** Of the link over the slides. */
  onPress?: () => void;
  /** A line under the slides. */
  separator?: boolean;
  goalProgressStyle?: StyleProp<ViewStyle>;
  isUpdating?: boolean;
}

const { helper: rules } = services;
const NO_VIEWS: GoalProgressView[] = [];

export const WithGoalProgressBase = withLogic(function useGoalProgress({
  challengeId,
}: GoalProgressProps) {
  const day = useShownDay();
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const progressList = useMemo(
    () => rules.getGoalProgress(challenge) ?? NO_VIEWS,
    // eslint-disable-next-line react-hooks/exhaustive-deps -- its texts and counts follow language and day
    [challenge, day, i18n],
  );
  const [activeSlide, setActiveSlide] = useState(0);
  const { totalPeriods, userTotalCompletedPeriods } = challenge ?? {};
  const completed = Math.round((Number(userTotalCompletedPeriods) / Number(totalPeriods)) * 100);
  return {
    progressList,
    isUpdating: rules.isChallengeUpdating(challenge),
    completedPercent: rules.getCompletedPercent(challenge),
    filledTotalPeriods: Number.isNaN(completed) ? (progressList[0]?.percentFilled ?? 0) : completed,
    isShowRightStats: totalPeriods !== 1 || rules.isTeamChallenge(challenge),
    activeSlide,
    onSlideChange: setActiveSlide,
  };
});
