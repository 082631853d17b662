/*
 * Shows the promoted items as a looping carousel across the window's width, playing by itself. The
 * caller's items are filtered by `isFeatured`, and each one left becomes a large `CarouselItem`.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, exploreTopImageHeight, spacing, windowSize } from '@/theme';
import { Carousel, ListLoading } from '@/ui';

import { CarouselItem } from '../CarouselItem';
import { AUTOPLAY_INTERVAL } from '../constants';
import { isFeatured } from '../services';
import type { ContentItem } from '../types';

interface Props {
  navigation: AppNavigation;
  promoted: ContentItem[];
  isLoading: boolean;
}

/** What the programme promotes today, over the whole width. */
export function Featured({ navigation, promoted, isLoading }: Props) {
  // Kept between renders, since `filter` makes a new array each time and the carousel would be
  // handed changed items without need.
  const items = useMemo(() => promoted.filter(isFeatured), [promoted]);
  // Stays the same function while `navigation` does. The styles come from the sheet below, so they
  // keep their identity too, which lets the memoised slides skip renders.
  const renderItem = useCallback(
    ({ item }: { item: ContentItem }) => (
      <CarouselItem
        item={item}
        navigation={navigation}
        imageWidth={windowSize.width}
        imageHeight={exploreTopImageHeight}
        isLibraryPage
        isGradientFadedImage
        isDisabledVideoControlContent
        imageStyle={styles.square}
        imageContainerStyle={styles.square}
        detailsContainer={styles.details}
      />
    ),
    [navigation],
  );
  // Loading matters only while there is nothing to show: slides already there stay during a
  // reload, and a finished load without featured items takes up no space.
  if (!items.length) {
    return isLoading ? (
      <View style={styles.loading}>
        <ListLoading size="large" color={baseColors.secondary} />
      </View>
    ) : null;
  }
  return (
    <Carousel
      type="CONTENT_LIBRARY"
      items={items}
      renderItem={renderItem}
      itemWidth={windowSize.width}
      sliderWidth={windowSize.width}
      loop
      autoplay
      autoplayInterval={AUTOPLAY_INTERVAL}
      dotColor={baseColors.white}
      inactiveDotColor={baseColors.white}
      inactiveDotOpacity={0.5}
      paginationStyle={styles.dots}
    />
  );
}

/**
 * Details and dots are both placed from the bottom edge, the details at the larger distance, so
 * the text stands above the dots.
 */
const styles = StyleSheet.create({
  loading: { height: 255, justifyContent: 'center' },
  square: { borderRadius: 0 },
  details: { position: 'absolute', left: spacing.s3, bottom: spacing.s8 },
  dots: { position: 'absolute', left: 0, right: 0, bottom: spacing.s4 },
});
