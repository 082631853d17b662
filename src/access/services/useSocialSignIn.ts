import { addToast, TOAST_TYPES } from '@/core/requests';
import { useAppDispatch } from '@/core/state';
import { t } from '@/i18n';
import { Apple, constants, FacebookSignIn } from '@/session';

import { Google } from './google';

const { EXTERNAL_SERVICES } = constants;

export const SOCIAL_SERVICES = {
  [EXTERNAL_SERVICES.facebook]: FacebookSignIn,
  [EXTERNAL_SERVICES.google]: Google,
  [EXTERNAL_SERVICES.apple]: Apple,
};

export type SocialService = keyof typeof SOCIAL_SERVICES;

export type Failure = (error?: { displayMessage?: string; message?: string }) => void;

/**
 * Signs in with the phone's own account of a service and hands over its token. A failure is told; who
 * cancels hears nothing.
 */
export function useSocialSignIn() {
  const dispatch = useAppDispatch();
  const failureOf =
    (service: SocialService): Failure =>
    (error) => {
      if (!error) return;
      const text = error.displayMessage || error.message || t('registration.generalError');
      dispatch(addToast(TOAST_TYPES.DANGER, undefined, text, service));
    };
  return {
    failureOf,
    signIn(service: SocialService, onToken: (token: string) => void) {
      const onSuccess = (result: { accessToken: string }) => onToken(result.accessToken);
      void SOCIAL_SERVICES[service].login(onSuccess, failureOf(service));
    },
  };
}
