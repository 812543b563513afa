/*
 * Deletes the signed-in member's account, logs out, and confirms the deletion. `deleteAccount`
 * sends the request and, on success, returns the end of the deletion followed by the logout
 * request; `confirmDeletion` waits for that logout to end before it pushes its toast. A failed
 * deletion asks for no logout.
 */
import { put, select, take } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { DeleteAccountSlice } from '../store/DeleteAccountSlice';
import { deletionT } from './texts';

const { requestDeleteAccount, successDeleteAccount, failureDeleteAccount } = DeleteAccountSlice.actions;
const { logoutRequest, logoutSuccess, logoutFailure } = CurrentUserSlice.actions;

export function* deleteAccount(platform: PlatformClient, { payload }: ReturnType<typeof requestDeleteAccount>) {
  const memberId = (yield* select(CurrentUserSelectors.userUuid)) ?? '';
  const { reason } = payload;
  // For `too_many_emails` the details are dropped even if some were typed. For `other`, an empty
  // text also becomes `undefined`, so no blank details are sent.
  const details = (reason === 'other' && payload.details) || undefined;

  const failureToast = { toast: 'delete-account', title: deletionT('toastMessage.failure') };

  yield* askAndTell(failureToast, () => platform.deleteAccount({ memberId, reason, details }), {
    failure: (_problem, _status, text) => failureDeleteAccount(text),
    success() {
      trackQvlEvent('settings - delete account success');
      return [successDeleteAccount(), logoutRequest()];
    },
  });
}

/** A logout empties the queue of toasts and ends the worker above: so this one waits for it. */
export function* confirmDeletion() {
  // Either end of the logout will do, so a logout that fails does not hold back the confirmation.
  yield* take([logoutSuccess.type, logoutFailure.type]);
  yield* put(ToastSlice.actions.pushValidation({ message: { text: deletionT('toastMessage.success') } }));
}
