import { createSlice } from '@reduxjs/toolkit';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

/** `link` comes from `buildTelLink` or `buildSmsLink`. */
interface PhoneLink {
  slug: string;
  link: string;
}

interface PhoneNumberAccess {
  statusType: StatusType;
  error?: string;
  /** The row that was pressed last. */
  askedFor?: string;
}

const initialState: PhoneNumberAccess = { statusType: 'IDLE' };
// The call and the text message of one ad are two requests, and so are the calls of two ads of one author.
const rowKeyOf = ({ slug, link }: PhoneLink) => `${slug} ${link}`;
const { pending, resolved, rejected, isPendingFor } = request<PhoneNumberAccess, PhoneLink>({
  ownerOf: rowKeyOf,
});

/** The service is told that an ad's number is being used before the call or the text message opens. */
export const PhoneNumberAccessSlice = createSlice({
  name: 'PhoneNumberAccess',
  initialState,
  reducers: {
    requestPhoneNumberAccess: pending(),
    requestPhoneNumberAccessSuccess: resolved(),
    requestPhoneNumberAccessFailure: rejected(),
  },
  selectors: {
    /** Whether this very row waits: a second press of it asks for nothing, one of another row takes its place. */
    isAskingFor: (state, reveal: PhoneLink) => isPendingFor(state, rowKeyOf(reveal)),
  },
});

export const PhoneNumberAccessSelectors = PhoneNumberAccessSlice.selectors;
