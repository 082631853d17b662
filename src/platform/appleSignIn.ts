/*
 * Puts Apple's sign-in behind a small interface with plain types, so callers handle neither the
 * package's enums nor its error codes. `signIn` yields an identity, whose `user` is the key that
 * the other calls take later on.
 */
import * as Apple from 'expo-apple-authentication';

/**
 * Apple gives the email and the name only when a member first authorises the app; later sign-ins
 * bring null there, so they have to be kept the first time.
 */
export interface AppleIdentity {
  user: string;
  email: string | null;
  givenName: string | null;
  familyName: string | null;
  identityToken: string | null;
}

export type CredentialState = 'authorized' | 'revoked' | 'notFound' | 'other';

/**
 * Partial on purpose: a state without an entry, such as a transferred account, is reported as
 * "other".
 */
const STATES: Partial<Record<Apple.AppleAuthenticationCredentialState, CredentialState>> = {
  [Apple.AppleAuthenticationCredentialState.AUTHORIZED]: 'authorized',
  [Apple.AppleAuthenticationCredentialState.REVOKED]: 'revoked',
  [Apple.AppleAuthenticationCredentialState.NOT_FOUND]: 'notFound',
};

/** The phone's Apple sign-in. `signIn` answers null when the member cancels. */
export const appleSignIn = {
  isAvailable: (): Promise<boolean> => Apple.isAvailableAsync(),
  async signIn(): Promise<AppleIdentity | null> {
    try {
      const { user, email, fullName, identityToken } = await Apple.signInAsync({
        requestedScopes: [
          Apple.AppleAuthenticationScope.EMAIL,
          Apple.AppleAuthenticationScope.FULL_NAME,
        ],
      });
      // `fullName` can be null as a whole, and so can each part of it; both cases end as null.
      return {
        user,
        email,
        givenName: fullName?.givenName ?? null,
        familyName: fullName?.familyName ?? null,
        identityToken,
      };
    } catch (error) {
      // Closing the sheet is a choice and no failure, so it becomes null. Other errors go on to
      // the caller, who must be ready for a rejection.
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
      throw error;
    }
  },
  signOut: async (user: string): Promise<void> => {
    await Apple.signOutAsync({ user });
  },
  getCredentialState: async (user: string): Promise<CredentialState> =>
    STATES[await Apple.getCredentialStateAsync(user)] ?? 'other',
};
