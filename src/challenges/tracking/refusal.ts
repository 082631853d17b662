import type { AppThunk } from '@/app/state';
import { actions, selectors, type Id } from '@/challenges/model';

/**
 * Whether the platform has refused what a screen sent, which then stays open. The stored error goes after
 * the delay also when the screen does, or the next one would take it for its own.
 */
export const takeRefusal =
  (trackKey: Id, delay = 0): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isRefused = Boolean(selectors.getTrackError(getState(), trackKey));
    if (isRefused) setTimeout(() => dispatch(actions.clearTrackError(trackKey)), delay);
    return isRefused;
  };
