import { useCallback } from 'react';

import { CAROUSEL_ITEM_TYPES } from '@/core/constants';
import { Carousel } from '@/ui';

import { CarouselItem } from '../CarouselItem';
import type { Community } from '../types';

import { WithExploreCommunitiesBase } from './useExploreCommunities';

/** The explore tab's communities: those that are recommended to the member. */
export const ExploreCommunities = WithExploreCommunitiesBase(function ExploreCommunities(props) {
  const { communities, navigation, open } = props;
  const renderItem = useCallback(
    ({ item }: { item: Community }) => (
      <CarouselItem id={item.id} onPressSingle={open} navigation={navigation} />
    ),
    [navigation, open],
  );
  if (!communities.length) return null;
  return (
    <Carousel
      type={CAROUSEL_ITEM_TYPES.COMMUNITIES}
      title={props.title}
      viewAllPress={props.viewAll}
      items={communities}
      renderItem={renderItem}
      isLoading={props.isLoading}
      hasLoadingSkeleton
      firstItem={props.firstItem}
      onSnapToItem={props.onSnapToItem}
      separator
    />
  );
});
