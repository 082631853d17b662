/*
 * Derives from the store what the onboarding screens need: the slugs of the walk's steps, the
 * scores of the newest survey run and the reward for a first goal. Each copes with data that has
 * not been loaded, giving an empty list, undefined or false.
 */
import { createSelector } from '@reduxjs/toolkit';

import { isFernwise } from '@/core/selectors';
import type { AppState } from '@/core/state';
import { selectors as rewards } from '@/rewards';

const getScreens = (state: AppState) => state.onboarding.screens;

/**
 * Flattens the groups in their own order and drops null entries. Unless `isFernwise` holds, only
 * tasks flagged with the text '1' remain, so a number 1 would not pass.
 */
export const getOnboardingSteps = createSelector(
  [getScreens, isFernwise],
  (groups, isEveryTaskShown) =>
    Object.values(groups ?? {})
      .flatMap((group) => group?.tasks ?? [])
      .filter((task) => task !== null)
      .filter((task) => isEveryTaskShown || task.show_in_on_boarding === '1')
      .map((task) => task.task_slug),
);

/** The member's scored runs of the health survey, newest first. */
export const getHealthSurveyStatusHra = (state: AppState) =>
  state.onboarding.healthSurvey.status.hra;
export function getCurrentHealthSurveyResult(state: AppState) {
  // The status names the runs and `results` holds their scores, loaded separately. Undefined until
  // both have the newest run.
  const newest = getHealthSurveyStatusHra(state)?.[0];
  return newest && state.onboarding.healthSurvey.results[newest.id];
}
export const getCurrentHealthSurveyResultBySlug = (state: AppState, slug: string) =>
  getCurrentHealthSurveyResult(state)?.data.find((entry) => entry.slug === slug);

export const isShowingOnboarding = (state: AppState): boolean =>
  state.onboarding.isShowingOnboarding;

const FIRST_GOAL = 'joinrecommendedgoal';

/** What the insurer pays for a first goal. */
export const getSetGoalsAdditionals = createSelector(
  [(state: AppState) => rewards.getAchievements(state)],
  (achievements) => {
    // Without such an achievement the reward fields are undefined and `isEarned` is false.
    const achievement = achievements.find(({ slug }) => slug === FIRST_GOAL);
    return {
      externalRewardName: achievement?.externalRewardName as string | undefined,
      externalRewardPoints: achievement?.externalRewardPoints as number | string | undefined,
      isEarned: achievement?.badgeStatus === 'earned',
    };
  },
);

/** Whether the employer offers assistance to its people and their families. */
export const isEAPEnabled = (state: AppState): boolean =>
  Boolean(state.onboarding.healthSurvey.status.eap_enabled);
