import { call, put, select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { getActionFromUrl } from '@/links/resolution/getActionFromUrl';
import { isAuthenticationScreenAction } from '@/links/tasks/handleDeepLink';
import { isNavigationAction } from '@/navigation/actions';
import { navigateToClassifieds } from '@/navigation/destinations/classifieds';
import { pushService } from '@/platform/push/pushService';
import type { NotificationResponse } from '../../model/Notification';
import { normalizePushNotification, type PushNotification } from '../../model/PushNotification';
import { reportMissingLink, trackPushClick } from './handleNotification';

let launchRead: Promise<PushNotification | undefined> | undefined;
let isHandled = false;

async function readAndTrack() {
  try {
    const message = await pushService.getLaunchMessage();
    const notification = message && normalizePushNotification(message);
    if (notification) trackPushClick(notification.data);
    return notification;
  } catch (error) {
    logger.warn('GetInitialNotification', error);
    return undefined;
  }
}

/** The push whose opening launched the application. It is read, and its click counted, once in the process's life. */
export const getFirebaseInitialNotification = () => (launchRead ??= readAndTrack());

/** At a logout. One that nobody has read yet still waits for the first sign-in. */
export function dropLaunchNotification() {
  if (launchRead) isHandled = true;
}

async function getActionFromNotificationData(record?: NotificationResponse) {
  reportMissingLink(record);
  return record?.link ? getActionFromUrl(record.link) : undefined;
}

/** True when the launch notification opened a screen. */
export function* handlePushNotificationNavigation() {
  // Like a link it waits for the end of the onboarding, to which no other screen leads back.
  if (isHandled || (yield* select(CurrentUserSelectors.isOnboarded)) === false) return false;
  const notification = yield* call(getFirebaseInitialNotification);
  if (!notification) return false;

  const action = yield* call(getActionFromNotificationData, notification.data);
  isHandled = true;
  if (!action) return false;
  // As for a link that starts the application: a member would close this screen and find the visitors' landing.
  if (isAuthenticationScreenAction(action)) yield* put(navigateToClassifieds());
  yield* put(action);
  return isNavigationAction(action);
}
