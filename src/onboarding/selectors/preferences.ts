import { isLoading } from '@/core/selectors';
import type { AppState } from '@/core/state';

import * as types from '../actionTypes';

export const getInterests = (state: AppState) => state.onboarding.interests;
export const getHealthTopics = (state: AppState) => state.onboarding.healthTopics;
export const getHealthObjectives = (state: AppState) => state.onboarding.healthObjectives;

export const isSavingInterests = (state: AppState) =>
  Boolean(isLoading(state, types.SAVE_INTEREST_GROUPS.NAME));
export const isSavingTopics = (state: AppState) =>
  Boolean(isLoading(state, types.SAVE_HEALTH_TOPICS.NAME));
export const isSavingObjectives = (state: AppState) =>
  Boolean(isLoading(state, types.SAVE_HEALTH_OBJECTIVES.NAME));
