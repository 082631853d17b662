import type { ElementType } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { getLinkURL } from '@/core/utils/links';
import { appFonts, baseColors } from '@/theme';

import { webView } from '../navigationHeader';

import { HtmlText } from './HtmlText';

export interface HtmlViewProps {
  /** A short HTML fragment. */
  value: string;
  /** Given, secure links open over the current screen; else outside the app. */
  navigation?: AppNavigation;
  webViewNavigatorProps?: object;
  style?: StyleProp<TextStyle>;
  rootComponent?: ElementType;
  rootComponentProps?: object;
  /** Draws links in the secondary colour. */
  hasInlineLinks?: boolean;
}

/** HTML from the server or from a translation, as native text with links that open. */
export function HtmlView({
  value,
  navigation,
  webViewNavigatorProps = {},
  style,
  rootComponent: Root = View,
  rootComponentProps,
  hasInlineLinks = false,
}: HtmlViewProps) {
  return (
    <Root {...rootComponentProps}>
      <HtmlText
        html={value}
        style={[appFonts.mdRegular, style]}
        tagsStyle={{ a: hasInlineLinks && { color: baseColors.secondary } }}
        onLinkPress={(href) =>
          webView(navigation, { url: getLinkURL(href) }, webViewNavigatorProps)
        }
      />
    </Root>
  );
}
