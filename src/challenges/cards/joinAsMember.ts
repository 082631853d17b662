import { selectors as core } from '@/core';
import { tracker } from '@/core/tracker';
import type { AppThunk } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';

/** Joins as the member. A second press finds the request of the first one, or its success. */
export const joinAsMember =
  (id: Id, eventName?: string, params?: Record<string, unknown>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const challenge = selectors.getChallenge(state, id);
    const userId = core.getCurrentUserId(state);
    if (!challenge || challenge.isMember || userId === null) return;
    if (selectors.isJoiningChallenge(state, id)) return;
    if (eventName) tracker.logEvent(eventName, params);
    await dispatch(actions.joinChallenge(id, userId, false, null, challenge.challengeName));
  };
