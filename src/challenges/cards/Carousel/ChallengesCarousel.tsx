import { View } from 'react-native';

import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { LoadingFailed } from '@/ui';

import { RecommendedChallengesCard, RecommendedGoalsCard } from '../RecommendedTiles';
import { Today } from '../today';

import { CarouselSkeleton } from './CarouselSkeleton';
import { Slider, type Tile } from './Slider';
import { WithCarouselBase } from './useCarousel';

const GOAL_TILE: Tile = { id: 'recommendedGoals', component: RecommendedGoalsCard };
const CHALLENGES_TILE: Tile = {
  id: 'recommendedChallenges',
  component: RecommendedChallengesCard,
};

/** The member's challenges and goals, on the home tab. */
export const ChallengesCarousel = WithCarouselBase(function ChallengesCarousel(props) {
  const { navigation, challengesData, goalsData, isAllowedToSetGoal, onTileViewed } = props;
  if (props.hasFailed) return <LoadingFailed onRetry={props.retry} />;
  if (!props.isFirstLoaded) return <CarouselSkeleton />;
  return (
    <Today.Provider value={props.day}>
      <View>
        <Slider
          navigation={navigation}
          title={props.challengesTitle}
          challenges={challengesData}
          tile={challengesData.length ? undefined : CHALLENGES_TILE}
          activeSlideType="challengeActiveSlideIndex"
          onTileViewed={onTileViewed}
          viewAll={() => navigateFrom(navigation, ROUTES.challenges())}
        />
        {(goalsData.length > 0 || isAllowedToSetGoal) && (
          <Slider
            navigation={navigation}
            title={props.goalsTitle}
            challenges={goalsData}
            tile={isAllowedToSetGoal ? GOAL_TILE : undefined}
            activeSlideType="goalActiveSlideIndex"
            onTileViewed={onTileViewed}
            viewAll={() => navigateFrom(navigation, ROUTES.setPersonalGoal())}
          />
        )}
      </View>
    </Today.Provider>
  );
});
