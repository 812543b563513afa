/*
 * Keeps one profile's completion along with the status and error of its request. The shared
 * `request` helper supplies the three cases, and this slice adds only the storing of the data.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ProProfileCompletion } from '@/domain/members/model/pro/ProProfileOptions';

interface Completion {
  data?: ProProfileCompletion;
  statusType: StatusType;
  error?: Problem;
  askedFor?: string;
}

type OfProfile = { proProfileId: string };

const initialState: Completion = { statusType: 'IDLE' };
/**
 * The owner is read from `proProfileId`, so the success and failure payloads must repeat the id
 * that was asked about.
 */
const { pending, resolved, rejected } = request<Completion, OfProfile>({
  ownerOf: ({ proProfileId }) => proProfileId,
});

/** How complete the profile last asked about is. */
export const ProProfileCompletionSlice = createSlice({
  name: 'ProProfileCompletion',
  initialState,
  reducers: {
    getProProfileCompletionRequest: pending(),
    getProProfileCompletionSuccess: resolved((state, { data }: OfProfile & { data: ProProfileCompletion }) => {
      // Replaces the former value whole, so nothing of an earlier answer is mixed in.
      state.data = data;
    }),
    getProProfileCompletionFailure: rejected(),
  },
  selectors: { ...fieldsOf<Completion>()('data', 'error'), status: (state) => state.statusType },
});

export const ProProfileCompletionSelectors = ProProfileCompletionSlice.selectors;
