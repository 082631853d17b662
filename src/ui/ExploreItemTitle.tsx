import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { htmlDecode } from '@/app/utils/parsers';
import { appFonts, baseColors } from '@/theme';

import { parseHtml } from './HtmlView/parseHtml';
import { Text } from './Text';

export interface ExploreItemTitleProps {
  text?: string;
  numberOfLines?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** Styles of marked-up words: `em` for the hits of a search. */
  tagsStyle?: { em?: StyleProp<TextStyle>; strong?: StyleProp<TextStyle> };
}

const BOLD = { fontFamily: appFonts.mdBold.fontFamily };

/** The title line of an explore card. */
export function ExploreItemTitle(props: ExploreItemTitleProps) {
  const { text = '', numberOfLines = 2, color = baseColors.black, tagsStyle = {} } = props;
  const runs = useMemo(() => parseHtml(text, htmlDecode), [text]);
  return (
    <Text size="mdBold" color={color} numberOfLines={numberOfLines} style={props.style}>
      {runs.map((run, index) => (
        <Text
          key={index}
          style={[run.isBold && (tagsStyle.strong ?? BOLD), run.isItalic && tagsStyle.em]}
        >
          {run.text}
        </Text>
      ))}
    </Text>
  );
}
