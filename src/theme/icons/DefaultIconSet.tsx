import { createElement } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';

import baseColors from '../colors';
import glyphs from './glyphs.json';
import { ALIASES } from './names';

export type GlyphStyle = 'light' | 'regular' | 'solid' | 'brands';

const FAMILIES: Record<GlyphStyle, string> = {
  light: 'Phosphor-Light',
  regular: 'Phosphor',
  solid: 'Phosphor-Fill',
  brands: 'Phosphor-Fill',
};

const codes = glyphs as Record<string, number>;
// Server records may name glyphs that the set hasn't got.
const NEUTRAL = codes['circle-dashed']!;

let defaultStyle: GlyphStyle = 'regular';

/** Sets the style of icons that name none. */
export function configureFontAwesomePro(style: GlyphStyle): void {
  defaultStyle = style;
}

function findCode(name: string): number {
  const turned = name.replace(/^(angle|chevron)-/, 'caret-');
  return codes[ALIASES[name] ?? turned] ?? NEUTRAL;
}

export interface GlyphProps {
  name: string;
  type?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A glyph of the general icon set. */
export function DefaultIconSet({
  name,
  type,
  size = 24,
  color = baseColors.black,
  style,
  testID,
}: GlyphProps) {
  const family = FAMILIES[(type ?? defaultStyle) as GlyphStyle] ?? FAMILIES[defaultStyle];
  return createElement(
    Text,
    {
      style: [{ fontSize: size, lineHeight: size, color }, style, { fontFamily: family }],
      allowFontScaling: false,
      selectable: false,
      testID,
      importantForAccessibility: 'no',
      accessibilityElementsHidden: true,
      'aria-hidden': true,
    },
    String.fromCodePoint(findCode(name)),
  );
}
