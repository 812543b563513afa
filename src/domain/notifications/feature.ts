import { every, latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { isRecord } from '@/core/isRecord';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { logPushToken } from '@/links/linkRequests';
import type { Notification } from './model/Notification';
import { NotificationCenterSelectors, NotificationCenterSlice } from './store/NotificationCenterSlice';
import { NotificationSelectors, NotificationSlice } from './store/NotificationSlice';
import { PushNotificationSlice } from './store/PushNotificationSlice';
import { getNotifications, recountUnreadMessages } from './tasks/getNotifications';
import { dropFormerToken } from './tasks/push/formerToken';
import { handlePushNotificationNavigation } from './tasks/push/launchNotification';
import { clear, init } from './tasks/push/pushNotifications';
import { logToken, sendPushNotificationsToken } from './tasks/push/pushToken';

const { requestUpdate, updateSuccess } = NotificationSlice.actions;

// Kept as it came: a pushed record may lack any other field.
const isNotification = is.passing<Notification>((stored) => isRecord(stored) && typeof stored.id === 'string');

export const notifications = feature({
  slices: [NotificationCenterSlice, NotificationSlice, PushNotificationSlice],
  bindings: [
    latest(requestUpdate, getNotifications, 'platform'),
    latest(updateSuccess, recountUnreadMessages, 'messaging'),
    latest(PushNotificationSlice.actions.request, sendPushNotificationsToken, 'platform'),
    every(CurrentUserSlice.actions.logoutSuccess, clear),
    every(logPushToken, logToken),
  ],
  persisted: {
    notificationCenter: field(NotificationCenterSlice, 'notificationsList', is.listOf(isNotification)),
    pushNotificationsToken: field(PushNotificationSlice, 'token', is.text),
    pushNotificationsTokenPushed: field(PushNotificationSlice, 'hasBeenPushed', is.boolean),
  },
  afterFirstScreen: dropFormerToken,
  onSignIn: init,
  pendingDestination: { open: handlePushNotificationNavigation },
  requestsAfterSignIn: () => [requestUpdate()],
  tabBar: {
    requestUpdate: () => requestUpdate(),
    nbUnreadMessages: NotificationSelectors.nbUnreadMessages,
    nbPendingSponsorships: NotificationSelectors.nbPendingSponsorships,
    isNotificationCenterViewed: NotificationCenterSelectors.isViewed,
  },
});
