import type { ReactNode } from 'react';
import { Animated, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { windowSize } from '@/theme';

import { isCompact, pictureHeight } from '../size';

/** The drawings' own units: a slide is so wide, and its ground lies so far above the lower edge. */
export const SLIDE = 390;
const GROUND = 53;

const UNIT = windowSize.width / SLIDE;
/** What stands on the ground grows with the sky above it. */
const SCALE = UNIT * (isCompact ? 1 : 1.4);

interface Props {
  /** The upper left corner, from the point on the ground in the slide's middle. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** How it moves. */
  style?: Animated.WithAnimatedObject<ViewStyle>;
  children: ReactNode;
}

/** A piece of a picture that moves by itself: drawn once, then only shifted, turned or scaled. */
export function Layer({ x, y, width, height, style, children }: Props) {
  const place: ViewStyle = {
    position: 'absolute',
    left: windowSize.width / 2 + x * SCALE,
    top: pictureHeight - GROUND * UNIT + y * SCALE,
    width: width * SCALE,
    height: height * SCALE,
  };
  return (
    <Animated.View style={[place, style]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
        {children}
      </Svg>
    </Animated.View>
  );
}
