/*
 * Joins a team by id on the owner's command and navigates by the outcome. The owner gets a handle
 * through onRef and calls joinChallengeByTeamId, which notes the team and dispatches the request.
 * When the request ends, success opens the challenge and failure clears the error and opens the
 * challenge list. The note in asked ties the outcome to this component's own request, as the
 * loading state in the store is kept per team and not per component.
 */
import { useEffect, useRef } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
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
  const handle: JoinByTeamIdHandle = {
    joinChallengeByTeamId() {
      // teamId defaults to an empty string, for which no request is sent.
      if (!teamId) return;
      // Noted before the dispatch, so that the note is there however soon the request ends.
      asked.current = teamId;
      void dispatch(actions.joinChallengeByTeamId(teamId));
    },
    goToChallenges: () => navigation.push(ROUTES.challenges()),
    goToChallengeDetails: () => navigation.push(ROUTES.challengeDetails(), { challengeId }),
  };
  useRequestEnd(isJoining, () => {
    // Passes over a request that another component began, or one for a team id that has since
    // changed.
    if (asked.current !== teamId) return;
    // Dropped before navigating, so one command leads to one navigation at most.
    asked.current = undefined;
    if (!error) return handle.goToChallengeDetails();
    dispatch(actions.clearJoinChallengeByTeamIdError(teamId));
    handle.goToChallenges();
  });

  // The owner gets one handle, which does what the last drawing would.
  const tellOwner = useEffectEvent(onRef);
  const run = useEffectEvent((operation: keyof JoinByTeamIdHandle) => handle[operation]());
  // Runs once per mount. The handle's functions go through run, so the owner may keep them while
  // teamId, navigation or challengeId change.
  useEffect(() => {
    tellOwner({
      joinChallengeByTeamId: () => run('joinChallengeByTeamId'),
      goToChallenges: () => run('goToChallenges'),
      goToChallengeDetails: () => run('goToChallengeDetails'),
    });
    return () => tellOwner(null);
  }, []);
  return {};
});
