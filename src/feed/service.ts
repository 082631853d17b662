/*
 * Sends the feed's requests to the platform. Requests for posts are tied together by the `POSTS`
 * key: reads pass through `upToDate` and writes through `changing`. The day's metrics stand apart
 * from posts and go straight to `http`.
 */
import { http } from '@/core/http';

import { getBaseUrl, url } from '@/core/sessionRecord';
import { changing, upToDate } from '@/core/upToDate';
import type { Id } from '@/core/types';
import { constants } from '@/social';

import type { DailyMetrics, StreamItem, StreamPostRequest } from './types';

/** Posts come with their comments. */
const POSTS = constants.LIKES_ENTITY_TYPES.stream;

/**
 * Handed over whole as `params`, so these field names are part of the request and cannot be
 * renamed freely.
 */
export interface PageQuery {
  maxCount: number;
  relatedToEntityId: Id;
  relatedToEntityType: string;
  disableStreamsWeights: number;
  filterId?: Id;
  idLessThan?: Id;
}

/**
 * The request is wrapped in a function, so `upToDate` decides when it is sent. In the writes
 * below, the request has already been started when `changing` receives it.
 */
export const getStreams = (params: PageQuery) =>
  upToDate(POSTS, () => http.get<StreamItem[]>(getBaseUrl('stream_items'), { params }));

export const getStream = (id: Id) =>
  upToDate(POSTS, () => http.get<StreamItem>(url`stream_items/${id}`));

export const postStream = (body: StreamPostRequest) =>
  changing(POSTS, http.post<StreamItem>(getBaseUrl('stream_items'), body));

/** The body names the post. */
export const updateStream = (body: StreamPostRequest) =>
  changing(POSTS, http.put<StreamItem>(getBaseUrl('stream_items'), body));

export const deleteStream = (id: Id) => changing(POSTS, http.delete(url`stream_items/${id}`));

/** Reports a post; the platform also keeps its author's posts away from the member. */
export const modarateStream = (entityId: Id) =>
  changing(POSTS, http.post(getBaseUrl('moderation'), { entityType: 'stream', entityId }));

/**
 * The date is put into the address as given, so the caller has to format it first.
 */
export const getDailyMetrics = (userId: Id, date: string) =>
  http.get<DailyMetrics>(`${url`users/${userId}/daily_metrics/`}?date=${date}`);
