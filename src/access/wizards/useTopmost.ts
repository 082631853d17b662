import { useCallback, useEffect, useState } from 'react';

type Watched = 'registrationStep' | 'samlStatus';

const watchers = new Map<Watched, object[]>();

/**
 * Several screens that lie upon each other watch the same state, and one event must open one screen.
 * Answers whether this screen is the topmost of those that watch.
 */
export function useTopmost(watched: Watched): () => boolean {
  const [self] = useState(() => ({}));
  useEffect(() => {
    watchers.set(watched, [...(watchers.get(watched) ?? []), self]);
    return () =>
      void watchers.set(
        watched,
        (watchers.get(watched) ?? []).filter((other) => other !== self),
      );
  }, [watched, self]);
  return useCallback(() => watchers.get(watched)?.at(-1) === self, [watched, self]);
}
