import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { scenery } from '@/theme';
import { endless } from '@/ui/endless';

const FALL = 6000;
const HEIGHT = 460;
const { coral, blue, violet, gold, leaf } = scenery;
const COLORS = [coral, blue, violet, gold, leaf];

/** Where each scrap begins, how far it drifts and how much later than the first one it falls. */
const SCRAPS = Array.from({ length: 22 }, (_, index) => ({
  left: `${(index * 37) % 100}%` as const,
  drift: ((index * 53) % 60) - 30,
  delay: ((index * 29) % 100) / 100,
  size: 6 + (index % 3) * 2,
  color: COLORS[index % COLORS.length],
  turns: index % 2 ? 3 : -2,
}));

/** Each scrap runs through the same time from a place of its own, so one clock moves them all. */
function moveOf(clock: Animated.Value, { delay, drift, turns }: (typeof SCRAPS)[number]) {
  const phase = Animated.modulo(Animated.add(clock, delay), 1);
  const through = (from: number | string, to: number | string) =>
    phase.interpolate({ inputRange: [0, 1], outputRange: [from, to] as string[] });
  return {
    opacity: phase.interpolate({ inputRange: [0, 0.1, 0.8, 1], outputRange: [0, 1, 1, 0] }),
    transform: [
      { translateY: through(-20, HEIGHT) },
      { translateX: through(0, drift) },
      { rotate: through('0deg', `${turns * 360}deg`) },
    ],
  };
}

/** Confetti over the card of a competition that went well. Presses go through it. */
export function CompletionAnimation() {
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = endless(clock, FALL);
    loop.start();
    return () => loop.stop();
  }, [clock]);
  return (
    <View
      aria-hidden
      testID="challengecard:id/animation"
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.sky]}
    >
      {SCRAPS.map((scrap, index) => (
        <Animated.View
          key={index}
          style={[
            styles.scrap,
            {
              left: scrap.left,
              width: scrap.size,
              height: scrap.size * 1.6,
              backgroundColor: scrap.color,
            },
            moveOf(clock, scrap),
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { overflow: 'hidden' },
  scrap: { position: 'absolute', top: 0, borderRadius: 2 },
});
