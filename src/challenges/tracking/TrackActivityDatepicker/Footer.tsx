/*
 * Shows the count of chosen days above the OK button and slides in the limit message once no more
 * can be chosen. Both texts sit on one strip inside a clipped window, and the single value
 * fullness moves the strip and fades the message. The heights below are tied together: changing
 * one without the others leaves a text cut off or out of place.
 */
import { useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import type { ViewProps } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { IS_SCREEN_SMALL } from '../screenSize';
import type { withTrackActivityDatepickerBase } from './useTrackActivityDatepicker';

interface Props extends ViewProps<typeof withTrackActivityDatepickerBase> {
  /** Runs to 1 as the last day is chosen. */
  fullness: Animated.Value;
}

/**
 * The strip travels by the message and the gap above it: 42 + 12 = 54.
 */
const MESSAGE_HEIGHT = 42;
const MESSAGE_DISTANCE = 12;
/** Brings the message to where the count was. */
const SLIDING_DISTANCE = MESSAGE_HEIGHT + MESSAGE_DISTANCE;

/** How many days are chosen, and why there can't be more. */
export function Footer({ fullness, selectedText, selectedDates, onSubmit, ...rest }: Props) {
  const i18n = useTranslator();
  // Without a provider there is no inset, and the padding falls back to spacing.s3.
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // Hides the message from screen readers until the limit is reached, since it is mounted the
  // whole time and merely transparent.
  const { areMaxDaysSelected } = rest;
  const rise = fullness.interpolate({ inputRange: [0, 1], outputRange: [0, -SLIDING_DISTANCE] });
  // Applied on small screens only, where the count leaves the window; on others it stays readable
  // above the message.
  const fade = fullness.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <View style={[styles.footer, { paddingBottom: Math.max(bottom, spacing.s3) }]}>
      <View style={styles.window}>
        <Animated.View style={[styles.strip, { transform: [{ translateY: rise }] }]}>
          <Animated.View style={IS_SCREEN_SMALL && { opacity: fade }}>
            <Text size="mdMedium" maxFontSizeMultiplier={1.2} style={styles.centered}>
              {selectedText}
            </Text>
          </Animated.View>
          <Animated.View
            aria-hidden={!areMaxDaysSelected}
            style={[
              styles.message,
              { backgroundColor: baseColors.warnLightest, opacity: fullness },
            ]}
          >
            <Text size="smRegular" maxFontSizeMultiplier={1} style={styles.centered}>
              {i18n.t('trackActivity.limitMessage')}
            </Text>
          </Animated.View>
        </Animated.View>
      </View>
      <Button
        size={IS_SCREEN_SMALL ? 'medium' : 'large'}
        label={i18n.t('ok')}
        disabled={!selectedDates.length}
        onPress={onSubmit}
        testID="datepicker:id/ok"
      />
    </View>
  );
}

/**
 * The window's height on larger screens counts on the count being one line of this font.
 */
const COUNT_HEIGHT = appFonts.mdMedium.lineHeight;
/** Between the count and the button. */
const REST = IS_SCREEN_SMALL ? 18 : 28;

/**
 * The strip hangs below the window by 54 less REST, 36 on a small screen and 26 on others, which
 * puts the count REST above the window's lower edge. Raised by 54, the message takes that place. A
 * small window is 42 + 18 = 60 high and has room for one text; the larger one has room for both.
 */
const styles = StyleSheet.create({
  footer: { paddingHorizontal: commonPadding },
  window: {
    height: IS_SCREEN_SMALL ? MESSAGE_HEIGHT + REST : COUNT_HEIGHT + SLIDING_DISTANCE + REST,
    overflow: 'hidden',
  },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: REST - SLIDING_DISTANCE,
  },
  message: {
    height: MESSAGE_HEIGHT,
    marginTop: MESSAGE_DISTANCE,
    justifyContent: 'center',
    paddingHorizontal: spacing.s1,
    borderRadius: spacing.s1,
  },
  centered: { textAlign: 'center' },
});
