/*
 * Lays an indicator, and a message if there is one, over the box of its parent. It is positioned
 * absolutely, so it must be rendered in a container as large as the area to cover, and after the
 * content that it should lie on.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { baseColors, overlays, spacing } from '@/theme';

import { Text } from './Text';

/** Covers the screen with an indicator while something must be waited for. */
export function BlockingLoading({
  isLoading,
  messageComponent,
}: {
  isLoading?: boolean;
  messageComponent?: string;
}) {
  // Nothing stays mounted while idle, so the content below can be pressed again.
  if (!isLoading) return null;
  return (
    <View style={styles.cover} accessibilityRole="progressbar" accessibilityViewIsModal>
      <ActivityIndicator size="large" color={baseColors.secondary} />
      {messageComponent ? <Text size="mdMedium">{messageComponent}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    backgroundColor: overlays.light,
  },
});
