import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { WithOrderHeaderBase } from './useOrderHeader';

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View>
    <Text size="dmSmRegular" color={baseColors.grey40} style={styles.label}>
      {label}
    </Text>
    <Text size="mdMedium">{value}</Text>
  </View>
);

/** What is about to be ordered, and for how much. */
export const OrderHeader = WithOrderHeaderBase(function OrderHeader({ infoTextObject: texts }) {
  return (
    <View style={styles.block}>
      <Text role="heading" size="lgMedium" style={styles.title}>
        {texts.confirmYourOrder}
      </Text>
      <View style={styles.facts}>
        <Fact label={texts.item} value={texts.productName} />
        <Fact label={texts.redeemFor} value={texts.reward} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingVertical: spacing.s3 },
  title: { textAlign: 'center', marginBottom: spacing.s3 },
  facts: { gap: spacing.s5 },
  label: { marginBottom: spacing.s0 },
});
