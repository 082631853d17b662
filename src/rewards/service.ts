import axios from 'axios';

import { getBaseUrl } from '@/app/session';

type Answer = Record<string, unknown>;

export const getRewards = () => axios.get<Answer>(getBaseUrl('rewards'));
export const getAchievements = () => axios.get<Answer[]>(getBaseUrl('achievements'));
export const getLevels = (period: string) =>
  axios.get<Answer>(getBaseUrl(`users/user_levels/${encodeURIComponent(period)}`));
