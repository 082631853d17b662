import { useEffect, useState } from 'react';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';

export interface PollingProps {
  callback: () => void;
  /** In milliseconds, as it is when the element is first shown. */
  interval?: number;
}

const DEFAULT_INTERVAL = 300000;

/** Draws nothing; calls back at a fixed interval while it is shown. */
export function Polling({ callback, interval }: PollingProps) {
  const [period] = useState(interval || DEFAULT_INTERVAL);
  const call = useEffectEvent(callback);
  useEffect(() => {
    const timer = setInterval(() => call(), period);
    return () => clearInterval(timer);
  }, [period]);
  return null;
}
