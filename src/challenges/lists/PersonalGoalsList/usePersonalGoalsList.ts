import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { selectors, type RecommendedGoal } from '@/challenges/model';

import type { SetGoal } from './useGoalCardButton';

export type ChooseGoal = (
  starter: number | undefined,
  choice: { goal: RecommendedGoal; isChecked: boolean },
) => void;

export interface PersonalGoalsListProps {
  /** A category; without one the list holds the first recommendations. */
  slug?: string;
  setGoal?: SetGoal;
  chooseGoal?: ChooseGoal;
  starterGoals?: RecommendedGoal[];
  /** Cards to tick, as a new member meets them. */
  onboardingNewDesign?: boolean;
  /** In the gallery a goal that was set gives way to a card that says so. */
  isSetPersonalGoalPage?: boolean;
  isDisabledSetting?: boolean;
  /** No goal counts as set. */
  isSettingStarterGoal?: boolean;
}

const NONE: RecommendedGoal[] = [];

export const WithPersonalGoalsListBase = withLogic(function usePersonalGoalsList({
  slug,
  starterGoals = NONE,
  onboardingNewDesign,
  isSetPersonalGoalPage = false,
  isDisabledSetting = false,
}: PersonalGoalsListProps) {
  const goals = useAppSelector((state) =>
    slug
      ? selectors.getRecommendedGoalsBySlug(state, slug)
      : selectors.getRecommendedGoalsCarousel(state),
  );
  const isSetting = useAppSelector(selectors.isSettingPersonalGoals);
  const [wasSetting, setWasSetting] = useState(isSetting);
  const [showSuccessCards, setShowSuccessCards] = useState(false);
  // While drawing, not after it: the goal that was just set would be hidden for a moment.
  if (wasSetting !== isSetting) {
    setWasSetting(isSetting);
    if (wasSetting) setShowSuccessCards(true);
  }
  return {
    items: onboardingNewDesign ? starterGoals : goals,
    canShowSuccessCards: isSetPersonalGoalPage && showSuccessCards,
    isSetButtonDisabled: isDisabledSetting && !isSetting,
  };
});
