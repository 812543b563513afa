import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { StripeAccount } from '../model/StripeAccount';

interface Account {
  stripeAccount?: StripeAccount;
  status: StatusType;
  createStatus: StatusType;
  /** The prompt from which the account was last asked for. */
  askedFor?: string;
  error?: Problem;
}

type FromPrompt = { promptId: string };

const initialState: Account = { status: 'IDLE', createStatus: 'IDLE' };
const load = request<Account>({ status: 'status' });
const creation = request<Account, FromPrompt>({ status: 'createStatus', ownerOf: ({ promptId }) => promptId });

export const StripeAccountSlice = createSlice({
  name: 'StripeAccount',
  initialState,
  reducers: {
    createStripeAccountRequest: creation.pending(),
    createStripeAccountSuccess: creation.resolved(),
    createStripeAccountFailure: creation.rejected(),
    /** The host has closed the prompt: an answer that is still on its way opens nothing. */
    giveUpCreation(state, { payload }: PayloadAction<FromPrompt>) {
      if (state.askedFor !== payload.promptId) return;
      state.createStatus = 'IDLE';
      state.askedFor = undefined;
    },

    getStripeAccountRequest: load.pending(),
    getStripeAccountSuccess: load.resolved((state, { stripeAccount }: { stripeAccount: StripeAccount }) => {
      state.stripeAccount = stripeAccount;
    }),
    getStripeAccountFailure: load.rejected(),
  },
  selectors: {
    ...fieldsOf<Account>()('error', 'status', 'stripeAccount'),
    createStatus: (state, promptId: string) => creation.statusFor(state, promptId),
  },
});

export const StripeAccountSelectors = StripeAccountSlice.selectors;
