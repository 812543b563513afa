/*
 * Holds a host's payout account and two independent requests: loading it, and creating it. Each
 * has its own status field, so one can be pending without the other seeming so. A creation also
 * belongs to the prompt that asked for it, and its status is read for a given prompt.
 */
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

type PromptKey = { promptId: string };

const initialState: Account = { status: 'IDLE', createStatus: 'IDLE' };
const loadRequest = request<Account>({ status: 'status' });
/**
 * The owner is taken from the payload's promptId, so creation actions must carry one.
 */
const creationRequest = request<Account, PromptKey>({ status: 'createStatus', ownerOf: ({ promptId }) => promptId });

export const StripeAccountSlice = createSlice({
  name: 'StripeAccount',
  initialState,
  reducers: {
    createStripeAccountRequest: creationRequest.pending(),
    createStripeAccountSuccess: creationRequest.resolved(),
    createStripeAccountFailure: creationRequest.rejected(),
    /** The host has closed the prompt: an answer that is still on its way opens nothing. */
    giveUpCreation(state, { payload }: PayloadAction<PromptKey>) {
      // Only the prompt that asked last may give up. If 'a' asked and then 'b', closing 'a' leaves
      // the creation of 'b' pending.
      if (state.askedFor !== payload.promptId) return;
      state.createStatus = 'IDLE';
      state.askedFor = undefined;
    },

    getStripeAccountRequest: loadRequest.pending(),
    getStripeAccountSuccess: loadRequest.resolved((state, { stripeAccount }: { stripeAccount: StripeAccount }) => {
      state.stripeAccount = stripeAccount;
    }),
    getStripeAccountFailure: loadRequest.rejected(),
  },
  selectors: {
    ...fieldsOf<Account>()('error', 'status', 'stripeAccount'),
    // Takes the prompt's id as well as the state, so that a prompt doesn't react to a creation
    // started from another.
    createStatus: (state, promptId: string) => creationRequest.statusFor(state, promptId),
  },
});

export const StripeAccountSelectors = StripeAccountSlice.selectors;
