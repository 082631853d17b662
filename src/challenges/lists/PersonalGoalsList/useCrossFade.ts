import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

const FADE_DURATION = 400;

/** Which of two cards is drawn, and its opacity: the old one fades out before the new one fades in. */
export function useCrossFade(isSecond: boolean) {
  const [isSecondShown, setSecondShown] = useState(isSecond);
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const isRight = isSecond === isSecondShown;
    const fade = Animated.timing(opacity, {
      toValue: isRight ? 1 : 0,
      duration: FADE_DURATION,
      useNativeDriver,
    });
    fade.start(({ finished }) => {
      if (finished && !isRight) setSecondShown(isSecond);
    });
    return () => fade.stop();
  }, [isSecond, isSecondShown, opacity]);
  return { isSecondShown, opacity };
}
