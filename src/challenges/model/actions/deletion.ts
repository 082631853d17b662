import { request } from '@/core/request';
import {
  getRequestId,
  isGone,
  validateError,
  type RequestError,
  type ToastType,
} from '@/core/requests';
import type { AppState, AppThunk } from '@/core/state';
import { t } from '@/i18n';

import * as types from '../actionTypes';
import * as service from '../service';
import type { ActivityLogEntry, Id } from '../types';

import { refreshAfterDeletion } from './refresh';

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

/** What the platform doesn't know is deleted, as after an answer that was lost. */
export const orGone = (deletion: Promise<{ data: unknown }>) =>
  deletion.catch((error: RequestError) => {
    if (!isGone(error)) throw error;
    return { data: null };
  });

const removeLog = (id: Id, withToast: boolean) =>
  request(types.DELETE_ACTIVITY_LOG, () => orGone(service.deleteActivityLog(id)), {
    toPayload: () => ({ id }),
    toast: withToast ? toastOf('single', 'success') : undefined,
    errorToast: withToast ? toastOf('single', 'danger') : undefined,
    isThrowing: true,
  });

/** Deletes one log. A failure is reported and then handed on. */
export const deleteActivityLog =
  (activityLogId: Id, withToast = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { items } = getState().challenges;
    const log = findLog(getState(), activityLogId);
    await dispatch(removeLog(activityLogId, withToast));
    dispatch(refreshAfterDeletion(log ? [log] : [], items));
  };

/** How many deletions run under each key: its busy flag goes off with the last of them. */
const running = new Map<string, number>();

/**
 * Deletes several logs at once under the key of the screen that asks. Where something else decides first
 * which logs go, a promise of their ids keeps the key busy meanwhile.
 */
export const deleteActivityLogs =
  (requestKey: Id, logIds: Id[] | Promise<Id[]>, withToast = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const requestId = getRequestId(types.DELETE_ACTIVITY_LOGS.NAME, requestKey);
    const start = () => {
      dispatch({ type: types.DELETE_ACTIVITY_LOGS.REQUEST, payload: { requestId } });
    };
    start();
    running.set(requestId, (running.get(requestId) ?? 0) + 1);

    const activityLogIds = await logIds;
    const { items } = getState().challenges;
    const isPlural = activityLogIds.length > 1;
    const toast = (type: ToastType) => (withToast && isPlural ? toastOf('plural', type) : null);
    const deleted: ActivityLogEntry[] = [];
    const deletions = activityLogIds.map(async (id) => {
      const log = findLog(getState(), id);
      await dispatch(removeLog(id, withToast && !isPlural));
      if (log) deleted.push(log);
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
    const others = running.get(requestId)! - 1;
    running.set(requestId, others);
    if (others) start();

    // The others go on after the first failure.
    await Promise.all(deletions.map((deletion) => deletion.catch(() => {})));
    if (deleted.length) dispatch(refreshAfterDeletion(deleted, items, requestKey));
  };
