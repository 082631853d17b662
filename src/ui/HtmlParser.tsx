import type { StyleProp, TextStyle } from 'react-native';

import { HtmlText } from './HtmlView';

/** A text that may hold HTML markup, as native text. */
export const HtmlParser = ({ html, style }: { html?: string; style?: StyleProp<TextStyle> }) => (
  <HtmlText html={html} style={style} />
);
