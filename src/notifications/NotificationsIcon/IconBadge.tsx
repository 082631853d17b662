/*
 * Draws an icon and, over its corner, a pill with a count. The same raw number goes through
 * getBadgeNumber for the text and getBadgeWidth for the least width; a badge of 0 or less draws
 * the icon alone.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { getBadgeNumber, getBadgeWidth } from '@/core/utils/numbers';
import { baseColors, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

interface Props extends ComponentProps<typeof Icon> {
  /**
   * Wins over the icon's own size, even as 0: only null or undefined falls back to it.
   */
  iconSize?: number;
  badge: number;
}

/** An icon with a number at its corner. */
export const IconBadge = ({ iconSize, badge, ...icon }: Props) => (
  <View>
    <Icon {...icon} size={iconSize ?? icon.size} />
    {badge > 0 && (
      <View
        style={[
          styles.badge,
          { backgroundColor: baseColors.danger, minWidth: getBadgeWidth(badge) },
        ]}
      >
        <Text size="xsBold" color={baseColors.white} allowFontScaling={false}>
          {String(getBadgeNumber(badge))}
        </Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -spacing.s0,
    left: '60%',
    alignItems: 'center',
    borderRadius: spacing.s1,
  },
});
