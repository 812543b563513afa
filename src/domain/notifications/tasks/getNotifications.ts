import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { isRecord } from '@/core/isRecord';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { platformFailure } from '@/domain/members/tasks/failures';
import type { PlatformClient } from '@/services/platform/platformClient';
import { NotificationSlice } from '../store/NotificationSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getNotifications: { nbMessagesNotRead?: number | null; nbPendingReferees?: number | null };
  }
}

const { updateSuccess, updateFailure } = NotificationSlice.actions;

/** A failure goes untold: the counters keep their values, and the next press on a tab asks again. */
export function* getNotifications(platform: PlatformClient) {
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';
  const failing = platformFailure(updateFailure, 'title');
  yield* ask(() => platform.getNotifications({ vanity }), {
    ...failing,
    success: (answer) =>
      isRecord(answer)
        ? updateSuccess({ nbUnreadMessages: answer.nbMessagesNotRead, nbPendingSponsorships: answer.nbPendingReferees })
        : failing.failure(),
  });
}
