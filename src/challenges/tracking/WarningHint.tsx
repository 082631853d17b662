/*
 * Draws a fixed, translated notice as an icon beside a text; it takes no props, so whoever renders
 * it decides when it appears.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

/** Stands under a number that is worth unusually many points. */
export function WarningHint() {
  const i18n = useTranslator();
  return (
    <View accessibilityLiveRegion="polite" style={styles.hint}>
      <Icon
        name="exclamation-triangle"
        type="solid"
        size={spacing.s3}
        color={baseColors.warnDarker}
      />
      <Text size="smRegular" color={baseColors.warnDarker} style={styles.text}>
        {`${i18n.t('thisIsALot')} ${i18n.t('adjust_entry')}`}
      </Text>
    </View>
  );
}

/**
 * Without flexShrink a long translation would keep its full width in the row and run past the edge
 * instead of wrapping.
 */
const styles = StyleSheet.create({
  hint: { flexDirection: 'row', gap: spacing.s1, paddingTop: spacing.s1 },
  text: { flexShrink: 1 },
});
