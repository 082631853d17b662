/*
 * Shows the welcome slides in a Carousel, either as animated scenes with texts that come and go,
 * or as large icons over plain texts. The scenes share one clock, which runs while usePlaying says
 * so and is passed down through renderItem. Around a page change the old texts are hidden first,
 * and the new ones appear once the page has snapped. Both forms log a page when it snaps into
 * place.
 */
import { lazy, Suspense, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { Platform } from '@/platform/os';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Carousel, Icon, Text } from '@/ui';

import { areaHeight, isShorterThan } from './size';
import { useClock } from './useClock';
import { useReturn } from './useReturn';
import { useSlideTexts } from './useSlideTexts';
import type { WelcomeLogic } from './useWelcome';

// The pictures come a moment after the buttons, so that nobody waits for them.
const Scenery = lazy(() => import('./scenery'));

export const DEFAULT_ICON_SIZE = 90;

type Slide = WelcomeLogic['slides'][number];
interface Props {
  slides: Slide[];
}

/**
 * Indexes start at 0 but event names at 1, so index 0 logs PreLogin_View_Page1.
 */
const logPage = (index: number) => tracker.logEvent(`PreLogin_View_Page${index + 1}`);

const PAGES = {
  itemWidth: windowSize.width,
  inactiveDotOpacity: 1,
  inactiveDotScale: 1,
  removeClippedSubviews: false,
};

/** Moves while the screen is to be seen, and starts anew when the member returns to the app. */
function usePlaying(navigation: AppNavigation): boolean {
  // True from the start, so the pictures move without waiting for a first focus event.
  const [isPlaying, setPlaying] = useState(true);
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => setPlaying(true)),
      navigation.addListener('blur', () => setPlaying(false)),
    ];
    // Each addListener returned its own unsubscribe function; calling both keeps a removed screen
    // from setting state.
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
  useReturn(() => {
    // A screen that lies behind another must not start moving here; its focus event does that
    // later.
    if (Platform.OS !== 'ios' || !navigation.isFocused()) return;
    // Setting true on its own would change nothing, and the effect in useClock wouldn't run again.
    // False stops the old loop, and waiting a frame keeps React from merging the two updates into
    // none.
    setPlaying(false);
    requestAnimationFrame(() => setPlaying(true));
  });
  return isPlaying;
}

/** Slides with a moving picture over their texts. */
export function PictureSlides({ slides, navigation }: Props & { navigation: AppNavigation }) {
  const i18n = useTranslator();
  // The clock stays the same Animated.Value through pauses, so stopping and starting doesn't give
  // renderItem a new identity.
  const clock = useClock(usePlaying(navigation));
  const { texts, hide, show } = useSlideTexts(slides.length);
  // A ref, because the snap callbacks need the latest page but nothing on screen has to be
  // rendered again for it.
  const current = useRef(0);

  // The picture's area has a fixed height, so the texts don't jump when the lazy scenery replaces
  // the empty fallback. Indexing texts without a check relies on useSlideTexts having been given
  // slides.length.
  const renderItem = useCallback(
    ({ item, index }: { item: Slide; index: number }) => (
      <View>
        <View style={styles.area}>
          <Suspense fallback={null}>
            <Scenery index={index} clock={clock} />
          </Suspense>
        </View>
        <View style={styles.texts}>
          <Animated.View style={texts[index]!.titleStyle}>
            <Text
              role="heading"
              size={isShorterThan(600) ? 'lgMedium' : 'xxlBold'}
              allowFontScaling={false}
              style={styles.centred}
            >
              {i18n.t(item.titleSlug)}
            </Text>
          </Animated.View>
          <Animated.View style={texts[index]!.descriptionStyle}>
            <Text color={baseColors.grey40} allowFontScaling={false} style={styles.centred}>
              {i18n.t(item.descriptionSlug)}
            </Text>
          </Animated.View>
        </View>
      </View>
    ),
    [clock, i18n, texts],
  );
  // A swipe that falls back to the page it began on shows that page's texts again. Going from page
  // 0 to 1 calls hide(0) before the snap, then show(1) after it.
  return (
    <Carousel
      {...PAGES}
      items={slides}
      renderItem={renderItem}
      dotColor={baseColors.secondary}
      inactiveDotColor={baseColors.grey70}
      onBeforeSnapToItem={(index) =>
        index === current.current ? show(index) : hide(current.current)
      }
      onSnapToItem={(index) => {
        // The comparison before the next snap depends on this being up to date.
        current.current = index;
        show(index);
        logPage(index);
      }}
    />
  );
}

/** Slides with a large glyph over a sentence. */
export function GlyphSlides({ slides }: Props) {
  const i18n = useTranslator();
  const renderItem = useCallback(
    ({ item }: { item: Slide }) => (
      <View style={styles.glyphSlide}>
        <Icon
          iconSet="IcoMoon"
          name={item.icon_image}
          size={item.iconSize ?? DEFAULT_ICON_SIZE}
          color={baseColors.primary}
        />
        <Text size={isShorterThan(600) ? 'lgMedium' : 'xlMedium'}>{i18n.t(item.titleSlug)}</Text>
        <Text>{i18n.t(item.descriptionSlug)}</Text>
      </View>
    ),
    [i18n],
  );
  // The tinted backdrop comes first and so lies beneath; the carousel's container is transparent
  // to let it through.
  return (
    <>
      <View style={[styles.backdrop, { backgroundColor: baseColors.primary }]} />
      <Carousel
        {...PAGES}
        mainContainerStyle={styles.seeThrough}
        items={slides}
        renderItem={renderItem}
        dotColor={baseColors.black}
        inactiveDotColor={baseColors.grey70}
        onSnapToItem={logPage}
      />
    </>
  );
}

/**
 * The backdrop's radius exceeds half its side, which makes it a disc. On a window 400 wide it
 * measures 480 and has its centre at 300 across and 60 down, so it runs off the top and the right.
 */
const styles = StyleSheet.create({
  area: { height: areaHeight, justifyContent: 'center' },
  texts: { paddingHorizontal: commonPadding * 2, paddingTop: spacing.s2, gap: spacing.s1 },
  centred: { textAlign: 'center' },
  seeThrough: { backgroundColor: 'transparent' },
  backdrop: {
    position: 'absolute',
    top: -0.45 * windowSize.width,
    right: -0.35 * windowSize.width,
    width: 1.2 * windowSize.width,
    height: 1.2 * windowSize.width,
    borderRadius: windowSize.width,
    opacity: 0.07,
  },
  glyphSlide: {
    minHeight: 0.78 * windowSize.height,
    paddingTop: windowSize.height / 5,
    paddingHorizontal: commonPadding * 1.5,
    gap: spacing.s5,
  },
});
