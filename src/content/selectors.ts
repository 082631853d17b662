import { createSelector } from '@reduxjs/toolkit';

import { MAX_SLIDES_COUNT } from '@/core/constants';
import { unanswered } from '@/core/requestFlags';
import { isLoading } from '@/core/selectors';
import type { AppState } from '@/core/state';

import {
  GET_CONTENT,
  GET_CONTENT_ITEM,
  GET_RECOMMENDED_CONTENT,
  SEARCH_CONTENT,
} from './actionTypes';
import { CATEGORIES, TYPES } from './constants';
import { getLists } from './reducer';
import { itemIsCMSContent } from './services';
import type { ContentItem, ContentState, Id, ListPath, ListType } from './types';

const NONE: ContentItem[] = [];
const ROWS_OF_SLIDE = 3;
const MOST_IN_CAROUSEL = 9;

const getContent = (state: AppState) => state.content;

/** The items of each list of ids, with the map that they were found in. */
const found = new WeakMap<Id[], { items: ContentState['items']; list: ContentItem[] }>();

function itemsOf(ids: Id[], items: ContentState['items']): ContentItem[] {
  const last = found.get(ids);
  if (last?.items === items) return last.list;
  const list = ids.flatMap((id) => items[id] ?? []);
  const isSame =
    last?.list.length === list.length && list.every((one, at) => one === last.list[at]);
  const entry = { items, list: isSame ? last.list : list };
  found.set(ids, entry);
  return entry.list;
}

const entryOf = ({ content }: AppState, [category, type]: ListPath) =>
  getLists(content, category)?.[type];

export function getContentByPath(state: AppState, path: ListPath): ContentItem[] {
  const ids = entryOf(state, path)?.ids;
  return ids ? itemsOf(ids, state.content.items) : NONE;
}

/** How many the platform has; the phone may hold fewer. */
export const getContentCountByPath = (state: AppState, path: ListPath): number =>
  entryOf(state, path)?.count ?? 0;

/** How many of them the platform has sent. */
export const getHeldCountByPath = (state: AppState, path: ListPath): number =>
  entryOf(state, path)?.ids?.length ?? 0;

const getFirst = (type: ListType) =>
  createSelector(
    (state: AppState) => getContentByPath(state, [CATEGORIES.ALL, type]),
    (items) => items.slice(0, MAX_SLIDES_COUNT),
  );

export const getAllContent = getFirst(TYPES.ALL);
export const getAllContentCount = (state: AppState) =>
  getContentCountByPath(state, [CATEGORIES.ALL, TYPES.ALL]);

const getKeys = (state: AppState): Id[] => [
  CATEGORIES.ALL,
  ...(state.content.categories ?? []).map(({ id }) => id),
];
const mapKeys = <T>(state: AppState, read: (key: Id) => T) =>
  Object.fromEntries(getKeys(state).map((key) => [key, read(key)])) as Record<string, T>;

/** The promoted items of the whole library ("all") and of each category. */
export const getPromotedContent = (state: AppState) =>
  mapKeys(state, (key) =>
    getContentByPath(state, [key, TYPES.PROMOTED]).slice(0, MAX_SLIDES_COUNT),
  );
export const getPromotedContentCount = (state: AppState) =>
  mapKeys(state, (key) => getContentCountByPath(state, [key, TYPES.PROMOTED]));
export const getRecommendedContentCount = (state: AppState) =>
  mapKeys(state, (key) => getContentCountByPath(state, [key, TYPES.RECOMMENDED]));

/** What is promoted in the whole library. */
export const getPromotedOfAll = getFirst(TYPES.PROMOTED);
export const getRecommendedContent = getFirst(TYPES.RECOMMENDED);

const toSlides = (items: ContentItem[]): ContentItem[][] =>
  Array.from({ length: Math.ceil(items.length / ROWS_OF_SLIDE) }, (_, index) =>
    items.slice(index * ROWS_OF_SLIDE, (index + 1) * ROWS_OF_SLIDE),
  );

/** The promoted items, filled up with recent ones. */
export const getPromotedWithRecentContent = createSelector(
  getPromotedOfAll,
  getAllContent,
  (promoted, recent) =>
    promoted.length >= MOST_IN_CAROUSEL
      ? promoted
      : [...promoted, ...recent.filter(({ id }) => promoted.every((one) => one.id !== id))],
);
export const getPromotedWithRecentContentLimited = createSelector(
  getPromotedWithRecentContent,
  (items) => items.slice(0, MOST_IN_CAROUSEL),
);
export const getPromotedContentCarousel = createSelector(
  getPromotedWithRecentContentLimited,
  toSlides,
);
export const getRecommendedContentCountLimited = createSelector(getRecommendedContent, (items) =>
  items.slice(0, MOST_IN_CAROUSEL),
);
export const getRecommendedContentCarousel = createSelector(
  getRecommendedContentCountLimited,
  toSlides,
);

export const getContentItem = (state: AppState, id: Id): ContentItem | undefined =>
  state.content.items[id];

export const getContentItemByLinkId = (state: AppState, linkId: Id): ContentItem | undefined =>
  Object.values(state.content.items).find((item) => String(item.link_id) === String(linkId));

export const contentItemIsCMS = (state: AppState, id: Id): boolean =>
  itemIsCMSContent(getContentItem(state, id));

export const getCategories = createSelector(
  (state: AppState) => getContent(state).categories,
  (categories = []) => categories.map(({ id, name }) => ({ id, label: name })),
);
export const getContentTags = (state: AppState) => getContent(state).tags;
export const getRefreshTime = (state: AppState) => getContent(state).refreshTime || 0;

export const isLoadingContent = (state: AppState) => isLoading(state, GET_CONTENT.NAME);
export const isLoadingRecommendedContent = (state: AppState) =>
  isLoading(state, GET_RECOMMENDED_CONTENT.NAME);
export const isRecommendedContentUnanswered = unanswered(GET_RECOMMENDED_CONTENT);
export const isLoadingContentItem = (state: AppState) => isLoading(state, GET_CONTENT_ITEM.NAME);
export const isContentItemUnanswered = unanswered(GET_CONTENT_ITEM);
export const isSearchingContent = (state: AppState) => isLoading(state, SEARCH_CONTENT.NAME);

/** The list has answered, whatever it holds. */
export const hasVideoContent = (state: AppState): boolean =>
  Boolean(entryOf(state, [CATEGORIES.ALL, TYPES.VIDEO]));
export const hasExternalContent = (state: AppState): boolean =>
  Boolean(entryOf(state, [CATEGORIES.ALL, TYPES.MORE]));
