import { actions as core } from '@/core';
import { APP_RATING_DELAY, ENTITIES } from '@/core/constants';
import { hasSucceeded, request } from '@/core/request';
import { getRequestId, removeError } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { t } from '@/i18n';
import { dispatchLater } from '@/core/later';

import * as types from '../actionTypes';
import { getChallengeToastData } from '../rules';
import * as service from '../service';
import type { Challenge, Id } from '../types';

import { orGone } from './deletion';
import { changePart, getChallenge, getChallengeMembers, refreshRecord } from './details';
import { getFeaturedChallenges, getInvitations } from './lists';

/** The platform needs a moment before its list of invitations is up to date. */
const INVITATIONS_DELAY = 1000;

const joinErrorToast = (isTeam?: boolean) =>
  isTeam
    ? { title: t('error_joining_team'), msg: t('cannot_add_to_team') }
    : { title: t('challenge_toast.danger.error'), msg: t('challenge_toast.danger.message') };

/**
 * Joins as the member or, with `isTeam`, as a member of the team that is represented. Answers whether the
 * member has joined.
 */
export function joinChallenge(
  challengeId: Id,
  representedEntityId: Id,
  isTeam = false,
  teamToastTitle: string | null = null,
  challengeToastTitle: string | null = null,
): AppThunk<Promise<boolean>> {
  const requestId = getRequestId(types.JOIN_CHALLENGE.NAME, challengeId);
  const toast = getChallengeToastData(isTeam, isTeam ? teamToastTitle : challengeToastTitle);
  const errorToast = joinErrorToast(isTeam);

  return async (dispatch, _getState, { feed }) => {
    const hasJoined = ({ isMember, userEntity }: Challenge) =>
      Boolean(isMember) && (!isTeam || String(userEntity?.id) === String(representedEntityId));
    const join = async () => {
      const send = () => service.joinChallenge(challengeId, representedEntityId);
      const answer = await dispatch(changePart(challengeId, send, hasJoined)).catch(
        (error: unknown) => {
          // A team may have filled up since the member saw it.
          if (isTeam) void dispatch(getChallengeMembers(challengeId, true));
          throw error;
        },
      );
      await dispatch(getChallenge(challengeId));
      return answer;
    };
    const toPayload = () => ({ challengeId });
    const options = { requestId, toPayload, toast, errorToast, isErrorStore: true };
    // What an earlier try left is not this one's.
    dispatch(clearJoinChallengeError(challengeId));
    const answer = await dispatch(request(types.JOIN_CHALLENGE, join, options));
    // After a refusal, too: the member may have answered the invitation on another phone.
    dispatch(dispatchLater(INVITATIONS_DELAY, getInvitations));
    if (!hasSucceeded(answer)) return false;
    dispatch(feed.actions.setStreamViewerMember(challengeId, ENTITIES.challenge));
    void dispatch(getFeaturedChallenges());
    dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    return true;
  };
}

/** Joins a team that is known by its id alone. Answers whether the member has joined. */
export const joinChallengeByTeamId =
  (teamId: Id, teamName: string | null = null): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    let hasJoined = false;
    const join = async () => {
      const answer = await service.getChallengeByTeamId(teamId);
      hasJoined = await dispatch(joinChallenge(answer.data.id, teamId, true, teamName));
      return answer;
    };
    await dispatch(
      request(types.JOIN_CHALLENGE_BY_TEAM_ID, join, {
        requestId: getRequestId(types.JOIN_CHALLENGE_BY_TEAM_ID.NAME, teamId),
        toPayload: ({ id }) => ({ teamId, challengeId: id }),
        // A link names no team, and opens a page of its own after a failure.
        errorToast: teamName === null ? undefined : joinErrorToast(true),
        isErrorStore: true,
      }),
    );
    return hasJoined;
  };

/** Answers whether the member has left. */
export const leaveChallenge =
  (challengeId: Id): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    const leave = async () => {
      const send = () => service.leaveChallenge(challengeId);
      const answer = await dispatch(changePart(challengeId, send, ({ isMember }) => !isMember));
      // A private challenge is not shown any more to those who have left it.
      await dispatch(refreshRecord(challengeId, true));
      return answer;
    };
    const hasLeft = hasSucceeded(
      await dispatch(
        request(types.LEAVE_CHALLENGE, leave, {
          requestId: getRequestId(types.LEAVE_CHALLENGE.NAME, challengeId),
          toPayload: () => ({ challengeId }),
          errorToast: {},
        }),
      ),
    );
    if (!hasLeft) return false;
    dispatch(feed.actions.removeStreamViewerMember(challengeId, ENTITIES.challenge));
    void dispatch(getFeaturedChallenges());
    return true;
  };

export const declineInvitation =
  (invitationId: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      request(types.DECLINE_INVITATION, () => orGone(service.declineInvitation(invitationId)), {
        requestId: getRequestId(types.DECLINE_INVITATION.NAME, invitationId),
        toPayload: () => ({ invitationId }),
        errorToast: {},
      }),
    );
    // After a refusal, too: the member may have answered it on another phone.
    dispatch(dispatchLater(INVITATIONS_DELAY, getInvitations));
  };

export const clearJoinChallengeError = (challengeId?: Id): PlainAction =>
  removeError(
    challengeId === undefined
      ? types.JOIN_CHALLENGE.NAME
      : getRequestId(types.JOIN_CHALLENGE.NAME, challengeId),
  );

export const clearJoinChallengeByTeamIdError = (teamId: Id): PlainAction =>
  removeError(getRequestId(types.JOIN_CHALLENGE_BY_TEAM_ID.NAME, teamId));
