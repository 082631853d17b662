import { persisted } from '@/core/persistence';
import { createReducer } from '@/core/reducerTable';

import { NAME } from './constants';
import type { ResourcesState } from './types';

export const initialState: ResourcesState = { items: {}, ids: [], numResources: 0 };

export const reducer = persisted<ResourcesState>(
  {
    key: NAME,
    read: (state) => state.resources,
    message: 'Failed to serialize resources data',
  },
  createReducer(initialState),
);
