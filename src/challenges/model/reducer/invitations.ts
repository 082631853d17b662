import { keepEqual } from '@/core/keepEqual';
import { change, type Handlers } from '@/core/reducerTable';

import * as types from '../actionTypes';
import { toWhole } from '../numbers';
import type { Challenge, ChallengesState, Id, NumberOrText } from '../types';

type State = ChallengesState;

/** The invitations that are left; the count follows those that went. */
function keepInvitations(state: State, challenges: Challenge[]): State {
  const { challenges: old, count } = state.invitedChallenges;
  const gone = old.length - challenges.length;
  return change(state, {
    invitedChallenges: keepEqual(state.invitedChallenges, {
      challenges,
      count: count && Math.max(0, count - gone),
    }),
  });
}

/** Who takes part has answered every invitation to the challenge. */
export const dropInvitations = (state: State, challengeId: Id): State =>
  keepInvitations(
    state,
    state.invitedChallenges.challenges.filter(
      (challenge) => String(challenge.challengeId) !== String(challengeId),
    ),
  );

/** Another colleague's invitation to the same challenge stays. */
function dropInvitation(state: State, invitationId: Id): State {
  const challenges = state.invitedChallenges.challenges.flatMap((challenge) => {
    const { invitation } = challenge;
    const all = invitation?.invitedBy ?? [];
    const invitedBy = all.filter((one) => String(one.invitationId) !== String(invitationId));
    if (invitedBy.length === all.length) return challenge;
    return invitedBy.length ? { ...challenge, invitation: { ...invitation, invitedBy } } : [];
  });
  return keepInvitations(state, challenges);
}

/** The invitations that wait for an answer. One that was answered goes at once, not with the next load. */
export const invitationHandlers: Handlers<State> = {
  [types.GET_INVITES.SUCCESS]: (
    state,
    { items, count }: { items: Challenge[]; count?: NumberOrText | null },
  ) =>
    change(state, {
      invitedChallenges: keepEqual(state.invitedChallenges, {
        challenges: items,
        count: toWhole(count ?? state.invitedChallenges.count),
      }),
    }),
  [types.DECLINE_INVITATION.SUCCESS]: (state, { invitationId }: { invitationId: Id }) =>
    dropInvitation(state, invitationId),
};
