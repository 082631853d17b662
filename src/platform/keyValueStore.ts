import kvStore from 'expo-sqlite/kv-store';

/** Text by key, kept on the phone. Several entries written together are written whole or not at all. */
export const keyValueStore = {
  get: (key: string): Promise<string | null> => kvStore.getItemAsync(key),
  set: (key: string, value: string): Promise<void> => kvStore.setItemAsync(key, value),
  remove: async (key: string): Promise<void> => {
    await kvStore.removeItemAsync(key);
  },
  multiGet: async (keys: string[]): Promise<[string, string | null][]> =>
    (await kvStore.multiGet(keys)).map(([key, value]) => [key, value]),
  multiSet: (entries: [string, string][]): Promise<void> => kvStore.multiSet(entries),
};
