import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';

/** Calls back each time that the member returns to the app. */
export function useReturn(onReturn: () => void): void {
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    let last = '';
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && /inactive|background/.test(last)) tell();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
