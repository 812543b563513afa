import { put, select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { Next } from '@/core/putAll';
import { normalizeNotificationList, type NotificationResponse } from '@/domain/notifications/model/Notification';
import { NotificationCenterSlice } from '@/domain/notifications/store/NotificationCenterSlice';
import { failureText } from '@/services/answers/failureText';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getMyNotifications: NotificationResponse[];
  }
}

const LIMIT = 30;

const { actions } = NotificationCenterSlice;

function* readList(platform: PlatformClient, failure: (problem?: Problem) => Next) {
  const userId = (yield* select(CurrentUserSelectors.userUuid)) ?? '';
  yield* ask(() => platform.getMyNotifications({ userId, limit: LIMIT }), {
    success: (list) =>
      Array.isArray(list) ? actions.requestNotificationsSuccess(normalizeNotificationList(list)) : failure(),
    failure,
  });
}

export const getNotificationsList = (platform: PlatformClient) =>
  readList(platform, (problem) => actions.requestNotificationsFailure(problem ?? { ...unknownProblem(), status: 400 }));

export const refreshNotificationsList = (platform: PlatformClient) => readList(platform, () => []);

/** The service is told of no single notification: only of when the member last looked. */
export function* updateNotificationUser(platform: PlatformClient) {
  const userId = yield* select(CurrentUserSelectors.userUuid);
  if (!userId) return yield* put(actions.requestUpdateNotificationUserFailure(failureText(undefined)));
  yield* ask(() => platform.updateUserNotification({ userId, lastNotificationViewedAt: new Date().toISOString() }), {
    success: () => actions.requestUpdateNotificationUserSuccess(),
    failure: (problem) => actions.requestUpdateNotificationUserFailure(failureText(problem, 'detail')),
    needsBody: true,
  });
}
