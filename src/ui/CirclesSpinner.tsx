import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';

import { HOLD } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { BackHandler } from '@/platform/backHandler';
import { baseColors, overlays, spacing } from '@/theme';

import { Text } from './Text';
import { useEndless } from './useEndless';

const CYCLE = 500;
const MOMENTS = [0, 0.25, 0.5, 0.75, 1];
/** Each dot's opacity at these moments: the bright one runs to the right and leaves a trail. */
const DOTS = [
  [1, 0.6, 0.2, 0.2, 1],
  [0.2, 1, 0.6, 0.2, 0.2],
  [0.2, 0.2, 1, 0.6, 0.2],
];

/**
 * Covers its screen while something must be waited for; for a while the member cannot close it. It is no window of its
 * own: iOS may leave one standing that comes and goes quickly, and it would take every touch.
 */
export function CirclesSpinner({
  isVisible,
  loadingText = '',
}: {
  isVisible: boolean;
  loadingText?: string;
}) {
  const i18n = useTranslator();
  const navigation = useContext(NavigationContext);
  const progress = useEndless(CYCLE, isVisible);
  useEffect(() => {
    if (!isVisible) return undefined;
    // Or the member could write on, below the layer.
    Keyboard.dismiss();
    const release = Date.now() + HOLD;
    // The back key is another screen's while that one is open.
    const listener = BackHandler.addEventListener(
      'hardwareBackPress',
      () => Date.now() < release && (navigation?.isFocused() ?? true),
    );
    return () => listener.remove();
  }, [isVisible, navigation]);

  if (!isVisible) return null;
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLiveRegion="polite"
      accessibilityViewIsModal
      style={[styles.cover, { backgroundColor: overlays.dark }]}
    >
      <View style={styles.dots}>
        {DOTS.map((outputRange, index) => (
          <Animated.View
            key={index}
            style={[
              styles.dot,
              { opacity: progress.interpolate({ inputRange: MOMENTS, outputRange }) },
            ]}
          />
        ))}
      </View>
      <Text size="mdMedium" color={baseColors.white} style={styles.text}>
        {loadingText || i18n.t('processing')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
  },
  dots: { flexDirection: 'row', gap: spacing.s1 },
  dot: {
    width: spacing.s4,
    height: spacing.s4,
    borderRadius: spacing.s4,
    borderWidth: spacing.s0,
    borderColor: baseColors.white,
  },
  text: { textAlign: 'center', paddingHorizontal: spacing.s5 },
});
