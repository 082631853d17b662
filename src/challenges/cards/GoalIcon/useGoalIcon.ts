import type { StyleProp, ViewStyle } from 'react-native';

import { DEFAULT_ICON_CATEGORY, ICON_CATEGORIES } from '@/core/constants';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector, type AppState } from '@/core/state';
import { selectors, type Challenge, type Id, type RecommendedGoal } from '@/challenges/model';

import { pictures } from '../pictures';

/** A goal that is set has an id; one that is only recommended has a name. */
export type ShownGoal = Partial<
  Pick<Challenge, 'challengeId' | 'challengeName' | 'challengeIconURL'> &
    Pick<RecommendedGoal, 'goalName' | 'icon_url'>
>;

export interface GoalIconProps {
  goal?: ShownGoal;
  size: number;
  /** The category that chooses the colour, in place of the goal's own. */
  slug?: string;
  style?: StyleProp<ViewStyle>;
  /** Makes the icon open the goal's info sheet. */
  challengeId?: Id;
  navigation?: AppNavigation;
  onPersonalGoalCard?: boolean;
}

/** The address of a goal's own picture. */
function getIconUrl(state: AppState, goal?: ShownGoal): string | undefined {
  if (!goal) return undefined;
  if (goal.challengeId) return selectors.getGoalChallengeIcon(state, goal.challengeId);
  const icon = selectors.getHeaderIconRecommendedGoal(state, goal.goalName ?? '');
  return 'iconUrl' in icon ? icon.iconUrl : undefined;
}

export const WithGoalIconBase = withLogic(function useGoalIcon(props: GoalIconProps) {
  const { goal, slug, challengeId, navigation, onPersonalGoalCard = false } = props;
  const isFernwise = useAppSelector(core.isFernwise);
  const iconUrl = useAppSelector((state) => getIconUrl(state, goal));
  const category = useAppSelector((state) =>
    goal?.challengeId ? selectors.getChallengeCategorySlug(state, goal.challengeId) : undefined,
  );
  const noIconUrl = !goal?.icon_url && !goal?.challengeIconURL && onPersonalGoalCard;
  const picture = iconUrl && !noIconUrl ? { uri: iconUrl } : undefined;
  const openDetails = () => navigation?.push(ROUTES.challengeDetails(), { challengeId });
  return {
    categoryIcon: (ICON_CATEGORIES[slug || category || ''] ?? DEFAULT_ICON_CATEGORY).bgr,
    goalIcon: isFernwise
      ? undefined
      : (picture ?? (noIconUrl ? pictures.goal : pictures.goalUnset)),
    name: goal?.challengeName ?? goal?.goalName,
    onPress:
      challengeId && navigation
        ? () => navigateFrom(navigation, ROUTES.goalInfo(), { challengeId, onPress: openDetails })
        : undefined,
  };
});
