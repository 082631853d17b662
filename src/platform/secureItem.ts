import * as SecureStore from 'expo-secure-store';

/** Named secrets in the phone's key chain, which iOS closes with the screen. */
export const secureItem = {
  get: (name: string): Promise<string | null> => SecureStore.getItemAsync(name),
  set: (name: string, text: string): Promise<void> => SecureStore.setItemAsync(name, text),
  /** One that the app can read while the phone is locked, once the member has unlocked it since it was turned on. */
  async setForBackground(name: string, text: string): Promise<void> {
    // An item that is there would keep its old rule.
    await SecureStore.deleteItemAsync(name);
    await SecureStore.setItemAsync(name, text, {
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
    });
  },
  reset: (name: string): Promise<void> => SecureStore.deleteItemAsync(name),
};
