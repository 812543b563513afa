/*
 * Holds the plans on sale with the status and error of their loading, through a request followed
 * by a success or a failure.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Plan } from '../model/Plan';

interface Plans {
  items: Plan[];
  statusType: StatusType;
  error?: Problem;
}

/**
 * An empty list can also mean "not loaded yet"; the status tells the two apart.
 */
const initialState: Plans = { items: [], statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<Plans>();

export const PlansSlice = createSlice({
  name: 'Plans',
  initialState,
  reducers: {
    getPlansRequest: pending(),
    getPlansSuccess: resolved((state, items: Plan[]) => {
      // Replaces the whole list, so a plan no longer on sale disappears.
      state.items = items;
    }),
    getPlansFailure: rejected(),
  },
  selectors: { ...fieldsOf<Plans>()('items', 'error', 'statusType'), isFetching: isPending },
});

export const PlansSelectors = PlansSlice.selectors;
