import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { loadedPage, loadingPage, pagedOf, withPage } from '@/core/paging';
import type { Classified } from '../../model/records/Classified';
import { ClassifiedRemoveSlice } from '../ClassifiedRemoveSlice';
import { LegacyClassifiedDetailSlice } from '../details/LegacyClassifiedDetailSlice';
import { setStarred } from './followFavorites';

const TOO_MANY_RESULTS = 500;

export interface ClassifiedList {
  items?: Classified[];
  currentPage: number;
  nextPage?: number;
  lastPage?: number;
  totalItems?: number;
  hasResult?: boolean;
  hasTooManyResults: boolean;
  isFetching: boolean;
  isFetchingNext: boolean;
  error?: string;
  /** The upper date bound that all pages of one listing share. */
  lastDateTo: string;
  lastSearchTimestamp?: number;
  /** The service's name for this search, for analytics. */
  searchId: string | null;
}

/** The slice reads the page; the rest is for the list's worker. */
export interface ClassifiedListRequest {
  page?: number;
  itemsPerPage?: number;
  filters?: object;
}

interface Page {
  dateTo: string;
  items: Classified[];
  page: number;
  nextPage: number;
  lastPage: number;
  totalItems: number;
  searchId: string | null;
}

const initialState: ClassifiedList = {
  currentPage: 1,
  nextPage: 0,
  lastPage: 1,
  hasTooManyResults: false,
  ...loadedPage,
  lastDateTo: '',
  searchId: null,
};

const currentPage = (list: ClassifiedList) => list.currentPage || 1;
const lastPage = (list: ClassifiedList) => list.lastPage || 1;

const markStarred =
  (isStarred: boolean) =>
  (state: ClassifiedList, { payload }: PayloadAction<{ slug: string }>) =>
    setStarred(state.items, payload.slug, isStarred);

/** The ad has been opened, and may have changed since it was listed: its card would contradict its screen. */
function refreshAd({ items = [] }: ClassifiedList, ad: Classified) {
  const { title, price, priceCurrency, hasDiscount, initialPrice } = ad;
  for (const item of items) {
    if (item.uuid !== ad.uuid) continue;
    item.title = title;
    // A search with dates lists a rental at the price of those nights, and the ad gives its lowest.
    if (item.isFixedPrice === ad.isFixedPrice) {
      Object.assign(item, { price, priceCurrency, hasDiscount, initialPrice });
    }
  }
}

const createClassifiedSliceWithName = <Name extends string>(name: Name) =>
  createSlice({
    name,
    initialState,
    reducers: {
      requestClassifieds: {
        prepare: (payload: ClassifiedListRequest) => ({ payload, meta: { now: Date.now() } }),
        reducer(state, { payload, meta }: PayloadAction<ClassifiedListRequest, string, { now: number }>) {
          Object.assign(state, loadingPage(payload.page));
          state.error = undefined;
          // A later page belongs to the same results: a search that is saved meanwhile must not alert for all of them.
          if (state.isFetching) state.hasTooManyResults = false;
          state.lastSearchTimestamp = meta.now;
        },
      },
      classifiedsSuccess(state, { payload: { dateTo, items, page, ...paging } }: PayloadAction<Page>) {
        // A feed that is renewed under its ads has cleared nothing beforehand.
        Object.assign(state, loadedPage, paging, { error: undefined });
        state.items = withPage(state.items, items, page, 'uuid');
        state.currentPage = page;
        state.lastDateTo = dateTo;
        state.hasResult = paging.totalItems !== 0;
        state.hasTooManyResults = paging.totalItems >= TOO_MANY_RESULTS;
      },
      classifiedsFailure(state, { payload }: PayloadAction<{ dateTo: string; error?: string }>) {
        Object.assign(state, loadedPage, { error: payload.error, lastDateTo: payload.dateTo });
      },
      clearClassifieds(state) {
        state.items = state.hasResult = state.lastPage = state.nextPage = state.totalItems = undefined;
        state.hasTooManyResults = false;
        state.searchId = null;
      },
      setLastDateTo(state, { payload }: PayloadAction<{ dateTo: string }>) {
        state.lastDateTo = payload.dateTo;
      },
      addFavoriteToClassifieds: markStarred(true),
      removeFavoriteFromClassifieds: markStarred(false),
    },
    extraReducers: (builder) =>
      void builder
        .addCase(LegacyClassifiedDetailSlice.actions.success, (state, { payload }) => refreshAd(state, payload))
        .addCase(ClassifiedRemoveSlice.actions.requestSuccess, (state, { payload }) => {
          state.items &&= state.items.filter(({ uuid }) => uuid !== payload.uuid);
        }),
    selectors: {
      ...fieldsOf<ClassifiedList>()(
        'items',
        'nextPage',
        'totalItems',
        'hasResult',
        'hasTooManyResults',
        'isFetching',
        'isFetchingNext',
        'error',
        'lastDateTo',
        'lastSearchTimestamp',
        'searchId',
      ),
      currentPage,
      lastPage,
      paged: createSelector([(list: ClassifiedList) => list], (list) =>
        pagedOf({ ...list, hasNext: currentPage(list) < lastPage(list) }),
      ),
    },
  });

/** The home's feed. The holiday rentals are another slice of this name, in `domain/bookings`. */
export const ClassifiedsSlice = createClassifiedSliceWithName('Classifieds');
export const ClassifiedsSelectors = ClassifiedsSlice.selectors;

/** The results of a search, in the list and on the map. */
export const SearchClassifiedsSlice = createClassifiedSliceWithName('SearchClassifieds');
export const SearchClassifiedsSelectors = SearchClassifiedsSlice.selectors;

/** Counts what a set of filters would find, before the member applies it. */
export const CountClassifiedsSlice = createClassifiedSliceWithName('CountClassifieds');
/** @public */
export const CountClassifiedsSelectors = CountClassifiedsSlice.selectors;
