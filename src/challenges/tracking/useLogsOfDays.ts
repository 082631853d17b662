import { useEffect } from 'react';

import { useAppDispatch } from '@/core/state';
import { actions, type DateText } from '@/challenges/model';

const RETRY_DELAY = 5000;

/** Loads the logs of the days that a calendar shows, which carry a dot then, and tries again until they are there. */
export function useLogsOfDays(first: DateText, last: DateText): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let isShown = true;
    let timer: ReturnType<typeof setTimeout>;
    const load = async () => {
      const logs = await dispatch(actions.getActivityLogsExtended(first, last));
      if (!logs && isShown) timer = setTimeout(load, RETRY_DELAY);
    };
    // The calendar draws first.
    timer = setTimeout(load, 0);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [dispatch, first, last]);
}
