import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { components as tours } from '@/tours';
import { Icon, SkeletonContent, SkeletonRect, Text } from '@/ui';

import { WithDashboardShopPointsItem } from './useDashboardShopPointsItem';

const CART_SIZE = spacing.s9;

/** The balance, which opens the store. */
export const DashboardShopPointsItem = WithDashboardShopPointsItem(
  function DashboardShopPointsItem(props) {
    if (!props.isShown) return null;
    return (
      <Pressable
        testID="dash:id/rewards"
        accessibilityRole="button"
        accessibilityLabel={props.label}
        onPress={props.onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {props.isLoadingRewards ? (
          <SkeletonContent width={64} height={spacing.s5}>
            <SkeletonRect width={64} height={spacing.s5} rx={spacing.s0} />
          </SkeletonContent>
        ) : (
          <>
            <View style={styles.balance}>
              <View style={styles.amount}>
                <Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />
                <Text size="lgMedium">{String(props.numRedeemable)}</Text>
              </View>
              <Text size="xxsMedium">{props.rewardName}</Text>
            </View>
            <View style={[styles.cart, { backgroundColor: baseColors.primary }]}>
              <Icon name="shopping-cart" type="light" size={spacing.s4} color={baseColors.white} />
            </View>
          </>
        )}
        <View
          ref={tours.ProductTour.fill.rewards}
          collapsable={false}
          pointerEvents="none"
          style={styles.slot}
        />
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    minHeight: CART_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
  },
  pressed: { opacity: 0.6 },
  balance: { alignItems: 'flex-end' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  cart: {
    width: CART_SIZE,
    height: CART_SIZE,
    borderRadius: CART_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  slot: { position: 'absolute', top: 0, right: 0, width: CART_SIZE, height: CART_SIZE },
});
