import { useEffect, useMemo, useRef } from 'react';

import { useLatest } from '@/core/hooks/useLatest';

/** How soon a second tap has to follow the first one. */
const WINDOW = 400;

/**
 * A press handler that tells one tap from two. It outlives redraws, or two taps around one would count as
 * two single ones, and ends with its element. A tap means what was drawn when it came.
 */
export function useTaps(onTap: (isDoubleTap: boolean) => void): () => void {
  const latest = useLatest(onTap);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useMemo(() => {
    const end = (tell: typeof onTap, isDoubleTap: boolean) => {
      clearTimeout(timer.current);
      timer.current = undefined;
      tell(isDoubleTap);
    };
    return () => {
      const { current: tell } = latest;
      if (timer.current) end(tell, true);
      else timer.current = setTimeout(() => end(tell, false), WINDOW);
    };
  }, [latest]);
}
