import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { Platform } from '@/platform/os';
import { baseColors, spacing } from '@/theme';

import { ARROW_SIZE } from '../constants';

import { BORDER_RADIUS, CONTAINER_HORIZONTAL_PADDING, type TooltipPlace } from './place';

interface Props extends Pick<ViewProps, 'onLayout'> {
  place: TooltipPlace;
  color?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card over the whole width of the window, with an arrow to what it speaks of. */
export function Bubble({ place, color = baseColors.white, style, onLayout, children }: Props) {
  const { hasArrowOnTop, edge, arrowLeft } = place;
  return (
    <View onLayout={onLayout} pointerEvents="box-none" style={[styles.container, edge, style]}>
      <View style={[styles.card, { backgroundColor: color }]}>{children}</View>
      <View
        style={[
          styles.arrow,
          { left: arrowLeft, borderBottomColor: color },
          hasArrowOnTop ? styles.onTop : styles.below,
        ]}
      />
    </View>
  );
}

const isAndroid = Platform.OS === 'android';
/** Closes the hairline between the arrow and a card without an edge. */
const OVERLAP = isAndroid ? 0 : 1;

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: CONTAINER_HORIZONTAL_PADDING,
    paddingVertical: ARROW_SIZE,
  },
  card: {
    padding: spacing.s3,
    borderRadius: BORDER_RADIUS,
    ...(isAndroid
      ? { borderWidth: StyleSheet.hairlineWidth, borderColor: baseColors.grey70 }
      : {
          shadowColor: baseColors.black,
          shadowOpacity: 0.3,
          shadowRadius: spacing.s2,
          shadowOffset: { width: 0, height: 0 },
        }),
  },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: ARROW_SIZE,
    borderRightWidth: ARROW_SIZE,
    borderBottomWidth: ARROW_SIZE,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  onTop: { top: OVERLAP },
  below: { bottom: OVERLAP, transform: [{ rotate: '180deg' }] },
});
