/*
 * Keeps the list of business sectors with the state of its request. Each reducer builds the whole
 * state anew instead of changing the old one: a request therefore drops the list and the last
 * error, a success leaves no error, and a failure leaves no list.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import type { ActivityCategory } from '../model/ActivityCategory';

interface Categories {
  items?: ActivityCategory[];
  statusType: StatusType;
  error?: string;
}

export const ActivityCategorySlice = createSlice({
  name: 'ActivityCategory',
  initialState: { statusType: 'IDLE' } as Categories,
  reducers: {
    requestActivityCategories: (): Categories => ({ statusType: 'PENDING' }),
    activityCategoriesSuccess: (_, { payload }: PayloadAction<ActivityCategory[]>): Categories => ({
      statusType: 'RESOLVED',
      items: payload,
    }),
    activityCategoriesFailure: (_, { payload }: PayloadAction<string>): Categories => ({
      statusType: 'REJECTED',
      error: payload,
    }),
  },
  selectors: fieldsOf<Categories>()('items', 'error', 'statusType'),
});

export const ActivityCategorySelectors = ActivityCategorySlice.selectors;
