import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import { initApp, terminateApp } from './bootstrapActions';

const initialState = { isReady: false, hasFirstScreen: false };

/** Ready means that start-up has reached its first screen. Each root view that the process is given starts anew. */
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
  extraReducers: (builder) => builder.addMatcher(isAnyOf(initApp, terminateApp), () => initialState),
  selectors: { isReady: (state) => state.isReady, hasFirstScreen: (state) => state.hasFirstScreen },
});

export const SessionStateSelectors = SessionStateSlice.selectors;
export const markAppAsReadyAction = SessionStateSlice.actions.setAppReady;
