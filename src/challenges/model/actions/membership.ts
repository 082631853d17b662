import { actions as core } from '@/core';
import { APP_RATING_DELAY, ENTITIES } from '@/core/constants';
import { getRequestId, removeError, validateError } from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { t } from '@/i18n';
import { dispatchLater } from '@/core/later';

import * as types from '../actionTypes';
import { getChallengeToastData } from '../rules';
import * as service from '../service';
import type { Id } from '../types';

import { getChallenge, getChallengeMembers, refreshRecord } from './details';
import { getFeaturedChallenges, getInvitations } from './lists';

/** The platform needs a moment before its list of invitations is up to date. */
const INVITATIONS_DELAY = 1000;

const joinErrorToast = (isTeam?: boolean) =>
  isTeam
    ? { title: t('error_joining_team'), msg: t('cannot_add_to_team') }
    : { title: t('challenge_toast.danger.error'), msg: t('challenge_toast.danger.message') };

/** Joins as the member or, with `isTeam`, as a member of the team that is represented. */
export function joinChallenge(
  challengeId: Id,
  representedEntityId: Id,
  isTeam = false,
  teamToastTitle: string | null = null,
  challengeToastTitle: string | null = null,
): AppThunk<Promise<void>> {
  const requestId = getRequestId(types.JOIN_CHALLENGE.NAME, challengeId);
  const toast = getChallengeToastData(isTeam, isTeam ? teamToastTitle : challengeToastTitle);
  const errorToast = joinErrorToast(isTeam);

  return async (dispatch, _getState, { feed }) => {
    dispatch({ type: types.JOIN_CHALLENGE.REQUEST, payload: { requestId } });
    try {
      await service.joinChallenge(challengeId, representedEntityId);
    } catch (failure) {
      validateError(failure, (error) => {
        // A team may have filled up since the member saw it.
        if (isTeam) void dispatch(getChallengeMembers(challengeId, true));
        const payload = { error, toast: errorToast, isErrorStore: true, requestId };
        dispatch({ type: types.JOIN_CHALLENGE.ERROR, payload });
      });
      return;
    }
    await dispatch(getChallenge(challengeId));
    const payload = { toast, requestId, challengeId, isTeam };
    dispatch({ type: types.JOIN_CHALLENGE.SUCCESS, payload });
    dispatch(feed.actions.setStreamViewerMember(challengeId, ENTITIES.challenge));
    void dispatch(getFeaturedChallenges());
    dispatch(dispatchLater(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible));
    dispatch(dispatchLater(INVITATIONS_DELAY, getInvitations));
  };
}

/** Joins a team that is known by its id alone. The join itself tells whether it succeeded. */
export const joinChallengeByTeamId =
  (teamId: Id, teamName: string | null = null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const requestId = getRequestId(types.JOIN_CHALLENGE_BY_TEAM_ID.NAME, teamId);
    dispatch({ type: types.JOIN_CHALLENGE_BY_TEAM_ID.REQUEST, payload: { requestId } });
    try {
      const { data } = await service.getChallengeByTeamId(teamId);
      await dispatch(joinChallenge(data.id, teamId, true, teamName));
      const payload = { teamId, challengeId: data.id, requestId };
      dispatch({ type: types.JOIN_CHALLENGE_BY_TEAM_ID.SUCCESS, payload });
    } catch (failure) {
      validateError(failure, (error) => {
        const payload = { isErrorStore: true, error, requestId };
        dispatch({ type: types.JOIN_CHALLENGE_BY_TEAM_ID.ERROR, payload });
      });
    }
  };

/** Answers whether the member has left. */
export const leaveChallenge =
  (challengeId: Id): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    const requestId = getRequestId(types.LEAVE_CHALLENGE.NAME, challengeId);
    dispatch({ type: types.LEAVE_CHALLENGE.REQUEST, payload: { requestId } });
    try {
      await service.leaveChallenge(challengeId);
    } catch (failure) {
      validateError(failure, (error) =>
        dispatch({ type: types.LEAVE_CHALLENGE.ERROR, payload: { requestId, error, toast: {} } }),
      );
      return false;
    }
    await dispatch(refreshRecord(challengeId));
    dispatch({ type: types.LEAVE_CHALLENGE.SUCCESS, payload: { requestId, challengeId } });
    dispatch(feed.actions.removeStreamViewerMember(challengeId, ENTITIES.challenge));
    void dispatch(getFeaturedChallenges());
    return true;
  };

export const declineInvitation =
  (invitationId: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const requestId = getRequestId(types.DECLINE_INVITATION.NAME, invitationId);
    dispatch({ type: types.DECLINE_INVITATION.REQUEST, payload: { requestId } });
    try {
      await service.declineInvitation(invitationId);
      dispatch({ type: types.DECLINE_INVITATION.SUCCESS, payload: { requestId, invitationId } });
      dispatch(dispatchLater(INVITATIONS_DELAY, getInvitations));
    } catch (failure) {
      validateError(failure, (error) => {
        const payload = { requestId, invitationId, error };
        dispatch({ type: types.DECLINE_INVITATION.ERROR, payload });
      });
    }
  };

export const clearJoinChallengeError = (challengeId?: Id): PlainAction =>
  removeError(
    challengeId === undefined
      ? types.JOIN_CHALLENGE.NAME
      : getRequestId(types.JOIN_CHALLENGE.NAME, challengeId),
  );

export const clearJoinChallengeByTeamIdError = (teamId: Id): PlainAction =>
  removeError(getRequestId(types.JOIN_CHALLENGE_BY_TEAM_ID.NAME, teamId));
