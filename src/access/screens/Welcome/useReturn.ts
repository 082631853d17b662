import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Calls back each time that the member returns to the app. */
export function useReturn(onReturn: () => void): void {
  const latest = useRef(onReturn);
  useEffect(() => {
    latest.current = onReturn;
  });
  useEffect(() => {
    let last = '';
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && /inactive|background/.test(last)) latest.current();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
