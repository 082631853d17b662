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
  /** Keeps the place that its parent gives it. */
  isInFlow?: boolean;
  children: ReactNode;
}

/** A card over the whole width of the window, with an arrow to what it speaks of. */
export function Bubble(props: Props) {
  const { place, color = baseColors.white, isInFlow } = props;
  const { hasArrowOnTop, edge, arrowLeft } = place;
  const bubble = (
    <View
      onLayout={props.onLayout}
      pointerEvents="box-none"
      style={[
        styles.container,
        isInFlow ? styles.inFlow : hasArrowOnTop ? { top: edge } : styles.atFoot,
        props.style,
      ]}
    >
      {!isAndroid && (
        <View
          style={[
            styles.arrowShadow,
            { left: arrowLeft + ARROW_SIZE - SIDE / 2, backgroundColor: color },
            hasArrowOnTop ? styles.shadowOnTop : styles.shadowBelow,
          ]}
        />
      )}
      <View style={[styles.card, { backgroundColor: color }]}>{props.children}</View>
      <View
        style={[
          styles.arrow,
          { left: arrowLeft, borderBottomColor: color },
          hasArrowOnTop ? styles.onTop : styles.below,
        ]}
      />
    </View>
  );
  if (hasArrowOnTop || isInFlow) return bubble;
  // The card stands on the foot of this area, so that it doesn't jump once its height is known.
  return (
    <View pointerEvents="box-none" style={[styles.above, { height: edge }]}>
      {bubble}
    </View>
  );
}

const isAndroid = Platform.OS === 'android';
/** Closes the hairline between the arrow and a card without an edge. */
const OVERLAP = isAndroid ? 0 : 1;

/** Of a square that stands on its corner, whose outer half has the shape of the arrow. */
const SIDE = ARROW_SIZE * Math.SQRT2;
const SHADOW_EDGE = OVERLAP + ARROW_SIZE - SIDE / 2;
const SHADOW = {
  shadowColor: baseColors.black,
  shadowOpacity: 0.3,
  shadowRadius: spacing.s2,
  shadowOffset: { width: 0, height: 0 },
};

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingHorizontal: CONTAINER_HORIZONTAL_PADDING,
    paddingVertical: ARROW_SIZE,
  },
  inFlow: { position: 'relative' },
  atFoot: { bottom: 0 },
  above: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: {
    padding: spacing.s3,
    borderRadius: BORDER_RADIUS,
    ...(isAndroid
      ? { borderWidth: StyleSheet.hairlineWidth, borderColor: baseColors.grey70 }
      : SHADOW),
  },
  // Without a shadow of its own a white arrow can't be told from a white screen.
  arrowShadow: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    transform: [{ rotate: '45deg' }],
    ...SHADOW,
  },
  shadowOnTop: { top: SHADOW_EDGE },
  shadowBelow: { bottom: SHADOW_EDGE },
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
