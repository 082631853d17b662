/*
 * Reads the goals that are offered to the member: the recommended ones, whose list depends on the
 * edition, and the starter goals. The selectors for tabs, categories, specials and slides all
 * start from getRecommendedGoals or getStarterGoals, so the choice of list and the order are
 * settled in one place.
 */
import { MAX_SLIDES_COUNT } from '@/core/constants';
import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';

import { ONBOARDING_GOALS } from '../constants';
import type { Id, RecommendedGoal } from '../types';

import { remember } from './remember';

/**
 * One shared list, so that a state without recommendations gives the same object each time and the
 * selectors built on it keep their answers.
 */
const NONE: RecommendedGoal[] = [];

export const getAllRecommendedGoals = (state: AppState): RecommendedGoal[] =>
  state.challenges.recommendations ?? NONE;
export const getRecommendedGoalsArray = (state: AppState): RecommendedGoal[] =>
  state.challenges.recommendedGoals;
/** The insurer's edition recommends challenges and goals in one list. */
export const getRecommendedGoals = (state: AppState): RecommendedGoal[] =>
  core.isFernwise(state) ? getAllRecommendedGoals(state) : getRecommendedGoalsArray(state);

/**
 * Names are matched exactly, and the first goal of that name wins.
 */
const findGoal = (goals: RecommendedGoal[], name: Id) =>
  goals.find(({ goalName }) => goalName === name);

export const getRecommendedGoal = (state: AppState, name: Id): RecommendedGoal | undefined =>
  findGoal(getRecommendedGoals(state), name);

const firstSlides = (goals: RecommendedGoal[]) => goals.slice(0, MAX_SLIDES_COUNT);

export const getRecommendedGoalsCarousel = remember(
  (state: AppState) => [getRecommendedGoals(state)],
  firstSlides,
);

export const getRecommendedGoalsBySlug = remember(
  (state: AppState, slug: string) => [getRecommendedGoals(state), slug],
  (goals, slug) => goals.filter(({ categorySlug }) => categorySlug === slug),
);

/** One tab a category, in the order in which the goals name them. */
export const getRecommendedGoalsTabs = remember(
  (state: AppState) => [getRecommendedGoals(state)],
  (goals) =>
    goals
      .filter(({ categorySlug }, at) => {
        // Lets through only the first goal of a category: of the slugs move, food, move the third
        // is dropped, as its first place is 0 and not 2.
        return goals.findIndex((goal) => goal.categorySlug === categorySlug) === at;
      })
      .map(({ categorySlug, categoryName }) => ({ id: categorySlug, label: categoryName })),
);

export const getSpecialsGoals = remember(
  (state: AppState) => [getRecommendedGoals(state)],
  (goals) => goals.filter(({ goalName }) => ONBOARDING_GOALS.includes(goalName)),
);

/**
 * Sorts a copy, because sorting the list itself would change the state.
 */
export const getStarterGoals = remember(
  (state: AppState) => [state.challenges.starterGoals],
  (goals) =>
    [...goals].sort((a, b) => {
      // Goals without a `starter` number go to the end. Two of them need the check for equality,
      // since Infinity less Infinity is NaN, which is no order.
      const [first, second] = [a, b].map(({ starter }) => starter ?? Infinity);
      return first === second ? 0 : first! - second!;
    }),
);

export const getStarterGoal = (state: AppState, name: Id): RecommendedGoal | undefined =>
  findGoal(getStarterGoals(state), name);

export const getStarterGoalsCarousel = remember(
  (state: AppState) => [getStarterGoals(state)],
  firstSlides,
);
