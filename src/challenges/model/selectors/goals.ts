import { ICON_CATEGORIES } from '@/core/constants';
import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';

import { MAX_PERSONAL_GOALS } from '../constants';
import { toNumber } from '../numbers';
import * as rules from '../rules';
import type { ActivityCategory, CatalogueActivity, Challenge, Id, RecommendedGoal } from '../types';

import { getActivities, getActivityCategoriesKeyedBySlug } from './catalogue';
import { getChallenges, getCompletedChallenges } from './lists';
import { getRecommendedGoal, getRecommendedGoals } from './recommendations';
import { getChallenge } from './records';
import { remember } from './remember';

/** The personal goals that are running. */
export const getMyPersonalGoals = remember(
  (state: AppState) => [getChallenges(state), rules.today()],
  (challenges) =>
    challenges.filter(
      (challenge) =>
        challenge.isSolo === 1 &&
        challenge.isMember === 1 &&
        !rules.isAfterDeadline(challenge) &&
        !rules.isUnstartedWeeklyGoal(challenge) &&
        // The next week's has taken its place.
        !rules.isWeeklyGoalGracePeriodEnded(challenge),
    ),
);
export const getMyPersonalGoalsLimited = remember(
  (state: AppState) => [getMyPersonalGoals(state)],
  (goals) => goals.slice(0, MAX_PERSONAL_GOALS),
);
export const getUncompletedPersonalGoalsCount = (state: AppState): number =>
  getMyPersonalGoals(state).length;
export const isAllPossibleGoalsSet = (state: AppState): boolean =>
  getUncompletedPersonalGoalsCount(state) >= MAX_PERSONAL_GOALS;

/** A restarting goal counts only until it has ended for good. */
export const getCompletedNotDismissedGoals = remember(
  (state: AppState) => [getCompletedChallenges(state)],
  (challenges) =>
    challenges.filter(
      (challenge) =>
        rules.isGoal(challenge) &&
        challenge.isDismissed === 0 &&
        !(rules.isRestarting(challenge) && rules.isAfterDeadline(challenge)),
    ),
);
/** A completed goal keeps its place until the member dismisses it. */
export const isAllowedToSetGoal = (state: AppState): boolean =>
  getMyPersonalGoals(state).length + getCompletedNotDismissedGoals(state).length <
  MAX_PERSONAL_GOALS;

export const getCompletedPersonalGoals = remember(
  (state: AppState) => [getCompletedChallenges(state)],
  (challenges) =>
    challenges
      .filter((challenge) => rules.isPersonal(challenge) && rules.isAfterDeadline(challenge))
      .sort(rules.byLatestDay('challengeDeadline')),
);

/** A goal that counts a whole category names it in place of an activity. */
function isOfCategory(
  goal: Challenge,
  category: ActivityCategory,
  activities: Record<string, CatalogueActivity>,
): boolean {
  const detail = goal.activityUnitDetails?.[0];
  const activityId = toNumber(detail?.activity_id);
  if (activityId) return category.activities.includes(activityId) && activityId in activities;
  return detail?.activityCategory?.toLowerCase() === category.activityCategorySlug;
}

export const getUncompletedPersonalGoalsByCategory = remember(
  (state: AppState, slug: string) => [
    getMyPersonalGoals(state),
    getActivityCategoriesKeyedBySlug(state)[slug],
    getActivities(state),
  ],
  (goals, category, activities) =>
    category?.activities ? goals.filter((goal) => isOfCategory(goal, category, activities)) : [],
);

/** A goal was set in the language of that day: its name may be another one by now, its id is not. */
const isMadeFrom = (goal: Challenge, { goalName, recommendedGoalsId: id }: RecommendedGoal) =>
  goal.challengeName === goalName ||
  (Boolean(id) && String(goal.recommendedGoalsId) === String(id));

/** The goals set in a category, and after them those that can still be set. */
export const getGoalsByCategory = remember(
  (state: AppState, slug: string) => [
    getUncompletedPersonalGoalsByCategory(state, slug),
    getRecommendedGoals(state),
    slug,
  ],
  (goals, recommended, slug) => [
    ...goals,
    ...recommended.filter(
      (one) => one.categorySlug === slug && !goals.some((goal) => isMadeFrom(goal, one)),
    ),
  ],
);
export const getSettedGoalsByCategory = getGoalsByCategory;

/** Whether a recommended goal is one of the member's already; by name where ids are missing. */
export function isSetRecommendedGoal(state: AppState, name: Id): boolean {
  const goal = getRecommendedGoal(state, name);
  if (!goal) return false;
  const hasIds = getRecommendedGoals(state).every(({ recommendedGoalsId }) => recommendedGoalsId);
  return getMyPersonalGoals(state).some(({ recommendedGoalsId, challengeName }) =>
    hasIds
      ? String(recommendedGoalsId) === String(goal.recommendedGoalsId)
      : challengeName === goal.goalName,
  );
}

export function getSetRecommendedChallengeIdByName(state: AppState, name: Id): number | undefined {
  const goal = getRecommendedGoal(state, name);
  return goal && getMyPersonalGoals(state).find((one) => isMadeFrom(one, goal))?.challengeId;
}

export const getHeaderIconRecommendedGoal = remember(
  (state: AppState, name: Id) => [
    core.isFernwise(state) ? undefined : getChallenge(state, name)?.icon_url,
    getRecommendedGoal(state, name)?.categorySlug,
  ],
  (iconUrl, categorySlug) =>
    iconUrl
      ? { iconUrl }
      : { ...ICON_CATEGORIES.goal!, icon: rules.getRecommendedGoalIconColor({ categorySlug })! },
);
