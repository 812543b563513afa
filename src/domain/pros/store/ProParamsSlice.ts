/*
 * Keeps the result of turning a link's slugs into a profession and a place. Each of the two has
 * its own look-up with a status and then a value or an error, and stays undefined until it is
 * asked for. A link with only a profession touches `job` alone, while one with both moves the two
 * look-ups together from pending to resolved or rejected.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import type { StatusType } from '@/core/StatusType';
import type { ProSearchJobParams, ProSearchLocationParams } from '../model/ProProfileSearch';

interface LookUp<Value> {
  statusType: StatusType;
  value?: Value;
  error?: Problem;
}

interface ProParams {
  job?: LookUp<ProSearchJobParams>;
  location?: LookUp<ProSearchLocationParams>;
}

type LinkParams = { job: ProSearchJobParams; location: ProSearchLocationParams };
type Failure = PayloadAction<{ error?: Problem }>;

const initialState: ProParams = {};

/** What the slugs of a link to the directory stand for, until they have become the search's filters. */
export const ProParamsSlice = createSlice({
  name: 'ProParams',
  initialState,
  reducers: {
    // The slug is only in the action; the state doesn't keep it. A new look-up drops the former
    // value and error.
    getJobParamsRequest(state, _: PayloadAction<{ slug: string }>) {
      state.job = { statusType: 'PENDING' };
    },
    getJobParamsSuccess(state, { payload }: PayloadAction<Pick<LinkParams, 'job'>>) {
      state.job = { statusType: 'RESOLVED', value: payload.job };
    },
    getJobParamsFailure(state, { payload: { error } }: Failure) {
      state.job = { statusType: 'REJECTED', error };
    },

    getLocationAndJobParamsRequest(state, _: PayloadAction<{ jobSlug: string; locationSlug: string }>) {
      state.location = state.job = { statusType: 'PENDING' } as const;
    },
    getLocationAndJobParamsSuccess(state, { payload }: PayloadAction<LinkParams>) {
      state.location = { statusType: 'RESOLVED', value: payload.location };
      state.job = { statusType: 'RESOLVED', value: payload.job };
    },
    getLocationAndJobParamsFailure(state, { payload: { error } }: Failure) {
      state.location = state.job = { statusType: 'REJECTED', error } as const;
    },

    // Also clears a place left by an earlier link, which a request for a profession alone doesn't
    // touch.
    reset: () => initialState,
  },
  selectors: {
    job: ({ job }) => job?.value,
    jobStatusType: ({ job }) => job?.statusType,
    jobError: ({ job }) => job?.error,
    location: ({ location }) => location?.value,
    locationStatusType: ({ location }) => location?.statusType,
    locationError: ({ location }) => location?.error,
  },
});

/** @public */
export const ProParamsSelectors = ProParamsSlice.selectors;
