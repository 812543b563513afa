import { call, select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { isRecord } from '@/core/isRecord';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { countUnreadMessages } from '@/domain/messaging/tasks/conversationListTasks';
import { failureText } from '@/services/answers/failureText';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { PlatformClient } from '@/services/platform/platformClient';
import { NotificationSelectors, NotificationSlice } from '../store/NotificationSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getNotifications: { nbMessagesNotRead?: number | null; nbPendingReferees?: number | null };
  }
}

const { updateSuccess, updateFailure } = NotificationSlice.actions;

/** A failure goes untold: the counters keep their values, and the next press on a tab asks again. */
export function* getNotifications(platform: PlatformClient) {
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';
  const failure = (problem?: Problem) => updateFailure(failureText(problem, 'title'));
  yield* ask(() => platform.getNotifications({ vanity }), {
    success: (answer) =>
      isRecord(answer)
        ? updateSuccess({ nbUnreadMessages: answer.nbMessagesNotRead, nbPendingSponsorships: answer.nbPendingReferees })
        : failure(),
    failure,
  });
}

/** The dot and the icon's badge draw the conversations' own count. The platform's only tells that it is out of date. */
export function* recountUnreadMessages(messaging: ServiceClient) {
  const drawn = (yield* select(MessagingSelectors.unreadCount)) ?? 0;
  if (drawn !== (yield* select(NotificationSelectors.nbUnreadMessages))) yield* call(countUnreadMessages, messaging);
}
