import { applicationId } from 'expo-application';
import * as Notifications from 'expo-notifications';
import { Linking, Platform } from 'react-native';

/** The push service's own figures: web pages receive them as they are. */
export type NotificationStatus = typeof NOT_ASKED | typeof DENIED | typeof AUTHORISED | typeof PROVISIONAL;
const NOT_ASKED = -1;
const DENIED = 0;
const AUTHORISED = 1;
const PROVISIONAL = 2;

export async function getNotificationPermissionStatus(): Promise<NotificationStatus> {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  if (ios?.status === Notifications.IosAuthorizationStatus.NOT_DETERMINED) return NOT_ASKED;
  if (ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return PROVISIONAL;
  return granted ? AUTHORISED : DENIED;
}

export const openNotificationSettings = () =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
        { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
      ])
    : Linking.openSettings();

/** Shows the system's prompt, where it is needed and the system still has one to show. */
export async function requestNotificationPermission() {
  const { granted, canAskAgain, ios } = await Notifications.getPermissionsAsync();
  if (granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return;
  if (ios || canAskAgain) await Notifications.requestPermissionsAsync();
}
