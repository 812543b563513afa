/*
 * Takes one push from the platform, received while the app runs or opened from the tray, and turns
 * it into store actions and analytics events. The message is first normalized to a record; a
 * missing record or link is reported, and an opening is counted as a click even when nothing could
 * be read. A message category then asks messaging for an update, while other categories join the
 * notification list. The launch notification reuses the two reporting helpers but opens its link
 * by its own path.
 */
import { storeAccess } from '@/core/storeAccess';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { DeeplinkSlice } from '@/links/DeeplinkSlice';
import type { PushMessage } from '@/platform/push/pushService';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import {
  normalizeNotification,
  NotificationMessageCategoryArray,
  type NotificationResponse,
} from '../../model/Notification';
import { normalizePushNotification } from '../../model/PushNotification';
import { NotificationCenterSlice } from '../../store/NotificationCenterSlice';

const { addElemToNotificationList, setIsViewed } = NotificationCenterSlice.actions;

export const trackPushClick = (record?: NotificationResponse) =>
  trackQvlEvent('notification - push notification clicked', {
    notif_category: record?.category ?? '',
    link: record?.link ?? '',
  });

export function reportMissingLink(record?: NotificationResponse) {
  if (!record) return firebaseAnalytics.logEvent('notification_empty');
  // It may be the push of a private message, whose words are nobody else's.
  const { title: _title, body: _body, bodyRich: _bodyRich, ...about } = record;
  if (!record.link) firebaseAnalytics.logEvent('notification_unknown', about);
}

/** Only an opened push has its link resolved: resolving one may call the site, or replace the filters of a search. */
export function handleNotification(message: PushMessage, { isOpened }: { isOpened: boolean }) {
  const { dispatch } = storeAccess;
  const { data: record } = normalizePushNotification(message);
  reportMissingLink(record);
  if (isOpened) trackPushClick(record);
  // The reports above come first, so that an opened push with unreadable content still counts as
  // one click and one 'notification_empty'.
  if (!record) return;
  if (isOpened && record.link) dispatch(DeeplinkSlice.actions.tryHandleDeepLink({ initialUrl: record.link }));

  const notification = normalizeNotification(record);
  // Returning early keeps message pushes out of the notification list and of
  // 'notification_received'.
  if (NotificationMessageCategoryArray.includes(notification.category)) {
    dispatch(MessagingSlice.actions.requestUpdate());
    return;
  }
  dispatch(addElemToNotificationList(notification));
  firebaseAnalytics.logEvent('notification_received', { ...record });
  dispatch(setIsViewed(false));
}
