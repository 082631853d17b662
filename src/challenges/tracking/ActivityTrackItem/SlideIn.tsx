import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { windowSize } from '@/theme';

import { ANIMATION_DURATION } from './types';

interface Props {
  isOn: boolean;
  /** The row slides in again when this changes. */
  mark: unknown;
  children: ReactNode;
}

/** Brings a new row in from the left. A row that did not slide at first never does. */
export function SlideIn({ isOn, mark, children }: Props) {
  const [offset] = useState(() => (isOn ? new Animated.Value(-windowSize.width) : null));
  useEffect(() => {
    if (!isOn || !offset) return;
    offset.setValue(-windowSize.width);
    Animated.timing(offset, {
      toValue: 0,
      duration: ANIMATION_DURATION,
      easing: Easing.linear,
      useNativeDriver,
    }).start();
  }, [isOn, mark, offset]);
  if (!offset) return children;
  return <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>;
}
