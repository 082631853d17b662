import type { StyleProp, TextStyle } from 'react-native';

import { appFonts, baseColors } from '@/theme';

import { HtmlText, type TagStyles } from './HtmlView';

export interface ExploreItemTitleProps {
  text?: string;
  numberOfLines?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** Styles of marked-up words: `em` for the hits of a search. */
  tagsStyle?: TagStyles;
}

/** The title line of an explore card. */
export function ExploreItemTitle(props: ExploreItemTitleProps) {
  const { text = '', numberOfLines = 2, color = baseColors.black } = props;
  return (
    <HtmlText
      html={text}
      numberOfLines={numberOfLines}
      tagsStyle={props.tagsStyle}
      style={[appFonts.mdBold, { color }, props.style]}
    />
  );
}
