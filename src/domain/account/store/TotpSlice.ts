import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Totp {
  statusType: StatusType;
  statusText?: string;
}

const initialState: Totp = { statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Totp>({ error: 'statusText' });

/** The second factor of a sign-in. No binding hears `setTotp`: the sign-in that asked for the code waits for it. */
export const TotpSlice = createSlice({
  name: 'TotpRedux',
  initialState,
  reducers: {
    setTotp: pending<{ code: string }>(),
    totpSuccess: resolved(),
    totpFailure: rejected(),
    reset: () => initialState,
  },
  selectors: fieldsOf<Totp>()('statusText', 'statusType'),
});

export const TotpSelectors = TotpSlice.selectors;
