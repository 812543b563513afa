import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { ReferralEntry } from '../model/referrals';
import { addPage, UNLOADED_LIST, waitingList } from './listPaging';

const initialState = { ...UNLOADED_LIST, isFetchingNext: false, pendingReferees: [] as ReferralEntry[] };
type State = typeof initialState;

const { startPage, storePage, failPage, isPending } = waitingList<State>();

/** Those who wait to be sponsored by the member, as the platform's own list has them. */
export const PendingRefereesSlice = createSlice({
  name: 'PendingReferees',
  initialState,
  reducers: {
    requestPendingReferees: startPage,
    pendingRefereesSuccess: storePage<ReferralEntry>((list, page) => {
      list.pendingReferees = addPage(list, list.pendingReferees, page);
    }),
    pendingRefereesFailure: failPage,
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
