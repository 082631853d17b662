import { useEffect, useRef, useState } from 'react';

import { keepEqual } from '../keepEqual';

import { useLatest } from './useLatest';

type Status = 'loading' | 'ready' | 'failed' | 'complete';

/** The pages of one question: how many records the platform has sent, and the last of them. */
interface Run<Row> {
  sent: number;
  last?: Row;
  status: Status;
}

interface Options {
  /** The list starts anew when it changes: the search, the filter, the tab. */
  question?: unknown;
  /** How many there are, where the platform tells; else an empty page ends the list. */
  total?: number;
}

/**
 * Loads a list page by page, from the moment it is shown. `load` asks for the records behind the first
 * `start` ones, or behind the `last` one, and answers those that the platform sent; nothing after a failure.
 */
export function usePages<Row>(
  load: (start: number, last?: Row) => Promise<readonly Row[] | undefined>,
  { question, total = Infinity }: Options = {},
) {
  const latest = useLatest(load);
  const run = useRef<Run<Row>>(undefined);
  const [shown, setShown] = useState({ status: 'loading' as Status, isFirst: true });

  const ask = async (own: Run<Row>) => {
    const show = (status: Status) => {
      own.status = status;
      setShown({ status, isFirst: own.sent === 0 });
    };
    show('loading');
    const rows = await latest.current(own.sent, own.last).catch(() => undefined);
    // A new first page has been asked for, or the screen is gone.
    if (run.current !== own) return;
    if (!rows) {
      show('failed');
      return;
    }
    const last = rows.at(-1);
    // Some answer the same page again behind the last one.
    const isOver = !last || keepEqual(own.last, last) === own.last;
    own.sent += rows.length;
    own.last = last;
    show(isOver ? 'complete' : 'ready');
  };
  const reload = () => {
    run.current = { sent: 0, status: 'loading' };
    return ask(run.current);
  };
  const key = JSON.stringify(question);
  useEffect(() => {
    void reload();
    return () => {
      run.current = undefined;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another question alone starts anew
  }, [key]);

  const { status, isFirst } = shown;
  return {
    /** The first page is on its way. */
    isLoading: status === 'loading' && isFirst,
    isLoadingMore: status === 'loading' && !isFirst,
    hasFailed: status === 'failed',
    /** For the list's end: asks once for the next page, if there is one. */
    loadMore() {
      const own = run.current;
      if (own?.status === 'ready' && own.sent < total) void ask(own);
    },
    /** Asks again for the page that has failed. */
    retry() {
      const own = run.current;
      if (own?.status === 'failed') void ask(own);
    },
    /** A new first page, as after a pull. */
    reload,
  };
}
