import { createReducer, keepOnReset } from '@/core/reducerTable';

import type { ProfilesState } from './types';

export const initialState: ProfilesState = { userDetails: { items: {} } };

export const reducer = createReducer(initialState, keepOnReset);
