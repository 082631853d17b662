import { Animated, Easing } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

/**
 * Runs a value from 0 to 1, over and over. Lists draw their further rows when nothing moves, so this
 * doesn't count as a movement.
 */
export const endless = (value: Animated.Value, duration: number): Animated.CompositeAnimation =>
  Animated.loop(
    Animated.timing(value, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver,
    }),
  );
