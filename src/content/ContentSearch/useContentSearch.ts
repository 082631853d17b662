import { useEffect, useRef, useState } from 'react';

import { SEARCH_INPUT_DELAY } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useLatest } from '@/core/hooks/useLatest';
import { useAppDispatch } from '@/core/state';
import { useTimers } from '@/core/utils/timers';

import { clearContent, getContent } from '../actions';
import { CATEGORIES, TYPES } from '../constants';
import { getTypeParams } from '../services';
import type { Id, ListType } from '../types';

type Stage =
  /** No text, or one that has its results. */
  | 'ready'
  /** The first results are on their way. */
  | 'waiting'
  /** Those of an earlier text stand until the newer ones come. */
  | 'refreshing'
  | 'failed';

/**
 * A search of the library within a category. The results stand in the slice's list of results, below
 * `type`; only those of the latest text get there.
 */
export function useContentSearch(category: Id, type: ListType = TYPES.ALL) {
  const dispatch = useAppDispatch();
  const timers = useTimers();
  const timer = useRef(0);
  const [search, setSearch] = useState('');
  const [stage, setStage] = useState<Stage>('ready');
  /** The text whose answer counts. */
  const newest = useRef('');
  const clearResults = () => dispatch(clearContent(CATEGORIES.SEARCH, type));

  const doSearch = async (text: string) => {
    const params = getTypeParams(type, category, text);
    const answer = await dispatch(
      getContent(CATEGORIES.SEARCH, params, true, type, undefined, true),
    );
    if (newest.current === text) setStage(answer || !text ? 'ready' : 'failed');
  };
  const latest = useLatest(doSearch);

  const onSearch = (text: string) => {
    newest.current = text;
    setSearch(text);
    if (!text) setStage('ready');
    else if (!search) setStage('waiting');
    else setStage((now) => (now === 'waiting' || now === 'failed' ? 'waiting' : 'refreshing'));
    timers.clearTimeout(timer.current);
    timer.current = timers.setTimeout(() => void latest.current(text), SEARCH_INPUT_DELAY);
  };

  // The results are long, and nobody else shows them.
  const clearAtEnd = useEffectEvent(clearResults);
  useEffect(() => () => void clearAtEnd(), []);

  return {
    search,
    /** The kind of list in which the results stand. */
    type,
    stage,
    onSearch,
    clearSearch() {
      if (!search) return;
      onSearch('');
      clearResults();
    },
    retry() {
      setStage('waiting');
      void doSearch(search);
    },
  };
}

export type Search = ReturnType<typeof useContentSearch>;
