import { selectors as core } from '@/core';
import { tracker } from '@/core/tracker';
import type { AppThunk } from '@/core/state';
import { actions, selectors, type Id } from '@/challenges/model';

type Load = AppThunk<Promise<unknown>>;

/** The loads that run, by what they load and for whom. */
const running = new Map<string, Promise<unknown>>();

/** Carousel, cards and strips ask for the same things at the same time; each is sent once. */
const share =
  (name: string, load: Load): Load =>
  (dispatch, getState) => {
    const key = `${core.getCurrentUserId(getState())} ${name}`;
    const known = running.get(key);
    if (known) return known;
    const own = dispatch(load).finally(() => running.delete(key));
    running.set(key, own);
    return own;
  };

export const loadLeaderboard = (id: Id) =>
  share(`leaderboard ${id}`, actions.getChallengeLeaderboard(id));

export const loadMembership = (id: Id) =>
  share(`membership ${id}`, actions.getChallengeMembership(id));

/** The record with its participants. Nobody asked for it, so a failure stays silent. */
export const refreshQuietly = (id: Id) => share(`record ${id}`, actions.refreshRecord(id));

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
