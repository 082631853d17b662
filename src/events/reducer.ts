import { RESET } from '@/app/requests';
import type { PlainAction } from '@/app/state';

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
