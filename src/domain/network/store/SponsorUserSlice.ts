import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

type State = { error?: string; statusType: StatusType };

const initialState: State = { statusType: 'IDLE' };

const { pending, resolved, rejected, isPending } = request<State>();

/** The sponsoring of a member. */
export const SponsorUserSlice = createSlice({
  name: 'SponsorUser',
  initialState,
  reducers: {
    /** `link` is how the sponsor knows them. */
    sponsorUserRequest: pending<{ vanity: string; link: string }>(),
    sponsorUserSuccess: resolved<{ vanity: string }>(),
    sponsorUserFailure: rejected((text: string) => text),
    sponsorUserClean: () => initialState,
  },
  selectors: { ...fieldsOf<State>()('error', 'statusType'), isFetching: isPending },
});

export const SponsorUserSelectors = SponsorUserSlice.selectors;
