import { createContext, useContext } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { localFont } from '@/core/localFont';
import { appFonts, baseColors } from '@/theme';

export interface TextProps extends NativeTextProps {
  /** A named text style of the theme. */
  size?: keyof typeof appFonts;
  color?: string;
}

const InsideText = createContext(false);

/** Text in one of the theme's styles; a piece inside another text takes on what it doesn't set. */
export function Text({ size, color, style, children, ...rest }: TextProps) {
  const isPiece = useContext(InsideText);
  const font = size ? appFonts[size] : !isPiece && appFonts.mdRegular;
  const ink = color ? { color } : !isPiece && { color: baseColors.black };
  return (
    <NativeText {...rest} style={localFont([font, ink, style])}>
      {isPiece || typeof children === 'string' ? (
        children
      ) : (
        <InsideText.Provider value>{children}</InsideText.Provider>
      )}
    </NativeText>
  );
}
