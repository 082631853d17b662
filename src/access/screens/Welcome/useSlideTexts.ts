import { useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useTimers } from '@/core/utils/timers';
import { useNativeDriver } from '@/platform/animation';

const DURATION = 750;
const DESCRIPTION_DELAY = 100;
const DISTANCE = 50;
const easing = Easing.bezier(0.33, 0, 0.2, 1);

const moveTo = (toValue: number, ...values: Animated.Value[]) =>
  values.forEach((value) =>
    Animated.timing(value, { toValue, duration: DURATION, easing, useNativeDriver }).start(),
  );

const styleOf = (value: Animated.Value) => ({
  opacity: value,
  transform: [
    { translateY: value.interpolate({ inputRange: [0, 1], outputRange: [DISTANCE, 0] }) },
  ],
});

/** The slides' texts, which sink away before another slide comes and rise when it is there. */
export function useSlideTexts(count: number) {
  const { setTimeout } = useTimers();
  const [texts] = useState(() =>
    Array.from({ length: count }, (_, index) => {
      const title = new Animated.Value(index === 0 ? 1 : 0);
      const description = new Animated.Value(index === 0 ? 1 : 0);
      return {
        title,
        description,
        titleStyle: styleOf(title),
        descriptionStyle: styleOf(description),
      };
    }),
  );
  return {
    texts,
    hide: (index: number) => moveTo(0, texts[index]!.title, texts[index]!.description),
    show(index: number) {
      moveTo(1, texts[index]!.title);
      setTimeout(() => moveTo(1, texts[index]!.description), DESCRIPTION_DELAY);
    },
  };
}
