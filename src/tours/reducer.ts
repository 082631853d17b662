import { createReducer, keepOnReset } from '@/core/reducerTable';

import type { ToursState } from './types';

export const initialState: ToursState = {};

export const reducer = createReducer(initialState, keepOnReset);
