import { useEffect, useState } from 'react';

import { withLogic } from '@/core/logic';
import { appleSignIn } from '@/platform/appleSignIn';
import { constants } from '@/session';

const { APPLE_SIGN_IN_TYPES } = constants;
type Kind = keyof typeof APPLE_SIGN_IN_TYPES;

interface Props {
  type?: Kind;
  onButtonPress: () => void;
}

export const WithAppleSignInButtonBase = withLogic(function useAppleSignInButton({
  type = APPLE_SIGN_IN_TYPES.signIn,
}: Props) {
  const [isAvailable, setAvailable] = useState(false);
  useEffect(() => {
    appleSignIn.isAvailable().then(setAvailable, () => {});
  }, []);
  return {
    isAvailable,
    kind: type in APPLE_SIGN_IN_TYPES ? type : APPLE_SIGN_IN_TYPES.continue,
  };
});
