import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

interface Props {
  count: number;
  active: number;
  color?: string;
  inactiveColor?: string;
  inactiveOpacity?: number;
  inactiveScale?: number;
  style?: StyleProp<ViewStyle>;
}

/** One dot a slide; a single slide needs none. */
export function Dots({
  count,
  active,
  color,
  inactiveColor,
  inactiveOpacity = 0.15,
  inactiveScale = 0.8,
  style,
}: Props) {
  if (count < 2) return null;
  const shown = { backgroundColor: color || baseColors.secondary };
  const others = {
    backgroundColor: inactiveColor || baseColors.black,
    opacity: inactiveOpacity,
    transform: [{ scale: inactiveScale }],
  };
  return (
    <View aria-hidden style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={styles.place}>
          <View style={[styles.dot, index === active ? shown : others]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: spacing.s3 },
  // Many of them get smaller, so that all stand in one line.
  place: {
    width: 2 * spacing.s1,
    height: spacing.s1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: '50%', aspectRatio: 1, borderRadius: spacing.s0 },
});
