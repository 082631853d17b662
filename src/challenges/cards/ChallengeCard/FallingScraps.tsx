import { Animated } from 'react-native';

import { useEndless } from '@/ui/useEndless';

import { FALL, FALL_FROM, FALL_TO, SCRAPS } from './scraps';

/** Each scrap runs through the same time from a place of its own, so one clock moves them all. */
function moveOf(clock: Animated.Value, { delay, drift, turns }: (typeof SCRAPS)[number]) {
  const phase = Animated.modulo(Animated.add(clock, delay), 1);
  const through = (from: number | string, to: number | string) =>
    phase.interpolate({ inputRange: [0, 1], outputRange: [from, to] as string[] });
  return {
    opacity: phase.interpolate({ inputRange: [0, 0.1, 0.8, 1], outputRange: [0, 1, 1, 0] }),
    transform: [
      { translateY: through(FALL_FROM, FALL_TO) },
      { translateX: through(0, drift) },
      { rotate: through('0deg', `${turns * 360}deg`) },
    ],
  };
}

export function FallingScraps() {
  const clock = useEndless(FALL);
  return SCRAPS.map((scrap, index) => (
    <Animated.View key={index} style={[scrap.style, moveOf(clock, scrap)]} />
  ));
}
