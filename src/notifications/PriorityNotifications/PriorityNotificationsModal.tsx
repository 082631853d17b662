/*
 * Lays one card over the screen and picks its content: toastProps gives a single notification, and
 * without them a summary counts the items. The hook owns the animated top offset, the swipe
 * handlers and isShown, which turns false once the card has slid out. After that nothing is drawn
 * until the parent mounts a new one.
 */
import { useContext } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { baseColors, cardBorderRadius, spacing } from '@/theme';

import { PriorityNotificationItem } from './PriorityNotificationItem';
import { SummaryCard } from './SummaryCard';
import { WithPriorityNotificationsModalBase } from './usePriorityNotificationsModal';

/** Slides a card in from above, once; it goes by itself after a while, or when it is swiped up. */
export const PriorityNotificationsModal = WithPriorityNotificationsModalBase(
  function PriorityNotificationsModal({ isShown, top, swipe, items = [], onPress, toastProps }) {
    // Read before the early return, since hooks must run in the same order on each render. Without
    // a provider the margin is merely left out.
    const insets = useContext(SafeAreaInsetsContext);
    if (!isShown) return null;
    return (
      <Animated.View
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        testID="notifications:id/important"
        style={[styles.card, { top, marginTop: insets?.top }]}
        {...swipe}
      >
        {toastProps ? (
          <PriorityNotificationItem {...toastProps} />
        ) : (
          <SummaryCard count={items.length} onPress={onPress} />
        )}
      </Animated.View>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Below the app's toasts.
    zIndex: 2,
    userSelect: 'none',
    backgroundColor: baseColors.white,
    borderRadius: cardBorderRadius,
    shadowColor: baseColors.black,
    shadowRadius: spacing.s2,
    shadowOpacity: 0.3,
    shadowOffset: { width: 0, height: spacing.s0 },
    elevation: 5,
  },
});
