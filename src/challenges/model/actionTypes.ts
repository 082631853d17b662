import { createActionTypes } from '@/app/requests';

export const GET_ACTIVITY_UNITS = createActionTypes('CHALLENGES/GET_ACTIVITY_UNITS');
export const GET_ACTIVITY_LOGS = createActionTypes('CHALLENGES/GET_ACTIVITY_LOGS');
export const GET_STARTER_GOALS = createActionTypes('CHALLENGES/GET_STARTER_GOALS');
