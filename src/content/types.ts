import type { Id } from '@/core/types';

import type { TYPES } from './constants';

export type { Id };
export type ListType = (typeof TYPES)[keyof typeof TYPES];
/** The key of a category, a tag or a fixed list, and the kind of list. */
export type ListPath = readonly [category: Id, type: ListType];

/** What the platform knows of an outside page. */
export interface Preview {
  src?: string;
  photo_path?: string;
  /** The address of a video stream. */
  hls?: string;
}

/** A library item as the platform sends it. */
export interface ContentItem {
  /** Names it in lists, and in reports of opening and reading. */
  id: Id;
  /** Names it in links and bookmarks. */
  link_id: string;
  title: string;
  /** HTML. */
  description?: string;
  url?: string;
  redirect_url?: string;
  /** Filled for articles that the app shows itself. */
  external_id?: string | null;
  /** The HTML of such an article; else a record of the outside page. */
  preview_metadata?: Preview | string | null;
  image_url?: string;
  thumbnail_url?: string;
  category?: string;
  category_slug?: string;
  tags?: string;
  tagsArr?: string[];
  /** Minutes of an article, seconds of a video. */
  reading_time?: number | string;
  promoted?: number | string;
  /** Unix seconds. */
  promote_start?: number;
  promote_end?: number;
  bookmarked?: string;
  already_read?: string;
  /** "0" for no reward, whatever the partner pays. */
  activity_quantity?: string;
  externalRewardPoints?: number | string;
  /** In answers to a search: the title with its hits in `<em>`. */
  highlight?: { title?: string[] };
}

export interface ContentListEntry {
  ids?: Id[];
  /** All that the platform has, which may be more than the phone holds. */
  count: number;
}

export interface ContentCategory {
  id: string;
  name: string;
}

export interface ContentTag {
  /** The slug. */
  id: string;
  slug: string;
  label?: string;
}

export interface ListAnswer {
  response: (ContentItem | ContentItem[])[];
  count: number;
  categories?: ContentCategory[];
}

/** What a list is asked with. */
export interface ListParams {
  offset?: number;
  maxCount?: number;
  filters?: string;
  search?: string;
  clientExternalOnly?: 1;
}

export type Lists = Partial<Record<ListType, ContentListEntry>>;

interface Library {
  items: Record<string, ContentItem>;
  categories?: ContentCategory[];
  tags: ContentTag[];
  /** Milliseconds; 0 until a list has come. */
  refreshTime: number;
}

/** The library and, beside its own fields, the lists by their keys. */
export type ContentState = Library & {
  [category: string]: Lists | Library[keyof Library];
};

declare module '@/core/state' {
  interface AppState {
    content: ContentState;
  }
  interface Features {
    content: typeof import('./index');
  }
}
