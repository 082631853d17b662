import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { Platform } from '@/platform/os';
import { IS_SMALL_SCREEN, navbarHeight, spacing } from '@/theme';

export interface IOSKeyboardSpacerProps {
  isNavBar?: boolean;
  hasStickyFooter?: boolean;
  footerHeight?: number;
  hasMargin?: boolean;
}

/** Room for the keyboard at the end of a form. On Android the whole app ends above it. */
export function IOSKeyboardSpacer({
  isNavBar = false,
  hasStickyFooter = false,
  footerHeight = 0,
  hasMargin = true,
}: IOSKeyboardSpacerProps) {
  const [keyboard, setKeyboard] = useState(0);
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', (event) => setKeyboard(event.endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', () => setKeyboard(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  const covered = isNavBar ? navbarHeight : hasStickyFooter ? footerHeight : 0;
  return (
    <View
      style={{
        height: Math.max(0, keyboard - covered),
        marginTop: IS_SMALL_SCREEN && hasMargin ? spacing.s1 : 0,
      }}
    />
  );
}
