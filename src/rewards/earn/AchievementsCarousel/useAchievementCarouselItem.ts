/*
 * Supplies a carousel slide with its badge, found by id, and with the handler that opens the
 * details of that badge. A badge that isn't found gives an empty reward text and 0 per cent, and a
 * completion of 0.25 gives 25.
 */
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';

import * as selectors from '../../selectors';
import type { Id } from '../../types';
import { useRewardText } from '../badge';

interface Props {
  achievementId: Id;
  navigation: AppNavigation;
}

export const WithCarouselItemBase = withLogic(function useAchievementCarouselItem({
  achievementId,
  navigation,
}: Props) {
  const achievement = useAppSelector((state) => selectors.getAchievement(state, achievementId));
  const getRewardText = useRewardText();
  return {
    achievement,
    rewardText: achievement ? getRewardText(achievement) : '',
    filledPercentages: (achievement?.percentageCompletion ?? 0) * 100,
    // Hands on the id alone, so the details page looks the badge up for itself.
    openDetails: () => navigateFrom(navigation, ROUTES.achievementDetails(), { achievementId }),
  };
});
