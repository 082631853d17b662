/*
 * Feeds the goals picked by its hook to a Carousel, one GoalCarouselItem each, passing slug and
 * navigation through.
 */
import { useCallback } from 'react';

import type { Challenge, RecommendedGoal } from '@/challenges/model';
import { Carousel } from '@/ui';

import { GoalCarouselItem } from './GoalCarouselItem';
import { WithRecommendedGoalsCarouselBase } from './useRecommendedGoalsCarousel';

const SLIDE = 314;

/** The member's goals of one wellbeing category, and those that can still be set. */
export const RecommendedGoalsCarousel = WithRecommendedGoalsCarouselBase(
  function RecommendedGoalsCarousel({ carouselData, slug, navigation }) {
    // Stands above the early return because hooks must run in the same order on each render; the
    // callback stays the same until slug or navigation changes.
    const renderItem = useCallback(
      ({ item }: { item: Challenge | RecommendedGoal }) => (
        <GoalCarouselItem goal={item} slug={slug} navigation={navigation} />
      ),
      [slug, navigation],
    );
    if (!carouselData.length) return null;
    return (
      <Carousel
        items={carouselData}
        renderItem={renderItem}
        itemWidth={SLIDE}
        activeSlideAlignment="start"
        mainContainerStyle={{ backgroundColor: 'transparent' }}
      />
    );
  },
);
