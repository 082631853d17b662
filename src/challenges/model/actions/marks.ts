/*
 * Builds actions that set small display marks in the state, and keeps one of them, whether a
 * member has tracked, in the phone's storage as well. Setting that mark writes both places;
 * reading it back dispatches only when storage holds a truthy value.
 */
import type { AppThunk, PlainAction } from '@/core/state';
import { Storage } from '@/core/storage';

import * as types from '../actionTypes';
import type { Id } from '../types';

export const dismissCarouselInstructions = (): PlainAction => ({
  type: types.DISMISS_CAROUSEL_INSTRUCTIONS,
});

export const showFirstActivityTrackModal = (): PlainAction => ({
  type: types.SHOW_FIRST_ACTIVITY_TRACK_MODAL,
});

export const hideActivityInformationText = (): PlainAction => ({
  type: types.HIDE_ACTIVITY_INFORMATION_TEXT,
});

export const hideChallengeNotification = (challengeId: Id): PlainAction => ({
  type: types.UPDATE_CHALLENGE_SUCCESS,
  payload: { data: { challengeId, isNotificationShown: false }, isReplace: false },
});

/**
 * The user id keeps members on one phone apart: id 7 gives `7_hasTracked`.
 */
const trackedKey = (userId: Id) => `${userId}_hasTracked`;

export const setFirstChallengeTrackedStatusSuccess = (value: unknown): PlainAction => ({
  type: types.SET_USER_TRACKED_CHALLENGE_STATUS,
  payload: value,
});

/** The member has tracked for a challenge; this phone remembers it for each member. */
export const setFirstChallengeTrackedStatus =
  (userId: Id): AppThunk =>
  (dispatch) => {
    // Not awaited, and a failed write is swallowed, so the state is marked either way.
    void Storage.setItem(trackedKey(userId), true).catch(() => {});
    dispatch(setFirstChallengeTrackedStatusSuccess(true));
  };

export const getFirstChallengeTrackedStatus =
  (userId: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A failed read counts as no mark and leaves the state untouched.
    const value = await Storage.getItem(trackedKey(userId)).catch(() => null);
    if (value) dispatch(setFirstChallengeTrackedStatusSuccess(value));
  };
