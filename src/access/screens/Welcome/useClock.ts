import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated } from 'react-native';

import { endless } from '@/ui/endless';

const DURATION = 9000;

/**
 * The time of the slides' pictures: one animation for all that moves in them. It stands still for who
 * has asked the phone for less motion.
 */
export function useClock(isRunning: boolean): Animated.Value {
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRunning) return;
    const loop = endless(clock, DURATION);
    let isLeft = false;
    AccessibilityInfo.isReduceMotionEnabled().then(
      (isReduced) => !isReduced && !isLeft && loop.start(),
      () => {},
    );
    return () => {
      isLeft = true;
      loop.stop();
    };
  }, [clock, isRunning]);
  return clock;
}
