import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

/** Stands in for content that is gone, or that there isn't any of. */
export const NotAvailableContent = ({ text }: { text?: string }) => (
  <View style={styles.notice}>
    <View style={[styles.disc, { backgroundColor: baseColors.grey85 }]}>
      <Icon name="leaf" type="light" size={spacing.s7} color={baseColors.grey50} />
    </View>
    <Text color={baseColors.grey40} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: spacing.s3, padding: spacing.s7 },
  disc: {
    width: spacing.s12,
    height: spacing.s12,
    borderRadius: spacing.s12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
});
