import { t } from '@/i18n';

import { CATEGORIES, CATEGORY_TYPES_API_PARAM, PAGE, TYPES } from './constants';
import type { ContentItem, Id, ListParams, ListType, Preview } from './types';

// What a list is asked with

const { CATEGORY, TAG, TYPE } = CATEGORY_TYPES_API_PARAM;
const VIDEO_URL = 'video_url';

function getFilters(type: ListType | undefined, category: Id, isTag: boolean): string | undefined {
  switch (category) {
    case CATEGORIES.ALL:
    case CATEGORIES.SEARCH:
      return type;
    case CATEGORIES.RECOMMENDED:
      return CATEGORIES.RECOMMENDED;
    case CATEGORIES.VIDEO:
      return TYPE + VIDEO_URL;
    case CATEGORIES.BOOKMARKS:
      return 'bookmarked';
    default: {
      const own = (isTag ? TAG : CATEGORY) + category;
      const kind = type === TYPES.VIDEO ? VIDEO_URL : type;
      return type ? `${own},${isTag ? TYPE : ''}${kind}` : own;
    }
  }
}

/** Which items a list has. Chips are tags, or categories in the Fernwise edition. */
export function getTypeParams(
  type: ListType | undefined,
  category: Id,
  search?: string | null,
  isTag = false,
): ListParams {
  const filters = getFilters(type, category, isTag);
  return { ...(filters && { filters }), ...(search && { search }) };
}

export const getLimitParams = (offset: number, maxCount: number = PAGE): ListParams => ({
  offset,
  maxCount,
});

export const getRequestParams = (
  type: ListType | undefined,
  category: Id,
  offset: number,
  maxCount?: number,
  search?: string | null,
  isTag?: boolean,
): ListParams => ({
  ...getTypeParams(type, category, search, isTag),
  ...getLimitParams(offset, maxCount),
});

const EMPTY_LISTS: Record<string, { iconName: string; message: string } | undefined> = {
  [CATEGORIES.ALL]: { iconName: 'question', message: 'emptyListDefaultMessage' },
  [CATEGORIES.RECOMMENDED]: { iconName: 'user', message: 'nothing_to_show' },
  [CATEGORIES.BOOKMARKS]: { iconName: 'bookmark', message: 'no_saved_content' },
};

/** What a list without items says; nothing where the usual words do. */
export function getContentEmptyListParams(category: Id, search?: string | null) {
  const found = search
    ? { iconName: 'search', message: 'searchEmpty' }
    : EMPTY_LISTS[String(category)];
  return found && { ...found, message: t(found.message) };
}

// What an item is

/** An article that the app shows itself; other items lead to a page or a video. */
export const itemIsCMSContent = (item?: Pick<ContentItem, 'external_id'>): boolean =>
  Boolean(item?.external_id);

const PLAYABLE = /^https?:\/\/[^?#]+\.(m3u8|mp4|m4v|mov|webm|mpd)(?=[?#]|$)/i;

/** Told by the address alone: every row asks. */
export const isVideo = (address?: string | null): boolean => PLAYABLE.test(address ?? '');

/** The record of an outside page; an article has its text in that place. */
export const getPreview = ({ preview_metadata: preview }: ContentItem): Preview =>
  typeof preview === 'object' && preview ? preview : {};

/** The address of the item's video stream. */
export const isVideoMP4 = (preview: ContentItem['preview_metadata']): string | undefined =>
  typeof preview === 'object' ? preview?.hls : undefined;

export const isVideoItem = (item: ContentItem): boolean =>
  isVideo(item.url) || isVideo(getPreview(item).hls);

/** The address of the item's picture; "" for none. */
export function getImage(item: ContentItem): string {
  const { src, photo_path: photo } = getPreview(item);
  const own = itemIsCMSContent(item) ? item.image_url : undefined;
  return own || src || photo || item.thumbnail_url || '';
}

/** The title as HTML; hits of the search that has brought the item stand in `<em>`. */
export const getTitle = ({ highlight, title }: ContentItem): string =>
  highlight?.title?.[0] || title;

/** The programme promotes it now. */
export function isFeatured({ promoted, promote_start: start, promote_end: end }: ContentItem) {
  const now = Date.now();
  return Boolean(Number(promoted) && start && end && start * 1000 < now && now < end * 1000);
}

/** A length as players write it: 75 seconds give "1:15". */
export function secondsIntoTime(seconds?: number | string): string | undefined {
  const total = Math.floor(Number(seconds));
  if (!total) return undefined;
  const hours = Math.floor(total / 3600);
  const minutes = Math.floor((total % 3600) / 60);
  const rest = String(total % 60).padStart(2, '0');
  return `${hours ? `${hours}:` : ''}${minutes}:${rest}`;
}
