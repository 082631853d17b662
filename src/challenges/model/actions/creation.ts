import { actions as core } from '@/core';
import { request } from '@/core/request';
import {
  getRequestId,
  removeError,
  TOAST_TYPES,
  validateError,
  type ToastRequest,
} from '@/core/requests';
import type { AppThunk, PlainAction } from '@/core/state';
import { normalizeArray } from '@/core/utils/normalize';
import { t } from '@/i18n';

import * as types from '../actionTypes';
import { DISPLAY_TYPES } from '../constants';
import { getKindInSentence } from '../rules';
import * as service from '../service';
import type { CreateChallengeStep, Id, NewChallenge } from '../types';

import { orGone } from './deletion';

const CREATING_GOAL = 'creatingCustomGoal';

/** Creates what the wizard has built, or a finished goal anew. */
export function createCustomChallenge(
  body: NewChallenge,
  toastActionType = CREATING_GOAL,
  isRestart = false,
) {
  const challengeType = getKindInSentence(body.challengeType || body.type || '');
  const msg = isRestart
    ? t('restartingCustomGoalToast.success.message')
    : t('createChallenge.toast.success', { challengeType });
  const isOwnText = toastActionType === CREATING_GOAL;
  return request(types.CREATE_CHALLENGE, () => service.createChallenge(body), {
    toPayload: (challenge) => ({ challenge }),
    toast: isOwnText ? { msg, title: body.name } : { actionType: toastActionType },
    errorToast: { actionType: toastActionType },
    isErrorStore: true,
  });
}

export const clearCreateChallengeError = (): PlainAction =>
  removeError(types.CREATE_CHALLENGE.NAME);

export const canceledCreatingChallengeToast = (challengeType: string): PlainAction =>
  core.addToast(
    TOAST_TYPES.SUCCESS,
    '',
    t('canceledCreatingChallenge', { challengeType: getKindInSentence(challengeType) }),
    t('generalSuccessTitle'),
  );

/** Sets a recommended goal as one of the member's own. */
export const setGoal =
  (
    goal: { name: string; [field: string]: unknown },
    withToast = true,
    reloadAchievements = false,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { rewards }) => {
    const requestId = getRequestId(types.SET_GOAL.NAME, goal.name);
    const toast: ToastRequest | null = withToast ? { actionType: 'settingGoal' } : null;
    // The page waits for all goals, and each card for its own.
    dispatch({ type: types.SET_GOALS.REQUEST });
    dispatch({ type: types.SET_GOAL.REQUEST, payload: { requestId } });
    try {
      const { data } = await service.createChallenge(goal);
      dispatch({ type: types.SET_GOALS.SUCCESS });
      if (reloadAchievements) void dispatch(rewards.actions.getAchievements());
      const type = DISPLAY_TYPES.UNCOMPLETED_CAROUSEL;
      const payload = { requestId, ...normalizeArray([data], 'challengeId'), type, toast };
      dispatch({ type: types.SET_GOAL.SUCCESS, payload });
      return true;
    } catch (failure) {
      validateError(failure, (error) => {
        dispatch({ type: types.SET_GOALS.ERROR });
        dispatch({ type: types.SET_GOAL.ERROR, payload: { requestId, error, toast } });
      });
      return false;
    }
  };

/** A new picture; nothing else of the record is sent. */
export const updateChallenge = ({ challengeId, picture }: { challengeId: Id; picture?: unknown }) =>
  request(types.UPDATE_CHALLENGE, () => service.updateChallenge({ challengeId, picture }), {
    requestId: getRequestId(types.UPDATE_CHALLENGE.NAME, challengeId),
    toPayload: (challenge) => ({ challenge }),
  });

export const deleteChallenge =
  (challengeId: Id): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const challenge = getState().challenges.items[challengeId];
    const actionType = challenge?.isSolo ? 'deleteGoal' : 'deleteChallenge';
    const title_name = challenge?.challengeName ?? '';
    await dispatch(
      request(types.DELETE_CHALLENGE, () => orGone(service.deleteChallenge(challengeId)), {
        requestId: getRequestId(types.DELETE_CHALLENGE.NAME, challengeId),
        toPayload: () => ({ challengeId }),
        toast: { actionType, title: t(`${actionType}Toast.success.title`, { title_name }) },
        errorToast: { actionType },
      }),
    );
  };

/** Merges a fragment into the challenge being built; without one it starts over. */
export const updateNewChallenge = (payload?: NewChallenge): PlainAction => ({
  type: types.UPDATE_NEW_CHALLENGE,
  payload,
});

export const updateCreateChallengeStep = (
  step?: CreateChallengeStep,
  isReset = false,
  isClear = false,
): PlainAction => ({
  type: types.UPDATE_CREATE_CHALLENGE_STEP,
  payload: { step, isReset, isClear },
});
