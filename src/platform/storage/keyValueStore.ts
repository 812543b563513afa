import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that stay on the device, in the clear: secrets go to `secureStore`. */
export const keyValueStore = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
  getAll: async () => Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())),
};
