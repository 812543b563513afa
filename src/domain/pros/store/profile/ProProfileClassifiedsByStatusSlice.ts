import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { type AnsweredPage, askAdPage, holdPage, PAGE_RESOLVED, rejectAdPage } from './pagedRequest';
import {
  type AdsOfStatus,
  initialState,
  type OfProfile,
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
type OfTab = OfProfile & { classifiedsStatus?: ProProfileClassifiedsStatusEnum };
type Asked = OfTab & { pagination: { page?: number; itemsPerPage: number }; onlyProAds?: boolean };
type Answered = OfTab & Pick<AdsOfStatus, 'aggregations'> & { classifieds: NewClassified[]; pagination: AnsweredPage };

const ALL = 'all';

const listIn = (state: ProProfileState, { proProfileId, classifiedsStatus }: OfTab) =>
  entryIn(partIn(state, proProfileId, 'classifiedsByStatus'), classifiedsStatus ?? ALL);

/** The professional's own ads: each tab has its list and pages by itself. */
export const ProProfileClassifiedsByStatusSlice = createSlice({
  name: 'ProProfileClassifiedsByStatus',
  initialState,
  reducers: {
    getProClassifiedsListByStatus(state, { payload }: PayloadAction<Asked>) {
      askAdPage(listIn(state, payload), payload.pagination.page);
    },
    getProClassifiedsListByStatusSuccess(state, { payload }: PayloadAction<Answered>) {
      const list = listIn(state, payload);
      list.getStatus = PAGE_RESOLVED;
      list.aggregations = payload.aggregations;
      // The tabs' labels read the counts there, and an ad that was just archived has changed them.
      listIn(state, { proProfileId: payload.proProfileId }).aggregations = payload.aggregations;
      holdPage(list, payload.classifieds, payload.pagination);
    },
    getProClassifiedsListByStatusFailure(state, { payload }: PayloadAction<OfTab & { error: string }>) {
      rejectAdPage(listIn(state, payload), payload.error);
    },
  },
});

const listsOf = selectorsOf('classifiedsByStatus')((lists) => lists);

const ofTab =
  <Value>(read: (list: AdsOfStatus) => Value) =>
  (state: Root, proProfileId?: string, status?: ProProfileClassifiedsStatusEnum) =>
    read(listsOf(state, proProfileId)?.[status ?? ALL] ?? {});

export const ProProfileClassifiedsByStatusSelector = {
  getStatus: ofTab((list) => list.getStatus?.type),
  getNextPageStatus: ofTab((list) => list.getStatus?.nextPageType),
  getError: ofTab((list) => list.getStatus?.error),
  getProClassifiedsListByStatus: ofTab((list) => list.items),
  getProClassifiedsListByStatusPage: ofTab((list) => list.currentPage),
  getProClassifiedsListByStatusNextPage: ofTab((list) => list.nextPage),
  getProClassifiedsListByStatusAggregations: ofTab((list) => list.aggregations),
};
