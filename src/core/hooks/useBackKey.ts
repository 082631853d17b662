import { useEffect } from 'react';

import { BackHandler } from '@/platform/backHandler';

import type { AppNavigation } from '../navigationRef';

import { useLatest } from './useLatest';

/**
 * The phone's back key, while the screen is the open one. A handler that answers false leaves the key to the
 * navigation, which takes a step back.
 */
export function useBackKey(
  navigation: Pick<AppNavigation, 'isFocused'>,
  onBack: () => boolean,
): void {
  const latest = useLatest(onBack);
  useEffect(() => {
    const listener = BackHandler.addEventListener(
      'hardwareBackPress',
      () => navigation.isFocused() && latest.current(),
    );
    return () => listener.remove();
  }, [latest, navigation]);
}
