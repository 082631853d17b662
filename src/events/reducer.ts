import { createReducer } from '@/core/reducerTable';

import type { EventsState } from './types';

export const initialState: EventsState = { items: {}, ids: [] };

export const reducer = createReducer(initialState);
