import { useEffect, useRef, type RefObject } from 'react';

/** What the last drawing gave, for handlers, their timers and answers. An effect has `useEffectEvent`. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
