import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { isWithMember, type MemberRelation } from '../model/MemberRelation';
import { toPaged, turnPage, UNLOADED, waitingList } from './listPaging';

const initialState = { ...UNLOADED, isFetchingNext: false, pendingSponsorships: [] as MemberRelation[] };
type State = typeof initialState;

const { asked, loaded, failed, isPending } = waitingList<State>();

/** The requests that the member has received and not answered. */
export const PendingSponsorshipsSlice = createSlice({
  name: 'PendingSponsorships',
  initialState,
  reducers: {
    requestPendingSponsorships: asked,
    pendingSponsorshipsSuccess: loaded<MemberRelation>((list, page) => {
      list.pendingSponsorships = turnPage(list, list.pendingSponsorships, page).filter(isWithMember);
    }),
    pendingSponsorshipsFailure: failed,
    /** By the other member's uuid or vanity: no vanity has the form of a uuid. */
    removePendingSponsorship(list, { payload }: PayloadAction<string>) {
      const left = list.pendingSponsorships.filter(
        ({ relatedMember: { id, vanity } }) => id !== payload && vanity !== payload,
      );
      list.readCount -= list.pendingSponsorships.length - left.length;
      list.pendingSponsorships = left;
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
