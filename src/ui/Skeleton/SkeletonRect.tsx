import { LinearGradient } from 'expo-linear-gradient';
import { useContext, useState } from 'react';
import { Animated, StyleSheet, View, type DimensionValue } from 'react-native';

import { SurfaceContext } from './surface';

export interface SkeletonRectProps {
  /** The place inside the placeholder. */
  x?: DimensionValue;
  y?: DimensionValue;
  width?: DimensionValue;
  height?: DimensionValue;
  /** The corners' radii; "50%" makes a circle. */
  rx?: number | string;
  ry?: number | string;
}

/** One shape of a placeholder. */
export function SkeletonRect({ x = 0, y = 0, width, height, rx, ry }: SkeletonRectProps) {
  const surface = useContext(SurfaceContext);
  const [left, setLeft] = useState(typeof x === 'number' ? x : 0);
  if (!surface) return null;
  const { sweep, base, highlight } = surface;
  const span = surface.width;
  return (
    <View
      onLayout={({ nativeEvent }) => setLeft(nativeEvent.layout.x)}
      style={[
        styles.shape,
        { left: x, top: y, width, height, borderRadius: rx ?? ry ?? 0, backgroundColor: base },
      ]}
    >
      {span > 0 && (
        <Animated.View
          style={[
            styles.light,
            {
              width: span,
              left: -left,
              transform: [
                {
                  translateX: sweep.interpolate({ inputRange: [0, 1], outputRange: [-span, span] }),
                },
              ],
            },
          ]}
        >
          <LinearGradient
            colors={[base, highlight, base]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.gradient}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { position: 'absolute', overflow: 'hidden' },
  light: { position: 'absolute', top: 0, bottom: 0 },
  gradient: { flex: 1 },
});
