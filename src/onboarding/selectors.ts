import { createSelector } from '@reduxjs/toolkit';

import { isFernwise } from '@/app/core/selectors';
import type { AppState } from '@/app/state';

const getTaskGroups = (state: AppState) => state.onboarding.taskGroups;

export const getOnboardingSteps = createSelector(
  [getTaskGroups, isFernwise],
  (groups, isEveryTaskShown) =>
    groups
      .flatMap(({ tasks }) => tasks)
      .filter((task) => isEveryTaskShown || task.show_in_on_boarding === '1')
      .map(({ slug }) => slug),
);
