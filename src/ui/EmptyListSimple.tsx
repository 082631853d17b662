import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing, windowSize } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

export interface EmptyListSimpleProps {
  message?: string;
  /** A light glyph in place of the magnifying glass. */
  iconName?: string;
  icon?: ReactNode;
  isIconHidden?: boolean;
  /** Keeps a distance from what stands above. */
  isBigSpace?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const WithEmptyListSimpleBase = withLogic((_: EmptyListSimpleProps) => ({
  i18n: useTranslator(),
}));

function chooseIcon({ iconName, icon, isIconHidden }: EmptyListSimpleProps): ReactNode {
  if (isIconHidden) return null;
  if (icon) return icon;
  const color = iconName ? baseColors.grey70 : baseColors.grey50;
  return <Icon name={iconName || 'search'} type="light" size={spacing.s7} color={color} />;
}

/** What a list shows when it has nothing to show. */
export const EmptyListSimple = WithEmptyListSimpleBase(function EmptyListSimple(props) {
  return (
    <View style={[styles.placeholder, props.style, props.isBigSpace && styles.bigSpace]}>
      {chooseIcon(props)}
      <Text color={baseColors.grey40} style={styles.message}>
        {props.message || props.i18n.t('emptyListDefaultMessage')}
      </Text>
    </View>
  );
});

export const styles = StyleSheet.create({
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: spacing.s4 },
  bigSpace: { marginTop: Math.max(windowSize.height / 10, spacing.s5) },
  message: { textAlign: 'center', paddingTop: spacing.s3 },
});
