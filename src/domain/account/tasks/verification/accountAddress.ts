import { put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { EmailVerificationSlice } from '../../store/EmailVerificationSlice';
import { failureToast } from '../failureToast';
import { t } from './texts';

interface EmailAddress {
  id: string;
  email: string;
  createdAt: string;
  verifiedAt?: string | null;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getEmails: EmailAddress[];
    verifyEmail: EmailAddress;
  }
}

const { actions } = CurrentUserSlice;
const { failureResendVerificationEmail, successSendEmailVerification } = EmailVerificationSlice.actions;
const { pushValidation } = ToastSlice.actions;

const linkToast = failureToast('verification-link');
const resendToast = failureToast('verification-resend');

function* ownAddress() {
  return (yield* select(CurrentUserSelectors.currentUser))?.email;
}

/** The member may have opened the link on another device. Nobody asked for this look, so a failure isn't told. */
export function* isEmailVerified(platform: PlatformClient) {
  const email = yield* ownAddress();
  if (!email) return;
  yield* ask(() => platform.getEmails({ email }), {
    success: (addresses) => (addresses[0]?.verifiedAt ? actions.setEmailVerified() : []),
    failure: () => [],
  });
}

/** The mailed link was opened on this phone. It may be that of another address than the account's. */
export function* requestEmailVerification(
  platform: PlatformClient,
  { payload }: ReturnType<typeof actions.requestEmailVerification>,
) {
  const own = yield* ownAddress();
  const refused = (text: string) => linkToast.show(text, t('emailVerifiedErrorTitle'));
  yield* put(linkToast.remove());
  yield* ask(() => platform.verifyEmail(payload), {
    success: ({ email }) => [
      pushValidation({ message: { title: t('emailVerifiedTitle'), text: t('emailVerifiedText', { email }) } }),
      email.toLowerCase() === own?.toLowerCase() && actions.setEmailVerified(),
    ],
    failure: (problem) => refused(failureText(problem, 'detail')),
    thrown: () => refused(t('emailVerifiedErrorText')),
  });
}

export function* resendVerificationEmail(platform: PlatformClient) {
  const email = yield* ownAddress();
  yield* put(resendToast.remove());
  yield* ask(() => platform.resendVerificationEmail(), {
    success: () => [
      pushValidation({ message: { title: t('emailSentSubject'), text: t('emailSentText', { email }) } }),
      successSendEmailVerification(),
    ],
    failure: (problem) => [
      failureResendVerificationEmail({ error: failureText(problem, 'title') }),
      resendToast.show(failureText(problem, 'detail', 'title')),
    ],
  });
}
