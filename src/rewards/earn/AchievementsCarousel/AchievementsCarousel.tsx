/*
 * Shows badges as an endless carousel with three slides to the window's width, or nothing when
 * there are none. The list passes just ids to its slides, and each slide reads its own badge from
 * the store.
 */
import { useCallback } from 'react';

import { windowSize } from '@/theme';
import { Carousel } from '@/ui';

import type { Achievement } from '../../types';

import { AchievementCarouselItem } from './AchievementCarouselItem';
import { WithAchievementsCarouselBase } from './useAchievementsCarousel';

/** The member's badges in a row, for a page that shows them beside other things. */
export const AchievementsCarousel = WithAchievementsCarouselBase(
  function AchievementsCarousel(props) {
    const { navigation } = props;
    // Keeps its identity until navigation changes, so that the carousel isn't handed a new
    // renderer on each render.
    const renderItem = useCallback(
      ({ item }: { item: Achievement }) => (
        <AchievementCarouselItem achievementId={item.id} navigation={navigation} />
      ),
      [navigation],
    );
    // Has to come after useCallback, since hooks must run in the same order on every render.
    if (!props.hasAchievements) return null;
    return (
      <Carousel
        title={props.title}
        viewAllPress={props.viewAll}
        items={props.achievements}
        renderItem={renderItem}
        sliderWidth={windowSize.width}
        itemWidth={windowSize.width / 3}
        loop
        separator={false}
      />
    );
  },
);
