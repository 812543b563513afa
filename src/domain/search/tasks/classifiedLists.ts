/*
 * Turns the filters in the store into requests for ads and puts each answer into the slice that it
 * belongs to. The feed, the search and the count each choose their filters, page size and slice,
 * then hand over to genericClassifiedList, which settles the date, builds the query and makes the
 * call. A changed filter or a dragged map only puts a request action, and differs in whether the
 * old rows are cleared first. The extended results are asked for separately and filed under their
 * type.
 */
import { createAction, type PayloadAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { dateToOf, pagingOf } from '@/core/paging';
import type { RootState } from '@/core/storeAccess';
import { normalizeClassifiedList } from '@/domain/classified/model/records/normalizeClassified';
import { ClassifiedExtendedResultsSlice } from '@/domain/classified/store/lists/ClassifiedExtendedResultsSlice';
import {
  ClassifiedsSlice,
  CountClassifiedsSlice,
  SearchClassifiedsSlice,
  type ClassifiedListRequest,
} from '@/domain/classified/store/lists/classifiedListSlices';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { ActiveFilters } from '../model/filters/ActiveFilters';
import type { ClassifiedSearchFiltersConfig } from '../model/filters/FilterConfig';
import { normalizeSuggestions } from '../model/normalizeSuggestions';
import { ClassifiedSearchFiltersHelper } from '../model/query/ClassifiedSearchFiltersHelper';
import type { SearchQuery } from '../model/query/SearchQuery';
import { ClassifiedFiltersSelectors } from '../store/ClassifiedFiltersSlice';

const FEED_PAGE_SIZE = 10;
const SEARCH_PAGE_SIZE = 20;

const extendedResults = ClassifiedExtendedResultsSlice.actions;

/** Starts the home's feed again under the ads that it holds: until the new ones come, and when none do, those stay. */
export const renewFeed = createAction('Classifieds/renew', () => ({ payload: { page: 1, isQuiet: true } }));

/**
 * These slices offer the same actions and selectors, which lets one saga serve them all.
 */
type List = typeof ClassifiedsSlice | typeof SearchClassifiedsSlice | typeof CountClassifiedsSlice;
type ListAction = PayloadAction<ClassifiedListRequest & { isQuiet?: boolean }>;

interface PageRequest {
  page?: number;
  perPage: number;
  search: ActiveFilters;
  /** For a search that has more than a place. */
  config?: ClassifiedSearchFiltersConfig;
  /** Laid over the query of the search. */
  parameters?: SearchQuery;
  /** Nothing is said of a failure. */
  isQuiet?: boolean;
}

/**
 * Fetches one page for the slice it is given. The last date is read from that slice and the
 * outcome is put back into it, so the feed, the search and the count never share a date. The page
 * defaults to 1 when the request names none.
 */
function* genericClassifiedList(
  platform: PlatformClient,
  { actions, selectors }: List,
  { page = 1, perPage, search, config, parameters, isQuiet }: PageRequest,
) {
  // Page 2 goes out under the date of page 1, and a new page 1 takes a fresh date, so the pages of
  // one search belong together however long the member takes to scroll.
  const dateTo = dateToOf(page, yield* select((state: RootState) => selectors.lastDateTo(state)));
  // A function, so the conversion runs inside the call that `ask` makes and not before it. The
  // parameters are spread last and win over a filter of the same name.
  const query = () => ({ ...ClassifiedSearchFiltersHelper.toApiModel(search, config), ...parameters });

  yield* ask(() => platform.listClassifieds({ page, dateTo, perPage, ...query() }), {
    success: (ads, answer) =>
      actions.classifiedsSuccess({ dateTo, page, items: normalizeClassifiedList(ads), ...pagingOf(answer) }),
    // An empty array puts no action, so a quiet request that fails leaves no error in the slice.
    // The date goes along with an ordinary failure too.
    failure: (problem) => (isQuiet ? [] : actions.classifiedsFailure({ dateTo, error: failureText(problem) })),
  });
}

/** Its search is a place at most, and building the configuration would hold up a member's start. */
export function* getClassifiedsList(platform: PlatformClient, { payload: { page, isQuiet } }: ListAction) {
  const search = yield* select(ClassifiedFiltersSelectors.homeActiveFilters);
  // Only renewFeed sets isQuiet. An ordinary request leaves it undefined, and its failure is then
  // written to the slice.
  const request = { page, perPage: FEED_PAGE_SIZE, search, parameters: { imageProvided: true }, isQuiet };
  yield* genericClassifiedList(platform, ClassifiedsSlice, request);
}

/** The `filters` of this request are parameters of the service. */
export function* getSearchedClassifiedsList(platform: PlatformClient, { payload: { page, filters } }: ListAction) {
  const search = yield* select(ClassifiedFiltersSelectors.searchActiveFilters);
  const config = yield* select(ClassifiedFiltersSelectors.filterConfig);
  // The itemsPerPage of a request is not read here: a page is 20 ads whatever the caller names.
  // Absent filters spread to an empty object.
  const request = { page, perPage: SEARCH_PAGE_SIZE, search, config, parameters: { ...filters } };
  yield* genericClassifiedList(platform, SearchClassifiedsSlice, request);
}

/** Those of this one are a search. */
export function* getSearchedClassifiedsCount(platform: PlatformClient, { payload: { page, filters } }: ListAction) {
  // Without filters there is no search to count, so no call is made.
  if (!filters) return;
  const config = yield* select(ClassifiedFiltersSelectors.filterConfig);
  // Here the filters pass through toApiModel as a search would, whereas getSearchedClassifiedsList
  // lays its own over the finished query as they are.
  const request = { page, perPage: SEARCH_PAGE_SIZE, search: filters, config };
  yield* genericClassifiedList(platform, CountClassifiedsSlice, request);
}

/** The map was dragged: its markers stay until the new ones come. */
export function* getClassifiedsWithUnknownFilters() {
  // Puts the action instead of running getSearchedClassifiedsList directly, so the slice also
  // learns that a request has begun.
  yield* put(SearchClassifiedsSlice.actions.requestClassifieds({ page: 1, itemsPerPage: SEARCH_PAGE_SIZE }));
}

/**
 * The clearing comes first, so the ads of the old filters are gone before the new ones are asked
 * for. A dragged map skips this step and keeps its rows.
 */
export function* onSearchActiveFilterUpdated() {
  yield* put(SearchClassifiedsSlice.actions.clearClassifieds());
  yield* getClassifiedsWithUnknownFilters();
}

/**
 * The type goes both into the query and into either outcome, so an answer is filed under the kind
 * of suggestion that was asked for.
 */
export function* getClassifiedExtendedResults(
  platform: PlatformClient,
  { payload: { type } }: ReturnType<typeof extendedResults.extendedResultsRequest>,
) {
  const search = yield* select(ClassifiedFiltersSelectors.searchActiveFilters);
  const config = yield* select(ClassifiedFiltersSelectors.filterConfig);
  const query = () => ({ suggestionType: type, ...ClassifiedSearchFiltersHelper.toApiModel(search, config) });

  yield* ask(() => platform.getClassifiedExtendedResults(query()), {
    // Only the first entry of the answer is read. For an empty answer `found` is undefined, which
    // gives no items and no params but still counts as a success.
    success: ([found]) =>
      extendedResults.extendedResultsSuccess({
        type,
        items: normalizeSuggestions(found?.classifieds ?? []),
        params: found?.params,
      }),
    failure: (problem) => extendedResults.extendedResultsFailure({ type, error: failureText(problem, 'title') }),
  });
}
