import type { TextStyle } from 'react-native';

import { localFont } from '@/core/localFont';
import { baseColors, createEntityNavigatorStyle } from '@/theme';

/** The navigation bar of an order under way. The colour may be a company's, and the font a language's. */
export function getOrderBar() {
  const { navBarTextFontFamily: fontFamily } = createEntityNavigatorStyle;
  return {
    headerStyle: { backgroundColor: baseColors.secondary },
    headerTintColor: baseColors.white,
    // Else the title makes room for a back title that isn't there.
    headerBackButtonDisplayMode: 'minimal',
    // Leaves room for the button, whatever the language.
    headerTitleContainerStyle: { maxWidth: '61%' },
    headerTitleStyle: localFont({ fontFamily, color: baseColors.white }) as TextStyle,
  };
}
