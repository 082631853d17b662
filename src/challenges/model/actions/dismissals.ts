import { request } from '@/core/request';
import { getRequestId } from '@/core/requests';
import type { AppThunk } from '@/core/state';

import * as types from '../actionTypes';
import * as service from '../service';
import type { Challenge, Id } from '../types';

import { getFeaturedChallenges, getPersonalGoalsAndChallengesCompleted } from './lists';

/** Takes an ended challenge off the carousel. A failure is reported and then handed on. */
export const setSingleGoalOrChallengeDismissed = (challengeId: Id) =>
  request(types.DISMISS_SINGLE_CHALLENGE, () => service.setSingleChallengeDismissed(challengeId), {
    requestId: getRequestId(types.DISMISS_SINGLE_CHALLENGE.NAME, challengeId),
    toPayload: (challenge) => ({ challenge }),
    errorToast: {},
    isThrowing: true,
  });

export const setMultiGoalOrChallengeDismissed =
  (challengeIds: Id[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const dismiss = async () => ({
      data: await Promise.all(
        challengeIds.map((id) => dispatch(setSingleGoalOrChallengeDismissed(id))),
      ),
    });
    const answers = await dispatch(request(types.DISMISS_MULTIPLE_CHALLENGE, dismiss));
    if (answers) void dispatch(getPersonalGoalsAndChallengesCompleted({ isSolo: 1 }));
  };

/** Hides a featured challenge. A failure is reported and then handed on. */
export const setFeaturedChallengeDismissed =
  (challengeId: Id): AppThunk<Promise<Challenge | undefined>> =>
  async (dispatch) => {
    const challenge = await dispatch(
      request(
        types.DISMISS_FEATURED_CHALLENGE,
        () => service.setFeaturedChallengeDismissed(challengeId),
        {
          requestId: getRequestId(types.DISMISS_FEATURED_CHALLENGE.NAME, challengeId),
          toPayload: (data) => ({ challenge: data }),
          errorToast: {},
          isThrowing: true,
        },
      ),
    );
    if (challenge) void dispatch(getFeaturedChallenges());
    return challenge;
  };
