import { RESET } from '@/app/requests';
import type { PlainAction } from '@/app/state';

import { GET_REWARDS } from './actionTypes';
import type { RewardsState } from './types';

export const initialState: RewardsState = { summary: null };

export function reducer(
  state: RewardsState | undefined = initialState,
  { type, payload }: PlainAction,
): RewardsState {
  switch (type) {
    case GET_REWARDS.SUCCESS:
      return { ...state, summary: (payload as { data: RewardsState['summary'] }).data };
    case RESET:
      return initialState;
    default:
      return state;
  }
}
