import { useState } from 'react';

import { useAppDispatch } from '@/core/state';

import { getContent } from './actions';
import { TYPES } from './constants';
import type { Id, ListParams, ListType } from './types';

export type LoadStage = 'loading' | 'ready' | 'failed';

/** A list that has not been asked for yet will be at once. */
export const isOnItsWay = (stage?: LoadStage): boolean => !stage || stage === 'loading';

const keyOf = (category: Id, type: ListType = TYPES.ALL) => `${category}/${type}`;

/** The first pages of lists, and how far each one is: all lists share one loading flag in the state. */
export function useListLoads() {
  const dispatch = useAppDispatch();
  const [stages, setStages] = useState<Record<string, LoadStage | undefined>>({});
  const setStage = (key: string, stage: LoadStage) =>
    setStages((known) => ({ ...known, [key]: stage }));
  return {
    getStage: (category: Id, type?: ListType) => stages[keyOf(category, type)],
    /** Nothing has been loaded yet. */
    forget: () => setStages({}),
    async load(category: Id, params: ListParams, type?: ListType) {
      const key = keyOf(category, type);
      setStage(key, 'loading');
      const answer = await dispatch(getContent(category, params, true, type));
      setStage(key, answer ? 'ready' : 'failed');
    },
  };
}
