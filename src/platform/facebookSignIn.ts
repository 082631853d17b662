import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type * as FacebookModule from 'react-native-fbsdk-next';

import { settings } from './settings';

export interface FacebookProfile {
  firstName: string;
  lastName: string;
  email: string;
}

const load = () => require('react-native-fbsdk-next') as typeof FacebookModule;

/** The phone's Facebook login. `signIn` answers the access token, or null when the member cancels. */
export const facebookSignIn = {
  /**
   * Asks the member of an iPhone whether the app may track them: if not, Facebook's token is good for nothing.
   * Android has no such question, and a build without Facebook needn't ask.
   */
  mayTrack: async (): Promise<boolean> =>
    !settings.facebookAppId || (await requestTrackingPermissionsAsync()).granted,
  async signIn(): Promise<string | null> {
    // The package ends the app when the build has no id for it.
    if (!settings.facebookAppId) throw new Error('This build has no Facebook app id');
    const { AccessToken, LoginManager } = load();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return null;
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  getProfile(): Promise<FacebookProfile> {
    const { GraphRequest, GraphRequestManager } = load();
    return new Promise((resolve, reject) => {
      const request = new GraphRequest(
        '/me',
        { parameters: { fields: { string: 'first_name,last_name,email' } } },
        (error, result) => {
          if (error || !result) return reject(error ?? new Error('No profile'));
          const profile = result as Record<string, string | undefined>;
          resolve({
            firstName: profile.first_name ?? '',
            lastName: profile.last_name ?? '',
            email: profile.email ?? '',
          });
        },
      );
      new GraphRequestManager().addRequest(request).start();
    });
  },
};
