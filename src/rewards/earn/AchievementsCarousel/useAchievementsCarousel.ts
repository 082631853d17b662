/*
 * Chooses the badges for the carousel, either the earned ones or the whole list, and supplies the
 * heading and the way to the page of the member's badges. The flag hasAchievements follows the
 * chosen list, so with score set a member who has won nothing sees no carousel.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';

import * as selectors from '../../selectors';

export interface AchievementsCarouselProps {
  navigation: AppNavigation;
  title?: string;
  /** Only the badges that have been won. */
  score?: boolean;
}

export const WithAchievementsCarouselBase = withLogic(function useAchievementsCarousel({
  navigation,
  title,
  score = false,
}: AchievementsCarouselProps) {
  const i18n = useTranslator();
  const achievements = useAppSelector((state) =>
    score ? selectors.getEarnedAchievements(state, true) : selectors.getAchievements(state, true),
  );
  // An empty title falls back to the translated one too, not just a missing one.
  return {
    achievements,
    title: title || i18n.t('my_achievements'),
    hasAchievements: achievements.length > 0,
    viewAll: () => navigateFrom(navigation, ROUTES.myAchievements()),
  };
});
