import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { i18n } from '@/i18n';
import { systemFont } from '@/platform/fonts';
import { fontFaces } from '@/theme';

/**
 * Languages with letters that DM Sans lacks, and the line height that their marks above and below the
 * letters need, in font sizes.
 */
const LINE_HEIGHTS: Record<string, number | undefined> = { vi: 1.4, th: 1.5, zh: 1.4 };

const WEIGHTS = new Map<string | undefined, TextStyle['fontWeight']>([
  [fontFaces.regular, '400'],
  [fontFaces.medium, '500'],
  [fontFaces.bold, '700'],
]);

/**
 * A text's style in the member's language. Where DM Sans can't write all of it, the whole text is in the
 * system's font: single letters from another font would break words apart, and bold ones would be thin.
 */
export function localFont(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const needed = LINE_HEIGHTS[i18n.currentLocale().slice(0, 2)];
  if (!needed) return style;
  const flat = StyleSheet.flatten(style) ?? {};
  const fontWeight = WEIGHTS.get(flat.fontFamily);
  if (!fontWeight) return style;
  const { fontSize, lineHeight } = flat;
  return {
    ...flat,
    fontFamily: systemFont,
    fontWeight,
    ...(fontSize &&
      lineHeight && { lineHeight: Math.max(lineHeight, Math.ceil(fontSize * needed)) }),
  };
}
