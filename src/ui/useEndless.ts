import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { endless } from './endless';

/** A value that runs from 0 to 1 in so many milliseconds, over and over, as long as the component is there. */
export function useEndless(duration: number, isRunning = true): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRunning) return;
    value.setValue(0);
    const loop = endless(value, duration);
    loop.start();
    return () => loop.stop();
  }, [duration, isRunning, value]);
  return value;
}
