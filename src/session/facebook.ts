/*
 * Wraps the platform's Facebook login in success and failure callbacks. Login asks for the
 * tracking permission first, and without it reports a message to display and never opens the
 * sign-in.
 */
import { appName } from '@/core/editions';
import { t } from '@/i18n';
import { facebookSignIn, type FacebookProfile } from '@/platform/facebookSignIn';

type Failure = (error?: { message: string }) => void;
/** `displayMessage` says what the member can do about it. */
type LoginFailure = (error?: { message?: string; displayMessage?: string }) => void;

const asFailure = (error: unknown) => ({ message: (error as Error).message });

/** The phone's Facebook login; a member who cancels gives a failure without an error. */
export const FacebookSignIn = {
  async login(
    onSuccess: (result: { accessToken: string }) => void,
    onFailure?: LoginFailure,
  ): Promise<void> {
    // Kept outside the try so that onSuccess runs after it: an error thrown by the caller's
    // callback isn't reported as a failed login.
    let accessToken: string | null;
    try {
      if (!(await facebookSignIn.mayTrack())) {
        onFailure?.({ displayMessage: t('signIn.facebook.allowTracking', { appName }) });
        return;
      }
      accessToken = await facebookSignIn.signIn();
    } catch (error) {
      onFailure?.(asFailure(error));
      return;
    }
    if (accessToken) onSuccess({ accessToken });
    else onFailure?.();
  },

  async me(onSuccess: (profile: FacebookProfile) => void, onFailure?: Failure): Promise<void> {
    // As in login, onSuccess is called outside the try.
    let profile: FacebookProfile;
    try {
      profile = await facebookSignIn.getProfile();
    } catch (error) {
      onFailure?.(asFailure(error));
      return;
    }
    onSuccess(profile);
  },
};
