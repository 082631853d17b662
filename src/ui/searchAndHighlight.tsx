import type { ReactElement } from 'react';
// Drawn inside a row's own text, whose style it takes; the kit's text would set one of its own.
import { Text } from 'react-native';

import { baseColors } from '@/theme';

const SEARCH_NAME = 'Search';

interface Props {
  text: string;
  /** Taken literally, in either case. */
  search: string;
  color: string;
}

function HighlightedText({ text, search, color }: Props) {
  const literal = search.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  // Split at a captured pattern, every other piece is a hit.
  const pieces = text.split(new RegExp(`(${literal})`, 'gi'));
  return (
    <Text>
      {pieces.map((piece, index) =>
        index % 2 ? (
          <Text key={index} style={{ backgroundColor: color }}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

const toText = (value: unknown) => String(value ?? '');

type Found<T, F extends string> = T & Partial<Record<`${F}${typeof SEARCH_NAME}`, ReactElement>>;

/**
 * The items that a search finds in one of the fields. Each gets one more property, named after the first
 * field that matches and "Search", with the value as a text that shows the hits.
 */
export function searchAndHighlightEntities<T extends object, F extends keyof T & string>(
  items: T[],
  fields: readonly F[],
  search: string,
  color: string = baseColors.grey85,
): Found<T, F>[] {
  if (!search) return items;
  const wanted = search.toLowerCase();
  return items.flatMap((item) => {
    const field = fields.find((name) => toText(item[name]).toLowerCase().includes(wanted));
    if (!field) return [];
    const shown = <HighlightedText text={toText(item[field])} search={search} color={color} />;
    return [{ ...item, [field + SEARCH_NAME]: shown }];
  });
}

searchAndHighlightEntities.SEARCH_NAME = SEARCH_NAME;
