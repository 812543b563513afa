import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { NotificationCenterSlice } from '@/domain/notifications/store/NotificationCenterSlice';
import { getNotificationsList, updateNotificationUser } from './NotificationCenter/centerTasks';

const { requestNotifications, requestUpdateNotificationUser } = NotificationCenterSlice.actions;

export const notificationsFeature = feature({
  bindings: [
    latest(requestNotifications, getNotificationsList, 'platform'),
    latest(requestUpdateNotificationUser, updateNotificationUser, 'platform'),
  ],
  requestsAfterSignIn: ({ uuid }) => (uuid ? [requestNotifications()] : []),
  hosts: { ACTIVITIES_SCREEN: () => import('./Activities/ActivitiesScreen') },
  screens: { NOTIFICATION_CENTER: () => import('./NotificationCenter/NotificationCenterScreen') },
  overlays: { appIconUnreadBadge: () => require('./AppIconUnreadBadge') },
});
