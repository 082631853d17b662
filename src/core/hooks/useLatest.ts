import { useEffect, useRef, type RefObject } from 'react';

/** What the last drawing gave, for timers, listeners and answers that an earlier one has set up. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
