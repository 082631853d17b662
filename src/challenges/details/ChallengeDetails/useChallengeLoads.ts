import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { PAGE_AGE, useReturn } from '@/core/hooks/useReturn';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, services, type Id } from '@/challenges/model';
import { constants as settingsConstants, selectors as settings } from '@/settings';

const { CHALLENGES } = settingsConstants.PRIVACY_SLUGS;
const { isGoalType, isPreviousNotWeeklyGoal, isTeamChallenge } = services.helper;

/** What the page of a challenge needs of the platform. */
export function useChallengeLoads(challengeId: Id, navigation: AppNavigation): void {
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const error = useAppSelector((state) => selectors.getChallengeInfoError(state, challengeId));
  const isVisible = useAppSelector((state) => settings.isPrivacyVisibleInEntity(state, CHALLENGES));

  const load = (isSilent: boolean) => {
    void dispatch(actions.getChallenge(challengeId, !isSilent));
    const { startDate, challengeDeadline } = challenge ?? {};
    if (startDate) void dispatch(actions.getActivityLogsExtended(startDate, challengeDeadline));
    if (isTeamChallenge(challenge)) void dispatch(actions.getChallengeMembers(challengeId, true));
  };
  const loadFirst = useEffectEvent(() => load(false));
  useEffect(() => loadFirst(), [challengeId]);
  useReturn(navigation, PAGE_AGE, () => load(true));

  // Others see the member in the challenge, or no longer.
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (wasVisible.current === isVisible) return;
    wasVisible.current = isVisible;
    void dispatch(actions.getChallenge(challengeId));
  }, [dispatch, challengeId, isVisible]);

  // Beside a goal that is over the member may want to see the running ones.
  const isPreviousGoal = isPreviousNotWeeklyGoal(challenge);
  useEffect(() => {
    if (!isPreviousGoal) return;
    const query = { isSolo: 1, isEnded: 0, isCompleted: undefined };
    void dispatch(actions.getPersonalGoalsAndChallenges(query));
  }, [dispatch, isPreviousGoal]);

  // The scores of a team are shown in the unit of the leaderboard, which goals don't load.
  const isTeamGoal = isTeamChallenge(challenge) && isGoalType(challenge);
  useEffect(() => {
    if (isTeamGoal) void dispatch(actions.getChallengeLeaderboard(challengeId));
  }, [dispatch, challengeId, isTeamGoal]);

  // The page itself says that there is nothing to show.
  const isErrorLeft = !challenge && Boolean(error);
  useEffect(() => {
    if (isErrorLeft) dispatch(actions.clearGetChallengeInfoError(challengeId));
  }, [dispatch, challengeId, isErrorLeft]);
}
