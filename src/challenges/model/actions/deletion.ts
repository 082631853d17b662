import { CHALLENGE_REFRESH_DELAY_FAST, CHALLENGE_REFRESH_DELAY_SLOW } from '@/app/constants';
import { request } from '@/app/request';
import { getRequestId, validateError, type ToastType } from '@/app/requests';
import type { AppState, AppThunk } from '@/app/state';
import { t } from '@/i18n';

import * as types from '../actionTypes';
import * as service from '../service';
import type { ActivityLogEntry, Id } from '../types';

import { dispatchLater } from './later';
import { getChallengesAfterTracking, reloadLevels } from './refresh';

type Number = 'single' | 'plural';

const toastOf = (number: Number, type: ToastType) => ({
  actionType: number === 'single' ? 'deleteActivityLog' : 'deleteActivityLogs',
  msg: t(`activityLogRemoved.${number}.${type}`),
});

/** A log may be known from a challenge alone. */
function findLog({ challenges }: AppState, id: Id): ActivityLogEntry | undefined {
  const known = challenges.activities.logs.items[id];
  if (known) return known;
  for (const { userActivityLogs = [] } of Object.values(challenges.items)) {
    const found = userActivityLogs.find(
      ({ activityLogId }) => String(activityLogId) === String(id),
    );
    if (found) return found;
  }
  return undefined;
}

const removeLog = (id: Id, withToast: boolean) =>
  request(types.DELETE_ACTIVITY_LOG, () => service.deleteActivityLog(id), {
    toPayload: () => ({ id }),
    toast: withToast ? toastOf('single', 'success') : undefined,
    errorToast: withToast ? toastOf('single', 'danger') : undefined,
    isThrowing: true,
  });

/**
 * Deleted points are gone from the level and from every challenge that had counted them. A record tells
 * which logs are counted but not which deletions, so what they touch is loaded at both times.
 */
const refreshAfterDeletion =
  (logs: ActivityLogEntry[]): AppThunk =>
  (dispatch) => {
    dispatch(reloadLevels());
    for (const delay of [CHALLENGE_REFRESH_DELAY_FAST, CHALLENGE_REFRESH_DELAY_SLOW]) {
      dispatch(dispatchLater(delay, () => getChallengesAfterTracking(logs)));
    }
  };

/** Deletes one log. A failure is reported and then handed on. */
export const deleteActivityLog =
  (activityLogId: Id, withToast = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const log = findLog(getState(), activityLogId);
    await dispatch(removeLog(activityLogId, withToast));
    dispatch(refreshAfterDeletion(log ? [log] : []));
  };

/** Deletes several logs at once under the key of the screen that asks. */
export const deleteActivityLogs =
  (requestKey: Id, activityLogIds: Id[], withToast = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const requestId = getRequestId(types.DELETE_ACTIVITY_LOGS.NAME, requestKey);
    const isSingle = activityLogIds.length === 1;
    const toast = (type: ToastType) => (withToast && !isSingle ? toastOf('plural', type) : null);
    const logs = activityLogIds.map((id) => findLog(getState(), id));
    const deleted: ActivityLogEntry[] = [];

    dispatch({ type: types.DELETE_ACTIVITY_LOGS.REQUEST, payload: { requestId } });
    const deletions = activityLogIds.map(async (id, index) => {
      await dispatch(removeLog(id, withToast && isSingle));
      if (logs[index]) deleted.push(logs[index]);
    });
    try {
      await Promise.all(deletions);
      const payload = { requestId, toast: toast('success') };
      dispatch({ type: types.DELETE_ACTIVITY_LOGS.SUCCESS, payload });
    } catch (failure) {
      validateError(failure, (error) => {
        const payload = { requestId, error, isErrorStore: true, toast: toast('danger') };
        dispatch({ type: types.DELETE_ACTIVITY_LOGS.ERROR, payload });
      });
    }
    // The others go on after the first failure.
    await Promise.all(deletions.map((deletion) => deletion.catch(() => {})));
    if (deleted.length) dispatch(refreshAfterDeletion(deleted));
  };
