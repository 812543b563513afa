import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The members who have acknowledged the renewed host charter on this device. */
export const BookingRulesSeenSlice = createSlice({
  name: 'bookingRulesSeen',
  initialState: { userVanities: [] as string[] },
  reducers: {
    registerUserVanity({ userVanities }, { payload: { userVanity } }: PayloadAction<{ userVanity: string }>) {
      if (!userVanities.includes(userVanity)) userVanities.push(userVanity);
    },
  },
  selectors: { userVanities: (state) => state.userVanities },
});

export const BookingRulesSeenSelectors = BookingRulesSeenSlice.selectors;
