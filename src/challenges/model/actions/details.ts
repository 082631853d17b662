import { request } from '@/core/request';
import {
  getRequestId,
  isGone,
  isRefusal,
  removeError,
  validateError,
  type RequestError,
  type ToastRequest,
} from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';

import * as types from '../actionTypes';
import { CHALLENGE_ENTITY_TYPES, CHALLENGE_TYPES } from '../constants';
import * as service from '../service';
import type { Challenge, Id } from '../types';

const infoKey = (challengeId: Id) => getRequestId(types.GET_CHALLENGE_INFO.NAME, challengeId);

type ErrorToast = (error: RequestError) => ToastRequest | undefined;

const FORBIDDEN = 403;

/** A private challenge is closed to those who have left it: for them it is as good as gone. */
const goneIfClosed = <Answer>(record: Promise<Answer>) =>
  record.catch((error: RequestError) => {
    const { response } = error;
    throw response?.status === FORBIDDEN
      ? { ...error, response: { ...response, status: 404 } }
      : error;
  });

const loadRecord = (
  challengeId: Id,
  light: boolean,
  errorToast?: ErrorToast,
  isKept = false,
  timeout?: number,
) =>
  request(
    types.GET_CHALLENGE,
    () => goneIfClosed(service.getChallenge(challengeId, light, timeout)),
    {
      toPayload: (challenge) => ({ challenge }),
      errorToast,
      ifGone: isKept
        ? undefined
        : { type: types.DELETE_CHALLENGE.SUCCESS, payload: { challengeId } },
      isThrowing: true,
    },
  );

/** A challenge that can't be loaded may still be there. */
const tellFailure: ErrorToast = (error) =>
  isGone(error) ? { actionType: 'challengeNotFound' } : {};

/** The record alone. A failure is reported and then handed on. */
export const getChallengeOnly = (challengeId: Id, light = false) =>
  loadRecord(challengeId, light, tellFailure);

/** Milliseconds: a member may be waiting, and has waited for the request before it. */
const REFRESH_TIMEOUT = 10000;

/**
 * Brings a record up to date where the caller's own work is done whether or not this succeeds. One that the
 * platform no longer shows the member goes, unless it `isKept`.
 */
export const refreshRecord =
  (challengeId: Id, isKept = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const load = loadRecord(challengeId, false, undefined, isKept, REFRESH_TIMEOUT);
    await dispatch(load).catch(() => {});
  };

/**
 * Changes the member's part in a challenge. Unless the platform has refused, a failure may have cost the answer
 * alone: then the record tells whether the change has come about.
 */
export const changePart =
  (
    challengeId: Id,
    change: () => Promise<unknown>,
    hasComeAbout: (challenge: Challenge) => boolean,
  ): AppThunk<Promise<{ data: true }>> =>
  async (dispatch, getState) => {
    try {
      await change();
    } catch (failure) {
      const error = failure as RequestError;
      // Another member may have signed in, whose part the record would tell.
      if (error.isLate) throw error;
      const refresh = dispatch(refreshRecord(challengeId));
      if (isRefusal(error)) throw error;
      await refresh;
      const challenge = getState().challenges.items[challengeId];
      if (!challenge || !hasComeAbout(challenge)) throw error;
    }
    return { data: true };
  };

export const getChallengeLeaderboard = (challengeId: Id) =>
  request(types.GET_CHALLENGE_LEADERBOARD, () => service.getChallengeLeaderboard(challengeId), {
    toPayload: (leaderboards) => ({ leaderboard: { ...leaderboards[0], challengeId } }),
  });

export const getChallengeMembership = (challengeId: Id) =>
  request(types.GET_CHALLENGE_MEMBERSHIP, () => service.getChallengeMembership(challengeId), {
    requestId: getRequestId(types.GET_CHALLENGE_MEMBERSHIP.NAME, challengeId),
    toPayload: (membership) => ({ challengeId, membership }),
  });

export const getChallengeTeam = (challengeId: Id, teamId: Id) =>
  request(types.GET_CHALLENGE_TEAM, () => service.getChallengeTeam(challengeId, teamId), {
    requestId: getRequestId(types.GET_CHALLENGE_TEAM.NAME, teamId),
    toPayload: (team) => ({ team: { ...team, teamId } }),
    ifGone: { type: types.DROP_TEAM, payload: { challengeId, teamId } },
  });

/** A page of the participants: the teams of a team challenge, else the members. */
export const getChallengeMembers = (
  challengeId: Id,
  isTeamChallenge: boolean,
  params?: service.Query,
) =>
  request(
    types.GET_CHALLENGE_MEMBERS,
    () => service.getChallengeMembers(challengeId, isTeamChallenge, params),
    {
      requestId: getRequestId(types.GET_CHALLENGE_MEMBERS.NAME, challengeId),
      toPayload: (data) => ({ challengeId, data, isReplace: !params?.start, isTeamChallenge }),
    },
  );

/** The team, or another entity, as which the member takes part. */
function teamLoads(challenge: Challenge): AppThunk<Promise<unknown>>[] {
  const { challengeId, userEntity } = challenge;
  if (!userEntity || userEntity.entityType === CHALLENGE_ENTITY_TYPES.user) return [];
  return [getChallengeTeam(challengeId, userEntity.id)];
}

/** What the details screens show beside the record. Fails without a stored record. */
export const getChallengeAdditionalInfo =
  (challengeId: Id, skipMembership = false): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const challenge = getState().challenges.items[challengeId];
    if (!challenge) throw { message: `No record of challenge ${challengeId}` };
    const { isSolo, isMember, challengeType } = challenge;
    const isRanked = isMember && !isSolo && challengeType !== CHALLENGE_TYPES.goal;
    const loads = [
      ...(skipMembership || isSolo ? [] : [getChallengeMembership(challengeId)]),
      ...(isRanked ? [getChallengeLeaderboard(challengeId)] : []),
      ...teamLoads(challenge),
    ];
    return Promise.all(loads.map((load) => dispatch(load as AppThunk<Promise<unknown>>)));
  };

/** What a card shows beside the record; nothing without one. */
export const getChallengeAdditionalInfoForCard =
  (challengeId: Id): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const challenge = getState().challenges.items[challengeId];
    if (!challenge) return [];
    const isCompetition = challenge.challengeType === CHALLENGE_TYPES.competition;
    const loads = [
      ...(isCompetition ? [getChallengeLeaderboard(challengeId)] : []),
      ...teamLoads(challenge),
    ];
    return Promise.all(loads.map((load) => dispatch(load as AppThunk<Promise<unknown>>)));
  };

/** One challenge with everything that its screens show. Without `showLoading` it refreshes silently. */
export const getChallenge =
  (
    challengeId: Id,
    showLoading = true,
    light = false,
    skipMembership = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const requestId = infoKey(challengeId);
    // A silent refresh turns no flag on.
    if (showLoading) dispatch({ type: types.GET_CHALLENGE_INFO.REQUEST, payload: { requestId } });
    try {
      await dispatch(loadRecord(challengeId, light, showLoading ? tellFailure : undefined));
      await dispatch(getChallengeAdditionalInfo(challengeId, skipMembership));
      dispatch({ type: types.GET_CHALLENGE_INFO.SUCCESS, payload: { requestId } });
    } catch (failure) {
      validateError(failure, (error) =>
        dispatch({
          type: types.GET_CHALLENGE_INFO.ERROR,
          payload: { error, requestId, isErrorStore: true },
        }),
      );
    }
  };

export const clearGetChallengeInfoError = (challengeId: Id): PlainAction =>
  removeError(infoKey(challengeId));
