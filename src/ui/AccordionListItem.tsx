import type { ReactNode } from 'react';
import {
  LayoutAnimation,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';

export interface AccordionListItemProps {
  itemHeader?: ReactNode;
  itemDetails?: ReactNode;
  index?: number;
  isExpanded: boolean;
  /** Told the row to open, or false to close the open one. */
  getActiveIndex: (index: number | false | undefined) => void;
  itemStyle?: StyleProp<ViewStyle>;
  hasSeparator?: boolean;
  chevronColor?: string;
  chevronStyle?: StyleProp<TextStyle>;
}

/** A row that opens to show more; its owner keeps which one is open. */
export function AccordionListItem(props: AccordionListItemProps) {
  const { itemHeader, itemDetails, index, isExpanded, getActiveIndex } = props;
  const { itemStyle, hasSeparator = true, chevronColor = baseColors.grey50, chevronStyle } = props;
  const line = hasSeparator && (
    <View style={[styles.line, { backgroundColor: baseColors.grey70 }]} />
  );
  return (
    <View style={styles.clip}>
      {line}
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          getActiveIndex(isExpanded ? false : index);
        }}
        style={[styles.row, itemStyle]}
      >
        <View style={styles.header}>{itemHeader}</View>
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          type="fa"
          size={18}
          color={chevronColor}
          style={chevronStyle}
        />
      </Pressable>
      {line}
      {isExpanded && itemDetails}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  line: { height: 0.5 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingVertical: spacing.s1,
  },
  header: { flex: 1 },
});
