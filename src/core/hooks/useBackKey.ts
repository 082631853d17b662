import { useEffect } from 'react';

import { BackHandler } from '@/platform/backHandler';

import type { AppNavigation } from '../navigationRef';

import { useEffectEvent } from './useEffectEvent';

/**
 * The phone's back key, while the screen is the open one. A handler that answers false leaves the key to the
 * navigation, which takes a step back.
 */
export function useBackKey(
  navigation: Pick<AppNavigation, 'isFocused'>,
  onBack: () => boolean,
): void {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    const listener = BackHandler.addEventListener(
      'hardwareBackPress',
      () => navigation.isFocused() && goBack(),
    );
    return () => listener.remove();
  }, [navigation]);
}
