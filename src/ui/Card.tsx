import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, cardBorderRadius, spacing } from '@/theme';

import { dimmed } from './press';

export interface CardProps {
  /** Of the content's box. */
  style?: StyleProp<ViewStyle>;
  /** In place of the card's own shadow. */
  shadowStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onPress?: () => void;
  /** There are buttons on it: screen readers go to these, and not to the card as one element. */
  hasControls?: boolean;
}

const UNSPOKEN = { accessible: false, tabIndex: -1 } as const;

/** The white frame of a card. */
export function Card({ style, shadowStyle, children, onPress, hasControls }: CardProps) {
  return (
    <View testID="card:id/cardWrapper" style={[styles.outer, shadowStyle ?? styles.shadow]}>
      {onPress ? (
        <Pressable
          testID="card:id/innerCardWrapper"
          {...(hasControls ? UNSPOKEN : { accessibilityRole: 'button' })}
          onPress={onPress}
          style={({ pressed }) => [styles.inner, style, pressed && dimmed]}
        >
          {children}
        </Pressable>
      ) : (
        <View testID="card:id/innerCardWrapper" style={[styles.inner, style]}>
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { flex: 1, backgroundColor: baseColors.white },
  shadow: {
    borderRadius: cardBorderRadius,
    shadowRadius: cardBorderRadius,
    shadowOpacity: 0.07,
    shadowOffset: { width: spacing.s1, height: spacing.s1 },
    shadowColor: baseColors.black,
  },
  inner: { flex: 1 },
});
