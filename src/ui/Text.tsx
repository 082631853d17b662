import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { appFonts, baseColors } from '@/theme';

export interface TextProps extends NativeTextProps {
  /** A named text style of the theme. */
  size?: keyof typeof appFonts;
  color?: string;
}

/** Text in one of the theme's styles; the one text element of the app. */
export function Text({ size = 'mdRegular', color = baseColors.black, style, ...rest }: TextProps) {
  return <NativeText {...rest} style={[appFonts[size], { color }, style]} />;
}
