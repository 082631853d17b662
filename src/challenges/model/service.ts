import axios from 'axios';

import { getBaseUrl } from '@/app/session';

type Records = Record<string, unknown>[];

export const getActivityUnits = () => axios.get<Records>(getBaseUrl('activity_categories'));
export const getActivityLogs = () => axios.get<Records>(getBaseUrl('activity_logs'));
export const getStarterGoals = () =>
  axios.get<Records>(getBaseUrl('challenges/recommendations'), { params: { starter: 1 } });
