/*
 * Plays the Apple sign-in in the browser with the same methods as on the phone. The person comes
 * from the preview's own dialog, and the credential's state from local storage, where a missing
 * entry counts as authorised.
 */
import { Platform } from './os';
import { previewSignIn } from './previewSignIn.web';
import type { AppleIdentity, CredentialState } from './appleSignIn';

// "preview.appleCredential" set to "revoked" plays a member who withdrew the app's access.
const CREDENTIAL_KEY = 'preview.appleCredential';

export const appleSignIn = {
  // Offered only while the preview plays an iPhone.
  isAvailable: async (): Promise<boolean> => Platform.OS === 'ios',
  async signIn(): Promise<AppleIdentity | null> {
    const person = await previewSignIn('Apple');
    if (!person) return null;
    // Signing in anew grants access again, so a "revoked" left here must go, or the next check
    // would still report it. A cancelled sign-in returns earlier and leaves it.
    localStorage.removeItem(CREDENTIAL_KEY);
    return {
      user: `apple.${person.email}`,
      email: person.email,
      givenName: person.firstName,
      familyName: person.lastName,
      identityToken: person.token,
    };
  },
  signOut: async (_user: string): Promise<void> => {},
  getCredentialState: async (_user: string): Promise<CredentialState> =>
    (localStorage.getItem(CREDENTIAL_KEY) as CredentialState | null) ?? 'authorized',
};
