import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import type { ReferralEntry } from '../model/referrals';
import { isNextPage, toPaged, addPage, UNLOADED_LIST, type LoadedPage, type PageRequest } from './listPaging';
import { textRequest } from './textRequest';

const initialState = { ...UNLOADED_LIST, items: [] as ReferralEntry[], statusTypeNext: 'IDLE' as StatusType };
type State = typeof initialState;

const { pending, resolved, isPending } = textRequest<State>();

const isFetchingNext = (list: State) => list.statusTypeNext === 'PENDING';

const canBeAsked = (entry: ReferralEntry) => !entry.invitationSentRecently && !entry.isConfirmed && !entry.isDenied;

const validPotentialSponsor = createSelector([(list: State) => list.items], (items) => items.filter(canBeAsked));

const suggestions = createSelector([(list: State) => list.items], (items) =>
  items.filter((entry) => entry.isJustAsked || canBeAsked(entry)),
);

/** The members who could sponsor the signed-in member. */
export const PotentialSponsorsSlice = createSlice({
  name: 'PotentialSponsors',
  initialState,
  reducers: {
    requestPotentialSponsors: pending((list, asked: PageRequest) => {
      list.statusTypeNext = isNextPage(asked) ? 'PENDING' : 'IDLE';
      if (isNextPage(asked)) list.statusType = 'IDLE';
    }),
    /** Uploads the address book first. */
    sendContactAndRequestPotentialSponsors: pending(),
    potentialSponsorsSuccess: resolved((list, page: LoadedPage<ReferralEntry>) => {
      list.items = addPage(list, list.items, page);
      list.statusTypeNext = 'RESOLVED';
    }),
    potentialSponsorsFailure(list, { payload }: PayloadAction<string>) {
      list.statusText = payload;
      list.statusType = 'REJECTED';
      if (isFetchingNext(list)) list.statusTypeNext = 'REJECTED';
    },
    removeSuggestedSponsor(list, { payload: vanity }: PayloadAction<string>) {
      list.items = list.items.filter(({ member }) => member.vanity !== vanity);
    },
    flagSuggestedSponsorAsInvited({ items }, { payload: vanity }: PayloadAction<string>) {
      for (const entry of items) {
        // A reload may have told it first: that entry doesn't come back.
        if (entry.member.vanity !== vanity || entry.invitationSentRecently) continue;
        Object.assign(entry, { invitationSentRecently: true, isJustAsked: true });
      }
    },
  },
  selectors: {
    ...fieldsOf<State>()('currentPage', 'isLastPage', 'items', 'statusText', 'statusType'),
    isFetching: isPending,
    isFetchingNext,
    /** Those who can still be asked. */
    validPotentialSponsor,
    /** Who was just asked keeps their place: another member would move up under the finger, and be asked as well. */
    paged: createSelector([(list: State) => list, suggestions, isFetchingNext], toPaged<ReferralEntry>),
  },
});

export const PotentialSponsorsSelectors = PotentialSponsorsSlice.selectors;
