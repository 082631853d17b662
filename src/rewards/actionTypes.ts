import { createActionTypes } from '@/app/requests';

export const GET_REWARDS = createActionTypes('REWARDS/GET_REWARDS');
