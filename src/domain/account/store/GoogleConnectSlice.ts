import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface GoogleConnect {
  statusType: StatusType;
  error?: string;
}

const initialState: GoogleConnect = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<GoogleConnect>();

/** Handing the platform a member's leave to read their Google contacts. */
export const GoogleConnectSlice = createSlice({
  name: 'GoogleConnect',
  initialState,
  reducers: {
    /** The payload is Google's OAuth token. */
    request: pending<string>(),
    success: resolved(),
    failure: rejected((text: string) => text),
  },
  selectors: { ...fieldsOf<GoogleConnect>()('error', 'statusType'), isFetching: isPending },
});

/** @public */
export const GoogleConnectSelectors = GoogleConnectSlice.selectors;
