import { RESET } from '@/core/requests';
import type { PlainAction } from '@/core/state';

import type { EventsState } from './types';

export const initialState: EventsState = { items: {}, ids: [] };

export function reducer(
  state: EventsState | undefined = initialState,
  { type }: PlainAction,
): EventsState {
  switch (type) {
    case RESET:
      return initialState;
    default:
      return state;
  }
}
