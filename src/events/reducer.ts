import { createReducer } from '@/core/reducerTable';

import * as types from './actionTypes';
import type { Event, EventsState } from './types';

export const initialState: EventsState = { items: {}, ids: [] };

export const reducer = createReducer(initialState, {
  [types.JOIN_EVENT.SUCCESS]: (state, { data }: { data: Event }) => ({
    ...state,
    items: {
      ...state.items,
      [data.eventId]: { ...state.items[data.eventId], ...data, isMember: 1 as const },
    },
  }),
  [types.EDIT_EVENT.SUCCESS]: (state, { data }: { data: { eventId: string | number } }) => ({
    ...state,
    items: { ...state.items, [data.eventId]: { ...state.items[data.eventId], ...data } },
  }),
});
