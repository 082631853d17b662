import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

interface Props {
  children: ReactNode;
  close: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A dialog that stands on the bottom of its screen. */
export const Sheet = ({ children, close, style }: Props) => (
  <View style={styles.screen}>
    <View
      role="dialog"
      accessibilityViewIsModal
      onAccessibilityEscape={close}
      style={[styles.sheet, { backgroundColor: baseColors.white }, style]}
    >
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: { borderTopLeftRadius: spacing.s3, borderTopRightRadius: spacing.s3 },
});
