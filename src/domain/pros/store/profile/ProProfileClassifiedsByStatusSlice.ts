/*
 * Keeps a professional's ads in one list per status, inside the `classifiedsByStatus` part of the
 * profile's entry, and follows each list through its page requests. A request marks its list as
 * pending, and the success or failure that answers it must carry the same profile id and status to
 * reach that list again. The helpers of `pagedRequest` do the page bookkeeping, while the counts
 * by status are stored beside the rows. The selectors read under `StateName`, not under this
 * slice's own name.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { entryIn } from '@/core/entryIn';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { type AdPageRequest, type LoadedPage, startAdPage, storeAdPage, rejectAdPage } from './pagedRequest';
import {
  type AdsOfStatus,
  initialState,
  type ProfileKey,
  partIn,
  type ProProfileState,
  type Root,
  selectorsOf,
} from './ProProfileState';

/** Online, paused, deleted. */
export const ProProfileClassifiedsStatusEnum = {
  Searchable: 'searchable',
  Waiting: 'waiting',
  Removed: 'removed',
} as const;
export type ProProfileClassifiedsStatusEnum =
  (typeof ProProfileClassifiedsStatusEnum)[keyof typeof ProProfileClassifiedsStatusEnum];

/** Without a status: the list of all the profile's ads. */
type TabKey = ProfileKey & { classifiedsStatus?: ProProfileClassifiedsStatusEnum };
/**
 * The reducer takes only the profile, the status, `page` and `keepsPlace` from this; the rest
 * doesn't reach the state.
 */
type TabRequest = TabKey & { pagination: AdPageRequest & { itemsPerPage: number }; onlyProAds?: boolean };
type TabAnswer = TabKey & Pick<AdsOfStatus, 'aggregations'> & { classifieds: NewClassified[]; pagination: LoadedPage };

const ALL_STATUSES = 'all';

/**
 * For reducers only, as it makes the list when it is missing. A payload without a status lands
 * under `all`.
 */
const listIn = (state: ProProfileState, { proProfileId, classifiedsStatus }: TabKey) =>
  entryIn(partIn(state, proProfileId, 'classifiedsByStatus'), classifiedsStatus ?? ALL_STATUSES);

/** The professional's own ads: each tab has its list and pages by itself. */
export const ProProfileClassifiedsByStatusSlice = createSlice({
  name: 'ProProfileClassifiedsByStatus',
  initialState,
  reducers: {
    getProClassifiedsListByStatus(state, { payload }: PayloadAction<TabRequest>) {
      startAdPage(listIn(state, payload), payload.pagination);
    },
    getProClassifiedsListByStatusSuccess(state, { payload }: PayloadAction<TabAnswer>) {
      const list = listIn(state, payload);
      // Compared before the new counts are stored below, or they would always look equal. If
      // `searchable` goes from 3 to 2, this is false, and a reload that keeps the member's place
      // drops the later pages instead of leaving shifted rows in them.
      const hasSameCounts = shallowEqual(list.aggregations, payload.aggregations);
      storeAdPage(list, payload.classifieds, payload.pagination, hasSameCounts);
      list.aggregations = payload.aggregations;
      // The tabs' labels read the counts there, and an ad that was just archived has changed them.
      listIn(state, { proProfileId: payload.proProfileId }).aggregations = payload.aggregations;
    },
    getProClassifiedsListByStatusFailure(state, { payload }: PayloadAction<TabKey & { error: string }>) {
      // When page 3 fails, `currentPage` goes back to 2, so that page 3 can be asked for again.
      rejectAdPage(listIn(state, payload), payload.error);
    },
  },
});

const selectLists = selectorsOf('classifiedsByStatus')((lists) => lists);

/**
 * A list that was never asked for reads as an empty object, so each selector gives undefined for
 * it. The fallback to `all` must match the one in `listIn`.
 */
const fromTab =
  <Value>(read: (list: AdsOfStatus) => Value) =>
  (state: Root, proProfileId?: string, status?: ProProfileClassifiedsStatusEnum) =>
    read(selectLists(state, proProfileId)?.[status ?? ALL_STATUSES] ?? {});

export const ProProfileClassifiedsByStatusSelector = {
  getStatus: fromTab((list) => list.getStatus?.type),
  getNextPageStatus: fromTab((list) => list.getStatus?.nextPageType),
  getError: fromTab((list) => list.getStatus?.error),
  getProClassifiedsListByStatus: fromTab((list) => list.items),
  getProClassifiedsListByStatusPage: fromTab((list) => list.currentPage),
  getProClassifiedsListByStatusNextPage: fromTab((list) => list.nextPage),
  getProClassifiedsListByStatusAggregations: fromTab((list) => list.aggregations),
};
