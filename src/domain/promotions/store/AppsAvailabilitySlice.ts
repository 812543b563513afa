import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { SharingApp } from '@/platform/sharing/AppInstalledChecker';

export type AppsAvailabilityItems = Record<SharingApp, { isAvailable: boolean }>;

interface AppsAvailability {
  isLoading: boolean;
  items: AppsAvailabilityItems;
}

const initialState: AppsAvailability = {
  isLoading: false,
  items: {
    facebook: { isAvailable: false },
    whatsapp: { isAvailable: false },
    twitter: { isAvailable: false },
    'facebook messenger': { isAvailable: false },
  },
};

/** Which sharing applications the phone has, so that a share sheet offers only what will open. */
export const AppsAvailabilitySlice = createSlice({
  name: 'AppsAvailability',
  initialState,
  reducers: {
    checkAppsAvailability(state) {
      state.isLoading = true;
    },
    setAppsAvailability: (_, { payload }: PayloadAction<AppsAvailabilityItems>) => ({
      isLoading: false,
      items: payload,
    }),
    setFailure(state) {
      state.isLoading = false;
    },
    cleanAppsAvailability: () => initialState,
  },
  selectors: fieldsOf<AppsAvailability>()('isLoading', 'items'),
});

export const AppsAvailabilitySelectors = AppsAvailabilitySlice.selectors;
