import { StyleSheet, View, type ViewStyle } from 'react-native';

import { FALL, FALL_FROM, FALL_TO, SCRAPS } from './scraps';

const placeAt = (y: number, x: number, turns: number) =>
  `translateY(${y}px) translateX(${x}px) rotate(${turns * 360}deg)`;

// The browser has no native driver: a movement without end would draw each scrap anew in every frame. Its own
// animations cost little, and nothing while the card is out of sight.
const sky = { ...StyleSheet.absoluteFill, contentVisibility: 'auto' } as ViewStyle;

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

export const FallingScraps = () => (
  <View style={sky}>
    {SCRAPS.map((_, index) => (
      <View key={index} style={styles[index]} />
    ))}
  </View>
);
