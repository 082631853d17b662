import { useEffect, useRef } from 'react';

import { useLatest } from '@/core/hooks/useLatest';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';

export interface JoinByTeamIdHandle {
  joinChallengeByTeamId: () => void;
  goToChallenges: () => void;
  goToChallengeDetails: () => void;
}

export interface JoinChallengeByTeamIdProps {
  teamId?: Id;
  navigation: AppNavigation;
  /** Gets the handle, and null once the component is gone. */
  onRef: (handle: JoinByTeamIdHandle | null) => void;
}

export const JoinChallengeByTeamIdBase = withLogic(function useJoinChallengeByTeamId({
  teamId = '',
  navigation,
  onRef,
}: JoinChallengeByTeamIdProps) {
  const dispatch = useAppDispatch();
  const isJoining = useAppSelector((state) => selectors.isJoiningChallengeByTeamId(state, teamId));
  const error = useAppSelector((state) => selectors.getJoiningByTeamIdError(state, teamId));
  const challengeId = useAppSelector((state) => selectors.getChallengeIdByTeamId(state, teamId));

  /** Another screen may join the same team. */
  const asked = useRef<Id>(undefined);
  const latest = useLatest({
    joinChallengeByTeamId() {
      if (!teamId) return;
      asked.current = teamId;
      void dispatch(actions.joinChallengeByTeamId(teamId));
    },
    goToChallenges: () => navigation.push(ROUTES.challenges()),
    goToChallengeDetails: () => navigation.push(ROUTES.challengeDetails(), { challengeId }),
  });
  useRequestEnd(isJoining, () => {
    if (asked.current !== teamId) return;
    asked.current = undefined;
    if (!error) return latest.current.goToChallengeDetails();
    dispatch(actions.clearJoinChallengeByTeamIdError(teamId));
    latest.current.goToChallenges();
  });

  useEffect(() => {
    onRef({
      joinChallengeByTeamId: () => latest.current.joinChallengeByTeamId(),
      goToChallenges: () => latest.current.goToChallenges(),
      goToChallengeDetails: () => latest.current.goToChallengeDetails(),
    });
    return () => onRef(null);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the owner gets one handle
  }, []);
  return {};
});
