import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useNativeDriver } from '@/platform/animation';
import { baseColors, spacing } from '@/theme';

import { Text } from './Text';

export interface ProgressBarProps {
  /** 0 to 100. */
  filledPercentage?: number;
  filledColor?: string;
  backgroundColor?: string;
  height?: number;
  mainContainerStyle?: StyleProp<ViewStyle>;
  showPercentages?: boolean;
  isBigPercentage?: boolean;
  percentageTextStyle?: StyleProp<TextStyle>;
  isAnimated?: boolean;
}

const FILL_TIME = 600;

/** The filled part slides in from the left, which the animation thread can do alone. */
function MovingFill({ percentage, color }: { percentage: number; color: string }) {
  const [width, setWidth] = useState(0);
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!width) return;
    Animated.timing(shown, {
      toValue: percentage,
      duration: FILL_TIME,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    }).start();
  }, [percentage, shown, width]);
  const translateX = shown.interpolate({ inputRange: [0, 100], outputRange: [-width, 0] });
  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <Animated.View
          style={[styles.fill, { backgroundColor: color, transform: [{ translateX }] }]}
        />
      )}
    </View>
  );
}

/** How far something is, as a bar. */
export function ProgressBar(props: ProgressBarProps) {
  const { height = spacing.s1, showPercentages, isAnimated } = props;
  const percentage = Math.min(100, Math.max(0, Number(props.filledPercentage) || 0));
  const color = props.filledColor ?? baseColors.secondary;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(percentage) }}
      style={[styles.row, props.mainContainerStyle]}
    >
      <View
        style={[
          styles.track,
          {
            height,
            borderRadius: height,
            backgroundColor: props.backgroundColor ?? baseColors.grey80,
          },
        ]}
      >
        {isAnimated ? (
          <MovingFill percentage={percentage} color={color} />
        ) : (
          <View
            style={[
              styles.fill,
              { width: `${percentage}%`, borderRadius: height, backgroundColor: color },
            ]}
          />
        )}
      </View>
      {showPercentages && (
        <Text
          size={props.isBigPercentage ? 'lgBold' : 'smMedium'}
          color={baseColors.grey20}
          style={props.percentageTextStyle}
        >
          {`${Math.round(percentage)}%`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  track: { flex: 1, overflow: 'hidden' },
  fill: { width: '100%', height: '100%', borderRadius: spacing.s3 },
});
