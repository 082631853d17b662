import { StyleSheet, View, type ViewStyle } from 'react-native';

import { FALL, FALL_FROM, FALL_TO, SCRAPS } from './scraps';

const placeAt = (y: number, x: number, turns: number) =>
  `translateY(${y}px) translateX(${x}px) rotate(${turns * 360}deg)`;

// The browser has no native driver: a movement without end would draw each scrap anew in every frame, also
// while the member scrolls far below. Its own animations cost the page nothing.
const styles = StyleSheet.create(
  SCRAPS.map(({ style, delay, drift, turns }) => ({
    ...style,
    animationKeyframes: {
      '0%': { opacity: 0, transform: placeAt(FALL_FROM, 0, 0) },
      '10%': { opacity: 1 },
      '80%': { opacity: 1 },
      '100%': { opacity: 0, transform: placeAt(FALL_TO, drift, turns) },
    },
    animationDuration: `${FALL}ms`,
    animationDelay: `${-delay * FALL}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  })) as unknown as Record<string, ViewStyle>,
);

export const FallingScraps = () =>
  SCRAPS.map((_, index) => <View key={index} style={styles[index]} />);
