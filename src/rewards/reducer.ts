import { change, createReducer } from '@/core/reducerTable';

import { GET_ACHIEVEMENTS, GET_LEVELS, GET_REWARDS } from './actionTypes';
import type { RewardsState } from './types';

export const initialState: RewardsState = { summary: null, achievements: [], levels: {} };

type Answer<K extends keyof RewardsState> = { data: RewardsState[K] };

export const reducer = createReducer(initialState, {
  [GET_REWARDS.SUCCESS]: (state, { data: summary }: Answer<'summary'>) =>
    change(state, { summary }),
  [GET_ACHIEVEMENTS.SUCCESS]: (state, { data: achievements }: Answer<'achievements'>) =>
    change(state, { achievements }),
  [GET_LEVELS.SUCCESS]: (state, { data: levels }: Answer<'levels'>) => change(state, { levels }),
});
