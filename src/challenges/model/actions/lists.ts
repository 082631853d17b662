import { normalizeArray } from '@/core/utils/normalize';
import { hasSucceeded, request } from '@/core/request';
import type { AppState, AppThunk } from '@/core/state';

import * as types from '../actionTypes';
import { DISPLAY_TYPES, FEATURED_CHALLENGES } from '../constants';
import { getMyIsMemberChallengesFiltered, getMyPersonalGoals } from '../selectors';
import * as service from '../service';
import type { Challenge, ChallengeListType, ChallengesPage } from '../types';

import { refreshRecord } from './details';

type Query = service.Query;

const toListPayload = (
  challenges: Challenge[],
  count: ChallengesPage['totalNumberOfChallenges'],
  type: ChallengeListType,
  isReplace: boolean,
) => ({ ...normalizeArray(challenges, 'challengeId'), count, type, isReplace });

export const getPersonalGoalsAndChallenges = (
  params: Query = {},
  listType: ChallengeListType = DISPLAY_TYPES.UNCOMPLETED_CAROUSEL,
  isReplace = true,
) =>
  request(types.GET_CHALLENGES, () => service.getChallenges(params), {
    toPayload: ({ challenges, totalNumberOfChallenges }) =>
      toListPayload(challenges, totalNumberOfChallenges, listType, isReplace),
  });

/**
 * What the member takes part in. Whatever is held as theirs and missing from the answer was left or deleted on
 * another phone, or has ended: its own record tells.
 */
const loadOwn =
  (
    params: Query,
    getHeld: (state: AppState) => Challenge[],
  ): AppThunk<Promise<ChallengesPage | undefined>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(getPersonalGoalsAndChallenges(params));
    if (!answer) return undefined;
    const { challenges, totalNumberOfChallenges: total } = answer;
    // Of a long list only a part has come.
    if (challenges.length < Number(total)) return answer;
    const sent = new Set(challenges.map(({ challengeId }) => challengeId));
    for (const { challengeId } of getHeld(getState())) {
      if (!sent.has(challengeId)) void dispatch(refreshRecord(challengeId));
    }
    return answer;
  };

export const getOwnChallenges =
  (): AppThunk<Promise<ChallengesPage | undefined>> => async (dispatch) => {
    const own = await dispatch(
      loadOwn({ isMember: 1, maxCount: 40 }, getMyIsMemberChallengesFiltered),
    );
    // The results of a long past have filled the page.
    if (own && own.challenges.length < Number(own.totalNumberOfChallenges)) {
      await dispatch(getPersonalGoalsAndChallenges({ isMember: 1, isEnded: 0, maxCount: 40 }));
    }
    return own;
  };

/** The goals that the member pursues, those of a grace period among them. */
export const getOwnGoals = () =>
  loadOwn({ isSolo: 1, isEnded: 0, isUnstarted: 0, isCompleted: undefined }, getMyPersonalGoals);

/** The challenges that the programme features and the member has not joined. */
export const getFeaturedChallenges = () =>
  getPersonalGoalsAndChallenges(
    { isMember: 0, isFeatured: 1, isEnded: 0, maxCount: 10 },
    FEATURED_CHALLENGES,
  );

export const getPreviousPersonalGoals = (params: Query = {}, isReplace = true) =>
  getPersonalGoalsAndChallenges(
    { isEnded: 1, isCompleted: 1, isSolo: 1, order: 'end-desc', maxCount: 10, ...params },
    DISPLAY_TYPES.COMPLETED_CAROUSEL,
    isReplace,
  );

export const getPersonalGoalsAndChallengesCompleted = (
  params: Query = {},
  listType: ChallengeListType = DISPLAY_TYPES.COMPLETED_CAROUSEL,
  isReplace?: boolean,
) =>
  getPersonalGoalsAndChallenges(
    { order: 'start-asc', start: 0, isCompleted: 1, maxCount: 8, ...params },
    listType,
    isReplace,
  );

const withoutInvitation = ({ isInvitation: _dropped, ...challenge }: Challenge): Challenge =>
  challenge;

/** What some lists make of the records as served. */
const RESHAPED: Record<string, ((challenge: Challenge) => Challenge) | undefined> = {
  [DISPLAY_TYPES.ATTENDED]: withoutInvitation,
  [DISPLAY_TYPES.RECOMMENDED]: (challenge) => {
    const served = challenge as Challenge & { num_members?: number; num_events?: number };
    return {
      ...withoutInvitation(challenge),
      isRecommended: true,
      numMembers: served.num_members,
      numEvents: served.num_events,
    };
  },
};

export const getChallengesList = (
  params: Query & { filter: ChallengeListType },
  isReplace = false,
) =>
  request(types.GET_CHALLENGES_LIST, () => service.getChallengesList(params), {
    toPayload: ({ challenges, totalNumberOfChallenges }) => {
      const reshape = RESHAPED[params.filter];
      const records = reshape ? challenges.map(reshape) : challenges;
      return toListPayload(records, totalNumberOfChallenges, params.filter, isReplace);
    },
  });

/** Several first pages at once; each reports its own failure. */
export const getExploreChallenges =
  (listTypes: ChallengeListType[], maxCount: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const load = async () => {
      const data = await Promise.all(
        listTypes.map((filter) =>
          dispatch(getChallengesList({ filter, maxCount, start: 0 }, true)),
        ),
      );
      if (!data.every(hasSucceeded)) throw { message: '' };
      return { data };
    };
    await dispatch(request(types.GET_EXPLORE_CHALLENGES, load));
  };

export const getInvitations = (): AppThunk => (dispatch) => {
  void dispatch(
    request(types.GET_INVITES, service.getInvitations, {
      toPayload: ({ challenges, totalNumberOfChallenges }) => ({
        items: challenges,
        count: totalNumberOfChallenges,
      }),
    }),
  );
};

export const getLeaderboards = (params?: Query) =>
  request(types.GET_LEADERBOARDS, () => service.getLeaderboards(params), {
    latest: types.GET_LEADERBOARDS.NAME,
  });

export const getChallengeRecommendations = () =>
  request(types.GET_CHALLENGE_RECOMMENDATIONS, service.getChallengeRecommendations, {
    toPayload: (recommendations) => ({ recommendations }),
  });

export const getRecommendedGoals = () =>
  request(types.GET_RECOMMENDED_GOALS, () => service.getRecommendedGoals({ starter: 0 }), {
    toPayload: (recommendedGoals) => ({ recommendedGoals }),
  });

export const getStarterGoals = () =>
  request(types.GET_STARTER_GOALS, () => service.getStarterGoals({ starter: 1 }), {
    toPayload: (starterGoals) => ({ starterGoals }),
  });
