/*
 * Hands out the three preference lists as the store keeps them, and tells for each whether its
 * save is under way; loading a list doesn't count as saving.
 */
import { busy } from '@/core/requestFlags';
import type { AppState } from '@/core/state';

import * as types from '../actionTypes';

export const getInterests = (state: AppState) => state.onboarding.interests;
export const getHealthTopics = (state: AppState) => state.onboarding.healthTopics;
export const getHealthObjectives = (state: AppState) => state.onboarding.healthObjectives;

export const isSavingInterests = busy(types.SAVE_INTEREST_GROUPS);
export const isSavingTopics = busy(types.SAVE_HEALTH_TOPICS);
export const isSavingObjectives = busy(types.SAVE_HEALTH_OBJECTIVES);
