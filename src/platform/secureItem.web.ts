// The plain storage reaches only keys below its own prefix, so it never sees these.
const PREFIX = 'secure/';

export const secureItem = {
  get: async (name: string): Promise<string | null> => localStorage.getItem(PREFIX + name),
  set: async (name: string, text: string): Promise<void> =>
    localStorage.setItem(PREFIX + name, text),
  reset: async (name: string): Promise<void> => localStorage.removeItem(PREFIX + name),
};
