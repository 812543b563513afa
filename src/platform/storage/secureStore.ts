import * as SecureStore from 'expo-secure-store';

/** An iPhone that was just unlocked, restarted or woken refuses an entry for a moment. */
const WAITS_MS = [200, 600, 1000];

// A session that is renewed while the phone locks would be lost. An entry keeps the rule that it was first written with.
const WRITING = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

async function readPatiently(key: string) {
  for (const wait of WAITS_MS) {
    try {
      return await SecureStore.getItemAsync(key);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, wait));
    }
  }
  return SecureStore.getItemAsync(key);
}

/** Secrets, kept by the system's keychain. A key holds letters, digits, ".", "-" and "_" only. */
export const secureStore = {
  get: readPatiently,
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value, WRITING),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
