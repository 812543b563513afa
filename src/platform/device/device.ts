import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { v4 as uuid } from 'uuid';

const ID_ENTRY = 'deviceId';

/** iOS only tells its own id asynchronously, and requests need one at once: there we keep one in the keychain. */
function keychainId() {
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const storedId = SecureStore.getItem(ID_ENTRY, options);
  if (storedId) return storedId;
  const id = uuid();
  SecureStore.setItem(ID_ENTRY, id, options);
  return id;
}

export const device = {
  system: (Platform.OS === 'ios' ? 'ios' : 'android') as 'ios' | 'android',
  systemVersion: Device.osVersion ?? String(Platform.Version),
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  getUniqueId: () => (Platform.OS === 'ios' ? keychainId() : Application.getAndroidId()),
  /** As phones write it: "fr_FR", "en_GB". */
  getLocale() {
    const [{ languageCode, regionCode }] = getLocales();
    return [languageCode, regionCode].filter(Boolean).join('_');
  },
};
