import { createSlice } from '@reduxjs/toolkit';
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface SuggestedCategories {
  items: CategoryEnum[];
  statusType: StatusType;
  error?: string;
}

const initialState: SuggestedCategories = { items: [], statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<SuggestedCategories>();

/** The categories that the title of a new ad suggests. */
export const SuggestedCategoriesSlice = createSlice({
  name: 'SuggestedCategories',
  initialState,
  reducers: {
    suggestedCategoriesRequest: pending<string>(),
    suggestedCategoriesSuccess: resolved((state, items: CategoryEnum[]) => {
      state.items = items;
    }),
    suggestedCategoriesFailure: rejected((error: string) => error),
  },
  selectors: { ...fieldsOf<SuggestedCategories>()('items', 'statusType', 'error'), isLoading: isPending },
});

export const SuggestedCategoriesSelectors = SuggestedCategoriesSlice.selectors;
