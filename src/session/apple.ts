import { appName } from '@/core/editions';
import { Storage } from '@/core/storage';
import { t } from '@/i18n';
import { appleSignIn, type AppleIdentity, type CredentialState } from '@/platform/appleSignIn';

const USER_ID = '@AppleSignInUserID';
const USER_INFO = '@AppleSignInUserInfo';
const ANSWER_DELAY = 500;

export interface AppleUserInfo {
  user: {
    givenName: string | null;
    familyName: string | null;
    email: string | null;
    id: string;
  };
  idToken?: string | null;
}

export interface AppleProfile {
  firstName: string | null;
  lastName: string | null;
  email: string;
}

type Failure = (error?: { message: string }) => void;

const recordOf = (identity: AppleIdentity): AppleUserInfo => ({
  user: {
    givenName: identity.givenName,
    familyName: identity.familyName,
    email: identity.email,
    id: identity.user,
  },
  idToken: identity.identityToken,
});

/** Of the last sign-in. Apple tells a member's name and address once, so they are kept on the phone. */
let current: AppleUserInfo | undefined;

// Read as they are: an id may look like a number.
const storage = () => Storage.storageType();

/**
 * Keeps what Apple has told of a member, and adds what it told before. A phone that can't keep it costs
 * them a filled-in form some day, never this sign-in.
 */
async function remember(fresh: AppleUserInfo): Promise<AppleUserInfo> {
  try {
    await Apple.setUser(fresh.user.id);
    if (fresh.user.email) {
      await Apple.setUserInfo(fresh);
      return fresh;
    }
    const known = await Apple.getUserInfo();
    return known && known.user.id === fresh.user.id ? { ...known, idToken: fresh.idToken } : fresh;
  } catch (error) {
    console.log('Apple profile:', (error as Error).message);
    return fresh;
  }
}

async function hasState(...states: CredentialState[]): Promise<boolean> {
  try {
    const id = await Apple.getUser();
    if (!id || !(await appleSignIn.isAvailable())) return false;
    return states.includes(await appleSignIn.getCredentialState(id));
  } catch (error) {
    console.log('Apple credential state:', (error as Error).message);
    return false;
  }
}

/** The phone's Apple sign-in as the platform's single sign-on takes it. */
export const Apple = {
  getUser: async (): Promise<string> => (await storage().get(USER_ID)) ?? '',
  async getUserInfo(): Promise<AppleUserInfo | ''> {
    const text = await storage().get(USER_INFO);
    return text ? (JSON.parse(text) as AppleUserInfo) : '';
  },

  /** Calls back with the record and its text, the access token; a cancelled sign-in gives no error. */
  async login(
    onSuccess: (result: AppleUserInfo & { accessToken: string }) => void,
    onFailure?: Failure,
  ): Promise<void> {
    try {
      if (!(await appleSignIn.isAvailable())) return;
      console.log('Beginning Apple Authentication');
      const identity = await appleSignIn.signIn();
      if (!identity) {
        console.log('User canceled Apple Sign in.');
        onFailure?.();
        return;
      }
      const fresh = recordOf(identity);
      current = await remember(fresh);
      if (fresh.idToken) {
        const accessToken = JSON.stringify(fresh);
        setTimeout(() => onSuccess({ ...fresh, accessToken }), ANSWER_DELAY);
      } else {
        console.log('Apple Sign in failed.');
        onFailure?.();
      }
      console.log('Apple Authentication Completed');
    } catch (error) {
      console.log('Apple Sign in:', (error as Error).message);
      onFailure?.();
    }
  },

  /** The member's name and address, for the registration form. */
  me(onSuccess: (profile: AppleProfile) => void, onError?: Failure): void {
    const { email, givenName = null, familyName = null } = current?.user ?? {};
    if (email) onSuccess({ firstName: givenName, lastName: familyName, email });
    else onError?.({ message: t('signUp.apple.disconnectSettings', { appName }) });
  },

  isSignedIn: (): Promise<boolean> => hasState('authorized'),
  /** Whether the member has withdrawn the app's access in the phone's settings. */
  isRevoked: (): Promise<boolean> => hasState('revoked', 'notFound'),
  async logout(): Promise<void> {
    try {
      if (await Apple.isSignedIn()) await appleSignIn.signOut(await Apple.getUser());
    } catch (error) {
      console.log('Apple sign-out:', (error as Error).message);
    }
  },

  setUser: (id: string): Promise<void> => storage().set(USER_ID, id),
  /** Later sign-ins are no longer held against a credential that was withdrawn. */
  removeUser: (): Promise<void> => storage().remove(USER_ID),
  /** The identity token proves who somebody is, so it stays in memory. */
  setUserInfo: ({ user }: AppleUserInfo): Promise<void> =>
    storage().set(USER_INFO, JSON.stringify({ user })),
};
