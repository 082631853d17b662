import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { getAttributes } from '@/core/utils/accessibilityHelper';
import { baseColors, cardBorderRadius, layoutStyle, spacing } from '@/theme';

export interface CardFooterProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  isGrey?: boolean;
  isBorder?: boolean;
  isColumn?: boolean;
  /** Holds nothing but a text button, which brings its own room. */
  isDismiss?: boolean;
}

export const CardFooter = (props: CardFooterProps) => (
  <View
    {...getAttributes('', 'card:id/footerWrapper')}
    style={[
      layoutStyle.cardPaddingHalf,
      styles.footer,
      !props.isDismiss && styles.room,
      (props.isGrey ?? true) && [styles.ground, { backgroundColor: baseColors.grey90 }],
      props.isBorder && [styles.border, { borderTopColor: baseColors.grey70 }],
      props.isColumn && styles.column,
      props.style,
    ]}
  >
    {props.children}
  </View>
);

const styles = StyleSheet.create({
  footer: { flexGrow: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  room: { paddingTop: spacing.s1, paddingBottom: spacing.s2 },
  ground: { borderBottomLeftRadius: cardBorderRadius, borderBottomRightRadius: cardBorderRadius },
  border: { borderTopWidth: 1 },
  column: { flexDirection: 'column' },
});
