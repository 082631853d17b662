/*
 * Builds a slide's picture from three sheets: sky and far hills, the scene, and the near hill that
 * hides the feet of what stands behind it. It is a default export because Slides loads it with
 * lazy.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '@/platform/animation';

import { pictureHeight } from '../size';

import { Challenge } from './Challenge';
import type { Clock } from './clock';
import { Habits } from './Habits';
import { Landscape } from './Landscape';
import { Social } from './Social';

/**
 * In slide order; a fourth slide, index 3, would show Habits again.
 */
const SCENES = [Habits, Challenge, Social];
const FADE_IN = 400;

interface Props {
  index: number;
  clock: Clock;
}

/** The moving picture of one welcome slide. */
export default function Scenery({ index, clock }: Props) {
  const Scene = SCENES[index % SCENES.length]!;
  // Starts unseen, so the late picture fades in once on mounting.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: FADE_IN, useNativeDriver }).start();
  }, [opacity]);
  return (
    <Animated.View aria-hidden style={[styles.picture, { opacity }]}>
      <Landscape index={index} />
      <Scene clock={clock} />
      <Landscape index={index} isNear />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: pictureHeight, overflow: 'hidden' },
});
