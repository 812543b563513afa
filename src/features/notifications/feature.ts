import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { NotificationCenterSlice } from '@/domain/notifications/store/NotificationCenterSlice';
import { onForeground } from '@/ui/hooks/onForeground';
import {
  getNotificationsList,
  refreshNotificationsList,
  updateNotificationUser,
} from './NotificationCenter/centerTasks';

const { requestNotifications, refreshNotifications, requestUpdateNotificationUser } = NotificationCenterSlice.actions;

/** At each return: what the system showed meanwhile never reached us, and the next look at the centre counts it as seen. */
function readAgain() {
  if (CurrentUserSelectors.userUuid(storeAccess.getState())) storeAccess.dispatch(refreshNotifications());
}

export const notificationsFeature = feature({
  bindings: [
    latest(requestNotifications, getNotificationsList, 'platform'),
    latest(refreshNotifications, refreshNotificationsList, 'platform'),
    latest(requestUpdateNotificationUser, updateNotificationUser, 'platform'),
  ],
  requestsAfterSignIn: ({ uuid }) => (uuid ? [requestNotifications()] : []),
  afterFirstScreen: () => void onForeground(readAgain),
  hosts: { ACTIVITIES_SCREEN: () => import('./Activities/ActivitiesScreen') },
  screens: { NOTIFICATION_CENTER: () => import('./NotificationCenter/NotificationCenterScreen') },
  overlays: { appIconUnreadBadge: () => require('./AppIconUnreadBadge') },
});
