const PREFIX = 'app/';

const read = (key: string) => localStorage.getItem(PREFIX + key);
const write = (key: string, value: string) => localStorage.setItem(PREFIX + key, value);

export const keyValueStore = {
  get: async (key: string): Promise<string | null> => read(key),
  set: async (key: string, value: string): Promise<void> => write(key, value),
  remove: async (key: string): Promise<void> => localStorage.removeItem(PREFIX + key),
  multiGet: async (keys: string[]): Promise<[string, string | null][]> =>
    keys.map((key) => [key, read(key)]),
  multiSet: async (entries: [string, string][]): Promise<void> =>
    entries.forEach(([key, value]) => write(key, value)),
};
