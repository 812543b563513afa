import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { FacebookAccessToken } from '@/platform/signIn/signInKits';

interface OauthFacebook {
  statusType: StatusType;
  statusText?: string;
  /** What Facebook gave for the attempt under way. */
  authData?: FacebookAccessToken;
}

const initialState: OauthFacebook = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<OauthFacebook>({ error: 'statusText' });

/** Connecting a member's Facebook account, to find their contacts. */
export const OauthFacebookSlice = createSlice({
  name: 'OauthFacebook',
  initialState,
  reducers: {
    requestConnect: pending((state) => {
      state.authData = undefined;
    }),
    authDataSuccess(state, { payload }: PayloadAction<{ authData: FacebookAccessToken }>) {
      state.authData = payload.authData;
    },
    success: resolved(),
    failure: rejected(),
  },
  selectors: {
    ...fieldsOf<OauthFacebook>()('authData', 'statusText', 'statusType'),
    isFetching: isPending,
    /** Nothing while the member is still with Facebook: the platform isn't being asked yet. */
    sendAccessTokenStatusType: (state) => (isPending(state) && !state.authData ? undefined : state.statusType),
  },
});

export const OauthFacebookSelectors = OauthFacebookSlice.selectors;
