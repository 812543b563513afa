/*
 * Keeps the categories suggested for what is being typed, together with the state of the request
 * for them. The request, success and error actions move the status on, but only the success
 * handler writes the list, so earlier rows stay while a new answer is awaited and after a failure.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface SuggestedSearch {
  search: { category: CategoryEnum; terms: string };
}

interface SuggestedSearches {
  suggestedSearchList: SuggestedSearch[];
  statusType: StatusType;
  error?: string;
}

const initialState: SuggestedSearches = { suggestedSearchList: [], statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<SuggestedSearches>({ clearedBy: ['PENDING'] });

/** The categories in which to look for what the member is typing. */
export const SuggestedSearchSlice = createSlice({
  name: 'SuggestedSearch',
  initialState,
  reducers: {
    // Goes back to the one initial object, so the rows, the status and an error all go together.
    cleanSuggestedSearch: () => initialState,
    getSuggestedSearchRequest: pending<{ searchQuery: string }>(),
    getSuggestedSearchSuccess: resolved((state, found: Pick<SuggestedSearches, 'suggestedSearchList'>) => {
      state.suggestedSearchList = found.suggestedSearchList;
    }),
    getSuggestedSearchError: rejected(),
  },
  selectors: { ...fieldsOf<SuggestedSearches>()('suggestedSearchList', 'statusType'), isFetching: isPending },
});

export const SuggestedSearchSelectors = SuggestedSearchSlice.selectors;
