/*
 * Draws the sign-on buttons shared by the sign-in and the sign-up step. Selectors decide which
 * services and whether SAML are shown, while the address is offered in every programme. Nothing is
 * started here: a press goes to the caller's handler, with the service's name for the social ones.
 */
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors } from '@/session';
import { Button } from '@/ui';

import { AppleSignInButton } from '../services/AppleSignInButton';
import type { SocialService } from '../services/useSocialSignIn';

import { SocialButton } from './SocialButton';

const { signIn, signUp } = constants.APPLE_SIGN_IN_TYPES;

interface Props {
  /**
   * Part of the translation keys and test IDs: 'signup' gives signup_with_email,
   * authentication.saml.signup and signup:id/email. A further kind would need texts under those
   * keys, and its own case for the Apple button, which takes whatever isn't 'signin' for a
   * sign-up.
   */
  kind: 'signin' | 'signup';
  onSocial: (service: SocialService) => void;
  onEmail: () => void;
  onSaml: () => void;
}

/** The ways in that the programme at hand has open: outside services, an address, SAML. */
export function SignOnChoices({ kind, onSocial, onEmail, onSaml }: Props) {
  const i18n = useTranslator();
  const isFacebookEnabled = useAppSelector(selectors.isFacebookEnabled);
  const isGoogleEnabled = useAppSelector(selectors.isGoogleEnabled);
  const isAppleEnabled = useAppSelector(selectors.isAppleEnabled);
  const isSamlEnabled = useAppSelector(selectors.isSamlEnabled);
  return (
    <>
      {isFacebookEnabled && (
        <SocialButton
          service="Facebook"
          label={i18n.t(`${kind}_with_facebook`)}
          onPress={() => onSocial('Facebook')}
        />
      )}
      {isGoogleEnabled && (
        <SocialButton
          service="Google"
          label={i18n.t(`${kind}_with_google`)}
          onPress={() => onSocial('Google')}
        />
      )}
      {isAppleEnabled && (
        <AppleSignInButton
          type={kind === 'signin' ? signIn : signUp}
          onButtonPress={() => onSocial('Apple')}
        />
      )}
      <Button
        type="whiteOutline"
        label={i18n.t(`${kind}_with_email`)}
        onPress={onEmail}
        testID={`${kind}:id/email`}
      />
      {isSamlEnabled && (
        <Button
          type="whiteOutline"
          label={i18n.t(`authentication.saml.${kind}`)}
          onPress={onSaml}
          testID={`${kind}:id/saml`}
        />
      )}
    </>
  );
}
