import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import type { AppNavigation } from '../navigationRef';
import { dayOf } from '../utils/days';

import { useEffectEvent } from './useEffectEvent';
import { useReconnect } from './useReconnect';
import { useToday } from './useToday';

/** A page about one thing: whoever taps a push message finds there what it tells of. */
export const PAGE_AGE = 10000;
/** A tab or a list, which costs more to load. */
export const LIST_AGE = 300000;

/**
 * Loads a screen anew when the member comes back to it, from another app, tab or page, and what it shows is
 * older than `age` milliseconds or of another day. The screen has loaded by itself as it opened. `load` has to
 * be silent: what is there stays, and nobody is told of a failure. Where it answers false, the time has not come.
 */
export function useReturn(
  navigation: Pick<AppNavigation, 'addListener' | 'isFocused'>,
  age: number,
  load: () => void | boolean,
): void {
  const loadedAt = useRef(0);
  const today = useToday();
  const look = () => {
    if (AppState.currentState !== 'active' || !navigation.isFocused()) return;
    const now = Date.now();
    if (now - loadedAt.current < age && dayOf(new Date(loadedAt.current)) === dayOf(new Date(now)))
      return;
    const last = loadedAt.current;
    loadedAt.current = now;
    if (load() === false) loadedAt.current = last;
  };
  const lookNow = useEffectEvent(look);
  useEffect(() => {
    loadedAt.current = Date.now();
  }, []);
  useEffect(() => lookNow(), [today]);
  // A phone that wakes up has no connection yet, and what was asked for without one hasn't come.
  useReconnect(() => {
    loadedAt.current = 0;
    look();
  });
  useEffect(() => {
    const phone = AppState.addEventListener('change', () => lookNow());
    const stop = navigation.addListener('focus', () => lookNow());
    return () => {
      phone.remove();
      stop();
    };
  }, [navigation]);
}
