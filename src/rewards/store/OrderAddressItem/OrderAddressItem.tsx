import { StyleSheet, View } from 'react-native';

import { baseColors, cardBorderRadius, spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { WithOrderAddressItemBase } from './useOrderAddressItem';

/** Where an order goes. */
export const OrderAddressItem = WithOrderAddressItemBase(function OrderAddressItem(props) {
  const { white, secondary, grey40 } = baseColors;
  return (
    <View style={styles.block}>
      <Text size="smRegular" color={grey40}>
        {props.caption}
      </Text>
      <View style={[styles.card, { backgroundColor: secondary }]}>
        <View style={styles.lines}>
          <Text size="lgBold" color={white}>
            {props.name}
          </Text>
          {props.lines.map((line, index) => (
            <Text key={index} color={white}>
              {line}
            </Text>
          ))}
        </View>
        {props.onEdit && (
          <Button
            type="text"
            size="small"
            label={props.editText}
            textStyle={{ color: white }}
            onPress={props.onEdit}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: spacing.s1 },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: spacing.s3,
    borderRadius: cardBorderRadius,
  },
  lines: { flex: 1 },
});
