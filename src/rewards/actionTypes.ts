import { createActionTypes } from '@/core/requests';

export const GET_REWARDS = createActionTypes('REWARDS/GET_REWARDS');
export const GET_ACHIEVEMENTS = createActionTypes('REWARDS/GET_ACHIEVEMENTS');
export const GET_LEVELS = createActionTypes('REWARDS/GET_LEVELS');
