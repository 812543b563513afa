import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Active while the internet is reachable, or not known to be unreachable. */
export const NetworkSlice = createSlice({
  name: 'Network',
  initialState: { isActive: true },
  reducers: {
    setNetworkStatus(state, { payload }: PayloadAction<boolean>) {
      state.isActive = payload;
    },
  },
  selectors: { isActive: (state) => state.isActive },
});

export const NetworkSelectors = NetworkSlice.selectors;
