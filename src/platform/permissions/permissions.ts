import * as Contacts from 'expo-contacts/legacy';
import * as ImagePicker from 'expo-image-picker';
import * as Linking from 'expo-linking';
import * as Location from 'expo-location';
import * as MediaLibrary from 'expo-media-library/legacy';
import { errorReporting } from '../reporting/errorReporting';

/** While "denied" the system may still ask; once "blocked" only its settings can grant. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

type PermissionQuery = () => Promise<{ granted: boolean; canAskAgain: boolean; accessPrivileges?: string }>;

const PERMISSIONS = {
  camera: {
    check: () => ImagePicker.getCameraPermissionsAsync(),
    request: () => ImagePicker.requestCameraPermissionsAsync(),
  },
  // READ_MEDIA_IMAGES from Android 13 on, the storage before it: the library chooses.
  photos: {
    check: () => MediaLibrary.getPermissionsAsync(false, ['photo']),
    request: () => MediaLibrary.requestPermissionsAsync(false, ['photo']),
  },
  contacts: {
    check: () => Contacts.getPermissionsAsync(),
    request: () => Contacts.requestPermissionsAsync(),
  },
  location: {
    check: () => Location.getForegroundPermissionsAsync(),
    request: () => Location.requestForegroundPermissionsAsync(),
  },
} satisfies Record<string, { check: PermissionQuery; request: PermissionQuery }>;

export type Permission = keyof typeof PERMISSIONS;

async function statusOf(query: PermissionQuery): Promise<PermissionStatus> {
  try {
    const { granted, canAskAgain, accessPrivileges } = await query();
    if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  } catch (error) {
    errorReporting.captureException(error);
    return 'unavailable';
  }
}

/** What the member lets the application use. None of these throws. */
export const permissions = {
  check: (permission: Permission) => statusOf(PERMISSIONS[permission].check),
  /** Shows the system's prompt, where it still has one to show. */
  request: (permission: Permission) => statusOf(PERMISSIONS[permission].request),
  /** The application's page of the settings. Tells whether it opened. */
  openSettings: () =>
    Linking.openSettings().then(
      () => true,
      () => false,
    ),
  /** Lets the member change which photos a limited access covers. */
  async openLimitedPhotoPicker() {
    await MediaLibrary.presentPermissionsPickerAsync(['photo']).catch((error) =>
      errorReporting.captureException(error),
    );
  },
};
