import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { isRecord } from '@/core/isRecord';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import type { Notification } from './model/Notification';
import { NotificationCenterSelectors, NotificationCenterSlice } from './store/NotificationCenterSlice';
import { NotificationSelectors, NotificationSlice } from './store/NotificationSlice';
import { getNotifications } from './tasks/getNotifications';

const { requestUpdate } = NotificationSlice.actions;

// Kept as it came: a pushed record may lack any other field.
const isNotification = is.passing<Notification>((stored) => isRecord(stored) && typeof stored.id === 'string');

export const notifications = feature({
  slices: [NotificationCenterSlice, NotificationSlice],
  bindings: [latest(requestUpdate, getNotifications, 'platform')],
  persisted: { notificationCenter: field(NotificationCenterSlice, 'notificationsList', is.listOf(isNotification)) },
  requestsAfterSignIn: () => [requestUpdate()],
  tabBar: {
    requestUpdate: () => requestUpdate(),
    nbUnreadMessages: NotificationSelectors.nbUnreadMessages,
    nbPendingSponsorships: NotificationSelectors.nbPendingSponsorships,
    isNotificationCenterViewed: NotificationCenterSelectors.isViewed,
  },
});
