import { RESET } from '@/core/requests';
import { persisted } from '@/core/persistence';
import type { PlainAction } from '@/core/state';

import { NAME } from './constants';
import type { ResourcesState } from './types';

export const initialState: ResourcesState = { items: {}, ids: [], numResources: 0 };

export function sliceReducer(
  state: ResourcesState | undefined = initialState,
  { type }: PlainAction,
): ResourcesState {
  switch (type) {
    case RESET:
      return initialState;
    default:
      return state;
  }
}

export const reducer = persisted<ResourcesState>(
  {
    key: NAME,
    read: (state) => state.resources,
    message: 'Failed to serialize resources data',
  },
  sliceReducer,
);
