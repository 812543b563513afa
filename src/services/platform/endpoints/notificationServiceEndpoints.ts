/*
 * Declares the calls that list a user's notifications and record when they were last viewed; the
 * user's id goes into the path.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query } from '../../catalogue/payloads';

export const notificationServiceEndpoints = endpoints({
  getMyNotifications: ['GET v2/notification-service/notifications', 'asIs', query<{ userId: string; limit: number }>()],
  updateUserNotification: [
    'PUT v2/notification-service/users/{userId}',
    'asIs',
    body<{ lastNotificationViewedAt: string }>({ only: ['lastNotificationViewedAt'] }),
  ],
});
