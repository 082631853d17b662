import { persisted } from '@/core/persistence';
import { createReducer } from '@/core/reducerTable';
import type { Normalized } from '@/core/utils/normalize';

import { GET_RESOURCE_LINKS } from './actionTypes';
import { NAME } from './constants';
import type { ResourceLink, ResourcesState } from './types';

export const initialState: ResourcesState = { items: {}, ids: [], numResources: 0 };

type Page = Normalized<ResourceLink> & { count: number; isReplace: boolean };

export const reducer = persisted<ResourcesState>(
  {
    key: NAME,
    read: (state) => state.resources,
    message: 'Failed to serialize resources data',
  },
  createReducer(initialState, {
    [GET_RESOURCE_LINKS.SUCCESS]: (state, { items, ids, count, isReplace }: Page) => ({
      items: isReplace ? items : { ...state.items, ...items },
      ids: isReplace ? ids : [...state.ids, ...ids],
      numResources: count,
    }),
  }),
);
