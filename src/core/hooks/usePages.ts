import { useEffect, useRef, useState } from 'react';

import { keepEqual } from '../keepEqual';

import { useEffectEvent } from './useEffectEvent';

type Status = 'loading' | 'ready' | 'failed';

/** The pages of one question. */
interface Run<Row> {
  status: Status;
  /** How many records the platform has sent, and the last of them. */
  sent: number;
  last?: Row;
  failedAt: number;
}

interface Options {
  /** How many rows the member sees: fewer than the platform has sent where some are hidden. */
  shown: number;
  /** The list starts anew when it changes: the search, the filter, the tab. */
  question?: unknown;
  /** How many there are, where the platform tells; else an empty page ends the list. */
  total?: number;
  /** How many the list holds, where others change it too: the next page begins behind these. */
  held?: number;
}

/**
 * Milliseconds in which a list settles after a failure. It tells of its end also when a notice there changes
 * its height, and would ask a failing platform without end.
 */
const SETTLING = 1000;

/**
 * Loads a list page by page, from the moment it is shown. `load` asks for the records behind the first
 * `start` ones, or behind the `last` one, and answers those that the platform sent; nothing after a failure.
 * A page that shows nothing new to a member who is at the end leads to the next one.
 */
export function usePages<Row>(
  load: (start: number, last?: Row) => Promise<readonly Row[] | undefined>,
  { shown, question, total = Infinity, held }: Options,
) {
  const run = useRef<Run<Row>>(undefined);
  /** The list tells of its end once for the rows that it shows: for so many it has. */
  const end = useRef<number>(undefined);
  const [state, setState] = useState({ status: 'loading' as Status, isFirst: true });
  /** The question that the newest answer belongs to. */
  const [answered, setAnswered] = useState<string>();
  const key = JSON.stringify(question);
  /** Where the newest page began: one that has added nothing ends the asking. */
  const [asked, setAsked] = useState<number>();

  const getStart = ({ last, sent }: Run<Row>) => (last === undefined ? 0 : (held ?? sent));
  const ask = async (own: Run<Row>) => {
    const start = getStart(own);
    const show = (status: Status) => {
      own.status = status;
      setState({ status, isFirst: start === 0 });
    };
    setAsked(start);
    show('loading');
    const rows = await load(start, own.last).catch(() => undefined);
    // A new first page has been asked for, or the screen is gone.
    if (run.current !== own) return;
    if (!rows) own.failedAt = Date.now();
    const last = rows?.at(-1);
    // Some answer the same page again behind the last one.
    if (rows && last !== undefined && keepEqual(own.last, last) !== own.last) {
      own.sent += rows.length;
      own.last = last;
    }
    show(rows ? 'ready' : 'failed');
    if (rows) setAnswered(key);
  };
  const reload = () => {
    run.current = { status: 'loading', sent: 0, failedAt: 0 };
    return ask(run.current);
  };

  useEffect(() => {
    // A list that others have cut may need the same page again.
    setAsked(undefined);
  }, [held]);
  const begin = useEffectEvent(() => void reload());
  useEffect(() => {
    begin();
    return () => {
      run.current = undefined;
    };
  }, [key]);

  const { status, isFirst } = state;
  const isUnanswered = status === 'failed' && isFirst;
  const loadMore = () => {
    end.current = shown;
    const own = run.current;
    if (!own || own.status === 'loading') return;
    const start = getStart(own);
    const isWanted =
      own.status === 'failed'
        ? Date.now() - own.failedAt > SETTLING
        : start < total && start !== asked;
    if (isWanted) void ask(own);
  };
  const goOn = useEffectEvent(() => {
    // A list without rows has nothing to tell of.
    if (!shown || end.current === shown) loadMore();
    else end.current = undefined;
  });
  useEffect(() => {
    if (state.status === 'ready') goOn();
  }, [state]);

  return {
    /** The first page is on its way. */
    isLoading: status === 'loading' && isFirst,
    isLoadingMore: status === 'loading' && !isFirst,
    hasFailed: status === 'failed',
    /** Whatever the list holds is from an earlier time. */
    isUnanswered,
    /** … and even answers another question, as after a search that has failed. */
    isMistaken: isUnanswered && answered !== undefined && answered !== key,
    /** Nothing more comes behind the rows that the list holds. */
    isWhole: held !== undefined && (held >= total || (status === 'ready' && held === asked)),
    /** For the list's end: asks once for the next page, if there is one, and anew for one that has failed. */
    loadMore,
    /** Asks at once for the page that has failed. */
    retry() {
      const own = run.current;
      if (own?.status === 'failed') void ask(own);
    },
    /** A new first page, as after a pull. */
    reload,
    /** A new first page has come by itself, and the list goes on behind it. */
    restart(rows: readonly Row[]) {
      if (!run.current) return;
      run.current = { status: 'ready', sent: rows.length, last: rows.at(-1), failedAt: 0 };
      setAsked(0);
      setAnswered(key);
      setState({ status: 'ready', isFirst: true });
    },
  };
}
