import { dispatchLater } from '@/core/later';
import type { AppThunk } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';

/**
 * Whether a screen stays open after a tracking: the platform has refused the content, or has not answered,
 * and another try repeats nothing. The stored error goes after the delay also when the screen does, or the
 * next one would take it for its own.
 */
export const canTryAgain =
  (trackKey: Id, isStored: boolean | undefined, delay = 0): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (isStored !== false) return isStored === undefined;
    const isRefused = Boolean(selectors.getTrackError(getState(), trackKey));
    if (isRefused) dispatch(dispatchLater(delay, () => actions.clearTrackError(trackKey)));
    return isRefused;
  };
