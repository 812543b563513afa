import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { askAndTell } from '@/services/answers/askAndTell';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { EmailVerificationSlice } from '../../store/EmailVerificationSlice';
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
  const ownEmail = yield* ownAddress();
  const failureToast = {
    toast: 'verification-link',
    title: t('emailVerifiedErrorTitle'),
    text: (problem?: Problem) => (problem ? failureText(problem, 'detail') : t('emailVerifiedErrorText')),
  };
  yield* askAndTell(failureToast, () => platform.verifyEmail(payload), {
    success: ({ email }) => [
      pushValidation({ message: { title: t('emailVerifiedTitle'), text: t('emailVerifiedText', { email }) } }),
      email.toLowerCase() === ownEmail?.toLowerCase() && actions.setEmailVerified(),
    ],
  });
}

export function* resendVerificationEmail(platform: PlatformClient) {
  const email = yield* ownAddress();
  yield* askAndTell({ toast: 'verification-resend' }, () => platform.resendVerificationEmail(), {
    success: () => [
      pushValidation({ message: { title: t('emailSentSubject'), text: t('emailSentText', { email }) } }),
      successSendEmailVerification(),
    ],
    failure: (_problem, _status, error) => failureResendVerificationEmail({ error }),
  });
}
