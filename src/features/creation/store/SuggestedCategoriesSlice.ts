import { createSlice } from '@reduxjs/toolkit';
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface SuggestedCategories {
  items: CategoryEnum[];
  statusType: StatusType;
  error?: string;
  /** The title whose answer is awaited. */
  askedFor?: string;
}

type TitleKey = { title: string };

const initialState: SuggestedCategories = { items: [], statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<SuggestedCategories, TitleKey>({
  ownerOf: ({ title }) => title,
});

/** The categories that the title of a new ad suggests. */
export const SuggestedCategoriesSlice = createSlice({
  name: 'SuggestedCategories',
  initialState,
  reducers: {
    suggestedCategoriesRequest: pending<TitleKey>(),
    suggestedCategoriesSuccess: resolved((state, { items }: TitleKey & { items: CategoryEnum[] }) => {
      state.items = items;
    }),
    suggestedCategoriesFailure: rejected(),
  },
  selectors: { ...fieldsOf<SuggestedCategories>()('items', 'statusType', 'error'), isLoading: isPending },
});

export const SuggestedCategoriesSelectors = SuggestedCategoriesSlice.selectors;
