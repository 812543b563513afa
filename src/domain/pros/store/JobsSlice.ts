/*
 * Holds the professions found for a text, with the status and the error of the request for them.
 * The common `request` helper makes the reducers for the three steps; only the success adds
 * something of its own, replacing the former list as a whole.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';

interface Jobs {
  items: ProJob[];
  statusType: StatusType;
  error?: Problem;
}

const initialState: Jobs = { items: [], statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Jobs>();

/** The professions suggested for a typed text. They stay on screen until the next ones have come. */
export const JobsSlice = createSlice({
  name: 'Jobs',
  initialState,
  reducers: {
    getJobsRequest: pending<{ label: string }>(),
    getJobsSuccess: resolved((state, { items }: { items: ProJob[] }) => {
      state.items = items;
    }),
    getJobsFailure: rejected(),
    // Empties the list and forgets status and error.
    resetJobs: () => initialState,
  },
  selectors: { ...fieldsOf<Jobs>()('items', 'error'), status: (state) => state.statusType },
});

export const JobsSelectors = JobsSlice.selectors;
