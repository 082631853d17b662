import type { StyleProp, TextStyle } from 'react-native';

import { baseColors } from '@/theme';

import { Text } from './Text';

export interface HighlighterProps {
  textToHighlight: string;
  /** Taken literally, in either case. */
  searchWords: readonly string[];
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
}

const escape = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** A text in which the searched words stand out. */
export function Highlighter(props: HighlighterProps) {
  const { textToHighlight, style, highlightStyle } = props;
  const words = props.searchWords.filter(Boolean).map(escape);
  // Split at a captured pattern, every other piece is a hit.
  const pieces = words.length
    ? textToHighlight.split(new RegExp(`(${words.join('|')})`, 'gi'))
    : [textToHighlight];
  return (
    <Text style={style}>
      {pieces.map((piece, index) =>
        index % 2 ? (
          <Text key={index} style={[{ backgroundColor: baseColors.grey70 }, highlightStyle]}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
