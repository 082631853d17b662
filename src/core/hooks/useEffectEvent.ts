import { useInsertionEffect, useRef } from 'react';

/**
 * What an effect calls without waiting for it: sees what the last drawing gave, and never starts the effect
 * anew. React's own hook of this name keeps the first drawing's values in components wrapped by `memo` or
 * `forwardRef`, up to 19.2; lint knows this one by its name and holds the same rules.
 */
export function useEffectEvent<Inputs extends unknown[], Result>(
  handler: (...inputs: Inputs) => Result,
): (...inputs: Inputs) => Result {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return (...inputs) => latest.current(...inputs);
}
