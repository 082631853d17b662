import axios from 'axios';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type { DailyMetrics, StreamItem } from './types';

export const getStream = (id: string | number) => axios.get<StreamItem>(url`stream_items/${id}`);

export const getDailyMetrics = (userId: string | number, date: string) =>
  axios.get<DailyMetrics>(getBaseUrl(`users/${userId}/daily_metrics/?date=${date}`));
