/*
 * Picks the carousel's goals from the store. Once all possible goals are set, it takes the
 * member's uncompleted ones of this category; until then it takes getGoalsByCategory, so the
 * result is typed as a mix of both kinds.
 */
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { selectors, type Challenge, type RecommendedGoal } from '@/challenges/model';

export interface RecommendedGoalsCarouselProps {
  /** Of the wellbeing category. */
  slug: string;
  navigation: AppNavigation;
}

export const WithRecommendedGoalsCarouselBase = withLogic(function useRecommendedGoalsCarousel({
  slug,
}: RecommendedGoalsCarouselProps) {
  const carouselData = useAppSelector((state): (Challenge | RecommendedGoal)[] =>
    selectors.isAllPossibleGoalsSet(state)
      ? selectors.getUncompletedPersonalGoalsByCategory(state, slug)
      : selectors.getGoalsByCategory(state, slug),
  );
  return { carouselData };
});
