/*
 * Records, for a member's vanity, whether the new booking rules are still to be shown, and how the
 * request for that went. The slice has the same name as `UserProfileSlice`, so its selectors read
 * the same state, and its action types share a prefix: a reducer name used in both would make two
 * actions indistinguishable.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { STATUS_TYPE, type BookingRules, type ProfileEntries, type ProfileEntry } from './ProfileEntry';

function writeRules(entries: ProfileEntries, vanity: string, fields: ProfileEntry['showBookingRules']) {
  const entry = entryIn(entries, vanity);
  // Fields given as undefined overwrite too, which is how a request clears the last status and
  // error. Those not given, such as the rules during a failure, are kept.
  entry.showBookingRules = { ...entry.showBookingRules, ...fields };
}

const newBookingRules = (entries: ProfileEntries, vanity?: string) =>
  vanity ? entries[vanity]?.showBookingRules : undefined;

/** Whether the signed-in member has yet to see the new booking rules. It shares the state of the viewed profiles. */
export const UserShowBookingRulesSlice = createSlice({
  name: 'userProfile',
  initialState: {} as ProfileEntries,
  reducers: {
    bookingRulesRequest(entries, { payload: { vanity } }: PayloadAction<{ vanity?: string }>) {
      // Without a vanity there is no entry to write to, so the request leaves the state as it was.
      if (vanity) writeRules(entries, vanity, { statusType: undefined, error: undefined });
    },
    bookingRulesSuccess(entries, { payload: { vanity, ...rules } }: PayloadAction<{ vanity: string } & BookingRules>) {
      writeRules(entries, vanity, { statusType: STATUS_TYPE.SUCCESS, ...rules });
    },
    bookingRulesFailure(entries, { payload: { vanity, error } }: PayloadAction<{ vanity: string; error: string }>) {
      writeRules(entries, vanity, { statusType: STATUS_TYPE.ERROR, error });
    },
  },
  selectors: {
    newBookingRules,
    statusType: (entries, vanity?: string) => newBookingRules(entries, vanity)?.statusType,
  },
});

export const UserShowBookingRulesSelectors = UserShowBookingRulesSlice.selectors;
