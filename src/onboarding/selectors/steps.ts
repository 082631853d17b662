import { createSelector } from '@reduxjs/toolkit';

import { getSecondParam, isFernwise } from '@/core/selectors';
import type { AppState } from '@/core/state';

import { FLOW_STEPS } from '../constants';
import type { UserTask } from '../types';

import { getScreens, getScreensArray, tasksOf } from './tasks';

const slugsOf = (tasks: UserTask[]) => tasks.map(({ task_slug: slug }) => slug);

/** What the first walk through the app goes through, in its order. */
export const getOnboardingTasks = createSelector(
  [getScreensArray, isFernwise],
  (groups, isEveryTaskShown) =>
    groups.flatMap(tasksOf).filter((task) => isEveryTaskShown || task.show_in_on_boarding === '1'),
);
export const getOnboardingSteps = createSelector(getOnboardingTasks, slugsOf);

type Slug = string | undefined;
const getSlug = getSecondParam as (state: AppState, slug?: Slug) => Slug;

/** The steps of a walk: of one group, or of the first walk when there is no slug. */
export const getSteps = createSelector(
  [getScreens, getOnboardingSteps, getSlug],
  (groups, steps, slug) => (slug ? slugsOf(tasksOf(groups?.[slug])) : steps),
);

/**
 * Where a skip leads: each group's first step, and nowhere for a group without open tasks. A walk through one
 * group ends with a skip.
 */
export const getOnboardingSkipSteps = createSelector([getScreensArray, getSlug], (groups, slug) =>
  slug ? [] : groups.map((group) => tasksOf(group)[0]?.task_slug),
);

/** The groups as the walk sees them: the first step of each, with the steps that follow it. */
export const getOnboardingStepsFlow = createSelector(getScreensArray, (groups) => {
  const sections = groups.map((group) => slugsOf(tasksOf(group)));
  return Object.fromEntries(
    sections.flatMap(([first, ...others]) => (first ? [[first, others] as const] : [])),
  );
});

/** What has to be done even by somebody who skips all. */
export const getRequiredSteps = createSelector(getScreens, (groups) =>
  Object.values(groups ?? {})
    .filter((group) => group?.required)
    .flatMap((group) =>
      slugsOf(tasksOf(group).filter((task) => parseInt(task.required ?? '', 10))),
    ),
);

/** The step that a walk shows first. */
export const getOnboardingStep = (state: AppState, step?: string): string =>
  step || getOnboardingSteps(state)[0] || FLOW_STEPS.welcomeUser;

/** Points by the steps' slugs. */
export const getOnboardingTasksPoints = createSelector(
  getOnboardingTasks,
  (tasks): Record<string, number> =>
    Object.fromEntries(tasks.map(({ task_slug: slug, points = 0 }) => [slug, points])),
);
