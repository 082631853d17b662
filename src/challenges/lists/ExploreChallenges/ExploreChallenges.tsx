/*
 * Shows the explore tab's challenges as a carousel or, where the hook finds no reason for one, a
 * panel for creating a challenge. Both share the title and the "view all" handler.
 */
import { useCallback } from 'react';

import { CAROUSEL_ITEM_TYPES } from '@/core/constants';
import type { Challenge } from '@/challenges/model';
import { Carousel, CreateEntity } from '@/ui';

import { ExploreCarouselItem } from './ExploreCarouselItem';
import { WithExploreChallengesBase } from './useExploreChallenges';

/**
 * React Native's bundler turns this into a number that stands for the picture, which is why the
 * path has to be a literal.
 */
const PICTURE: number = require('../../../../assets/pictures/challenge.png');

/** The explore tab's challenges; where there are none, an invitation to create one. */
export const ExploreChallenges = WithExploreChallengesBase(function ExploreChallenges(props) {
  const { navigation, title } = props;
  // Passes the id alone; the card finds its own record.
  const renderItem = useCallback(
    ({ item }: { item: Challenge }) => (
      <ExploreCarouselItem challengeId={item.challengeId} navigation={navigation} />
    ),
    [navigation],
  );
  if (!props.hasCarousel) {
    // After a failed load nothing is drawn, since it does not prove that there are no challenges.
    if (props.hasFailed) return null;
    return (
      <CreateEntity
        entityName={title}
        viewAllPress={props.viewAll}
        image={PICTURE}
        title={props.createTitle}
        buttonLabel={props.createButtonLabel}
        buttonHandler={props.onCreate}
        separator
      />
    );
  }
  return (
    <Carousel
      type={CAROUSEL_ITEM_TYPES.CHALLENGES}
      title={title}
      viewAllPress={props.viewAll}
      items={props.challenges}
      renderItem={renderItem}
      isLoading={props.isLoading}
      hasLoadingSkeleton
      firstItem={props.firstItem}
      onSnapToItem={props.onSnapToItem}
      separator
    />
  );
});
