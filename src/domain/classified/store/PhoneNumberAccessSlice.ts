import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface PhoneNumberAccess {
  statusType: StatusType;
  error?: string;
}

const initialState: PhoneNumberAccess = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<PhoneNumberAccess>();

/** The service is told that an ad's number is being used before the call or the text message opens. */
export const PhoneNumberAccessSlice = createSlice({
  name: 'PhoneNumberAccess',
  initialState,
  reducers: {
    /** `link` comes from `buildTelLink` or `buildSmsLink`. */
    requestPhoneNumberAccess: pending<{ slug: string; link: string }>(),
    requestPhoneNumberAccessSuccess: resolved(),
    requestPhoneNumberAccessFailure: rejected(),
  },
  selectors: { ...fieldsOf<PhoneNumberAccess>()('error', 'statusType'), isFetching: isPending },
});

export const PhoneNumberAccessSelectors = PhoneNumberAccessSlice.selectors;
