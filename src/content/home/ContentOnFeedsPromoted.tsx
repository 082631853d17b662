import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRefreshable } from '@/core/hooks/useRefreshable';
import type { ViewProps } from '@/core/logic';
import { spacing, windowSize } from '@/theme';
import { Carousel } from '@/ui';

import { TagChips } from '../TagChips';
import type { ContentItem } from '../types';

import { ContentOnFeedRecommendedItem } from './ContentOnFeedRecommendedItem';
import { WithContentOnFeedsPromotedBase } from './useContentOnFeedsPromoted';

/** The block while it has something to show; only then can the home tab refresh it. */
function Picks(props: ViewProps<typeof WithContentOnFeedsPromotedBase>) {
  const { navigation, slides, tags, onRef } = props;
  useRefreshable(onRef, props.loadContentData);
  const renderSlide = useCallback(
    ({ item: rows }: { item: ContentItem[] }) => (
      <View>
        {rows.map((item) => (
          <ContentOnFeedRecommendedItem key={item.id} item={item} navigation={navigation} />
        ))}
      </View>
    ),
    [navigation],
  );
  return (
    <Carousel
      type="CONTENT_LIBRARY"
      items={slides}
      renderItem={renderSlide}
      title={props.title}
      viewAllText={props.viewAllText}
      viewAllPress={props.goToAll}
      itemWidth={windowSize.width}
      sliderWidth={windowSize.width}
      mainContainerStyle={styles.block}
      categoriesTabs={
        props.showTagFilterButtons && (
          <TagChips tags={tags} onPress={props.goToTag} style={styles.chips} />
        )
      }
    />
  );
}

/** What the library has picked for the member, on the home tab. */
export const ContentOnFeedsPromoted = WithContentOnFeedsPromotedBase(
  function ContentOnFeedsPromoted(props) {
    return props.slides.length ? <Picks {...props} /> : null;
  },
);

const styles = StyleSheet.create({
  block: { backgroundColor: 'transparent' },
  chips: { marginBottom: spacing.s2 },
});
