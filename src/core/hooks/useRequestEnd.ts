import { useEffect, useRef } from 'react';

import { useLatest } from './useLatest';

/** Calls back when a request that the screen has seen running ends: its loading flag goes off. */
export function useRequestEnd(isLoading: boolean | undefined, onEnd: () => void): void {
  const wasLoading = useRef(isLoading);
  const latest = useLatest(onEnd);
  useEffect(() => {
    if (wasLoading.current && !isLoading) latest.current();
    wasLoading.current = isLoading;
  }, [isLoading, latest]);
}
