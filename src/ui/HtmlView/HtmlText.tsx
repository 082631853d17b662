import { useMemo } from 'react';
// The kit's own text sets size and colour, which the pieces of a text take from the whole.
import { Text, type StyleProp, type TextStyle } from 'react-native';

import { localFont } from '@/app/localFont';
import { htmlDecode } from '@/app/utils/parsers';
import { appFonts, baseColors } from '@/theme';

import { parseHtml, type Run } from './parseHtml';

interface Props {
  html: string;
  style?: StyleProp<TextStyle>;
  linkStyle?: TextStyle;
  onLinkPress?: (href: string) => void;
  numberOfLines?: number;
}

const styleOf = (run: Run, linkStyle?: TextStyle): TextStyle => ({
  ...(run.isBold && { fontFamily: appFonts.mdBold.fontFamily }),
  ...(run.isItalic && { fontFamily: appFonts.mdRegular.fontFamily, fontStyle: 'italic' }),
  ...((run.isUnderlined || run.href) && { textDecorationLine: 'underline' }),
  ...(run.color && { color: run.color }),
  ...(run.href && linkStyle),
});

/** An HTML fragment as one native text. */
export function HtmlText({ html, style, linkStyle, onLinkPress, numberOfLines }: Props) {
  const runs = useMemo(() => parseHtml(html, htmlDecode), [html]);
  if (!runs.length) return null;
  return (
    <Text
      numberOfLines={numberOfLines}
      style={localFont([appFonts.mdRegular, { color: baseColors.black }, style])}
    >
      {runs.map((run, index) => {
        const { href } = run;
        return (
          <Text
            key={index}
            style={localFont(styleOf(run, linkStyle))}
            {...(href && onLinkPress && { role: 'link', onPress: () => onLinkPress(href) })}
          >
            {run.text}
          </Text>
        );
      })}
    </Text>
  );
}
