import axios from 'axios';

import { getBaseUrl, url } from '@/core/sessionRecord';

import type { DailyMetrics, StreamItem, StreamPostRequest } from './types';

type Id = string | number;

export interface PageQuery {
  maxCount: number;
  relatedToEntityId: Id;
  relatedToEntityType: string;
  disableStreamsWeights: number;
  filterId?: Id;
  idLessThan?: Id;
}

export const getStreams = (params: PageQuery) =>
  axios.get<StreamItem[]>(getBaseUrl('stream_items'), { params });

export const getStream = (id: Id) => axios.get<StreamItem>(url`stream_items/${id}`);

export const postStream = (body: StreamPostRequest) =>
  axios.post<StreamItem>(getBaseUrl('stream_items'), body);

/** The body names the post. */
export const updateStream = (body: StreamPostRequest) =>
  axios.put<StreamItem>(getBaseUrl('stream_items'), body);

export const deleteStream = (id: Id) => axios.delete(url`stream_items/${id}`);

/** Reports a post; the platform also keeps its author's posts away from the member. */
export const modarateStream = (entityId: Id) =>
  axios.post(getBaseUrl('moderation'), { entityType: 'stream', entityId });

export const getDailyMetrics = (userId: Id, date: string) =>
  axios.get<DailyMetrics>(`${url`users/${userId}/daily_metrics/`}?date=${date}`);
