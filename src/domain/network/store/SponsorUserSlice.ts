import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

type State = { error?: string; statusType: StatusType; vanity?: string };
type About = { vanity: string };

const initialState: State = { statusType: 'IDLE' };

const { pending, isPending } = request<State>();
// The form of another member must not take the late answer for its own.
const { resolved, rejected } = requestAt((state: State, { vanity }: About) => (state.vanity === vanity ? [state] : []));

/** The sponsoring of a member. */
export const SponsorUserSlice = createSlice({
  name: 'SponsorUser',
  initialState,
  reducers: {
    /** `link` is how the sponsor knows them. */
    sponsorUserRequest: pending((state, { vanity }: About & { link: string }) => {
      state.vanity = vanity;
    }),
    sponsorUserSuccess: resolved(),
    sponsorUserFailure: rejected(),
    sponsorUserClean: () => initialState,
  },
  selectors: {
    ...fieldsOf<State>()('error', 'statusType'),
    isFetching: (state, vanity: string) => state.vanity === vanity && isPending(state),
  },
});

export const SponsorUserSelectors = SponsorUserSlice.selectors;
