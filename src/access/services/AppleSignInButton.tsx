import { useEffect, useState } from 'react';

import { withLogic } from '@/core/logic';
import { AppleButton } from '@/platform/AppleButton';
import { appleSignIn } from '@/platform/appleSignIn';
import { constants } from '@/session';
import { spacing } from '@/theme';

const { APPLE_SIGN_IN_TYPES } = constants;
type Kind = keyof typeof APPLE_SIGN_IN_TYPES;

export const CORNER_RADIUS = spacing.s11;
const HEIGHT = 52;

interface Props {
  type?: Kind;
  onButtonPress: () => void;
}

function useAppleSignInButton({ type = APPLE_SIGN_IN_TYPES.signIn }: Props) {
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    appleSignIn.isAvailable().then(setAvailable, () => {});
  }, []);
  return {
    isAvailable,
    kind: type in APPLE_SIGN_IN_TYPES ? type : APPLE_SIGN_IN_TYPES.continue,
  };
}

const AppleSignInButtonView = ({
  isAvailable,
  kind,
  onButtonPress,
}: Props & ReturnType<typeof useAppleSignInButton>) =>
  isAvailable ? (
    <AppleButton kind={kind} cornerRadius={CORNER_RADIUS} height={HEIGHT} onPress={onButtonPress} />
  ) : null;

export const WithAppleSignInButtonBase = withLogic(useAppleSignInButton);
/** Apple's own button, where the phone knows Apple's sign-in. */
export const AppleSignInButton = WithAppleSignInButtonBase(AppleSignInButtonView);
