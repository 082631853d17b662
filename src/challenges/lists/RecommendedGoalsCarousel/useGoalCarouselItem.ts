/*
 * Turns either kind of goal into one set of props for a slide and gives its button one of two
 * jobs: a goal that is set opens its details, a recommended one is sent off to be set.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import {
  actions,
  selectors,
  services,
  type Challenge,
  type RecommendedGoal,
} from '@/challenges/model';

import { toPlainText } from '../plainText';

export interface GoalCarouselItemProps {
  /** One that the member has set, or one that can be set. */
  goal: Challenge | RecommendedGoal;
  slug: string;
  navigation: AppNavigation;
}

export const WithGoalCarouselItemBase = withLogic(function useGoalCarouselItem({
  goal,
  navigation,
}: GoalCarouselItemProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(core.getCurrentUserId);
  const isSettingGoals = useAppSelector(selectors.isSettingPersonalGoals);
  // The kind is told by the key the object has: challengeId marks a goal that is set, goalName a
  // recommended one, and name falls back in that order.
  const set = 'challengeId' in goal ? goal : undefined;
  const recommended = 'goalName' in goal ? goal : undefined;
  const name = set?.challengeName ?? recommended?.goalName ?? '';
  const isSetting = useAppSelector((state) => selectors.isSettingPersonalGoal(state, name));

  const setGoal = () => {
    // The id is compared with null and not by truth, so a user id of 0 would still pass.
    if (!recommended || userId === null) return;
    tracker.logEvent('MePage_Goal_Set');
    void dispatch(actions.setGoal(services.helper.formatGoalForSetting(recommended, userId)));
  };
  const openGoal = (challengeId: number) => {
    tracker.logEvent('MePage_Goal_View');
    navigation.push(ROUTES.challengeDetails(), { challengeId });
  };
  return {
    challengeId: set?.challengeId,
    isGoalSet: Boolean(set),
    name,
    description: toPlainText(set ? set.challengeInstruction : recommended?.instruction),
    buttonLabel: i18n.t(set ? 'viewProgress.progress' : 'start_goal'),
    isSetting,
    isSettingGoals,
    onPress() {
      // Stops a second press while this goal's own request runs; during a request for another goal
      // it is the button's disabled state that holds presses back.
      if (isSetting) return;
      if (set) openGoal(set.challengeId);
      else setGoal();
    },
  };
});
