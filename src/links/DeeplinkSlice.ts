import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { StatusType } from '@/core/StatusType';
import type { ResolvedAction } from './resolution/ResolvedAction';

interface Request {
  initialUrl: string | undefined;
  /** Nothing but the splash or the sign-in screens is showing. */
  isFirstScreen?: boolean;
}

interface NoNavigation {
  link: string | undefined;
  /** Refused for now: it can be opened after a sign-in, or once the onboarding is finished. */
  isPostponed?: boolean;
}

/** A push or a notification hands its link to `tryHandleDeepLink`. Several may be under way: each outcome names its link. */
export const DeeplinkSlice = createSlice({
  name: 'Deeplink',
  initialState: { statusType: 'IDLE' as StatusType },
  reducers: {
    tryHandleDeepLink(state, _: PayloadAction<Request>) {
      state.statusType = 'PENDING';
    },
    deeplinkSuccess(state, _: PayloadAction<{ link: string; action: ResolvedAction }>) {
      state.statusType = 'RESOLVED';
    },
    deeplinkNoNavigation(state, _: PayloadAction<NoNavigation>) {
      state.statusType = 'REJECTED';
    },
    clearInitialUrl(state) {
      state.statusType = 'IDLE';
    },
  },
});
