/*
 * Sends the content library's requests for lists, items, tags, bookmarks and tracking. Both list
 * calls go through one helper that adds paging, and the edition decides where a plain list comes
 * from. Answers and failures go straight back to the caller.
 */
import { http } from '@/core/http';

import { USE_V2_API } from '@/core/constants';
import { BUILD, BUILDS } from '@/core/editions';
import { getBaseUrl, url } from '@/core/sessionRecord';

import { SMALL_PAGE } from './constants';
import type { ContentItem, ContentTag, Id, ListAnswer, ListParams } from './types';

/**
 * The defaults stand first, so the caller's values win: { offset: 20 } keeps SMALL_PAGE as
 * maxCount. A key passed as undefined still replaces its default.
 */
const withLimits = (params: ListParams) => ({
  params: { offset: 0, maxCount: SMALL_PAGE, ...params },
});

export const getRecommendedContent = (params: ListParams) =>
  http.get<ListAnswer>(getBaseUrl('recommended_contents'), withLimits(params));

/** Outside the Fernwise edition every list is one of recommendations; searches go to the whole library. */
export const getContent = (params: ListParams, isSearch = false) =>
  isSearch || BUILD === BUILDS.myfernwise
    ? http.get<ListAnswer>(getBaseUrl('content_links/content', USE_V2_API), withLimits(params))
    : getRecommendedContent(params);

export const updateRecommendedContent = () =>
  http.post<unknown>(getBaseUrl('recommended_contents'), {});

/**
 * The id is encoded here because the path is a plain template string, where a slash would start a
 * new segment.
 */
export const getContentItem = (linkId: Id) =>
  http.get<ContentItem[]>(
    getBaseUrl(`content_links/content/${encodeURIComponent(linkId)}`, USE_V2_API),
  );

export const getContentTags = () =>
  http.get<ContentTag[]>(getBaseUrl('content_links/content_tags'));

export const bookmarkContent = (linkId: Id) =>
  http.put<unknown>(url`content_links_bookmarked/${linkId}`);
export const unmarkContent = (linkId: Id) =>
  http.delete<unknown>(url`content_links_bookmarked/${linkId}`);

/**
 * A POST, despite the name. It goes by the item's id, whereas bookmarks go by link_id.
 */
export const getContentTracking = (id: Id) =>
  http.post<unknown>(url`content_links/track/${id}`, {});
export const getContentTrackingOpened = (id: Id) =>
  http.post<unknown>(url`content_links/track_open/${id}`, {});
