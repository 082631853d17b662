import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import type { CommunitiesState } from './types';

export const initialState: CommunitiesState = { items: {}, ids: [] };

export function reducer(
  state: CommunitiesState | undefined = initialState,
  { type }: PlainAction,
): CommunitiesState {
  switch (type) {
    case RESET:
      return initialState;
    default:
      return state;
  }
}
