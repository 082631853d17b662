import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { baseColors, spacing, windowSize } from '@/theme';
import { Carousel } from '@/ui';

import { CarouselItem } from '../CarouselItem';
import { CATEGORIES } from '../constants';
import { getRecommendedContent } from '../selectors';
import type { ContentItem, Id } from '../types';

interface Props {
  navigation: AppNavigation;
  infoText: string;
}

const MOST_ITEMS = 3;
const IMAGE_HEIGHT = 148;
const WIDTH = windowSize.width - spacing.s12;

const openItem = (id: Id) =>
  tracker.logEvent('library', { event: 'goToContentItem', from: 'feeds', id });

const WithContentOnFeedsBase = withLogic(function useContentOnFeeds({ navigation }: Props) {
  const i18n = useTranslator();
  const items = useAppSelector(getRecommendedContent);
  return {
    items: items.slice(0, MOST_ITEMS),
    title: i18n.t('recommendedForYou'),
    viewAllText: i18n.t('seeAll'),
    goToRecommended() {
      const type = CATEGORIES.RECOMMENDED;
      tracker.logEvent('library', { event: 'goToContent', from: 'feeds', type });
      navigation.navigate(ROUTES.content(), {
        type,
        selectedTab: { id: type, label: i18n.t('forYou') },
      });
    },
  };
});

/** Some items of the library, as cards among the posts. */
export const ContentOnFeeds = WithContentOnFeedsBase(function ContentOnFeeds(props) {
  const { items, navigation } = props;
  const renderItem = useCallback(
    ({ item }: { item: ContentItem }) => (
      <View style={styles.slide}>
        <CarouselItem
          item={item}
          navigation={navigation}
          callback={openItem}
          imageWidth="100%"
          imageHeight={IMAGE_HEIGHT}
        />
      </View>
    ),
    [navigation],
  );
  if (!items.length) return null;
  return (
    <View style={styles.block}>
      <Carousel
        type="CONTENT_LIBRARY"
        items={items}
        renderItem={renderItem}
        title={props.title}
        titleStyle={styles.title}
        infoText={props.infoText}
        viewAllText={props.viewAllText}
        viewAllPress={props.goToRecommended}
        itemWidth={WIDTH}
        // The next card looks in from the block's edge.
        sliderWidth={WIDTH + 2 * spacing.s3}
        mainContainerStyle={styles.carousel}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    marginHorizontal: spacing.s3,
    marginVertical: spacing.s1,
    borderRadius: spacing.s1,
    overflow: 'hidden',
    backgroundColor: baseColors.white,
  },
  carousel: { backgroundColor: 'transparent' },
  slide: { marginLeft: spacing.s3 },
  title: { fontSize: 18, lineHeight: 24 },
});
