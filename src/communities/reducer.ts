import { createReducer } from '@/core/reducerTable';

import * as types from './actionTypes';
import type { CommunitiesState } from './types';

export const initialState: CommunitiesState = { items: {}, ids: [] };

export const reducer = createReducer(initialState, {
  [types.EDIT_COMMUNITY.SUCCESS]: (state, { data }: { data: { id: string | number } }) => ({
    ...state,
    items: { ...state.items, [data.id]: { ...state.items[data.id], ...data } },
  }),
});
