/*
 * Plays the Quarn launch animation, then offers the still picture that stands where other builds
 * have slides. The launch runs on two animated values: scale makes the mark beat, fade takes it
 * away. After PLAY_TIME a timer starts the fade, and a completed fade calls onEnd after a short
 * rest. When useReturn calls back, the run is torn down and starts over.
 */
import { useCallback, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { useTranslator } from '@/core/hooks/useTranslator';
import { isFrenchLanguage } from '@/core/utils/languageHelper';
import { useTimers } from '@/core/utils/timers';
import { useNativeDriver } from '@/platform/animation';
import { quarnColor, windowSize } from '@/theme';
import { Image } from '@/ui';

import { isShorterThan } from './size';
import { useReturn } from './useReturn';

const PICTURE = require('../../../../assets/pictures/quarn-welcome.png') as number;
/**
 * The words are part of the bitmap, so a translation can't change them; languages other than
 * French get PICTURE.
 */
const FRENCH_PICTURE = require('../../../../assets/pictures/quarn-welcome-french.png') as number;

const PLAY_TIME = 2000;
const FADE_TIME = 700;
const REST = 10;
const LOGO_SIZE = 80;
/**
 * Sizes that scale goes through after reaching 1, at 260 ms each. With the first 500 ms that makes
 * 1540 ms, so the mark rests for 460 ms before the fade at 2000. The last size has to be 1,
 * because the mark keeps it while it leaves.
 */
const BEATS = [1.18, 1, 1.12, 1];

const native = (toValue: number, duration: number) => ({
  toValue,
  duration,
  useNativeDriver,
});

/** The mark comes up, beats like a heart, and leaves upwards to where the logo will stand. */
export function QuarnLaunch({ onEnd }: { onEnd: () => void }) {
  const { setTimeout, clearTimeout } = useTimers();
  const [scale] = useState(() => new Animated.Value(0));
  const [fade] = useState(() => new Animated.Value(0));

  const startQuarnAnimation = useCallback(() => {
    // A second run finds both values where the last one left them; with fade still at 1 the mark
    // would stay invisible.
    fade.setValue(0);
    scale.setValue(0.3);
    const beats = BEATS.map((size) => Animated.timing(scale, native(size, 260)));
    const beat = Animated.sequence([Animated.timing(scale, native(1, 500)), ...beats]);
    beat.start();
    // A fade stopped halfway ends with finished false, so it doesn't report the end of the launch.
    const startQuarnFadeAnimation = () =>
      Animated.timing(fade, native(1, FADE_TIME)).start(
        ({ finished }) => finished && setTimeout(onEnd, REST),
      );
    const timer = setTimeout(startQuarnFadeAnimation, PLAY_TIME);
    return () => {
      clearTimeout(timer);
      beat.stop();
      fade.stopAnimation();
    };
  }, [clearTimeout, fade, onEnd, scale, setTimeout]);

  const [start, setStart] = useState(0);
  // The number only serves to run the effect again, and the cleanup of the earlier run comes
  // first. A new onEnd also makes a new callback and so restarts the animation.
  useEffect(() => startQuarnAnimation(), [start, startQuarnAnimation]);
  useReturn(() => setStart(start + 1));

  // Negative is upwards: on a window 800 high the mark climbs 140 points, while the same fade
  // value takes its opacity from 1 to 0.
  const offset = -0.175 * windowSize.height;
  const style = {
    opacity: fade.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [
      { translateY: fade.interpolate({ inputRange: [0, 1], outputRange: [0, offset] }) },
      { scale },
    ],
  };
  return (
    <View style={styles.launch}>
      <Animated.View style={style}>
        <Svg width={LOGO_SIZE} height={LOGO_SIZE} viewBox="0 0 100 100">
          <Circle cx={50} cy={50} r={38} fill="none" stroke={quarnColor.primary} strokeWidth={9} />
          <Path
            d="M26 52h12l8-20 10 36 8-16h10"
            fill="none"
            stroke={quarnColor.primary}
            strokeWidth={7}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

/** The picture in place of slides, with its words in it. */
export function QuarnPicture() {
  const i18n = useTranslator();
  return (
    <View style={styles.center}>
      <Image
        source={isFrenchLanguage(i18n) ? FRENCH_PICTURE : PICTURE}
        accessibilityLabel={`${i18n.t('titleSlug.wellness')}. ${i18n.t('descriptionSlug.wellness')}`}
        contentFit="contain"
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  launch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: {
    width: (windowSize.width - 32) * (isShorterThan(800) ? 0.88 : 1),
    height: 0.55 * windowSize.height,
  },
});
