import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Platform } from '@/platform/os';
import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

interface Props {
  error: string;
  style?: StyleProp<TextStyle>;
}

/** What is wrong with a field: seen under it, and read out as it appears. */
export function FieldError({ error, style }: Props) {
  useEffect(() => {
    // Android and browsers read a live region by themselves.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(error);
  }, [error]);
  return (
    <Text
      size="xsRegular"
      color={baseColors.dangerDarker}
      role="alert"
      accessibilityLiveRegion="polite"
      style={[styles.error, style]}
    >
      {error}
    </Text>
  );
}

const styles = StyleSheet.create({
  error: { paddingTop: 2, marginRight: spacing.s2, marginBottom: spacing.s1 },
});
