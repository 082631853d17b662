import { useEffect, useLayoutEffect, useRef } from 'react';

type Operations = Record<string, (...inputs: never[]) => unknown>;

/** Hands an element's operations to its owner, once; they always act on the latest drawing. */
export function useHandle<H extends object>(
  onRef: ((handle: H) => void) | undefined,
  handle: H,
): void {
  const latest = useRef(handle as Operations);
  useLayoutEffect(() => {
    latest.current = handle as Operations;
  });
  useEffect(() => {
    const operations = Object.keys(latest.current).map((name) => [
      name,
      (...inputs: never[]) => latest.current[name]!(...inputs),
    ]);
    onRef?.(Object.fromEntries(operations) as H);
    // The owner keeps what it is handed first.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
