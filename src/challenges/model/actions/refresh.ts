import { CHALLENGE_REFRESH_DELAY_FAST, CHALLENGE_REFRESH_DELAY_SLOW } from '@/core/constants';
import { validateError } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import { dispatchLater } from '@/core/later';

import * as types from '../actionTypes';
import { isChallengeUpdating, isDeletionUpdating } from '../rules';
import { getActiveChallengesForDate } from '../selectors';
import type { Challenge, DateText, Id } from '../types';

import { getChallenge } from './details';
import { getActivityLogs } from './logs';

/** What was tracked or deleted, as far as it decides which challenges count it. */
export interface CountedEntry {
  activityUnitId: Id;
  date: DateText;
}

/** Six checks in all, counted from 0. */
const LAST_CHECK = 5;

/** Points come and go with what is tracked and deleted, and levels with them. */
export const reloadLevels =
  (): AppThunk =>
  (dispatch, _getState, { rewards }) =>
    void dispatch(rewards.actions.getUserLevels('week'));

/** Reloads the logs and every challenge that the entries count for. */
export const getChallengesAfterTracking =
  (activities: CountedEntry[], light = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.UPDATE_AFTER_TRACKING.REQUEST });
    try {
      await Promise.all([
        dispatch(getActivityLogs()),
        ...getActiveChallengesForDate(getState(), activities).map((id) =>
          dispatch(getChallenge(id, false, light, true)),
        ),
      ]);
      dispatch({ type: types.UPDATE_AFTER_TRACKING.SUCCESS });
    } catch (failure) {
      validateError(failure, (error) =>
        dispatch({ type: types.UPDATE_AFTER_TRACKING.ERROR, payload: { error } }),
      );
    }
  };

/** Asks again for the challenges that the platform has still to bring up to date. */
const checkUntilCounted =
  (
    isUpdating: (challenge: Challenge) => boolean,
    activities: CountedEntry[],
    attempt: number,
    light: boolean,
  ): AppThunk =>
  (dispatch, getState) => {
    const { items } = getState().challenges;
    const updating = getActiveChallengesForDate(getState(), activities).filter((id) =>
      isUpdating(items[id]!),
    );
    updating.forEach((id) => void dispatch(getChallenge(id, false, light, true)));
    if (!updating.length || attempt >= LAST_CHECK) return;
    dispatch(
      dispatchLater(CHALLENGE_REFRESH_DELAY_SLOW, () =>
        checkUntilCounted(isUpdating, activities, attempt + 1, light),
      ),
    );
  };

/** Waits until the newest logs are counted. */
export const checkChallengesUpdateStatus = (
  activities: CountedEntry[],
  attempt = 0,
  light = false,
): AppThunk => checkUntilCounted(isChallengeUpdating, activities, attempt, light);

/** Waits until deleted logs count no more; `before` holds the records as they were with them. */
const checkDeletion = (logs: CountedEntry[], before: Record<string, Challenge>): AppThunk =>
  checkUntilCounted((one) => isDeletionUpdating(before[one.challengeId], one), logs, 0, false);

/** Deleted points are gone from the level and from every challenge that had counted them. */
export const refreshAfterDeletion =
  (logs: CountedEntry[], before: Record<string, Challenge>): AppThunk =>
  (dispatch) => {
    dispatch(reloadLevels());
    dispatch(dispatchLater(CHALLENGE_REFRESH_DELAY_FAST, () => getChallengesAfterTracking(logs)));
    dispatch(dispatchLater(CHALLENGE_REFRESH_DELAY_SLOW, () => checkDeletion(logs, before)));
  };
