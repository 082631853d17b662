/*
 * Drives an endlessly repeated animation in which each finished turn starts the next.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useNativeDriver } from '@/platform/animation';

const TURN = 800;

/** Goes from 0 to 1 again and again while it is on. The turn under way is finished. */
export function useSpin(isOn: boolean): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  // Reads the latest `isOn` when a turn ends; the callback's own copy would be that of the drawing
  // that started it.
  const isStillOn = useEffectEvent(() => isOn);
  useEffect(() => {
    if (!isOn) return;
    const turn = () => {
      value.setValue(0);
      const options = { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver };
      Animated.timing(value, options).start(({ finished }) => {
        if (finished && isStillOn()) turn();
      });
    };
    turn();
  }, [isOn, value]);
  // Stopping reports `finished` as false, so no turn follows after unmounting.
  useEffect(() => () => value.stopAnimation(), [value]);
  return value;
}
