import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { WithHighestProgressIndicatorBase } from './useHighestProgressIndicator';

/** Says that no level is left above. */
export const HighestProgressIndicator = WithHighestProgressIndicatorBase(
  function HighestProgressIndicator({ text, style }) {
    return (
      <View style={[styles.row, style]}>
        <Icon name="award" type="light" size={spacing.s3} color={baseColors.success} />
        <Text size="mdRegular" color={baseColors.successDarker} style={styles.text}>
          {text}
        </Text>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  text: { flexShrink: 1 },
});
