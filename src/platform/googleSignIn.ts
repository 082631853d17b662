import type * as GoogleModule from '@react-native-google-signin/google-signin';

import { settings } from './settings';

export interface GoogleIdentity {
  user: { givenName: string | null; familyName: string | null; email: string };
  idToken?: string | null;
  serverAuthCode?: string | null;
}

/** The native module exists only in phone builds, so it is loaded with the first sign-in. */
const loadModule = () =>
  require('@react-native-google-signin/google-signin') as typeof GoogleModule;

function load(): typeof GoogleModule.GoogleSignin {
  const { GoogleSignin } = loadModule();
  GoogleSignin.configure({
    webClientId: settings.googleWebClientId,
    // An empty one would end the app; without any, the sign-in fails in words.
    iosClientId: settings.googleIosClientId || undefined,
    offlineAccess: true,
    forceCodeForRefreshToken: true,
  });
  return GoogleSignin;
}

/**
 * The phone's Google account service. `signIn` answers null when the member cancels, and when a sign-in
 * that goes on already will answer.
 */
export const googleSignIn = {
  async signIn(): Promise<GoogleIdentity | null> {
    const google = load();
    await google.hasPlayServices();
    if (google.getCurrentUser()) await google.signOut();
    try {
      const answer = await google.signIn();
      return answer.type === 'success' ? answer.data : null;
    } catch (error) {
      if ((error as { code?: string }).code === loadModule().statusCodes.IN_PROGRESS) return null;
      throw error;
    }
  },
  signOut: async (): Promise<void> => {
    await load().signOut();
  },
  isSignedIn: async (): Promise<boolean> => load().getCurrentUser() !== null,
};
