import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

export interface CustomTooltipProps {
  text?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A dark bubble that explains what stands below it. */
export const CustomTooltip = ({ text, children, style }: CustomTooltipProps) => (
  <View style={[styles.tooltip, style]}>
    <View style={[styles.bubble, { backgroundColor: baseColors.grey20 }]}>
      {text ? (
        <Text size="smRegular" color={baseColors.white}>
          {text}
        </Text>
      ) : null}
      {children}
    </View>
    <View style={[styles.arrow, { borderTopColor: baseColors.grey20 }]} />
  </View>
);

const styles = StyleSheet.create({
  tooltip: { alignItems: 'center', alignSelf: 'flex-start' },
  bubble: {
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s2,
    borderRadius: spacing.s1,
  },
  arrow: {
    borderTopWidth: spacing.s1,
    borderLeftWidth: spacing.s1,
    borderRightWidth: spacing.s1,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
