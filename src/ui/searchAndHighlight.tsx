import type { ReactElement } from 'react';

import { baseColors } from '@/theme';

import { Highlighter } from './Highlighter';

const SEARCH_NAME = 'Search';

const toText = (value: unknown) => String(value ?? '');

type Found<T, F extends string> = T & Partial<Record<`${F}${typeof SEARCH_NAME}`, ReactElement>>;

/**
 * The items that a search finds in one of the fields. Each gets one more property, named after the first
 * field that matches and "Search", with the value as a text that shows the hits.
 */
export function searchAndHighlightEntities<T extends object, F extends keyof T & string>(
  items: T[],
  fields: readonly F[],
  text: string,
  color: string = baseColors.grey85,
): Found<T, F>[] {
  // Blanks around it come with pasting and with the keyboard's own suggestions.
  const search = text.trim();
  if (!search) return items;
  const wanted = search.toLowerCase();
  return items.flatMap((item) => {
    const field = fields.find((name) => toText(item[name]).toLowerCase().includes(wanted));
    if (!field) return [];
    const shown = (
      <Highlighter
        textToHighlight={toText(item[field])}
        searchWords={[search]}
        highlightStyle={{ backgroundColor: color }}
      />
    );
    return [{ ...item, [field + SEARCH_NAME]: shown }];
  });
}

searchAndHighlightEntities.SEARCH_NAME = SEARCH_NAME;
