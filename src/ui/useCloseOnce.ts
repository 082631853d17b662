import { useRef } from 'react';

import type { AppNavigation } from '@/core/navigationRef';

/**
 * The back step of a modal screen. It answers true the first time; a second press while the screen
 * goes must neither act again nor close the one below.
 */
export function useCloseOnce(navigation: AppNavigation): () => boolean {
  const isClosed = useRef(false);
  return () => {
    if (isClosed.current) return false;
    isClosed.current = true;
    navigation.goBack();
    return true;
  };
}
