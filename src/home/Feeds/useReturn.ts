import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { tracker } from '@/core/tracker';

/** Tells when the app comes back to the foreground. */
export function useReturn(onReturn: () => void): void {
  const tell = useEffectEvent(onReturn);
  const last = useRef(AppState.currentState);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (nextAppState) => {
      const previous = last.current;
      last.current = nextAppState;
      if (previous === nextAppState) return;
      if (nextAppState === 'active') tell();
      tracker.logEvent('app_state_change', { nextAppState });
    });
    return () => listener.remove();
  }, []);
}
