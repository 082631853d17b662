import { previewSignIn } from './previewSignIn.web';
import type { GoogleIdentity } from './googleSignIn';

let isSignedIn = false;

export const googleSignIn = {
  async signIn(): Promise<GoogleIdentity | null> {
    const person = await previewSignIn('Google');
    isSignedIn = person !== null;
    if (!person) return null;
    const user = { givenName: person.firstName, familyName: person.lastName, email: person.email };
    return { user, idToken: person.token, serverAuthCode: null };
  },
  signOut: async (): Promise<void> => {
    isSignedIn = false;
  },
  isSignedIn: async (): Promise<boolean> => isSignedIn,
};
