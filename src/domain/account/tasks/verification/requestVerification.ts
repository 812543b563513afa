import { call, put } from 'typed-redux-saga';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { IdentityClient } from '@/services/identity/identityApi';
import { dataOf } from '../../model/dataOf';
import { AuthenticationVerificationSlice } from '../../store/AuthenticationVerificationSlice';
import { orFailure } from '../orFailure';
import { t } from '../settings/texts';

const { actions } = AuthenticationVerificationSlice;

function* sendLink(identity: IdentityClient, email: string) {
  const flow = dataOf(yield* call(identity.verification)).id;
  dataOf(yield* call(() => identity.verificationAction({ flow }, { method: 'link', email })));
  yield* put(actions.success({ email }));
  yield* put(ToastSlice.actions.pushValidation({ message: { text: t('email.sendVerification.success', { email }) } }));
}

/** Has the identity server mail a new link to one of the member's addresses. */
export function* requestVerification(identity: IdentityClient, { payload }: ReturnType<typeof actions.request>) {
  const { email } = payload;
  const failureToast = { toast: `identity-verification ${email}` };
  yield* put(withdrawFailure(failureToast));
  yield* orFailure(sendLink(identity, email), (error) => [
    actions.failure({ email, error }),
    tellFailure({ ...failureToast, text: error }),
  ]);
}
