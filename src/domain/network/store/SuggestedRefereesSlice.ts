import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { loadedPage } from '@/core/paging';
import type { RefereeSuggestion } from '../model/referrals';
import { isNextPage, toPaged, addPage, UNLOADED_LIST, type LoadedPage, type PageRequest } from './listPaging';
import { textRequest } from './textRequest';

const initialState = { ...UNLOADED_LIST, ...loadedPage, suggestedReferees: [] as RefereeSuggestion[] };
type State = typeof initialState;

const { pending, resolved } = textRequest<State>();

/** The members whom the signed-in member could sponsor. */
export const SuggestedRefereesSlice = createSlice({
  name: 'suggestedMembers',
  initialState,
  reducers: {
    requestSuggestedReferees: pending((list, asked: PageRequest) => {
      list.isFetchingNext = isNextPage(asked);
      list.isFetching = !list.isFetchingNext;
    }),
    successSuggestedReferees: resolved((list, page: LoadedPage<RefereeSuggestion>) => {
      Object.assign(list, loadedPage, { suggestedReferees: addPage(list, list.suggestedReferees, page) });
    }),
    failureSuggestedReferees(list, { payload }: PayloadAction<string>) {
      Object.assign(list, loadedPage, { statusText: payload, statusType: 'REJECTED' });
    },
    removeSuggestedReferee(list, { payload: vanity }: PayloadAction<string>) {
      list.suggestedReferees = list.suggestedReferees.filter(({ member }) => member.vanity !== vanity);
    },
    flagSuggestedRefereeAsInvited({ suggestedReferees }, { payload: vanity }: PayloadAction<string>) {
      for (const entry of suggestedReferees) if (entry.member.vanity === vanity) entry.invitationSentRecently = true;
    },
  },
  selectors: {
    ...fieldsOf<State>()(
      'suggestedReferees',
      'isFetching',
      'isFetchingNext',
      'statusText',
      'isLastPage',
      'statusType',
      'currentPage',
    ),
    paged: createSelector([(list: State) => list], (list) =>
      toPaged(list, list.suggestedReferees, list.isFetchingNext),
    ),
  },
});

export const SuggesredRefereesSelectors = SuggestedRefereesSlice.selectors;
