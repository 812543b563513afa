import * as Notifications from 'expo-notifications';
import { Platform, TurboModuleRegistry } from 'react-native';

type FirebaseKit = typeof import('@react-native-firebase/messaging');

/** What the server attached to a push. Its title and text are the system's affair. */
export interface PushMessage {
  messageId?: string;
  data?: Record<string, unknown>;
}

export interface ChannelGroup {
  id: string;
  name: string;
  channels: { id: string; name: string; description: string; vibration: boolean; importance: 'high' | 'default' }[];
}

function messageOf({ request: { identifier, content, trigger } }: Notifications.Notification): PushMessage {
  // On an iPhone `content.data` holds only what Expo's own service sends: ours lies in the raw payload.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return { messageId: identifier, data: payload ?? content.data };
}

/**
 * Firebase sends the pushes, and on an iPhone Expo's library only knows Apple's token, to which it can't. Its own kit gives
 * the iPhone's token and nothing else: it hands every notification on to Expo's library. Android does without it.
 */
function openMessaging() {
  // Without its native half the kit throws at import, and Metro reports that as fatal before any `catch` sees it.
  TurboModuleRegistry.getEnforcing('NativeRNFBTurboMessaging');
  const kit: FirebaseKit = require('@react-native-firebase/messaging');
  return { kit, messaging: kit.getMessaging() };
}

/** No notification handler is set, so the system shows nothing while the application is in front. */
export const pushService = {
  async getToken(): Promise<string> {
    // On an iPhone too: Firebase refuses its token until Apple's has come.
    const { data } = await Notifications.getDevicePushTokenAsync();
    if (Platform.OS === 'android') return data;
    const { kit, messaging } = openMessaging();
    return kit.getToken(messaging);
  },
  /** Firebase then sends nothing more to this one, and `getToken` gives another. It takes a network. */
  async deleteToken() {
    if (Platform.OS === 'android') return Notifications.unregisterForNotificationsAsync();
    const { kit, messaging } = openMessaging();
    await kit.deleteToken(messaging);
  },
  onTokenRefresh(listener: (token: string) => void): { remove(): void } {
    if (Platform.OS === 'android') return Notifications.addPushTokenListener(({ data }) => listener(data));
    try {
      const { kit, messaging } = openMessaging();
      return { remove: kit.onTokenRefresh(messaging, listener) };
    } catch {
      // A build without Firebase keys has no instance: `getToken` tells of it.
      return { remove() {} };
    }
  },
  onMessage: (listener: (message: PushMessage) => void): { remove(): void } =>
    Notifications.addNotificationReceivedListener((notification) => listener(messageOf(notification))),
  /** A press on a notification that the system shows, whether the application is behind or in front. */
  onOpened: (listener: (message: PushMessage) => void): { remove(): void } =>
    Notifications.addNotificationResponseReceivedListener(({ notification }) => listener(messageOf(notification))),

  /** Ask before any other is opened: the library only remembers the last. */
  async getLaunchMessage() {
    const response = Notifications.getLastNotificationResponse();
    return response ? messageOf(response.notification) : undefined;
  },

  /** Android only. */
  async createChannelGroup({ id: groupId, name, channels }: ChannelGroup) {
    const { AndroidImportance, AndroidNotificationVisibility } = Notifications;
    await Notifications.setNotificationChannelGroupAsync(groupId, { name });
    for (const { id, vibration, importance, ...texts } of channels) {
      await Notifications.setNotificationChannelAsync(id, {
        ...texts,
        groupId,
        enableVibrate: vibration,
        importance: importance === 'high' ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
        lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
      });
    }
  },

  /** Those that wait in the system's tray. */
  async dismissAll() {
    await Notifications.dismissAllNotificationsAsync();
  },

  async setIconBadge(count: number) {
    await Notifications.setBadgeCountAsync(count);
  },
};
