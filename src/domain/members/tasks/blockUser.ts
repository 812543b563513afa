import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { PlatformClient } from '@/services/platform/platformClient';
import { BlockUserSlice } from '../store/BlockUserSlice';
import { platformFailure } from './failures';
import { blockT } from './texts';

const { requestBlockUser, blockUserSuccess, blockUserFailure } = BlockUserSlice.actions;
const { pushError, pushValidation } = ToastSlice.actions;

export function* blockUser(platform: PlatformClient, { payload: { user } }: ReturnType<typeof requestBlockUser>) {
  const userId = user.uuid;
  const uuid = `block-${userId}`;
  const notBlocked = (error: string) => [
    blockUserFailure({ userId, error }),
    pushError({ uuid, message: { text: error } }),
  ];

  yield* askAgain(uuid, () => platform.blockUser(userId), {
    ...platformFailure(notBlocked, 'detail'),
    success: () => [
      blockUserSuccess({ userId }),
      pushValidation({ message: { text: blockT('feedbacks.success.text', { user: user.fullName }) } }),
    ],
  });
}
