import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

interface Props {
  label: string;
  /** One line each. */
  values: string[];
  children?: ReactNode;
}

/** One thing that the earlier steps have settled. */
export const SummaryRow = ({ label, values, children }: Props) => (
  <View style={[styles.row, { borderColor: baseColors.grey80 }]}>
    <Text size="mdBold">{label}</Text>
    {values.map((value) => (
      <Text key={value} size="mdRegular">
        {value}
      </Text>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { gap: spacing.s0, paddingVertical: spacing.s3, borderTopWidth: 1 },
});
