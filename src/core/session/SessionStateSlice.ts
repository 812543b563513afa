import { createSlice } from '@reduxjs/toolkit';

const initialState = { isReady: false, hasFirstScreen: false };

/** Ready means that start-up has reached its first screen. Nothing sets it back. */
export const SessionStateSlice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    setAppReady(state) {
      state.isReady = true;
    },
    /** Also when that is the no-connection screen. */
    setFirstScreen(state) {
      state.hasFirstScreen = true;
    },
  },
  selectors: { isReady: (state) => state.isReady, hasFirstScreen: (state) => state.hasFirstScreen },
});

export const SessionStateSelectors = SessionStateSlice.selectors;
export const markAppAsReadyAction = SessionStateSlice.actions.setAppReady;
