import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface AuthenticationVerification {
  StatusText: string;
  StatusType: StatusType;
  /** The address last asked for. */
  askedFor?: string;
}

const initialState: AuthenticationVerification = { StatusText: '', StatusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<AuthenticationVerification, { email: string }>({
  status: 'StatusType',
  error: 'StatusText',
  none: '',
  ownerOf: ({ email }) => email,
});

/** Asking the identity server to mail a verification link to one of the member's addresses. */
export const AuthenticationVerificationSlice = createSlice({
  name: 'AuthenticationVerification',
  initialState,
  reducers: {
    request: pending(),
    success: resolved(),
    failure: rejected(({ error }: { email: string; error: string }) => error),
  },
  selectors: { ...fieldsOf<AuthenticationVerification>()('StatusText', 'StatusType'), isFetching: isPending },
});

/** @public */
export const AuthenticationVerificationSelectors = AuthenticationVerificationSlice.selectors;
