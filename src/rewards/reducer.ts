import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import { GET_ACHIEVEMENTS, GET_LEVELS, GET_REWARDS } from './actionTypes';
import type { RewardsState } from './types';

export const initialState: RewardsState = { summary: null, achievements: [], levels: {} };

type Answer<K extends keyof RewardsState> = { data: RewardsState[K] };

export function reducer(
  state: RewardsState | undefined = initialState,
  { type, payload }: PlainAction,
): RewardsState {
  switch (type) {
    case GET_REWARDS.SUCCESS:
      return { ...state, summary: (payload as Answer<'summary'>).data };
    case GET_ACHIEVEMENTS.SUCCESS:
      return { ...state, achievements: (payload as Answer<'achievements'>).data };
    case GET_LEVELS.SUCCESS:
      return { ...state, levels: (payload as Answer<'levels'>).data };
    case RESET:
      return initialState;
    default:
      return state;
  }
}
