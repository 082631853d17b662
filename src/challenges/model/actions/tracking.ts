import {
  APP_RATING_DELAY,
  CHALLENGE_REFRESH_DELAY_FAST,
  CHALLENGE_REFRESH_DELAY_SLOW,
} from '@/core/constants';
import { actions as core, selectors as coreSelectors } from '@/core';
import { getRequestId, removeError, validateError, type RequestError } from '@/core/requests';
import type { AppState, AppThunk } from '@/core/state';
import { today } from '@/core/utils/days';
import { getInapropriateErrors } from '@/core/utils/inappropriateContent';
import { formatPointsValue } from '@/core/utils/pointsHelper';
import { t } from '@/i18n';
import { dispatchLater } from '@/core/later';

import * as types from '../actionTypes';
import { getTotalActivityNames, getTotalPointsEarned } from '../rules';
import { getChallengeStartDate } from '../selectors';
import * as service from '../service';
import type { ActivityToTrack, DateText, Id } from '../types';

import { getActivityLogsExtended } from './logs';
import { checkChallengesUpdateStatus, getChallengesAfterTracking, reloadLevels } from './refresh';

/** The home feed, as the feed names its owner and id. */
const HOME_FEED = ['feed', '0'] as const;

const successToast = (state: AppState, activities: ActivityToTrack[]) => ({
  title: t('pts_tracked', {
    num: formatPointsValue(getTotalPointsEarned(activities)),
    customPoints: coreSelectors.getCustomPointsUnit(state),
    activityName: getTotalActivityNames(activities),
  }),
  msg: t('keepUpTheGoodWork'),
});

/** The first day of which logs are loaded again; a single entry needs no range. */
function refreshStart(
  state: AppState,
  trackKey: Id,
  activities: ActivityToTrack[],
  fromChallengeStart: boolean,
): DateText | undefined {
  if (activities.length === 1) return undefined;
  if (fromChallengeStart) return getChallengeStartDate(state, trackKey);
  return activities.map(({ date }) => date).sort()[0] ?? today();
}

const trackError =
  (requestId: string, failure: RequestError): AppThunk =>
  (dispatch) => {
    const kind = getInapropriateErrors(failure);
    // The screens that post a text or a picture with the tracking tell the member what was refused.
    const payload = kind
      ? { error: { ...failure.response?.data, type: kind }, isErrorStore: true }
      : { error: failure };
    dispatch({ type: types.TRACK_ACTIVITY.ERROR, payload: { requestId, toast: {}, ...payload } });
  };

/**
 * Records what the member has entered by hand. The key is the id of the challenge whose screen tracks,
 * or "calendar". Answers whether the platform says that the entries are stored, so that the logs that they
 * replace are deleted only then. Another try of the same has the same uuid: the first may have arrived.
 */
export const trackActivity =
  (
    trackKey: Id,
    activities: ActivityToTrack[],
    shareWithFilterId: Id = '',
    text: unknown = '',
    image: unknown = '',
    fromChallengeStart = true,
    light = false,
    showFeedPost = true,
    uuid?: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState, { feed }) => {
    const requestId = getRequestId(types.TRACK_ACTIVITY.NAME, trackKey);
    dispatch({ type: types.TRACK_ACTIVITY.REQUEST, payload: { requestId } });
    let streamItemId: Id | undefined;
    try {
      const post = [shareWithFilterId, text, image] as const;
      const { data } = await service.trackActivity(activities, ...post, uuid);
      streamItemId = data?.streamItemId;
    } catch (failure) {
      validateError(failure as RequestError, (error) => dispatch(trackError(requestId, error)));
      return false;
    }
    const toast = successToast(getState(), activities);
    dispatch({ type: types.TRACK_ACTIVITY.SUCCESS, payload: { requestId, toast } });
    dispatch(reloadLevels());
    if (streamItemId && showFeedPost) {
      void dispatch(feed.actions.getStreamItem(streamItemId, ...HOME_FEED, true));
    }
    const start = refreshStart(getState(), trackKey, activities, fromChallengeStart);
    // The platform counts in its own time, so everything comes up to date in stages.
    const later = (delay: number, action: Parameters<typeof dispatchLater>[1]) =>
      dispatch(dispatchLater(delay, action));
    later(CHALLENGE_REFRESH_DELAY_FAST, () => getActivityLogsExtended(start, today()));
    later(CHALLENGE_REFRESH_DELAY_FAST, () =>
      getChallengesAfterTracking(activities, light, trackKey),
    );
    later(CHALLENGE_REFRESH_DELAY_SLOW, () =>
      checkChallengesUpdateStatus(activities, 0, light, trackKey),
    );
    later(APP_RATING_DELAY, core.askUserForAppStoreReviewIfPossible);
    return true;
  };

/** Drops the stored errors of a tracking and of the deletions that went with it. */
export const clearTrackError =
  (trackKey: Id, withDeleteError = true): AppThunk =>
  (dispatch) => {
    dispatch(removeError(getRequestId(types.TRACK_ACTIVITY.NAME, trackKey)));
    if (withDeleteError) {
      dispatch(removeError(getRequestId(types.DELETE_ACTIVITY_LOGS.NAME, trackKey)));
    }
  };
