import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { withLogic } from '@/core/logic';

import type { NotificationRecord } from '../types';

import type { PriorityNotificationItemProps } from './PriorityNotificationItem';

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

export const WithPriorityNotificationsModalBase = withLogic(function usePriorityNotificationsModal(
  _props: Props,
) {
  const [isShown, setShown] = useState(true);
  const [top] = useState(() => new Animated.Value(HIDDEN));
  const touchStart = useRef(0);

  const slide = (toValue: number, onEnd?: () => void) =>
    // The offset is part of the layout, which the phone's own animations leave alone.
    Animated.timing(top, { toValue, duration: SLIDE, useNativeDriver: false }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  const hide = () => slide(HIDDEN, () => setShown(false));
  const show = useEffectEvent(() => {
    slide(0);
    return setTimeout(hide, HIDE_AFTER);
  });
  useEffect(() => {
    const timer = show();
    return () => clearTimeout(timer);
  }, []);

  return {
    isShown,
    top,
    // Presses belong to the card; only a swipe up is taken from it.
    swipe: {
      onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        touchStart.current = nativeEvent.pageY;
        return false;
      },
      onMoveShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) =>
        touchStart.current - nativeEvent.pageY > SWIPE,
      onResponderGrant: hide,
    },
  };
});
