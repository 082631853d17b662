import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors, services, type Challenge } from '@/challenges/model';

import { leaderboardPosition } from '../CompetitionProgress/ranking';
import { useShownDay } from '../today';

import type { ChallengeCardFooterProps } from './useChallengeCardFooter';

export interface ChallengeCardProps extends ChallengeCardFooterProps {
  isDisabled?: boolean;
  /** The place of the card in its slider, and that of the slide in view. */
  slideIndex?: number;
  activeSlideIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

const { helper: rules } = services;
const TOP_RANKS = 3;

const STREAKS: Record<string, string | undefined> = {
  [constants.FREQUENCY.daily]: 'dayStreak',
  [constants.FREQUENCY.weekly]: 'weekStreak',
};

/** A competition that has ended for good, in which the member did well. */
function isCelebrated(challenge?: Challenge, rank?: number): boolean {
  const { overallUserTotalPercentage, overallAverageValue } = challenge?.progress ?? {};
  const hasTopRank = Boolean(rank && rank <= TOP_RANKS);
  const hasReachedAll = Math.round(Number(overallUserTotalPercentage)) >= 100;
  return (
    rules.isCompetition(challenge) &&
    rules.isCompletedNotInGracePeriod(challenge) &&
    (hasTopRank || hasReachedAll) &&
    Boolean(overallAverageValue) &&
    !rules.isTeamSizeIncorrect(challenge)
  );
}

export const WithChallengeCardBase = withLogic(function useChallengeCard(
  props: ChallengeCardProps,
) {
  const { challengeId, navigation, isHomeCarousel, slideIndex, activeSlideIndex } = props;
  useShownDay();
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  const leaderboard = useAppSelector((state) =>
    selectors.getChallengeLeaderboard(state, challengeId),
  );
  const isGoal = rules.isGoal(challenge);
  const isRestartGoalInGracePeriod = isRestartGoal && rules.isInGracePeriod(challenge);

  useEffect(() => {
    void dispatch(actions.getChallengeAdditionalInfoForCard(challengeId));
  }, [challengeId, dispatch]);

  // Told once for each place in which the card comes into view, and not by its first drawing.
  const weeklyGoalGraceCardsViewed = useRef<(number | undefined)[]>([]);
  const isDrawn = useRef(false);
  useEffect(() => {
    const viewed = weeklyGoalGraceCardsViewed.current;
    const isInView = isRestartGoalInGracePeriod && activeSlideIndex === slideIndex;
    if (isDrawn.current && isInView && !viewed.includes(slideIndex)) {
      viewed.push(slideIndex);
      tracker.logEvent('WeeklyGoal_GraceCard_View');
    }
    isDrawn.current = true;
  });

  const streak = challenge?.userCompletedPeriodsStreak ?? 0;
  const streakKey = STREAKS[challenge?.frequency ?? ''];
  return {
    isKnown: Boolean(challenge),
    isGoal,
    isRestartGoalInGracePeriod,
    streakDetails:
      streakKey && streak > 1 && !rules.isAfterDeadline(challenge)
        ? i18n.t(streakKey, { n: streak })
        : undefined,
    showAnimation: isCelebrated(challenge, leaderboardPosition(challenge, leaderboard)),
    onPress: () => {
      if (isHomeCarousel) {
        tracker.logEvent(isGoal ? 'ActivityTile_Goal_Click' : 'ActivityTile_Challenge_Click');
      }
      if (isRestartGoalInGracePeriod) tracker.logEvent('WeeklyGoal_GraceCard_Click');
      navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId, isModal: true });
    },
  };
});
