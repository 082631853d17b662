import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useLatest } from '@/core/hooks/useLatest';

/** Calls back each time that the member returns to the app. */
export function useReturn(onReturn: () => void): void {
  const latest = useLatest(onReturn);
  useEffect(() => {
    let last = '';
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && /inactive|background/.test(last)) latest.current();
      last = next;
    });
    return () => subscription.remove();
  }, [latest]);
}
