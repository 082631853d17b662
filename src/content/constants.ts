export const NAME = 'content';
export const NOT_PERSISTED = false;

/** Keys of the lists, beside the ids of categories and tags. */
export const CATEGORIES = {
  ALL: 'all',
  VIDEO: 'video',
  SEARCH: 'search',
  BOOKMARKS: 'bookmarks',
  RECOMMENDED: 'recommended',
  MORE: 'more',
} as const;

/** Kinds of lists below a key. */
export const TYPES = {
  ALL: 'all',
  VIDEO: 'video',
  PROMOTED: 'promoted',
  RECOMMENDED: 'recommended',
  MORE: 'more',
} as const;

/** How the terms of a request's "filters" begin. */
export const CATEGORY_TYPES_API_PARAM = {
  CATEGORY: 'category_',
  TAG: 'tag_',
  TYPE: 'type_',
} as const;

export const AUTOPLAY_INTERVAL = 7000;
export const PLAY_BUTTON_HEIGHT = 40;
export const PLAY_BUTTON_WIDTH = 65;
/** What the platform sends when a request names no size, and what lists ask for. */
export const SMALL_PAGE = 10;
export const PAGE = 20;
