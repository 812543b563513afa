import type * as phone from './secureStore';

// A browser has no keychain. This only keeps secrets apart from the other values, for development and tests.
const storageKey = (key: string) => `secure/${key}`;

export const secureStore: typeof phone.secureStore = {
  get: async (key) => localStorage.getItem(storageKey(key)),
  set: async (key, value) => localStorage.setItem(storageKey(key), value),
  remove: async (key) => localStorage.removeItem(storageKey(key)),
};
