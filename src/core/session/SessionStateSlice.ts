import { createSlice } from '@reduxjs/toolkit';

const initialState = { isReady: false };

/** Ready means that start-up has reached its first screen. Nothing sets it back. */
export const SessionStateSlice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    setAppReady(state) {
      state.isReady = true;
    },
  },
  selectors: { isReady: (state) => state.isReady },
});

export const SessionStateSelectors = SessionStateSlice.selectors;
export const markAppAsReadyAction = SessionStateSlice.actions.setAppReady;
