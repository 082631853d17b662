import axios from 'axios';

import { getBaseUrl, url } from '@/core/sessionRecord';

type Answer = Record<string, unknown>;

export const getRewards = () => axios.get<Answer>(getBaseUrl('rewards'));
export const getAchievements = () => axios.get<Answer[]>(getBaseUrl('achievements'));
export const getLevels = (period: string) => axios.get<Answer>(url`users/user_levels/${period}`);
