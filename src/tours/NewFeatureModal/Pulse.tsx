import { Animated, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon } from '@/ui';
import { useEndless } from '@/ui/useEndless';

const CYCLE = 2400;
const SIZE = spacing.s15;
/** Two rings, the second half a cycle behind the first. */
const RINGS = [
  { inputRange: [0, 1], scale: [1, 2], opacity: [0.35, 0] },
  { inputRange: [0, 0.5, 0.501, 1], scale: [1.5, 2, 1, 1.5], opacity: [0.175, 0, 0.35, 0.175] },
];

/** An icon that sends out rings, over and over. */
export function Pulse({ icon }: { icon: string }) {
  const progress = useEndless(CYCLE);
  const circle = [styles.circle, { backgroundColor: baseColors.primary }];
  return (
    <View style={styles.frame}>
      {RINGS.map(({ inputRange, scale, opacity }, index) => (
        <Animated.View
          key={index}
          style={[
            circle,
            styles.ring,
            {
              opacity: progress.interpolate({ inputRange, outputRange: opacity }),
              transform: [{ scale: progress.interpolate({ inputRange, outputRange: scale }) }],
            },
          ]}
        />
      ))}
      <View style={circle}>
        <Icon name={icon} type="solid" size={spacing.s10} color={baseColors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', height: 216, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
