import { put } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { PlatformClient } from '@/services/platform/platformClient';
import { BlockUserSlice } from '../store/BlockUserSlice';
import { platformFailure } from './failures';
import { blockT } from './texts';

const { requestBlockUser, blockUserSuccess, blockUserFailure } = BlockUserSlice.actions;
const { pushError, pushValidation, removeMessage } = ToastSlice.actions;

export function* blockUser(platform: PlatformClient, { payload: { user } }: ReturnType<typeof requestBlockUser>) {
  const userId = user.uuid;
  const uuid = `block-${userId}`;
  const notBlocked = (error: string) => [
    blockUserFailure({ userId, error }),
    pushError({ uuid, message: { text: error } }),
  ];

  // The last attempt's error would stay beside this one's success.
  yield* put(removeMessage({ uuid }));
  yield* ask(() => platform.blockUser(userId), {
    ...platformFailure(notBlocked, 'detail'),
    success: () => [
      blockUserSuccess({ userId }),
      pushValidation({ message: { text: blockT('feedbacks.success.text', { user: user.fullName }) } }),
    ],
  });
}
