import type { StyleProp, TextStyle } from 'react-native';

import { baseColors } from '@/theme';

import { Text } from './Text';

export interface HighlighterProps {
  textToHighlight: string;
  searchWords: readonly string[];
  style?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
}

const escape = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** A text in which the searched words stand out. */
export function Highlighter(props: HighlighterProps) {
  const words = props.searchWords.filter(Boolean).map(escape);
  // Split at a captured pattern, every other piece is a hit.
  const pieces = words.length
    ? props.textToHighlight.split(new RegExp(`(${words.join('|')})`, 'gi'))
    : [props.textToHighlight];
  return (
    <Text style={props.style}>
      {pieces.map((piece, index) => (
        <Text
          key={index}
          style={index % 2 === 1 && [{ backgroundColor: baseColors.grey70 }, props.highlightStyle]}
        >
          {piece}
        </Text>
      ))}
    </Text>
  );
}
