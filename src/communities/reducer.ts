import { createReducer } from '@/core/reducerTable';

import type { CommunitiesState } from './types';

export const initialState: CommunitiesState = { items: {}, ids: [] };

export const reducer = createReducer(initialState);
