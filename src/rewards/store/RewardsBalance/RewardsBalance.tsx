/*
 * Draws the bar that leads to the rewards details, in one of three forms: a skeleton until the
 * surrounding screen has loaded, nothing if rewards are not enabled, and otherwise the pressable
 * bar. The wrapped hook decides between them and handles the press.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, overlays, spacing } from '@/theme';
import { SkeletonContent, SkeletonRect, Text } from '@/ui';
import { dimmed } from '@/ui/press';

import { WithRewardsBalanceBase } from './useRewardsBalance';

/**
 * Shared by skeleton and bar, so the content below hardly moves when one replaces the other. The
 * bar takes it as a minimum and can grow with its text.
 */
const HEIGHT = 50;
const RADIUS = 8;

/** Invites to read how the currency is earned. */
export const RewardsBalance = WithRewardsBalanceBase(function RewardsBalance(props) {
  if (!props.isFirstLoaded) {
    return (
      <View style={styles.placeholder}>
        <SkeletonContent width="100%" height={HEIGHT}>
          <SkeletonRect width="100%" height={HEIGHT} rx={RADIUS} />
        </SkeletonContent>
      </View>
    );
  }
  // Has to follow the loading test: `isShown` is false during loading too and would hide the
  // skeleton.
  if (!props.isShown) return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={props.onPress}
      style={({ pressed }) => [
        styles.bar,
        { backgroundColor: baseColors.primary },
        props.containerStyle,
        pressed && dimmed,
      ]}
    >
      <Text size="smBold" color={baseColors.white}>
        {props.rewardsButtonText}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  placeholder: { marginHorizontal: spacing.s3 },
  bar: {
    minHeight: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s2,
    marginHorizontal: spacing.s3,
    borderRadius: RADIUS,
    shadowColor: overlays.black,
    shadowOpacity: 0.15,
    shadowRadius: RADIUS,
    shadowOffset: { width: 0, height: 8 },
    elevation: 3,
  },
});
