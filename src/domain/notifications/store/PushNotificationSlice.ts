import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface State {
  token?: string;
  /** The platform knows this token as the signed-in member's. */
  hasBeenPushed?: boolean;
  statusType: StatusType;
  error?: string;
}

const initialState: State = { statusType: 'IDLE' };

const { pending, resolved } = request<State>();

export const PushNotificationSlice = createSlice({
  name: 'pushNotifications',
  initialState,
  reducers: {
    save(state, { payload: token }: PayloadAction<string>) {
      if (token !== state.token) state.hasBeenPushed = false;
      state.token = token;
      state.error = undefined;
    },
    request: pending(),
    success: resolved((state) => {
      state.hasBeenPushed = true;
    }),
    failure(state, { payload }: PayloadAction<string>) {
      state.statusType = 'REJECTED';
      state.error = payload;
      state.token = undefined;
    },
  },
  selectors: fieldsOf<State>()('error', 'statusType', 'token', 'hasBeenPushed'),
});

export const PushNotificationSelectors = PushNotificationSlice.selectors;
