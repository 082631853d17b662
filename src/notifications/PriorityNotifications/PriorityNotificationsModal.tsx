import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type GestureResponderEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { baseColors, cardBorderRadius, spacing } from '@/theme';

import type { NotificationRecord } from '../types';

import {
  PriorityNotificationItem,
  type PriorityNotificationItemProps,
} from './PriorityNotificationItem';
import { SummaryCard } from './SummaryCard';

const HIDDEN = -190;
const SLIDE = 200;
const HIDE_AFTER = 5000;
/** How far up a finger moves to send the card away. */
const SWIPE = 10;

interface Props {
  /** For the summary. */
  items?: NotificationRecord[];
  onPress?: () => void;
  /** For a single update, in place of the summary. */
  toastProps?: PriorityNotificationItemProps;
}

/** Slides a card in from above, once; it goes by itself after a while, or when it is swiped up. */
export function PriorityNotificationsModal({ items = [], onPress, toastProps }: Props) {
  const insets = useContext(SafeAreaInsetsContext);
  const [isShown, setShown] = useState(true);
  const [top] = useState(() => new Animated.Value(HIDDEN));
  const touchStart = useRef(0);

  const slide = (toValue: number, onEnd?: () => void) =>
    // The offset is part of the layout, which the phone's own animations leave alone.
    Animated.timing(top, { toValue, duration: SLIDE, useNativeDriver: false }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  const hide = () => slide(HIDDEN, () => setShown(false));
  useEffect(() => {
    slide(0);
    const timer = setTimeout(hide, HIDE_AFTER);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each showing
  }, []);

  if (!isShown) return null;
  const isSwipe = ({ nativeEvent }: GestureResponderEvent) =>
    touchStart.current - nativeEvent.pageY > SWIPE;
  return (
    <Animated.View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      testID="notifications:id/important"
      style={[styles.card, { top, marginTop: insets?.top }]}
      // Presses belong to the card; only a swipe is taken from it.
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        touchStart.current = nativeEvent.pageY;
        return false;
      }}
      onMoveShouldSetResponderCapture={isSwipe}
      onResponderGrant={hide}
    >
      {toastProps ? (
        <PriorityNotificationItem {...toastProps} />
      ) : (
        <SummaryCard count={items.length} onPress={onPress} />
      )}
    </Animated.View>
  );
}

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
