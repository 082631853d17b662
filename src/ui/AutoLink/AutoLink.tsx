import type { ReactNode } from 'react';

import { handlePotentialDeepLink } from '@/core/links';
import type { AppNavigation } from '@/core/navigationRef';
import { baseColors } from '@/theme';

import { webView } from '../navigationHeader';
import { Text, type TextProps } from '../Text';

import { findLinks, type LinkMatch } from './findLinks';

export interface AutoLinkProps extends Omit<TextProps, 'children' | 'onPress'> {
  text?: string;
  /** Draws a link in the caller's own way. */
  renderLink?: (text: string, match: LinkMatch) => ReactNode;
  onPress?: (address: string) => void;
  /** Opens every link inside the app; it wins over `onPress`. */
  isWebView?: boolean;
  navigation?: AppNavigation;
}

/** A text whose web and e-mail addresses can be pressed. */
export function AutoLink(props: AutoLinkProps) {
  const { text = '', renderLink, onPress, isWebView, navigation, ...rest } = props;
  const open = isWebView
    ? (url: string) => webView(navigation, { url })
    : (onPress ?? ((url: string) => void handlePotentialDeepLink(url)));

  const pieces: ReactNode[] = [];
  let end = 0;
  for (const match of findLinks(text)) {
    const { matchedText, address, index } = match;
    pieces.push(
      text.slice(end, index),
      <Text
        key={index}
        accessibilityRole="link"
        onPress={() => open(address)}
        style={[rest.style, { color: baseColors.secondary }]}
      >
        {renderLink ? renderLink(matchedText, match) : matchedText}
      </Text>,
    );
    end = index + matchedText.length;
  }
  return (
    <Text {...rest}>
      {pieces}
      {text.slice(end)}
    </Text>
  );
}
