import { useEffect, useRef } from 'react';

import { useEffectEvent } from './useEffectEvent';

/** Calls back when a request that the screen has seen running ends: its loading flag goes off. */
export function useRequestEnd(isLoading: boolean | undefined, onEnd: () => void): void {
  const wasLoading = useRef(isLoading);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (wasLoading.current && !isLoading) end();
    wasLoading.current = isLoading;
  }, [isLoading]);
}
