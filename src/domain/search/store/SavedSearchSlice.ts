import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ActiveFilters } from '../model/filters/ActiveFilters';
import type { SavedSearch } from '../model/saved/SavedSearch';

/** With the state of its own deletion or alert switch. */
export type SavedSearchEntry = SavedSearch & { statusType?: StatusType; error?: Problem };

interface SavedSearches {
  /** Newest first. */
  list: SavedSearchEntry[];
  statusType: StatusType;
  statusTypeSave: StatusType;
  /** The form that waits for its result. */
  askedFor?: string;
  /** Of the last save or list request that failed. */
  error?: Problem;
}

type OfForm = { formId: string };
type Alert = { id: string; notificationEnabled: boolean };

const initialState: SavedSearches = { list: [], statusType: 'IDLE', statusTypeSave: 'IDLE' };

const listing = request<SavedSearches>({ clearedBy: [] });
const saving = request<SavedSearches, OfForm>({
  status: 'statusTypeSave',
  clearedBy: ['PENDING'],
  ownerOf: ({ formId }) => formId,
});
const changing = requestAt(({ list }: SavedSearches, { id }: { id: string }) => list.filter(({ uuid }) => uuid === id));

export const SavedSearchSlice = createSlice({
  name: 'SavedSearch',
  initialState,
  reducers: {
    getSavedSearchListRequest: listing.pending(),
    getSavedSearchListSuccess: listing.resolved((state, { list }: { list: SavedSearch[] }) => {
      state.list = list;
    }),
    getSavedSearchListFailure: listing.rejected(),

    saveSearchRequest: saving.pending<OfForm & { activeFilters: ActiveFilters; currentSearchName: string }>(),
    saveSearchSuccess(state, action: PayloadAction<OfForm & { savedSearch: SavedSearch }>) {
      const { savedSearch } = action.payload;
      // A list that was answered meanwhile may hold it already.
      state.list = [savedSearch, ...state.list.filter(({ uuid }) => uuid !== savedSearch.uuid)];
      saving.resolved()(state, action);
    },
    saveSearchFailure: saving.rejected(),
    saveSearchClean(state) {
      state.statusTypeSave = 'IDLE';
    },

    deleteSearchRequest: changing.pending(),
    deleteSearchSuccess(state, { payload: id }: PayloadAction<string>) {
      state.list = state.list.filter(({ uuid }) => uuid !== id);
    },
    deleteSearchFailure: changing.rejected(),

    /** Carries the setting as it stands, or as a link supposes: the worker asks for the opposite. */
    updateAlertPreferenceRequest: changing.pending<Alert>(),
    updateAlertPreferenceSuccess: changing.resolved((entry, { notificationEnabled }: Alert) => {
      entry.notificationEnabled = notificationEnabled;
    }),
    updateAlertPreferenceFailure: changing.rejected(),
  },
  selectors: {
    ...fieldsOf<SavedSearches>()('list', 'statusType', 'statusTypeSave', 'error'),
    isFetching: listing.isPending,
    saveStatusFor: saving.statusFor,
  },
});

export const SavedSearchSelectors = SavedSearchSlice.selectors;
