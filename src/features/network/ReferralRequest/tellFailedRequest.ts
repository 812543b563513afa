import { put } from 'typed-redux-saga';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { ReferralRequestSlice } from '@/domain/network/store/ReferralRequestSlice';
import { REFERRAL_REQUEST_TOAST } from '@/domain/network/tasks/motivatedRequestTasks';
import { t } from './texts';

/** Not left to the screen: the member may have closed it before the answer. */
export function* tellFailedRequest({ payload }: ReturnType<typeof ReferralRequestSlice.actions.requestFailure>) {
  const message = { title: t('error'), text: payload.error };
  yield* put(ToastSlice.actions.pushError({ uuid: REFERRAL_REQUEST_TOAST, message }));
}
