/*
 * Opens the info dialog with HTML whose links work, and offers a ready-made mail link to support.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { settings } from '@/platform/settings';
import { baseColors } from '@/theme';
import { HtmlView, type InfoModalParams } from '@/ui';

const { supportEmail } = settings;

/**
 * Markup, so it belongs in HTML such as htmlText; a plain Text would show the tags.
 */
export const SUPPORT_LINK = `<a href="mailto:${supportEmail}">${supportEmail}</a>`;

/** Explains something in a dialog whose links open. */
export function openHelp(
  navigation: AppNavigation,
  { htmlText, ...params }: InfoModalParams & { htmlText: string },
  style?: StyleProp<TextStyle>,
): void {
  // params comes after iconName, so a caller's own icon replaces the question mark.
  navigateFrom(navigation, ROUTES.infoModal(), {
    iconName: 'question',
    ...params,
    htmlText,
    renderText: () => (
      <HtmlView
        value={htmlText}
        style={style}
        navigation={navigation}
        hasInlineLinks
        rootComponentProps={{ style: { backgroundColor: baseColors.white } }}
      />
    ),
  });
}
