import axios from 'axios';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { TOAST_LIVE_MS_TIME } from '@/app/constants';
import { getToasts } from '@/app/core/selectors';
import type { Toast as ToastRecord } from '@/app/requests';
import { useAppSelector } from '@/app/state';
import { t } from '@/i18n';
import { baseColors, elements, fontSize, isIphoneX, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

const HIDDEN = -130;
const SLIDE = 200;
const SWIPE = 10;

const KINDS = {
  info: ['warnLightest', 'warnDarkest', 'warning-circle'],
  success: ['successLightest', 'successDarkest', 'check'],
  danger: ['dangerLightest', 'dangerDarkest', 'warning'],
} as const;

/** The client's words for a time-out are not for members. */
export const getToastMessage = (message: string): string =>
  message === `timeout of ${axios.defaults.timeout}ms exceeded` ? t('timeoutError') : message;

export function Toast({ type, title, message }: ToastRecord) {
  const [background, text, icon] = KINDS[type ?? 'info'];
  const color = baseColors[text];
  return (
    <View style={[styles.toast, { backgroundColor: baseColors[background] }]}>
      <Icon name={icon} size={fontSize.xxxLarge} color={color} type="regular" />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[elements.header3, { color }]}>
          {title}
        </Text>
        <Text size="textParagraph" color={color}>
          {getToastMessage(message)}
        </Text>
      </View>
    </View>
  );
}

/** Shows the newest toast above every screen for a few seconds, or until it is swiped up. */
export function GlobalToast() {
  const newest = useAppSelector(getToasts)[0];
  const [shown, setShown] = useState<ToastRecord | null>(null);
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  const touchStart = useRef(0);

  const slide = (toValue: number, onEnd?: () => void) =>
    Animated.timing(offset, { toValue, duration: SLIDE, useNativeDriver: true }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  const hide = () => slide(HIDDEN, () => setShown(null));

  const seen = useRef(newest);
  useEffect(() => {
    if (!newest || newest === seen.current) return;
    seen.current = newest;
    setShown(newest);
    slide(0);
    setTimeout(hide, TOAST_LIVE_MS_TIME);
    // The slide and the timer belong to the new toast alone.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [newest]);

  if (!shown) return null;
  return (
    <Animated.View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.overlay, { transform: [{ translateY: offset }] }]}
      onTouchStart={(event) => {
        touchStart.current = event.nativeEvent.pageY;
      }}
      onTouchEnd={(event) => {
        if (touchStart.current - event.nativeEvent.pageY > SWIPE) hide();
      }}
    >
      <Toast {...shown} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3 },
  toast: {
    minHeight: isIphoneX ? 110 : 80,
    flexDirection: 'row',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    paddingTop: isIphoneX ? 44 : spacing.s2,
    paddingBottom: spacing.s2,
  },
  texts: { flex: 1 },
});
