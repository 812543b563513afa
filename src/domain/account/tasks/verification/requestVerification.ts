import { call, put } from 'typed-redux-saga';
import { ToastSlice } from '@/core/toast/ToastSlice';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { AuthenticationVerificationSlice } from '../../store/AuthenticationVerificationSlice';
import { failureToast } from '../failureToast';
import { orFailure } from '../orFailure';
import { t } from '../settings/texts';

const { actions } = AuthenticationVerificationSlice;
const toast = failureToast('identity-verification');

function* sendLink(identity: IdentityClient, email: string) {
  const flow = dataOf(yield* call(identity.verification)).id;
  dataOf(yield* call(() => identity.verificationAction({ flow }, { method: 'link', email })));
  yield* put(actions.success());
  yield* put(ToastSlice.actions.pushValidation({ message: { text: t('email.sendVerification.success', { email }) } }));
}

/** Has the identity server mail a new link to one of the member's addresses. */
export function* requestVerification(identity: IdentityClient, { payload }: ReturnType<typeof actions.request>) {
  yield* put(toast.remove());
  yield* orFailure(sendLink(identity, payload.email), (error) => [actions.failure({ error }), toast.show(error)]);
}
