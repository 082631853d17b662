import { CHALLENGE_REFRESH_DELAY_FAST, CHALLENGE_REFRESH_DELAY_SLOW } from '@/core/constants';
import { request } from '@/core/request';
import type { AppState, AppThunk } from '@/core/state';
import { dispatchLater } from '@/core/later';

import * as types from '../actionTypes';
import { isChallengeUpdating, isDeletionUpdating } from '../rules';
import { getActiveChallengesForDate, isChallengeInfoUnanswered } from '../selectors';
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

/**
 * The challenges of the carousel that the entries count for, and the one on whose page they were entered: it may
 * be in no carousel, and its figures have to follow all the same.
 */
function getTouched(state: AppState, activities: CountedEntry[], trackKey: Id = ''): number[] {
  const shownId = state.challenges.items[trackKey]?.challengeId;
  const ids = new Set(getActiveChallengesForDate(state, activities));
  return [...(shownId === undefined ? ids : ids.add(shownId))];
}

/** Reloads the logs and every challenge that the entries count for. */
export const getChallengesAfterTracking =
  (activities: CountedEntry[], light = false, trackKey?: Id): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const load = async () => ({
      data: await Promise.all([
        dispatch(getActivityLogs()),
        ...getTouched(getState(), activities, trackKey).map((id) =>
          dispatch(getChallenge(id, false, light, true)),
        ),
      ]),
    });
    await dispatch(request(types.UPDATE_AFTER_TRACKING, load));
  };

/** Asks again for the challenges that the platform has still to bring up to date. */
const checkUntilCounted =
  (
    isUpdating: (challenge: Challenge) => boolean,
    activities: CountedEntry[],
    attempt: number,
    light: boolean,
    trackKey?: Id,
  ): AppThunk =>
  (dispatch, getState) => {
    const { items } = getState().challenges;
    // After a refresh that failed, the record doesn't know of the change yet.
    const updating = getTouched(getState(), activities, trackKey).filter(
      (id) => isChallengeInfoUnanswered(getState(), id) || isUpdating(items[id]!),
    );
    updating.forEach((id) => void dispatch(getChallenge(id, false, light, true)));
    if (!updating.length || attempt >= LAST_CHECK) return;
    dispatch(
      dispatchLater(CHALLENGE_REFRESH_DELAY_SLOW, () =>
        checkUntilCounted(isUpdating, activities, attempt + 1, light, trackKey),
      ),
    );
  };

/** Waits until the newest logs are counted. */
export const checkChallengesUpdateStatus = (
  activities: CountedEntry[],
  attempt = 0,
  light = false,
  trackKey?: Id,
): AppThunk => checkUntilCounted(isChallengeUpdating, activities, attempt, light, trackKey);

/** Deleted points are gone from the level and from every challenge that had counted them. */
export const refreshAfterDeletion =
  (logs: CountedEntry[], before: Record<string, Challenge>, trackKey?: Id): AppThunk =>
  (dispatch) => {
    // `before` holds the records as they were with the logs.
    const isUpdating = (one: Challenge) => isDeletionUpdating(before[one.challengeId], one);
    dispatch(reloadLevels());
    dispatch(
      dispatchLater(CHALLENGE_REFRESH_DELAY_FAST, () =>
        getChallengesAfterTracking(logs, false, trackKey),
      ),
    );
    dispatch(
      dispatchLater(CHALLENGE_REFRESH_DELAY_SLOW, () =>
        checkUntilCounted(isUpdating, logs, 0, false, trackKey),
      ),
    );
  };
