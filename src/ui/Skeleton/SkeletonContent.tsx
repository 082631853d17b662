import { memo, useMemo, useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { baseColors } from '@/theme';

import { useEndless } from '../useEndless';

import { SurfaceContext } from './surface';

export interface SkeletonContentProps {
  /** `SkeletonRect` shapes: nothing shows outside them. */
  children: ReactNode;
  isDark?: boolean;
  primaryColor?: string;
  secondaryColor?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

const SWEEP = 2000;

function Skeleton(props: SkeletonContentProps) {
  const { children, isDark, width = 300, height = 200 } = props;
  const { grey80, grey85, dashboardProgressBackground } = baseColors;
  const base = props.primaryColor || (isDark ? dashboardProgressBackground : grey80);
  const highlight = props.secondaryColor || (isDark ? grey80 : grey85);

  const sweep = useEndless(SWEEP);
  const [measured, setMeasured] = useState(typeof width === 'number' ? width : 0);

  const surface = useMemo(
    () => ({ sweep, width: measured, base, highlight }),
    [sweep, measured, base, highlight],
  );
  return (
    <View
      aria-hidden
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      style={[styles.surface, { width, height }, props.style]}
    >
      <SurfaceContext.Provider value={surface}>{children}</SurfaceContext.Provider>
    </View>
  );
}

/** The shimmering placeholder of content that is on its way. */
export const SkeletonContent = memo(Skeleton);

const styles = StyleSheet.create({
  surface: { overflow: 'hidden' },
});
