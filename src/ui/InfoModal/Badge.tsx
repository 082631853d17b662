/*
 * Draws a badge raised above the top of its parent by TOP_DISTANCE_TO_ICON: an icon on a coloured
 * circle, or whatever renderIcon returns.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from '../Icon';

import type { InfoModalParams } from './types';
import { ICON_BACKGROUND_SIZE, ICON_SIZE, TOP_DISTANCE_TO_ICON } from './useInfoModal';

/**
 * The colour is required, but it only shows when renderIcon is not given.
 */
interface Props extends Pick<InfoModalParams, 'iconName' | 'iconType' | 'renderIcon'> {
  iconBgColor: string;
}

/** The round icon over the card's upper edge. */
export function Badge({ iconName, iconType = 'light', renderIcon, iconBgColor }: Props) {
  // With box-none the holder itself takes no touches, while what renderIcon draws still can.
  return (
    <View style={styles.place} pointerEvents="box-none">
      <View
        style={[styles.content, !renderIcon && [styles.circle, { backgroundColor: iconBgColor }]]}
      >
        {renderIcon?.()}
        {iconName ? (
          <Icon name={iconName} type={iconType} size={ICON_SIZE} color={baseColors.white} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The circle's margin makes the disc smaller than its holder; half the holder's size is still
 * radius enough to round it fully.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: -TOP_DISTANCE_TO_ICON,
    alignSelf: 'center',
    width: ICON_BACKGROUND_SIZE,
    height: ICON_BACKGROUND_SIZE,
    elevation: 5,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', elevation: 5 },
  circle: { margin: spacing.s2, borderRadius: ICON_BACKGROUND_SIZE / 2 },
});
