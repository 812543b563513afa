import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface EmailVerification {
  statusText: string;
  statusType: StatusType;
}

const initialState: EmailVerification = { statusText: '', statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<EmailVerification>({ error: 'statusText', none: '' });

/** Asking the platform to mail again the link that verifies the account's address. */
export const EmailVerificationSlice = createSlice({
  name: 'EmailVerification',
  initialState,
  reducers: {
    requestResendVerificationEmail: pending(),
    successSendEmailVerification: resolved(),
    failureResendVerificationEmail: rejected(),
  },
  selectors: { ...fieldsOf<EmailVerification>()('statusText', 'statusType'), isFetching: isPending },
});

export const EmailVerificationSelectors = EmailVerificationSlice.selectors;
