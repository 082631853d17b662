import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { spacing } from '@/theme';
import { IOSKeyboardSpacer } from './IOSKeyboardSpacer';

/** Room for the keyboard below a footer, whose own room over the home button is not needed then. */
export function KeyboardSpacer() {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const footerHeight = Math.max(0, bottom - spacing.s3);
  return <IOSKeyboardSpacer hasStickyFooter hasMargin={false} footerHeight={footerHeight} />;
}
