import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

const HEIGHT = 60;
// A margin takes part in the layout, which the animation thread cannot change.
const SPRING = { useNativeDriver: false };

/** A banner that slides in above a list while it refreshes; the list's header moves with it. */
export function RefreshLoader({
  isRefreshing,
  renderHeader,
}: {
  isRefreshing: boolean;
  renderHeader?: () => ReactNode;
}) {
  const i18n = useTranslator();
  const [reveal] = useState(() => new Animated.Value(isRefreshing ? 1 : 0));
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.spring(reveal, { toValue: isRefreshing ? 1 : 0, ...SPRING }).start();
    if (!isRefreshing) return;
    let isOver = false;
    const turnOnce = () => {
      turn.setValue(0);
      Animated.spring(turn, { toValue: 1, ...SPRING }).start(({ finished }) => {
        if (finished && !isOver) turnOnce();
      });
    };
    turnOnce();
    return () => {
      isOver = true;
    };
  }, [isRefreshing, reveal, turn]);

  const marginTop = reveal.interpolate({ inputRange: [0, 1], outputRange: [-HEIGHT, 0] });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ marginTop }}>
      <View
        aria-hidden={!isRefreshing}
        accessibilityLiveRegion="polite"
        style={[styles.banner, { backgroundColor: baseColors.primary }]}
      >
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon name="sync-alt" type="regular" size={spacing.s3} color={baseColors.white} />
        </Animated.View>
        <Text color={baseColors.white}>{i18n.t('feeds.indicatorLoader.defaultTitle')}</Text>
      </View>
      {renderHeader?.()}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
  },
});
