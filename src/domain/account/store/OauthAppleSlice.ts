import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface OauthApple {
  statusType: StatusType;
  statusText?: string;
}

const initialState: OauthApple = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<OauthApple>({ error: 'statusText' });

/** The sign-up with Apple. */
export const OauthAppleSlice = createSlice({
  name: 'OauthApple',
  initialState,
  reducers: {
    requestSignup: pending(),
    success: resolved(),
    failure: rejected(),
  },
  selectors: { ...fieldsOf<OauthApple>()('statusText', 'statusType'), isFetching: isPending },
});

export const OauthAppleSelectors = OauthAppleSlice.selectors;
