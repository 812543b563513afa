import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import type { Paged } from '@/core/paging';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import { DEFAULT_PRO_SEARCH_LIMIT } from '@/links/routeMap/generateAppFiltersFromPath';
import type {
  ProProfileSearchFilters,
  ProProfileSearchItem,
  ProProfileSearchQueryFilters,
} from '../model/ProProfileSearch';

interface LocationUi {
  userRadius?: number;
  locationName?: string;
}

interface ProSearch {
  queryFilters: ProProfileSearchQueryFilters;
  locationUi?: LocationUi;
  items: ProProfileSearchItem[];
  /** Of the whole search, loaded or not. */
  nbItems: number;
  statusType: StatusType;
  error?: Problem;
}

/** What it doesn't name stays; `location: undefined` removes the place. */
export type ProSearchChange = { filters?: Partial<ProProfileSearchFilters>; offset?: number; limit?: number };

export const initialQueryFilters: ProProfileSearchQueryFilters = {
  filters: { keywords: '' },
  offset: 0,
  limit: DEFAULT_PRO_SEARCH_LIMIT,
};

const initialState: ProSearch = { queryFilters: initialQueryFilters, items: [], nbItems: 0, statusType: 'IDLE' };
const { pending, resolved, rejected } = request<ProSearch>({ clearedBy: ['PENDING'] });

/** A place is replaced whole: merged into the last one, it would keep that one's radius or details. */
function changeQuery({ queryFilters }: ProSearch, { filters, ...paging }: ProSearchChange) {
  Object.assign(queryFilters, paging);
  Object.assign(queryFilters.filters, filters);
}

function clearResults(state: ProSearch) {
  state.items = [];
  state.nbItems = state.queryFilters.offset = 0;
}

const sharedReducers = {
  getProProfileSearchSuccess: resolved((state, { items, nbItems }: Pick<ProSearch, 'items' | 'nbItems'>) => {
    state.items.push(...items);
    state.nbItems = nbItems;
    state.queryFilters.offset += state.queryFilters.limit;
  }),
  getProProfileSearchFailure: rejected(),

  setFilters(state: ProSearch, { payload }: PayloadAction<ProSearchChange>) {
    changeQuery(state, payload);
  },
  setLocationUiFilters(state: ProSearch, { payload }: PayloadAction<LocationUi>) {
    state.locationUi = { ...state.locationUi, ...payload };
  },
  resetFilters(state: ProSearch) {
    state.queryFilters = initialQueryFilters;
    delete state.locationUi;
  },
};

const fields = fieldsOf<ProSearch>()('error', 'items', 'nbItems', 'queryFilters', 'statusType');

const selectors = {
  ...fields,
  paged: createSelector(
    [fields.items, fields.statusType, (state: ProSearch) => state.nbItems > state.queryFilters.offset],
    (items, status, hasNext): Paged<ProProfileSearchItem> => ({
      items,
      status: items.length ? 'RESOLVED' : status,
      nextStatus: status,
      hasNext,
    }),
  ),
};

/** The search of the directory's own screen. Links know its actions by their types alone (`proSearchRequests`). */
export const ProProfileSearchSlice = createSlice({
  name: 'ProProfileSearch',
  initialState,
  reducers: {
    ...sharedReducers,
    getProProfileSearchRequest: pending<ProSearchChange>(changeQuery),
    clearProProfileResults(state) {
      clearResults(state);
      state.statusType = 'IDLE';
    },
  },
  selectors,
});

/** The professionals of the home tab. */
export const ProProfileListHomeSlice = createSlice({
  name: 'ProProfileListHome',
  initialState,
  reducers: {
    ...sharedReducers,
    /** The query isn't stored: to start elsewhere than at 0, set that offset with `setFilters` first. */
    getProProfileSearchRequest: pending<ProProfileSearchQueryFilters>(),
    clearProProfileResults: clearResults,
  },
  selectors,
});

export const ProProfileSearchSelectors = ProProfileSearchSlice.selectors;
export const ProProfileListHomeSelectors = ProProfileListHomeSlice.selectors;
