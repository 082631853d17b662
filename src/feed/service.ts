import axios from 'axios';

import { getBaseUrl } from '@/app/session';

import type { DailyMetrics, StreamItem } from './types';

export const getStream = (id: string | number) =>
  axios.get<StreamItem>(getBaseUrl(`stream_items/${encodeURIComponent(id)}`));

export const getDailyMetrics = (userId: string | number, date: string) =>
  axios.get<DailyMetrics>(getBaseUrl(`users/${userId}/daily_metrics/?date=${date}`));
