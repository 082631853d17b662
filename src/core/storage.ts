import { keyValueStore } from '@/platform/keyValueStore';
import { secureItem } from '@/platform/secureItem';

function parse(text: string | null): unknown {
  if (text === null) return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** Values kept on the phone under plain keys, and one secret item in its key chain. */
export const Storage = {
  storageType: () => keyValueStore,

  getItem: async (key: string): Promise<unknown> => parse(await keyValueStore.get(key)),
  setItem: (key: string, value: unknown): Promise<void> => keyValueStore.set(key, toText(value)),
  removeItem: (key: string): Promise<void> => keyValueStore.remove(key),
  /** [key, value] in the order of the keys; null for a key that holds nothing. */
  multiGet: async (keys: string[]): Promise<[string, unknown][]> =>
    (await keyValueStore.multiGet(keys)).map(([key, text]) => [key, parse(text)]),

  async getGenericSecureItem(name: string): Promise<{ password: string } | null> {
    const password = await secureItem.get(name);
    return password === null ? null : { password };
  },
  setGenericSecureItem: (name: string, record: object): Promise<void> =>
    secureItem.set(name, JSON.stringify(record)),
  resetGenericSecureItem: (name: string): Promise<void> => secureItem.reset(name),
};
