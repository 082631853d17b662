import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { selectors as core } from '@/core';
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
  const isLoading = useAppSelector((state) => selectors.isLoadingEventsByType(state, type));
  const lastCount = useAppSelector((state) => selectors.getNewEventsCount(state, type));
  const isForeign = type === EVENT_ENTITY_TYPES.USER && String(listedUserId) !== String(userId);
  const hasMore = lastCount === MAX_COUNT;

  const reload = () => void dispatch(onRefresh(type, userId));
  const isFocused = useIsFocused();
  const loaded = useRef<string>(undefined);
  useEffect(() => {
    const question = isShown ? `${type}/${userId}` : undefined;
    const isKnown = loaded.current === question && !(isFocused && isForeign);
    loaded.current = question;
    if (question && !isKnown) reload();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another question, or the way back to it
  }, [type, userId, isShown, isFocused]);

  return {
    events: isForeign ? NONE : held,
    isLoading,
    hasMore,
    reload,
    loadMore() {
      if (!isLoading && hasMore) void dispatch(onRefresh(type, userId, held.length, false));
    },
  };
}
