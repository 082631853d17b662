import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { selectors as core } from '@/core';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { usePages } from '@/core/hooks/usePages';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { EVENT_ENTITY_TYPES, MAX_COUNT } from './constants';
import * as selectors from './selectors';
import { onRefresh } from './services';
import type { Event, EventList, Id } from './types';

const NONE: Event[] = [];

/**
 * A list from its first page on, loaded as it is shown. The list "user" is one for all members: it counts as
 * empty while it holds somebody else's events, and loads again when the member comes back to it.
 */
export function useEventList(type: EventList, givenId?: Id, isShown = true) {
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(core.getCurrentUserId);
  const userId = givenId ?? ownId;
  const known = type in selectors.eventListSelector ? type : EVENT_ENTITY_TYPES.ALL_ITEMS;
  const held = useAppSelector((state) => selectors.eventListSelector[known](state));
  const listedUserId = useAppSelector(selectors.getListedUserId);
  const lastCount = useAppSelector((state) => selectors.getNewEventsCount(state, type));
  const isForeign = type === EVENT_ENTITY_TYPES.USER && String(listedUserId) !== String(userId);
  // Only a whole page may be followed by another one.
  const hasMore = lastCount === MAX_COUNT;
  const { isLoading, isLoadingMore, reload, ...pages } = usePages(
    async (start) => (isShown ? dispatch(onRefresh(type, userId, start, start === 0)) : []),
    {
      question: [type, userId, isShown],
      shown: held.length,
      held: held.length,
      total: hasMore ? undefined : 0,
    },
  );

  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    if (isForeign && !isLoading) void reload();
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  return {
    events: isForeign ? NONE : held,
    isLoading: isLoading || isLoadingMore,
    isRefreshing: isLoading,
    hasMore,
    reload,
    ...pages,
  };
}
