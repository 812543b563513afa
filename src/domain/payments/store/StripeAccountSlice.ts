import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { StripeAccount } from '../model/StripeAccount';

interface Account {
  stripeAccount?: StripeAccount;
  status: StatusType;
  createStatus: StatusType;
  error?: Problem;
}

const initialState: Account = { status: 'IDLE', createStatus: 'IDLE' };
const load = request<Account>({ status: 'status' });
const creation = request<Account>({ status: 'createStatus' });

export const StripeAccountSlice = createSlice({
  name: 'StripeAccount',
  initialState,
  reducers: {
    createStripeAccountRequest: creation.pending(),
    createStripeAccountSuccess: creation.resolved(),
    createStripeAccountFailure: creation.rejected(),

    getStripeAccountRequest: load.pending(),
    getStripeAccountSuccess: load.resolved((state, { stripeAccount }: { stripeAccount: StripeAccount }) => {
      state.stripeAccount = stripeAccount;
    }),
    getStripeAccountFailure: load.rejected(),
  },
  selectors: fieldsOf<Account>()('error', 'createStatus', 'status', 'stripeAccount'),
});

export const StripeAccountSelectors = StripeAccountSlice.selectors;
