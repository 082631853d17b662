/*
 * Slides a coloured panel down over the app when a new toast becomes the first in the store. The
 * shown toast is kept in local state, apart from the store, so that it stays drawn while it slides
 * out. The timer, a tap and an upward swipe all end in the same hide step, which cancels the timer
 * and drops the toast once the slide is over.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { TOAST_LIVE_MS_TIME } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { getToasts } from '@/core/selectors';
import type { ToastType } from '@/core/requests';
import { useAppSelector } from '@/core/state';
import { getToastMessage } from '@/core/utils/toastMessage';
import { useNativeDriver } from '@/platform/animation';
import { Platform } from '@/platform/os';
import { baseColors, elements, fontSize, isIphoneX, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

const HIDDEN = -100;
const SLIDE = 200;
const SWIPE = 10;
/** How far a finger may move in a tap. */
const TAP = 5;

/** Where the texts begin at the earliest; a notch may push them down. */
const TEXT_TOP = isIphoneX ? 30 : 10;

/**
 * Background colour, text colour and icon, in the order in which Toast takes them apart; both
 * colours are keys of baseColors. A toast without a type looks like info.
 */
const KINDS = {
  info: ['warnLightest', 'warnDarkest', 'info'],
  success: ['successLightest', 'successDarkest', 'check'],
  danger: ['dangerLightest', 'dangerDarkest', 'warning'],
} as const;

export interface ToastProps {
  type?: ToastType;
  titleComponent: string;
  messageComponent: string;
}

export function Toast({ type, titleComponent, messageComponent }: ToastProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const [background, text, icon] = KINDS[type ?? 'info'];
  const color = baseColors[text];
  return (
    <View
      style={[
        styles.toast,
        {
          backgroundColor: baseColors[background],
          paddingTop: Math.max(insets?.top ?? 0, TEXT_TOP),
        },
      ]}
    >
      <Icon name={icon} size={fontSize.xxxLarge} color={color} type="regular" />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[elements.header3, { color }]}>
          {titleComponent}
        </Text>
        <Text size="textParagraph" color={color}>
          {getToastMessage(messageComponent)}
        </Text>
      </View>
    </View>
  );
}

/**
 * Shows the newest toast above every screen for a few seconds, or until it is swiped up or tapped: it may
 * cover the very button that the member wants next.
 */
export function GlobalToast() {
  const newest = useAppSelector(getToasts)[0];
  const [shown, setShown] = useState<typeof newest>();
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  const touchStart = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // onEnd runs only when the slide was not interrupted. A toast that arrives during hiding starts
  // another animation on the same offset, which ends the first with finished false, so the new
  // toast is not cleared.
  const slide = (toValue: number, onEnd?: () => void) =>
    Animated.timing(offset, { toValue, duration: SLIDE, useNativeDriver }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  const hide = () => {
    clearTimeout(timer.current);
    slide(HIDDEN, () => setShown(undefined));
  };

  const show = useEffectEvent(() => {
    setShown(newest);
    slide(0);
    // Each has its own time, whatever became of the one before.
    clearTimeout(timer.current);
    timer.current = setTimeout(hide, TOAST_LIVE_MS_TIME);
  });
  // Starts as the toast already in the store, so one from before mounting is not shown. The
  // comparison is by reference: the same text in a new object counts as new.
  const seen = useRef(newest);
  useEffect(() => {
    const isNew = newest && newest !== seen.current;
    seen.current = newest;
    if (isNew) show();
  }, [newest]);
  useEffect(() => () => clearTimeout(timer.current), []);

  if (!shown) return null;
  return (
    <Animated.View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.overlay, { transform: [{ translateY: offset }] }]}
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => {
        touchStart.current = event.nativeEvent.pageY;
      }}
      onResponderRelease={(event) => {
        // Positive when the finger went up. From 200 to 185 is 15 and hides, 3 either way is a
        // tap, but 7 up or 40 down leaves the toast in place.
        const distance = touchStart.current - event.nativeEvent.pageY;
        if (distance > SWIPE || Math.abs(distance) <= TAP) hide();
      }}
    >
      <Toast type={shown.type} titleComponent={shown.title} messageComponent={shown.message} />
    </Animated.View>
  );
}

const LOWEST = Platform.OS === 'android' ? 70 : isIphoneX ? 110 : 90;

const styles = StyleSheet.create({
  // Selecting the text would take the swipe away.
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3, userSelect: 'none' },
  toast: {
    minHeight: LOWEST,
    flexDirection: 'row',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    paddingBottom: spacing.s2,
  },
  texts: { flex: 1 },
});
