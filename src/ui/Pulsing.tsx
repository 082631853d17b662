import type { ReactNode } from 'react';
import { Animated } from 'react-native';

import { useEndless } from './useEndless';

const PULSE = 1500;
const OPACITIES = { inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange: [1, 0.6, 0.2, 0.6, 1] };

/** Fades its content out and in, as long as it is shown. */
export function Pulsing({ children }: { children: ReactNode }) {
  const pulse = useEndless(PULSE);
  return (
    <Animated.View style={{ opacity: pulse.interpolate(OPACITIES) }}>{children}</Animated.View>
  );
}
