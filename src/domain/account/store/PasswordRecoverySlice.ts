import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface RecoveryRequest {
  email: string;
  method: 'code' | 'link';
}

interface PasswordRecovery {
  statusText: string;
  statusType: StatusType;
  /** How the code last submitted has fared. The code itself is never held. */
  code: { statusType: StatusType; error?: string };
  sendMailStatus: StatusType;
}

const initialState: PasswordRecovery = {
  statusText: '',
  statusType: 'IDLE',
  code: { statusType: 'IDLE' },
  sendMailStatus: 'IDLE',
};
const { pending, resolved, isPending } = request<PasswordRecovery>({ error: 'statusText', none: '' });

/** A forgotten password. No binding hears `submitCode` and `sendMailRequest`: the recovery under way waits for them. */
export const PasswordRecoverySlice = createSlice({
  name: 'PasswordRecovery',
  initialState,
  reducers: {
    passwordRecoveryRequest: pending<RecoveryRequest>(),
    passwordRecoverySuccess: resolved(),
    passwordRecoveryFailure(state, { payload }: PayloadAction<{ error: string }>) {
      state.statusType = 'REJECTED';
      state.statusText = payload.error;
      // Nobody is left to answer the steps that were under way.
      if (state.code.statusType === 'PENDING') state.code = { statusType: 'REJECTED' };
      if (state.sendMailStatus === 'PENDING') state.sendMailStatus = 'REJECTED';
    },

    submitCode(state, _: PayloadAction<{ code: string }>) {
      state.code = { statusType: 'PENDING' };
    },
    codeSuccess(state) {
      state.code = { statusType: 'RESOLVED' };
    },
    codeFailure(state, { payload }: PayloadAction<{ error: string }>) {
      state.code = { statusType: 'REJECTED', error: payload.error };
    },

    sendMailRequest(state, _: PayloadAction<{ email: string }>) {
      state.sendMailStatus = 'PENDING';
    },
    sendMailSuccess(state) {
      state.sendMailStatus = 'RESOLVED';
    },
    sendMailError(state) {
      state.sendMailStatus = 'REJECTED';
    },

    /** Leaves the recovery under way running. */
    reset: () => initialState,
  },
  selectors: {
    ...fieldsOf<PasswordRecovery>()('statusText', 'statusType'),
    isFetching: isPending,
    codeStatusType: (state) => state.code.statusType,
    codeError: (state) => state.code.error,
    isPendingSendMail: (state) => state.sendMailStatus === 'PENDING',
  },
});

export const PasswordRecoverySelectors = PasswordRecoverySlice.selectors;
