/*
 * Saves teams of a challenge and searches them by name. Creating and editing share one sequence:
 * REQUEST, the save, then either ERROR with a background refresh, or the feed membership, a reload
 * and SUCCESS. The two differ in how they save and in whether SUCCESS waits for fresh data.
 */
import { ENTITIES } from '@/core/constants';
import { request } from '@/core/request';
import { getRequestId, removeError, validateError, type RequestTypes } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import * as types from '../actionTypes';
import * as service from '../service';
import type { Id } from '../types';

import { changePart, getChallenge, refreshRecord } from './details';

/** A team is saved; with it the member takes part in the challenge. Answers whether it was. */
const submitTeam =
  (
    { REQUEST, SUCCESS, ERROR }: RequestTypes,
    actionType: string,
    challengeId: Id,
    texts: { title?: string; msg?: string },
    save: AppThunk<Promise<unknown>>,
    reload: AppThunk<Promise<void>>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { feed }) => {
    dispatch({ type: REQUEST });
    try {
      await dispatch(save);
    } catch (failure) {
      validateError(failure, (error) => {
        const payload = { error, toast: { actionType }, isErrorStore: true };
        dispatch({ type: ERROR, payload });
      });
      // The team may have changed all the same, where the answer alone was lost.
      void dispatch(refreshRecord(challengeId));
      // A failed save resolves to false instead of throwing, so callers must check the answer.
      return false;
    }
    dispatch(feed.actions.setStreamViewerMember(challengeId, ENTITIES.challenge));
    // SUCCESS, and with it the toast, comes only after this: an edit waits for the challenge to
    // load, a creation merely starts its refresh.
    await dispatch(reload);
    dispatch({ type: SUCCESS, payload: { challengeId, toast: { actionType, ...texts } } });
    return true;
  };

/**
 * The predicate given to `changePart` takes the team as created when the member belongs to the
 * challenge under the trimmed name: " Owls " matches "Owls".
 */
export const createTeam = (
  challengeId: Id,
  name: string,
  inviteUserIds: Id[],
  picture: unknown,
  title?: string,
  msg?: string,
): AppThunk<Promise<boolean>> =>
  submitTeam(
    types.CREATE_TEAM,
    'creatingTeam',
    challengeId,
    { title, msg },
    changePart(
      challengeId,
      () => service.createTeam(challengeId, name, inviteUserIds, picture),
      ({ isMember, userEntity }) => Boolean(isMember) && userEntity?.name === name.trim(),
    ),
    // The screen goes on at once.
    async (dispatch) => void dispatch(refreshRecord(challengeId)),
  );

export const editTeam = (
  challengeId: Id,
  teamId: Id,
  name: string,
  inviteUserIds: Id[],
  removeUserIds: Id[],
  picture: unknown,
  title?: string,
  msg?: string,
): AppThunk<Promise<boolean>> =>
  submitTeam(
    types.EDIT_TEAM,
    'editingTeam',
    challengeId,
    { title, msg },
    () => service.editTeam(challengeId, teamId, name, inviteUserIds, removeUserIds, picture),
    getChallenge(challengeId),
  );

/**
 * `submitTeam` sends its errors without a request id, so the bare names are removed here,
 * whichever challenge they came from.
 */
export const clearCreateEditTeamError = (): AppThunk => (dispatch) => {
  dispatch(removeError(types.CREATE_TEAM.NAME));
  dispatch(removeError(types.EDIT_TEAM.NAME));
};

/** The teams of a challenge by name; the member types on meanwhile. */
export const searchTeamsForGroupChallenge = (search: { challengeId: Id; searchText: string }) => {
  // The id holds the challenge but not the text, so successive searches in one challenge share it,
  // also as `latest`.
  const requestId = getRequestId(types.GET_SEARCH_TEAMS_RESULT.NAME, search.challengeId);
  return request(
    types.GET_SEARCH_TEAMS_RESULT,
    () => service.searchTeamsForGroupChallenge(search),
    { requestId, latest: requestId, toPayload: (teams) => ({ teams }) },
  );
};
