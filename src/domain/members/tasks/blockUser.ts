/*
 * Blocks a member on the platform and records the outcome under that member's id. `askAndTell`
 * sends the request, and its handlers return the actions to put: the failure for the store, or the
 * success followed by a confirmation toast with the member's name.
 */
import { ToastSlice } from '@/core/toast/ToastSlice';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { memberName } from '../model/memberName';
import { BlockUserSlice } from '../store/BlockUserSlice';
import { blockT } from './texts';

const { requestBlockUser, blockUserSuccess, blockUserFailure } = BlockUserSlice.actions;

export function* blockUser(platform: PlatformClient, { payload: { user } }: ReturnType<typeof requestBlockUser>) {
  const userId = user.uuid;
  // The id keeps the failure toasts of two members apart. With `field`, a refusal such as `{
  // detail: 'Pas lui.' }` is told in its own words.
  yield* askAndTell({ toast: `block-${userId}`, field: 'detail' }, () => platform.blockUser(userId), {
    failure: (_problem, _status, error) => blockUserFailure({ userId, error }),
    success: () => [
      blockUserSuccess({ userId }),
      ToastSlice.actions.pushValidation({
        message: { text: blockT('feedbacks.success.text', { user: memberName(user) }) },
      }),
    ],
  });
}
