import * as SecureStore from 'expo-secure-store';

/** Named secrets in the phone's key chain. */
export const secureItem = {
  get: (name: string): Promise<string | null> => SecureStore.getItemAsync(name),
  set: (name: string, text: string): Promise<void> => SecureStore.setItemAsync(name, text),
  reset: (name: string): Promise<void> => SecureStore.deleteItemAsync(name),
};
