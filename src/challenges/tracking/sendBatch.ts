import { TOAST_TYPES } from '@/core/constants';
import { selectors as core } from '@/core';
import { addToast } from '@/core/requests';
import type { AppThunk } from '@/core/state';
import {
  actions,
  selectors,
  services,
  type ActivityToTrack,
  type Id,
  type TrackingBatch,
} from '@/challenges/model';
import { t } from '@/i18n';

import type { TrackWithUuid } from './useTrackingUuid';

export interface SendOptions {
  customizePost?: boolean;
  fromChallengeStart?: boolean;
  light?: boolean;
}

export const EMPTY_BATCH: TrackingBatch = {
  pendingActivities: [],
  changedActivities: [],
  deletedActivities: [],
};

export const isEmptyBatch = (batch: TrackingBatch): boolean =>
  Object.values(batch).every((entries: unknown[]) => !entries.length);

/**
 * Sends the changes of a tracking screen and answers what of them is left: the entries that the platform did
 * not store, and the logs that are still there. Sending that again repeats nothing.
 */
export const sendBatch =
  (
    requestKey: Id,
    batch: TrackingBatch,
    options: SendOptions,
    withUuid: TrackWithUuid,
  ): AppThunk<Promise<TrackingBatch>> =>
  async (dispatch, getState) => {
    const { pendingActivities, changedActivities, deletedActivities } = batch;
    const deletions: Promise<void>[] = [];
    let isStored = !pendingActivities.length;
    await services.activitiesHelper.submitActivities(
      requestKey,
      pendingActivities,
      changedActivities,
      deletedActivities,
      core.getOnlyMeFilter(getState())?.filterId,
      options.customizePost,
      options.fromChallengeStart,
      (...request) => deletions.push(dispatch(actions.deleteActivityLogs(...request))),
      async (...request) => {
        isStored = await withUuid(pendingActivities, (uuid) =>
          dispatch(actions.trackActivity(...request, options.light, true, uuid)),
        );
        return isStored;
      },
    );
    await Promise.all(deletions);
    // The member has been told, and the next screen would take a stored error for its own.
    dispatch(actions.clearTrackError(requestKey));

    const isLeft = ({ activityLogId = 0 }: ActivityToTrack) =>
      Boolean(selectors.getActivityLogById(getState(), activityLogId));
    const removed = deletedActivities.filter(isLeft);
    if (!isStored) return { pendingActivities, changedActivities, deletedActivities: removed };
    // The new versions are stored, so the old ones only wait to be removed. Their removal is a quiet one.
    const replaced = changedActivities.filter(isLeft);
    if (replaced.length) {
      const message = t('activityLogRemoved.plural.danger');
      dispatch(addToast(TOAST_TYPES.DANGER, 'deleteActivityLogs', message));
    }
    return { ...EMPTY_BATCH, deletedActivities: [...removed, ...replaced] };
  };
