import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, SkeletonContent, SkeletonRect } from '@/ui';

import { WithAppsDevicesDashboardStatusBase } from './useAppsDevicesDashboardStatus';

const WIDTH = 64;
const HEIGHT = spacing.s5;

/** Sums up on the home screen how the member's apps and devices are. */
export const AppsDevicesDashboardStatus = WithAppsDevicesDashboardStatusBase(
  function AppsDevicesDashboardStatus({ isShown, isFirstLoaded, icon, iconRef, label, onPress }) {
    if (!isShown) return null;
    if (!isFirstLoaded) {
      return (
        <SkeletonContent width={WIDTH} height={HEIGHT}>
          <SkeletonRect width={WIDTH} height={HEIGHT} />
        </SkeletonContent>
      );
    }
    return (
      <Pressable
        testID="dash:id/devices"
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={spacing.s2}
        onPress={onPress}
        style={styles.row}
      >
        <View ref={iconRef} collapsable={false}>
          <Icon name="watch-fitness" type="light" size={HEIGHT} color={baseColors.black} />
        </View>
        <Icon {...icon} size={spacing.s3} />
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
});
