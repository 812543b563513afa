import { put, select, take } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { PlatformClient } from '@/services/platform/platformClient';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { DeleteAccountSlice } from '../store/DeleteAccountSlice';
import { platformFailure } from './failures';
import { deletionT } from './texts';

const { requestDeleteAccount, successDeleteAccount, failureDeleteAccount } = DeleteAccountSlice.actions;
const { logoutRequest, logoutSuccess, logoutFailure } = CurrentUserSlice.actions;
const { pushError, pushValidation } = ToastSlice.actions;

const uuid = 'delete-account';

const notDeleted = (text: string) => [
  failureDeleteAccount(text),
  pushError({ uuid, message: { title: deletionT('toastMessage.failure'), text } }),
];

export function* deleteAccount(platform: PlatformClient, { payload }: ReturnType<typeof requestDeleteAccount>) {
  const memberId = (yield* select(CurrentUserSelectors.userUuid)) ?? '';
  const { reason } = payload;
  const details = (reason === 'other' && payload.details) || undefined;

  yield* askAgain(uuid, () => platform.deleteAccount({ memberId, reason, details }), {
    ...platformFailure(notDeleted, 'detail'),
    success() {
      trackQvlEvent('settings - delete account success');
      return [successDeleteAccount(), logoutRequest()];
    },
  });
}

/** A logout empties the queue of toasts and ends the worker above: so this one waits for it. */
export function* confirmDeletion() {
  yield* take([logoutSuccess.type, logoutFailure.type]);
  yield* put(pushValidation({ message: { text: deletionT('toastMessage.success') } }));
}
