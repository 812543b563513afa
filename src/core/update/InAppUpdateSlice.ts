import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '../fieldsOf';

export const initialState = { isUpdateDownloaded: false, isUpdateRequired: false };

/** What is known of newer versions. It lives here because a required update locks all navigation. */
export const InAppUpdateSlice = createSlice({
  name: 'InAppUpdateSlice',
  initialState,
  reducers: {
    setUpdateDownloaded(state) {
      state.isUpdateDownloaded = true;
    },
    setRequiredUpdate(state) {
      state.isUpdateRequired = true;
    },
  },
  selectors: fieldsOf<typeof initialState>()('isUpdateDownloaded', 'isUpdateRequired'),
});

export const InAppUpdateSelectors = InAppUpdateSlice.selectors;
