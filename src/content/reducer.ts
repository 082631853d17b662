import { createReducer } from '@/core/reducerTable';

import type { ContentState } from './types';

export const initialState: ContentState = { items: {}, ids: [] };

export const reducer = createReducer(initialState);
