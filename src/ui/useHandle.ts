import { useEffect } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';

type Operations = Record<string, (...inputs: never[]) => unknown>;

/** Hands an element's operations to its owner, once; they always act on the latest drawing. */
export function useHandle<H extends object>(
  onRef: ((handle: H) => void) | undefined,
  handle: H,
): void {
  const run = useEffectEvent((name: string, inputs: never[]) =>
    (handle as Operations)[name]!(...inputs),
  );
  const tellOwner = useEffectEvent(() => {
    const operations = Object.keys(handle).map((name) => [
      name,
      (...inputs: never[]) => run(name, inputs),
    ]);
    onRef?.(Object.fromEntries(operations) as H);
  });
  // The owner keeps what it is handed first.
  useEffect(() => void tellOwner(), []);
}
