/*
 * Draws a disc in the danger colour and centres its children in it; a radius of half the side
 * makes the square round.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

/** Holds the number of important updates. */
export const Circle = ({ children }: { children: ReactNode }) => (
  <View style={[styles.circle, { backgroundColor: baseColors.danger }]}>{children}</View>
);

const styles = StyleSheet.create({
  circle: {
    width: spacing.s8,
    height: spacing.s8,
    borderRadius: spacing.s8 / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
