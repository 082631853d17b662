import { useEffect, useRef } from 'react';

import { MAX_SLIDES_COUNT } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { getContentTags } from '../actions';
import { CATEGORIES, TYPES } from '../constants';
import { getRefreshTime } from '../selectors';
import { getRequestParams } from '../services';
import type { Id, ListType } from '../types';
import { useListLoads } from '../useListLoads';

const { ALL, BOOKMARKS, MORE } = CATEGORIES;

/** The lists that an open library loads: once for each category, and again when a load has failed. */
export function useLibrary(activeCategory: Id, isFern: boolean) {
  const dispatch = useAppDispatch();
  const { load, getStage, forget } = useListLoads();

  const ask = (category: Id, type?: ListType, size?: number) =>
    void load(category, getRequestParams(type, category, 0, size, '', !isFern), type);

  const isLoaded = (category: Id) =>
    [TYPES.ALL, TYPES.VIDEO].every((type) => {
      const stage = getStage(category, type);
      return stage === 'loading' || stage === 'ready';
    });

  const loadSaved = () => ask(BOOKMARKS);

  const loadFirstPages = (category: Id) => {
    ask(category);
    ask(category, TYPES.VIDEO, MAX_SLIDES_COUNT);
    ask(category, TYPES.PROMOTED, MAX_SLIDES_COUNT);
    if (isFern) ask(category, TYPES.RECOMMENDED, MAX_SLIDES_COUNT);
  };
  const loadExternal = (category: Id) => void load(category, { clientExternalOnly: 1 }, TYPES.MORE);

  const getCategoryContent = (category: Id) => {
    if (category !== MORE && !isLoaded(category)) loadFirstPages(category);
    loadExternal(category);
  };

  const loadAll = () => {
    forget();
    loadSaved();
    for (const category of new Set([ALL, activeCategory])) {
      if (category !== BOOKMARKS && category !== MORE) loadFirstPages(category);
      if (category !== BOOKMARKS) loadExternal(category);
    }
  };

  // A change of language empties the library, and nobody else loads what this screen shows.
  const isEmptied = useAppSelector(getRefreshTime) === 0;
  const isOpen = useRef(false);
  const reload = useEffectEvent(() => {
    loadAll();
    void dispatch(getContentTags());
  });
  useEffect(() => {
    if (isOpen.current && !isEmptied) return;
    isOpen.current = true;
    reload();
  }, [isEmptied]);

  return { getStage, loadSaved, getCategoryContent };
}
