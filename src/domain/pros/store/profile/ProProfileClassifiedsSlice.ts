/*
 * Holds two kinds of ads: the pages of a profile's ads, kept by profile id, and the ads taken over
 * from a member, kept by member id and loaded in one go. The paged list goes through
 * `startAdPage`, then `storeAdPage` or `rejectAdPage`; the other has a plain request state. The
 * slice also listens to actions of other slices, to keep favorites in step and to mark lists as
 * outdated once an ad is removed. Its selectors therefore take a profile id or a member id,
 * depending on the list they read.
 */
import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { followFavorites } from '@/domain/classified/store/lists/followFavorites';
import { type AdPageRequest, type LoadedPage, startAdPage, storeAdPage, rejectAdPage } from './pagedRequest';
import {
  initialState,
  type MemberKey,
  type ProfileKey,
  partIn,
  type ProProfileState,
  fromMember,
  selectorsOf,
} from './ProProfileState';

type Ads = { classifieds: Classified[] };
type AdsRequest = ProfileKey & { ownerId?: string; pagination: AdPageRequest & { itemsPerPage: number } };

/**
 * Makes the member's entry and its `classifieds` when they are missing, so it belongs in reducers
 * only.
 */
const importedAdsIn = (state: ProProfileState, { memberId }: MemberKey) =>
  (entryIn(state.byMemberId, memberId).classifieds ??= {});

/**
 * The status is found by `memberId` alone: the profile id that the pending action also carries
 * plays no part in it.
 */
const importedAdsRequest = requestAt(
  (state: ProProfileState, of: MemberKey) => [(importedAdsIn(state, of).getStatus ??= {})],
  {
    status: 'type',
  },
);

/** A profile's ads as members see them, and those that a new profile takes over from its owner. */
export const ProProfileClassifiedsSlice = createSlice({
  name: 'ProProfileClassifieds',
  initialState,
  reducers: {
    getProClassifiedsList(state, { payload }: PayloadAction<AdsRequest>) {
      startAdPage(partIn(state, payload.proProfileId, 'classifieds'), payload.pagination);
    },
    getProClassifiedsListSuccess(
      state,
      { payload }: PayloadAction<ProfileKey & Ads & { pagination: LoadedPage & { totalItems: number } }>,
    ) {
      const list = partIn(state, payload.proProfileId, 'classifieds');
      const { totalItems } = payload.pagination;
      // The former total is compared before it is overwritten. With 40 ads held, a total still at
      // 40 and an unchanged first page of 20, a reload that keeps the member's place leaves rows
      // 21 to 40 as they are; a total of 39 cuts the list back to the first page. On a first load
      // the former total is undefined, so nothing counts as unchanged.
      storeAdPage(list, payload.classifieds, payload.pagination, totalItems === list.totalItems);
      list.totalItems = totalItems;
    },
    getProClassifiedsListFailure(state, { payload }: PayloadAction<ProfileKey & { error?: Problem }>) {
      rejectAdPage(partIn(state, payload.proProfileId, 'classifieds'), payload.error);
    },

    getImportedProClassifiedsList: importedAdsRequest.pending<MemberKey & ProfileKey>(),
    getImportedProClassifiedsListSuccess: importedAdsRequest.resolved((_, payload: MemberKey & Ads, state) => {
      importedAdsIn(state, payload).items = payload.classifieds;
    }),
    getImportedProClassifiedsListFailure: importedAdsRequest.rejected(),
  },
  extraReducers(builder) {
    followFavorites(builder, ({ byProProfileId, byMemberId }) =>
      [...Object.values(byProProfileId), ...Object.values(byMemberId)].map(({ classifieds }) => classifieds?.items),
    );
    // The action isn't read for its profile, so the lists of all the profiles held are marked. The
    // mark outlives a pending request, which copies the former state; a success replaces that
    // state and so clears it, while a failure makes `rejectAdPage` drop the rows.
    builder.addMatcher(
      isAnyOf(ClassifiedRemoveSlice.actions.requestSuccess, ClassifiedDetailsSlice.actions.remove),
      (state) => {
        for (const { classifieds, classifiedsByStatus = {} } of Object.values(state.byProProfileId)) {
          for (const list of [classifieds, ...Object.values(classifiedsByStatus)]) {
            // A list without a request state was never asked for, and has no rows to distrust.
            if (list?.getStatus) list.getStatus.isOutdated = true;
          }
        }
      },
    );
  },
});

const fromAds = selectorsOf('classifieds');

export const proProfileClassifiedsSelector = {
  getStatus: fromAds((list) => list.getStatus?.type),
  getNextPageStatus: fromAds((list) => list.getStatus?.nextPageType),
  getError: fromAds((list) => list.getStatus?.error),
  getProClassifieds: fromAds((list) => list.items),
  getProClassifiedsPage: fromAds((list) => list.currentPage),
  getProClassifiedsNextPage: fromAds((list) => list.nextPage),
  getProClassifiedsTotalItems: fromAds((list) => list.totalItems),

  getImportedStatus: fromMember(({ classifieds }) => classifieds?.getStatus?.type),
  getImportedError: fromMember(({ classifieds }) => classifieds?.getStatus?.error),
  getImportedProClassifieds: fromMember(({ classifieds }) => classifieds?.items),
};
