import { keepEqual } from '@/core/keepEqual';
import { withSavedForm } from '@/core/persistence';
import { change, createReducer } from '@/core/reducerTable';

import * as types from './actionTypes';
import { CATEGORIES, PAGE, TYPES } from './constants';
import type {
  ContentCategory,
  ContentItem,
  ContentListEntry,
  ContentState,
  ContentTag,
  Id,
  Lists,
  ListType,
} from './types';

export const initialState: ContentState = { categories: [], items: {}, refreshTime: 0, tags: [] };

/** The lists below a key of the library. */
export const getLists = (state: ContentState, category: Id): Lists | undefined =>
  category in initialState ? undefined : (state[category] as Lists | undefined);

const setList = (
  state: ContentState,
  category: Id,
  type: ListType,
  entry: ContentListEntry,
): ContentState => ({ ...state, [category]: { ...getLists(state, category), [type]: entry } });

interface ListPayload {
  category: Id;
  items: Record<string, ContentItem>;
  ids?: Id[];
  count: number;
  isReplace: boolean;
  type?: ListType;
  isAll?: boolean;
  categories?: ContentCategory[];
}

/** Items that come again unchanged stay the same objects, so that their rows need no new drawing. */
const mergeItems = (held: ContentState['items'], items: ContentState['items']) => ({
  ...held,
  ...Object.fromEntries(Object.entries(items).map(([id, item]) => [id, keepEqual(held[id], item)])),
});

function storeList(state: ContentState, payload: ListPayload): ContentState {
  const { category, type = TYPES.ALL, items, count, isReplace, isAll, categories } = payload;
  const held = getLists(state, category)?.[type]?.ids ?? [];
  const ids = isReplace ? payload.ids : [...new Set([...held, ...(payload.ids ?? [])])];
  return change(setList(state, category, type, { ids, count }), {
    refreshTime: Date.now(),
    items: mergeItems(state.items, items),
    ...(isAll && { categories }),
  });
}

const storeItem = (state: ContentState, { item }: { item: ContentItem }): ContentState =>
  change(state, { items: { ...state.items, [item.id]: item } });

interface Bookmark {
  item: ContentItem;
  value: boolean;
}

/** A refused change comes back as its opposite, so both ends of the request do the same. */
function storeBookmark(state: ContentState, { item, value }: Bookmark): ContentState {
  const held = getLists(state, CATEGORIES.BOOKMARKS)?.all?.ids ?? [];
  const others = held.filter((id) => String(id) !== String(item.id));
  const ids = !value ? others : others.length < held.length ? held : [...held, item.id];
  const entry = { ids, count: ids.length };
  return storeItem(setList(state, CATEGORIES.BOOKMARKS, TYPES.ALL, entry), { item });
}

/** What stays on the phone: the first page of each list, and the items in it. Articles are long. */
function toStored({
  items = {},
  categories,
  tags,
  refreshTime,
  ...lists
}: Partial<ContentState>): Partial<ContentState> {
  const stored: Partial<ContentState> = { categories, tags, refreshTime, items: {} };
  for (const [category, entries] of Object.entries(lists as Record<string, Lists>)) {
    if (category === CATEGORIES.SEARCH) continue;
    const firstPages: Lists = {};
    for (const [type, entry] of Object.entries(entries) as [ListType, ContentListEntry][]) {
      const ids = (entry.ids ?? []).slice(0, PAGE);
      firstPages[type] = { ...entry, ids };
      for (const id of ids) if (items[id]) stored.items![id] = items[id];
    }
    stored[category] = firstPages;
  }
  return stored;
}

export const reducer = withSavedForm(
  { toStored, others: {} },
  createReducer(initialState, {
    [types.GET_CONTENT.SUCCESS]: storeList,
    [types.SEARCH_CONTENT.SUCCESS]: storeList,
    [types.GET_RECOMMENDED_CONTENT.SUCCESS]: storeList,
    [types.GET_CONTENT_ITEM.SUCCESS]: storeItem,
    [types.GET_CONTENT_TAGS.SUCCESS]: (state, { data }: { data: ContentTag[] }) =>
      change(state, { tags: data.map((tag) => ({ ...tag, id: tag.slug })) }),
    [types.BOOKMARK_CONTENT.SUCCESS]: storeBookmark,
    [types.BOOKMARK_CONTENT.ERROR]: storeBookmark,
    [types.CLEAR_CONTENT.SUCCESS]: () => initialState,
  }),
);
