import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '../fieldsOf';
import { CurrentUserSlice } from '../member/CurrentUserSlice';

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
  // The lock outlives a logout, or a sign-in that expires would lift it.
  extraReducers: (builder) =>
    builder.addCase(CurrentUserSlice.actions.logoutSuccess, (state) => {
      state.isUpdateDownloaded = false;
    }),
  selectors: fieldsOf<typeof initialState>()('isUpdateDownloaded', 'isUpdateRequired'),
});

export const InAppUpdateSelectors = InAppUpdateSlice.selectors;
