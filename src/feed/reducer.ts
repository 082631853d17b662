import { RESET } from '@/app/requests';
import { persisted } from '@/app/persistence';
import type { PlainAction } from '@/app/state';

import { NAME } from './constants';
import type { StreamsState } from './types';

export const initialState: StreamsState = { items: {}, ids: [] };

export function sliceReducer(
  state: StreamsState | undefined = initialState,
  { type }: PlainAction,
): StreamsState {
  switch (type) {
    case RESET:
      return initialState;
    default:
      return state;
  }
}

export const reducer = persisted<StreamsState>(
  {
    key: NAME,
    read: (state) => state.streams,
    message: 'Failed to serialize feeds data',
  },
  sliceReducer,
);
