import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { getAttributes } from '@/core/utils/accessibilityHelper';
import { baseColors, layoutStyle } from '@/theme';

export interface CardBodyProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  isGrey?: boolean;
}

export const CardBody = ({ children, style, isGrey = true }: CardBodyProps) => (
  <View
    {...getAttributes('', 'card:id/bodyWrapper')}
    style={[
      layoutStyle.cardPadding,
      styles.body,
      isGrey && { backgroundColor: baseColors.grey90, borderColor: baseColors.grey80 },
      style,
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  body: { flexGrow: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
