/*
 * Starts and stops listening for pushes and tokens as members come and go. init() asks for the
 * permission, replaces the current listener and begins reading the launch notification; clear()
 * undoes this at a logout. The module holds a single listener, which registerAgain() also uses to
 * fetch a token after the former one was deleted.
 */
import { call } from 'typed-redux-saga';
import { isAndroid } from '@/core/flavour';
import { logger } from '@/core/logger';
import { translate } from '@/i18n/translate';
import { requestNotificationPermission } from '@/platform/permissions/notificationPermission';
import { pushService } from '@/platform/push/pushService';
import { handleNotification } from './handleNotification';
import { dropLaunchNotification, getFirebaseInitialNotification } from './launchNotification';
import { saveAndSendToken } from './pushToken';

const CHANNELS = [
  { id: 'babysittingRequests', vibration: true, importance: 'high' },
  { id: 'babysittingOthers', vibration: false, importance: 'default' },
] as const;

const createChannels = () =>
  pushService.createChannelGroup({
    id: 'babysitting',
    name: translate('pushnotifications:androidChannels.babysitting.title'),
    channels: CHANNELS.map((channel) => ({
      ...channel,
      name: translate(`pushnotifications:androidChannels.${channel.id}.title`),
      description: translate(`pushnotifications:androidChannels.${channel.id}.description`),
    })),
  });

const logTokenFailure = (error: unknown) => logger.warn('Failed to get fcmToken', error);

let listener: ReturnType<typeof listen> | undefined;

function listen() {
  // Removing the subscriptions can't cancel a getToken() that is still pending. This flag makes
  // its late answer count for nothing, so a token is not registered after a logout.
  let isListening = true;
  // Not waited for: an iPhone that can't reach Apple gives no answer, and the member's requests would never leave.
  const register = () =>
    void pushService
      .getToken()
      .then((token) => isListening && saveAndSendToken(token))
      .catch(logTokenFailure);
  register();

  const subscriptions = [
    pushService.onTokenRefresh(saveAndSendToken),
    pushService.onMessage((message) => handleNotification(message, { isOpened: false })),
    pushService.onOpened((message) => handleNotification(message, { isOpened: true })),
  ];
  function stop() {
    isListening = false;
    subscriptions.forEach((subscription) => subscription.remove());
  }
  return { register, stop };
}

/** After each sign-in, and again when Facebook is linked. */
export function* init() {
  // A failure is logged and swallowed here, so that listening starts even when the permission
  // could not be asked for.
  yield* call(() => requestNotificationPermission().catch(logTokenFailure));
  // The old listener goes first: init() can run several times, and two live listeners would handle
  // each push twice.
  listener?.stop();
  listener = listen();
  void getFirebaseInitialNotification();
  if (isAndroid()) yield* call(createChannels);
}

/** For the member who has signed in meanwhile, if any: the phone's token is no more. */
export const registerAgain = () => listener?.register();

export function clear() {
  listener?.stop();
  // Without a listener, registerAgain() does nothing until the next sign-in.
  listener = undefined;
  dropLaunchNotification();
  pushService.dismissAll().catch((error) => logger.warn('The tray keeps its notifications', error));
}
