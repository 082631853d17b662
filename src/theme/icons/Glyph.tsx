import { createElement } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import baseColors from '../colors';

export interface GlyphProps extends Omit<TextProps, 'children'> {
  name: string;
  /** In points; a font size in `style` goes before it. */
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

interface Props extends Omit<GlyphProps, 'name'> {
  fontFamily: string;
  code: number;
}

const HIDDEN = {
  importantForAccessibility: 'no',
  accessibilityElementsHidden: true,
  'aria-hidden': true,
} as const;

/** One letter of an icon font. It is decoration to a screen reader, unless it can be pressed. */
export function Glyph({
  fontFamily,
  code,
  size = 24,
  color = baseColors.black,
  style,
  containerStyle,
  ...rest
}: Props) {
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? size;
  const glyph = createElement(
    Text,
    {
      allowFontScaling: false,
      selectable: false,
      ...(rest.onPress ? { accessibilityRole: 'button' } : !rest.accessibilityLabel && HIDDEN),
      ...rest,
      style: [{ color }, style, { fontFamily, fontSize, lineHeight: fontSize }],
    },
    String.fromCodePoint(code),
  );
  return containerStyle ? <View style={containerStyle}>{glyph}</View> : glyph;
}
