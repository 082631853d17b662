import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { commonPadding } from '@/theme';
import { Carousel } from '@/ui';

import { CarouselItem } from '../CarouselItem';
import type { ContentItem } from '../types';

import { WithContentOnExploreBase } from './useContentOnExplore';

/** The library on the explore tab. */
export const ContentOnExplore = WithContentOnExploreBase(function ContentOnExplore(props) {
  const { navigation, imageStyle, detailsContainer, separator = true } = props;
  const renderItem = useCallback(
    ({ item }: { item: ContentItem }) => (
      <View style={styles.slide}>
        <CarouselItem {...{ item, navigation, imageStyle, detailsContainer }} />
      </View>
    ),
    [navigation, imageStyle, detailsContainer],
  );
  // The tab tells of it.
  if (props.hasFailed && !props.items.length && !props.isLoading) return null;
  return (
    <Carousel
      type="CONTENT_LIBRARY"
      items={props.items}
      renderItem={renderItem}
      title={props.title}
      viewAllText={props.viewAllText}
      viewAllPress={props.goToContent}
      isLoading={props.isLoading}
      hasLoadingSkeleton
      onSnapToItem={props.onSnapToItem}
      firstItem={props.firstItem}
      separator={separator}
      mainContainerStyle={props.mainContainerStyle}
      viewAllButtonStyle={props.viewAllButtonStyle}
      titleContainerStyle={props.titleContainerStyle}
    />
  );
});

const styles = StyleSheet.create({ slide: { marginLeft: commonPadding } });
