import { createActionTypes } from '@/core/requests';

export const GET_USER_TASKS = createActionTypes('ONBOARDING/GET_USER_TASKS');
export const GET_HEALTH_SURVEY = createActionTypes('ONBOARDING/GET_HEALTH_SURVEY');
export const GET_HEALTH_TOPICS = createActionTypes('ONBOARDING/GET_HEALTH_TOPICS');
export const START_SHOWING_ONBOARDING = 'ONBOARDING/START_SHOWING_ONBOARDING';
