import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { ReferralEntry } from '../model/referrals';
import { turnPage, UNLOADED, waitingList } from './listPaging';

const initialState = { ...UNLOADED, isFetchingNext: false, pendingReferees: [] as ReferralEntry[] };
type State = typeof initialState;

const { asked, loaded, failed, isPending } = waitingList<State>();

/** Those who wait to be sponsored by the member, as the platform's own list has them. */
export const PendingRefereesSlice = createSlice({
  name: 'PendingReferees',
  initialState,
  reducers: {
    requestPendingReferees: asked,
    pendingRefereesSuccess: loaded<ReferralEntry>((list, page) => {
      list.pendingReferees = turnPage(list, list.pendingReferees, page);
    }),
    pendingRefereesFailure: failed,
    removePendingReferees(list, { payload: vanity }: PayloadAction<string>) {
      list.pendingReferees = list.pendingReferees.filter(({ member }) => member.vanity !== vanity);
    },
  },
  selectors: {
    ...fieldsOf<State>()('currentPage', 'isFetchingNext', 'isLastPage', 'pendingReferees', 'statusText', 'statusType'),
    isFetching: isPending,
  },
});

/** @public */
export const PendingRefereesSelectors = PendingRefereesSlice.selectors;
