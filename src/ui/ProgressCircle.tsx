import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Circle, G, Svg } from 'react-native-svg';

import { baseColors, spacing } from '@/theme';

export interface ProgressCircleProps {
  /** The diameter. */
  size: number;
  /** Of the ring. */
  width?: number;
  /** 0 to 100. */
  fill?: number;
  tintColor?: string;
  backgroundColor?: string;
  /** Where the ring starts; -90 is its top. */
  rotation?: number;
  /** Degrees left open, opposite to the start. */
  cropDegree?: number;
  isTouchable?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far something is, as a ring; the children stand in its middle. */
export function ProgressCircle(props: ProgressCircleProps) {
  const { size, width = spacing.s0, rotation = -90, cropDegree = 0 } = props;
  const { isTouchable = Boolean(props.onPress), onPress } = props;
  const fill = Math.min(100, Math.max(0, Number(props.fill) || 0));

  const radius = (size - width) / 2;
  const around = 2 * Math.PI * radius;
  const track = around * (1 - cropDegree / 360);
  const start = cropDegree ? rotation + 180 + cropDegree / 2 : rotation;
  const arc = (length: number, color: string) => (
    <Circle
      cx={size / 2}
      cy={size / 2}
      r={radius}
      fill="none"
      stroke={color}
      strokeWidth={width}
      strokeLinecap={length < around ? 'round' : 'butt'}
      strokeDasharray={[length, around]}
    />
  );

  const Frame = isTouchable ? Pressable : View;
  return (
    <Frame
      {...(isTouchable && { onPress })}
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(fill) }}
      style={[{ width: size, height: size }, props.style]}
    >
      <Svg width={size} height={size}>
        <G transform={`rotate(${start} ${size / 2} ${size / 2})`}>
          {arc(track, props.backgroundColor ?? baseColors.grey80)}
          {fill > 0 && arc((track * fill) / 100, props.tintColor ?? baseColors.secondary)}
        </G>
      </Svg>
      <View style={styles.middle}>{props.children}</View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
