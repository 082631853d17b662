import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { localFont } from '@/core/localFont';
import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, cardBorderRadius, commonPadding, spacing } from '@/theme';
import { Button, Icon, Image, ListLoading, LoadingFailed, Text } from '@/ui';

import { OrderAddressItem } from '../OrderAddressItem';

import { WithOrderDetailsBase } from './useOrderDetails';

type Props = ViewProps<typeof WithOrderDetailsBase>;

/** The codes and links that the reward is used with. */
const Credentials = ({ credentials }: Props) => (
  <View style={[styles.frame, { borderColor: baseColors.grey70 }]}>
    {credentials.map(({ label, text, open }, index) => (
      <View key={index}>
        <Text size="smRegular" color={baseColors.grey40}>
          {label}
        </Text>
        {open ? (
          <Text accessibilityRole="link" color={baseColors.secondary} onPress={open}>
            {text}
          </Text>
        ) : (
          <Text size="mdMedium">{text}</Text>
        )}
      </View>
    ))}
  </View>
);

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.half}>
    <Text size="smRegular" color={baseColors.grey40}>
      {label}
    </Text>
    <Text size="mdMedium">{value}</Text>
  </View>
);

/** One order: right after it was placed, or later from the history. */
export const OrderDetails = WithOrderDetailsBase(function OrderDetails(props) {
  const { navigation, order, title, fromRedemption } = props;
  useLayoutEffect(
    () =>
      navigation.setOptions({
        title,
        ...(fromRedemption && {
          headerLeft: () => null,
          headerTitleAlign: 'left',
          headerTitleStyle: localFont({ ...appFonts.xxxlBold, color: baseColors.black }),
        }),
      }),
    [navigation, title, fromRedemption],
  );
  if (!order) return props.hasFailed ? <LoadingFailed onRetry={props.load} /> : <ListLoading />;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.page}
    >
      <Image
        source={order.largeImageUrl ? { uri: order.largeImageUrl } : null}
        contentFit="cover"
        style={styles.picture}
      />
      <View>
        <Text size="lgBold">{order.productName}</Text>
        <Text size="smRegular" color={baseColors.grey40}>
          {props.timeCreated}
        </Text>
      </View>
      <Credentials {...props} />
      {props.shouldRenderCheckSection && (
        <>
          <View style={styles.success}>
            <Icon name="check-circle" type="solid" size={spacing.s4} color={baseColors.success} />
            <Text style={styles.shrinking}>{props.redeemedText}</Text>
          </View>
          <Button testID="order:id/done" label={props.doneText} onPress={props.onDone} />
        </>
      )}
      <View style={[styles.facts, { borderTopColor: baseColors.grey80 }]}>
        <Text role="heading" size="lgBold">
          {props.orderDetailsText}
        </Text>
        <View style={styles.columns}>
          <Fact label={props.redeemForText} value={props.pointsRedeemed} />
          <Fact label={props.statusText} value={order.status} />
        </View>
      </View>
      {props.hasInstruction && <Text>{props.instruction}</Text>}
      {order.address ? <OrderAddressItem address={order.address} /> : null}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { gap: spacing.s4, padding: commonPadding },
  picture: { alignSelf: 'center', width: 144, height: 80, borderRadius: cardBorderRadius },
  frame: {
    minHeight: spacing.s3,
    gap: spacing.s2,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: cardBorderRadius,
  },
  success: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  shrinking: { flexShrink: 1 },
  facts: { gap: spacing.s2, paddingTop: spacing.s4, borderTopWidth: 1 },
  columns: { flexDirection: 'row' },
  half: { width: '50%' },
});
