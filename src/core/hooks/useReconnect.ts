import { useEffect, useRef } from 'react';

import { isOnline } from '../selectors';
import { useAppSelector } from '../state';

import { useEffectEvent } from './useEffectEvent';

/** Tells when the phone gets its connection back. */
export function useReconnect(onReconnect: () => void): void {
  const tell = useEffectEvent(onReconnect);
  const isOffline = useAppSelector(isOnline) === false;
  const wasOffline = useRef(isOffline);
  useEffect(() => {
    if (wasOffline.current && !isOffline) tell();
    wasOffline.current = isOffline;
  }, [isOffline]);
}
