import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { v4 as uuid } from 'uuid';
import type { ActiveFilters } from '../model/filters/ActiveFilters';

const MAX_SEARCHES = 5;

export interface RecentSearch {
  uuid: string;
  search: ActiveFilters;
}

const initialState: { list: RecentSearch[] } = { list: [] };

/** The member only tried other words in the same category, or the same words in another. */
const refines = (search: ActiveFilters, former: ActiveFilters) =>
  !!search.terms && (search.terms === former.terms || (search.category || '') === (former.category || ''));

/** The searches whose results the member looked at, newest first. */
export const RecentSearchSlice = createSlice({
  name: 'recentSearch',
  initialState,
  reducers: {
    saveRecentSearchRequest: {
      prepare: (payload: { search: ActiveFilters }) => ({ payload, meta: { uuid: uuid() } }),
      reducer(state, { payload, meta }: PayloadAction<{ search: ActiveFilters }, string, { uuid: string }>) {
        // Blanks would make an entry without a name.
        const search = { ...payload.search, terms: payload.search.terms?.trim() };
        if (!search.terms && !search.category) return;
        const [newest] = state.list;
        if (newest && refines(search, newest.search)) newest.search = search;
        else state.list = [{ search, uuid: meta.uuid }, ...state.list].slice(0, MAX_SEARCHES);
      },
    },
    deleteRecentSearchRequest(state, { payload: position }: PayloadAction<number>) {
      if (position >= 0) state.list.splice(position, 1);
    },
  },
  selectors: { recentSearchList: ({ list }) => list },
});

export const RecentSearchSelectors = RecentSearchSlice.selectors;
