import { useEffect } from 'react';

import { useLatest } from '@/core/hooks/useLatest';

export interface PollingProps {
  callback: () => void;
  /** In milliseconds, as it is when the element is first shown. */
  interval?: number;
}

const DEFAULT_INTERVAL = 300000;

/** Draws nothing; calls back at a fixed interval while it is shown. */
export function Polling({ callback, interval }: PollingProps) {
  const current = useLatest(callback);
  useEffect(() => {
    const timer = setInterval(() => current.current(), interval || DEFAULT_INTERVAL);
    return () => clearInterval(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a later interval waits for the next showing
  }, []);
  return null;
}
