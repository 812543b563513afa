import * as SecureStore from 'expo-secure-store';

/** Secrets, kept by the system's keychain. A key holds letters, digits, ".", "-" and "_" only. */
export const secureStore = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
