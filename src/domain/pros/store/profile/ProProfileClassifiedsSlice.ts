import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { followFavorites } from '@/domain/classified/store/lists/followFavorites';
import { type AnsweredPage, askAdPage, holdPage, PAGE_RESOLVED, rejectAdPage } from './pagedRequest';
import {
  initialState,
  type OfMember,
  type OfProfile,
  partIn,
  type ProProfileState,
  selectOfMember,
  selectorsOf,
} from './ProProfileState';

type Ads = { classifieds: Classified[] };

const importedIn = (state: ProProfileState, { memberId }: OfMember) =>
  (entryIn(state.byMemberId, memberId).classifieds ??= {});

const imported = requestAt((state: ProProfileState, of: OfMember) => [(importedIn(state, of).getStatus ??= {})], {
  status: 'type',
});

/** A profile's ads as members see them, and those that a new profile takes over from its owner. */
export const ProProfileClassifiedsSlice = createSlice({
  name: 'ProProfileClassifieds',
  initialState,
  reducers: {
    getProClassifiedsList(
      state,
      { payload }: PayloadAction<OfProfile & { ownerId?: string; pagination: { page: number; itemsPerPage: number } }>,
    ) {
      askAdPage(partIn(state, payload.proProfileId, 'classifieds'), payload.pagination.page);
    },
    getProClassifiedsListSuccess(
      state,
      { payload }: PayloadAction<OfProfile & Ads & { pagination: AnsweredPage & { totalItems: number } }>,
    ) {
      const list = partIn(state, payload.proProfileId, 'classifieds');
      list.getStatus = PAGE_RESOLVED;
      list.totalItems = payload.pagination.totalItems;
      holdPage(list, payload.classifieds, payload.pagination);
    },
    getProClassifiedsListFailure(state, { payload }: PayloadAction<OfProfile & { error?: Problem }>) {
      rejectAdPage(partIn(state, payload.proProfileId, 'classifieds'), payload.error);
    },

    getImportedProClassifiedsList: imported.pending<OfMember & OfProfile>(),
    getImportedProClassifiedsListSuccess: imported.resolved((_, payload: OfMember & Ads, state) => {
      importedIn(state, payload).items = payload.classifieds;
    }),
    getImportedProClassifiedsListFailure: imported.rejected(),
  },
  extraReducers: (builder) =>
    followFavorites(builder, ({ byProProfileId, byMemberId }) =>
      [...Object.values(byProProfileId), ...Object.values(byMemberId)].map(({ classifieds }) => classifieds?.items),
    ),
});

const ofAds = selectorsOf('classifieds');

export const proProfileClassifiedsSelector = {
  getStatus: ofAds((list) => list.getStatus?.type),
  getNextPageStatus: ofAds((list) => list.getStatus?.nextPageType),
  getError: ofAds((list) => list.getStatus?.error),
  getProClassifieds: ofAds((list) => list.items),
  getProClassifiedsPage: ofAds((list) => list.currentPage),
  getProClassifiedsNextPage: ofAds((list) => list.nextPage),
  getProClassifiedsTotalItems: ofAds((list) => list.totalItems),

  getImportedStatus: selectOfMember(({ classifieds }) => classifieds?.getStatus?.type),
  getImportedError: selectOfMember(({ classifieds }) => classifieds?.getStatus?.error),
  getImportedProClassifieds: selectOfMember(({ classifieds }) => classifieds?.items),
};
