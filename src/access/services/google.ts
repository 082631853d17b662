import { googleSignIn, type GoogleIdentity } from '@/platform/googleSignIn';

const ANSWER_DELAY = 500;

interface GoogleProfile {
  firstName: string | null;
  lastName: string | null;
  email: string;
}

let current: GoogleIdentity | undefined;
let token = '';

/** The phone's Google sign-in as the platform's single sign-on takes it. */
export const Google = {
  /** Calls back with the identity and its text, the access token; a cancelled sign-in gives no error. */
  async login(
    onSuccess: (result: GoogleIdentity & { accessToken: string }) => void,
    onFailure?: (error?: Error) => void,
  ): Promise<void> {
    let identity: GoogleIdentity | null;
    try {
      identity = await googleSignIn.signIn();
    } catch (error) {
      onFailure?.(error as Error);
      return;
    }
    if (!identity) {
      onFailure?.();
      return;
    }
    const result = { ...identity, accessToken: JSON.stringify(identity) };
    current = identity;
    token = result.accessToken;
    setTimeout(() => onSuccess(result), ANSWER_DELAY);
  },

  /** The member's name and address, once they have signed in. */
  me(onSuccess: (profile: GoogleProfile) => void): void {
    if (!current) return;
    const { givenName, familyName, email } = current.user;
    onSuccess({ firstName: givenName, lastName: familyName, email });
  },

  async logout(): Promise<void> {
    try {
      if (await googleSignIn.isSignedIn()) await googleSignIn.signOut();
    } catch (error) {
      console.log('Google sign-out:', (error as Error).message);
    }
  },

  getToken: (): string => token,
  isSignedIn: (): Promise<boolean> => googleSignIn.isSignedIn(),
};
