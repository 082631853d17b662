import { http } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';
import type { Id } from '@/core/types';

import type { DailyMetrics, StreamItem, StreamPostRequest } from './types';

export interface PageQuery {
  maxCount: number;
  relatedToEntityId: Id;
  relatedToEntityType: string;
  disableStreamsWeights: number;
  filterId?: Id;
  idLessThan?: Id;
}

export const getStreams = (params: PageQuery) =>
  http.get<StreamItem[]>(getBaseUrl('stream_items'), { params });

export const getStream = (id: Id) => http.get<StreamItem>(url`stream_items/${id}`);

export const postStream = (body: StreamPostRequest) =>
  http.post<StreamItem>(getBaseUrl('stream_items'), body);

/** The body names the post. */
export const updateStream = (body: StreamPostRequest) =>
  http.put<StreamItem>(getBaseUrl('stream_items'), body);

export const deleteStream = (id: Id) => http.delete(url`stream_items/${id}`);

/** Reports a post; the platform also keeps its author's posts away from the member. */
export const modarateStream = (entityId: Id) =>
  http.post(getBaseUrl('moderation'), { entityType: 'stream', entityId });

export const getDailyMetrics = (userId: Id, date: string) =>
  http.get<DailyMetrics>(`${url`users/${userId}/daily_metrics/`}?date=${date}`);
