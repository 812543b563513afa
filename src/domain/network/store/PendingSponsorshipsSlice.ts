import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { isWithMember, type MemberRelation } from '../model/MemberRelation';
import { toPaged, addPage, UNLOADED_LIST, waitingList } from './listPaging';

const initialState = { ...UNLOADED_LIST, isFetchingNext: false, pendingSponsorships: [] as MemberRelation[] };
type State = typeof initialState;

const { startPage, storePage, failPage, isPending } = waitingList<State>();

/** The requests that the member has received and not answered. */
export const PendingSponsorshipsSlice = createSlice({
  name: 'PendingSponsorships',
  initialState,
  reducers: {
    requestPendingSponsorships: startPage,
    pendingSponsorshipsSuccess: storePage<MemberRelation>((list, page) => {
      list.pendingSponsorships = addPage(list, list.pendingSponsorships, page).filter(isWithMember);
    }),
    pendingSponsorshipsFailure: failPage,
    /** By the other member's uuid or vanity: no vanity has the form of a uuid. */
    removePendingSponsorship(list, { payload }: PayloadAction<string>) {
      const remaining = list.pendingSponsorships.filter(
        ({ relatedMember: { id, vanity } }) => id !== payload && vanity !== payload,
      );
      list.readCount -= list.pendingSponsorships.length - remaining.length;
      list.pendingSponsorships = remaining;
    },
  },
  selectors: {
    ...fieldsOf<State>()(
      'currentPage',
      'isFetchingNext',
      'isLastPage',
      'pendingSponsorships',
      'readCount',
      'statusText',
      'statusType',
    ),
    isFetching: isPending,
    paged: createSelector([(list: State) => list], (list) =>
      toPaged(list, list.pendingSponsorships, list.isFetchingNext),
    ),
  },
});

export const PendingSponsorshipsSelectors = PendingSponsorshipsSlice.selectors;
