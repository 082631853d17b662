import * as SecureStore from 'expo-secure-store';

/** Named secrets in the phone's key chain, which iOS closes with the screen. */
export const secureItem = {
  get: (name: string): Promise<string | null> => SecureStore.getItemAsync(name),
  /** What the background needs can be read behind the lock as well. */
  async set(name: string, text: string, isForBackground = false): Promise<void> {
    if (!isForBackground) return SecureStore.setItemAsync(name, text);
    // An item that is there already would keep its old rule.
    await SecureStore.deleteItemAsync(name);
    const keychainAccessible = SecureStore.AFTER_FIRST_UNLOCK;
    await SecureStore.setItemAsync(name, text, { keychainAccessible });
  },
  reset: (name: string): Promise<void> => SecureStore.deleteItemAsync(name),
};
