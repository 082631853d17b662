import { AppleButton } from '@/platform/AppleButton';
import { spacing } from '@/theme';

import { WithAppleSignInButtonBase } from './useAppleSignInButton';

export const CORNER_RADIUS = spacing.s11;
const HEIGHT = 52;

/** Apple's own button, where the phone knows Apple's sign-in. */
export const AppleSignInButton = WithAppleSignInButtonBase(function AppleSignInButton({
  isAvailable,
  kind,
  onButtonPress,
}) {
  return isAvailable ? (
    <AppleButton kind={kind} cornerRadius={CORNER_RADIUS} height={HEIGHT} onPress={onButtonPress} />
  ) : null;
});
