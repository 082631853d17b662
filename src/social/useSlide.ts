/*
 * Moves a sheet by a single animated progress value: at 0 it lies `distance` below its place, at 1
 * it is in place. Opening runs it to 1; closing runs it back to 0 and only then leaves the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { AppNavigation } from '@/core/navigationRef';
import { useNativeDriver } from '@/platform/animation';

/** A sheet that rises into place, and slides away before its screen goes. It goes once: `close` answers whether. */
export function useSlide(navigation: AppNavigation, distance: number, duration: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);
  const slide = (toValue: number) =>
    Animated.timing(progress, { toValue, duration, easing: Easing.linear, useNativeDriver });
  const rise = useEffectEvent(() => slide(1).start());
  useEffect(() => void rise(), []);
  return {
    style: {
      transform: [{ translateY: Animated.multiply(Animated.subtract(1, progress), distance) }],
    },
    isClosing,
    close(): boolean {
      if (isClosing.current) return false;
      // Set before the slide starts, so a second call during the animation gets false and `goBack`
      // doesn't run twice.
      isClosing.current = true;
      slide(0).start(() => navigation.goBack());
      return true;
    },
  };
}
