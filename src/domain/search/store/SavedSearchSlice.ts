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
  /** The list has come once. Until then, a search that isn't in it may be saved all the same. */
  isHeld?: boolean;
  statusType: StatusType;
  statusTypeSave: StatusType;
  /** The form that waits for its result. */
  askedFor?: string;
  /** Of the last save or list request that failed. */
  error?: Problem;
}

type FormKey = { formId: string };
type AlertSetting = { id: string; notificationEnabled: boolean };

const initialState: SavedSearches = { list: [], statusType: 'IDLE', statusTypeSave: 'IDLE' };

const listRequest = request<SavedSearches>({ clearedBy: [] });
const saveRequest = request<SavedSearches, FormKey>({
  status: 'statusTypeSave',
  clearedBy: ['PENDING'],
  ownerOf: ({ formId }) => formId,
});
const changeRequest = requestAt(({ list }: SavedSearches, { id }: { id: string }) =>
  list.filter(({ uuid }) => uuid === id),
);

export const SavedSearchSlice = createSlice({
  name: 'SavedSearch',
  initialState,
  reducers: {
    getSavedSearchListRequest: listRequest.pending(),
    getSavedSearchListSuccess: listRequest.resolved((state, { list }: { list: SavedSearch[] }) => {
      state.list = list;
      state.isHeld = true;
    }),
    getSavedSearchListFailure: listRequest.rejected(),

    saveSearchRequest: saveRequest.pending<FormKey & { activeFilters: ActiveFilters; currentSearchName: string }>(),
    saveSearchSuccess(state, action: PayloadAction<FormKey & { savedSearch: SavedSearch }>) {
      const { savedSearch } = action.payload;
      // A list that was answered meanwhile may hold it already.
      state.list = [savedSearch, ...state.list.filter(({ uuid }) => uuid !== savedSearch.uuid)];
      saveRequest.resolved()(state, action);
    },
    saveSearchFailure: saveRequest.rejected(),
    saveSearchClean(state) {
      state.statusTypeSave = 'IDLE';
    },

    deleteSearchRequest: changeRequest.pending(),
    deleteSearchSuccess(state, { payload: id }: PayloadAction<string>) {
      state.list = state.list.filter(({ uuid }) => uuid !== id);
    },
    deleteSearchFailure: changeRequest.rejected(),

    /** Carries the setting as it stands, or as a link supposes: the worker asks for the opposite. */
    updateAlertPreferenceRequest: changeRequest.pending<AlertSetting>(),
    updateAlertPreferenceSuccess: changeRequest.resolved((entry, { notificationEnabled }: AlertSetting) => {
      entry.notificationEnabled = notificationEnabled;
    }),
    updateAlertPreferenceFailure: changeRequest.rejected(),
  },
  selectors: {
    ...fieldsOf<SavedSearches>()('list', 'isHeld', 'statusType', 'statusTypeSave', 'error'),
    isFetching: listRequest.isPending,
    saveStatusFor: saveRequest.statusFor,
  },
});

export const SavedSearchSelectors = SavedSearchSlice.selectors;
