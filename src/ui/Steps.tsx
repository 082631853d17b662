import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

export interface StepsProps {
  count: number;
  /** Counted from 0. */
  current: number;
}

/** How far a flow of several pages has come. */
export const Steps = ({ count, current }: StepsProps) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityValue={{ min: 1, max: count, now: current + 1 }}
    style={styles.row}
  >
    {Array.from({ length: count }, (_, index) => (
      <View
        key={index}
        style={[
          styles.step,
          { backgroundColor: index <= current ? baseColors.secondary : baseColors.grey70 },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s0 },
  step: { flex: 1, height: spacing.s0, borderRadius: spacing.s0 },
});
