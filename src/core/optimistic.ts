import { hasSucceeded } from './request';
import { global } from './sessionRecord';
import type { AppThunk, PlainAction } from './state';

/** What the platform has agreed to last, and the newest change, of each key with a change under way. */
const changes = new Map<string, { agreed: PlainAction; newest: PlainAction }>();

/**
 * Shows a change at once and goes back when the platform refuses it. `key` names what is changed: of
 * several quick changes only the newest one's end is shown, so that a switch doesn't jump.
 */
export const optimistic =
  (
    key: string,
    change: PlainAction,
    undo: PlainAction,
    request: () => AppThunk<Promise<unknown>>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { token } = global;
    const own = { ...change };
    const entry = changes.get(key) ?? { agreed: undo, newest: own };
    entry.newest = own;
    changes.set(key, entry);
    dispatch(change);
    let isAgreed = false;
    try {
      isAgreed = hasSucceeded(await dispatch(request()));
    } finally {
      if (isAgreed) entry.agreed = change;
      if (entry.newest === own) {
        changes.delete(key);
        if (!isAgreed && global.token === token) dispatch(entry.agreed);
      }
    }
    return isAgreed;
  };
