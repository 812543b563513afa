import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';
import { logger } from '@/core/logger';
import { mergeStateRight } from '@/core/merge';
import type { StatusType } from '@/core/StatusType';
import { ClassifiedSearchFiltersConfigFr } from '../model/config/ClassifiedSearchFiltersConfigFr';
import {
  mergeFilters,
  type ActiveFilters,
  type BoundingBoxFilters,
  type HomeFilters,
} from '../model/filters/ActiveFilters';
import { getDefaultConfigForSelectedProps } from '../model/filters/applicableFilters';
import { ClassifiedSearchFiltersConfigHelper } from '../model/filters/ClassifiedSearchFiltersConfigHelper';
import type { ClassifiedSearchFiltersConfig } from '../model/filters/FilterConfig';

interface ClassifiedFilters {
  /** Without an item the built-in configuration holds: start-up doesn't pay for one that a sign-in replaces. */
  filterConfig: { item?: ClassifiedSearchFiltersConfig; status: StatusType };
  /** What a reset of the search returns to. */
  defaultFilters: ActiveFilters;
  searchActiveFilters: ActiveFilters;
  homeActiveFilters: HomeFilters;
}

const initialState: ClassifiedFilters = {
  filterConfig: { status: 'IDLE' },
  defaultFilters: { language: [] },
  searchActiveFilters: {},
  homeActiveFilters: {},
};

const configOf = ({ filterConfig }: ClassifiedFilters) => filterConfig.item ?? ClassifiedSearchFiltersConfigFr;

function defaultsFor(search: ActiveFilters, config: ClassifiedSearchFiltersConfig) {
  try {
    return getDefaultConfigForSelectedProps(search, config);
  } catch (error) {
    logger.error('The defaults of a search could not be found', error);
    return {};
  }
}

function changeHomeFilters(state: ClassifiedFilters, { payload }: PayloadAction<HomeFilters>) {
  state.homeActiveFilters = mergeFilters(state.homeActiveFilters, payload);
}

/** The current search, and the place of the home feed. No screen asks for ads: changing these restarts the lists. */
export const ClassifiedFiltersSlice = createSlice({
  name: 'classifiedFilters',
  initialState,
  reducers: {
    requestConfig(state) {
      state.filterConfig.status = 'PENDING';
    },
    requestConfigSuccess(state, { payload: item }: PayloadAction<ClassifiedSearchFiltersConfig>) {
      state.filterConfig = { item, status: 'RESOLVED' };
      state.defaultFilters = ClassifiedSearchFiltersConfigHelper.getDefaultValue(item.filters) ?? state.defaultFilters;
      state.searchActiveFilters = mergeStateRight(state.defaultFilters, state.searchActiveFilters);
    },
    requestConfigFailure(state) {
      state.filterConfig.status = 'REJECTED';
    },

    resetActiveFilter(state) {
      state.searchActiveFilters = current(state.defaultFilters);
    },
    /** A new search: nothing of the former one stays. */
    setSearchActiveFilters(state, { payload: search }: PayloadAction<ActiveFilters>) {
      state.searchActiveFilters = mergeStateRight(defaultsFor(search, configOf(current(state))), search);
    },
    updateSearchActiveFilters(state, { payload }: PayloadAction<ActiveFilters>) {
      state.searchActiveFilters = mergeFilters(state.searchActiveFilters, payload);
    },
    /** The map's area takes the place of the chosen location. */
    requestClassifiedsFromMapLocation(state, { payload: corners }: PayloadAction<BoundingBoxFilters>) {
      state.searchActiveFilters = mergeStateRight(state.searchActiveFilters, { ...corners, location: undefined });
    },

    setHomeActiveFilter: changeHomeFilters,
    updateHomeActiveFilter: changeHomeFilters,
    clearHomeFilters(state) {
      state.homeActiveFilters = {};
    },
  },
});

type Root = { classifiedFilters: ClassifiedFilters };

// Not the slice's own `selectors`: those throw on a state without the slice.
export const ClassifiedFiltersSelectors = {
  filterConfig: ({ classifiedFilters }: Root) => classifiedFilters && configOf(classifiedFilters),
  /** Nothing until a configuration was built for a member. */
  configLanguage: ({ classifiedFilters }: Root) => classifiedFilters?.filterConfig.item?.language,
  defaultFilters: ({ classifiedFilters = initialState }: Root) => classifiedFilters.defaultFilters,
  searchActiveFilters: ({ classifiedFilters = initialState }: Root) => classifiedFilters.searchActiveFilters,
  homeActiveFilters: ({ classifiedFilters }: Root) => classifiedFilters?.homeActiveFilters,
};
