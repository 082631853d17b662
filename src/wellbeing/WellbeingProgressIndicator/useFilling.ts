import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Path } from 'react-native-svg';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTopic } from '@/core/utils/pubSub';
import { useNativeDriver } from '@/platform/animation';

import { getAngleByScore, getArc, START } from './arcs';

const DELAY = 250;
const DURATION = 750;

/** Gives a drawn shape another path, without a new drawing. */
function setPath(shape: Path | null, d: string): void {
  // The phones' shapes take the path itself, those of a browser a style that holds it.
  shape?.setNativeProps({ d, style: { d } } as never);
}

/** Fills the ring from empty to its values each time that the tab is opened. */
export function useFilling(score: number, average: number) {
  const clip = useRef<Path>(null);
  const averageArc = useRef<Path>(null);
  const [isAnimation, setAnimation] = useState(false);
  const [animatedValue] = useState(() => new Animated.Value(0));

  const draw = useEffectEvent((part: number) => {
    setPath(clip.current, getArc(START, getAngleByScore(score * part)));
    setPath(averageArc.current, getArc(START, getAngleByScore(average * part)));
  });
  useEffect(() => {
    const id = animatedValue.addListener(({ value }) => draw(value));
    return () => {
      animatedValue.removeListener(id);
      animatedValue.stopAnimation();
    };
  }, [animatedValue]);

  useTopic('meTabSelected', () => {
    setAnimation(true);
    animatedValue.setValue(0);
    Animated.timing(animatedValue, {
      toValue: 1,
      delay: DELAY,
      duration: DURATION,
      useNativeDriver,
    }).start(({ finished }) => finished && setAnimation(false));
  });
  return { clip, averageArc, isAnimation };
}
