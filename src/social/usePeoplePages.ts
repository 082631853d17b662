import { useEffect, useRef } from 'react';

import { useLatest } from '@/core/hooks/useLatest';

/**
 * Loads the people of a post page by page: the first one when the screen opens, further ones from the number
 * that the platform has sent. A page that brings nobody is the last one.
 */
export function usePeoplePages(
  load: (offset: number) => Promise<readonly unknown[] | undefined>,
  { held, total = 0, isLoading }: { held: number; total?: number; isLoading: boolean },
): () => void {
  const latest = useLatest(load);
  const isOver = useRef(false);
  const ask = async (offset: number) => {
    const page = await latest.current(offset);
    if (page && !page.length) isOver.current = true;
  };
  useEffect(() => {
    void ask(0);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening
  }, []);
  return () => {
    if (!isLoading && !isOver.current && held < total) void ask(held);
  };
}
