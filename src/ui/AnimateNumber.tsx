import { useEffect, useRef, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from './Text';

export interface AnimateNumberProps {
  value?: number | string;
  /** Turns the current number into the shown text. */
  formatter?: (current: number) => string | number;
  style?: StyleProp<TextStyle>;
}

const DURATION = 700;

const wholeNumber = (current: number) => Math.round(current);

/** A number that counts up to its value. */
export function AnimateNumber({ value, formatter = wholeNumber, style }: AnimateNumberProps) {
  const target = Number(value) || 0;
  const [current, setCurrent] = useState(0);
  const reached = useRef(0);

  useEffect(() => {
    const from = reached.current;
    if (from === target) return;
    const start = Date.now();
    let frame = 0;
    const step = () => {
      const time = Math.min(1, (Date.now() - start) / DURATION);
      const eased = 1 - (1 - time) ** 3;
      reached.current = time < 1 ? from + (target - from) * eased : target;
      setCurrent(reached.current);
      if (time < 1) frame = requestAnimationFrame(step);
    };
    frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [target]);

  return (
    <Text accessibilityLabel={String(formatter(target))} style={style}>
      {String(formatter(current))}
    </Text>
  );
}
