import { View } from 'react-native';

import { useKeyboardHeight } from '@/core/hooks/useKeyboardHeight';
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
  const keyboard = useKeyboardHeight('ios');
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
