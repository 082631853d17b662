/*
 * Draws an HTML fragment as nested native text: parseHtml cuts it into runs of one look each, and
 * every run becomes a text inside the outer one. Null, missing or blank HTML draws nothing.
 */
import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { htmlDecode } from '@/core/utils/parsers';
import { appFonts } from '@/theme';

import { Text } from '../Text';

import { parseHtml, type Run } from './parseHtml';

/** Styles of marked-up words, in place of the usual ones. */
export interface TagStyles {
  a?: StyleProp<TextStyle>;
  em?: StyleProp<TextStyle>;
  strong?: StyleProp<TextStyle>;
}

interface Props {
  /** Records may come without their text. */
  html?: string | null;
  style?: StyleProp<TextStyle>;
  tagsStyle?: TagStyles;
  onLinkPress?: (href: string) => void;
  numberOfLines?: number;
}

const BOLD: TextStyle = { fontFamily: appFonts.mdBold.fontFamily };
const ITALIC: TextStyle = { fontFamily: appFonts.mdRegular.fontFamily, fontStyle: 'italic' };
const UNDERLINED: TextStyle = { textDecorationLine: 'underline' };

/**
 * Later entries win. A link style from the caller therefore beats a colour from the markup, and a
 * run both bold and italic gets the regular family in italics by default, since em follows strong.
 */
const styleOf = (run: Run, { a, em = ITALIC, strong = BOLD }: TagStyles) => [
  run.isBold && strong,
  run.isItalic && em,
  (run.isUnderlined || run.href) && UNDERLINED,
  run.color && { color: run.color },
  run.href && a,
];

/** An HTML fragment as one native text. */
export function HtmlText({ html, style, tagsStyle = {}, onLinkPress, numberOfLines }: Props) {
  const runs = useMemo(() => parseHtml(html ?? '', htmlDecode), [html]);
  if (!runs.length) return null;
  return (
    <Text numberOfLines={numberOfLines} style={style}>
      {runs.map((run, index) => {
        // A link without onLinkPress is still underlined but takes no press.
        const { href } = run;
        return (
          <Text
            key={index}
            style={styleOf(run, tagsStyle)}
            {...(href && onLinkPress && { role: 'link', onPress: () => onLinkPress(href) })}
          >
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
}
