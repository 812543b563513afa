/*
 * Joins the search domain to the app: its slices, the tasks that answer their actions, what is
 * persisted, and what is requested at start and after sign-in. A dispatched action reaches its
 * task through a binding, and an action that reports success can set off a further task, as when a
 * saved, changed or deleted search renews the list of saved searches. Recent places take another
 * path than the persisted fields, since tasks of their own load and write them. The guards at the
 * top decide which persisted places and searches are accepted.
 */
import { by, every, latest, latestFor, quiet } from '@/core/bindings';
import { feature } from '@/core/feature';
import { isRecord } from '@/core/isRecord';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { ClassifiedExtendedResultsSlice } from '@/domain/classified/store/lists/ClassifiedExtendedResultsSlice';
import {
  ClassifiedsSlice,
  CountClassifiedsSlice,
  SearchClassifiedsSlice,
} from '@/domain/classified/store/lists/classifiedListSlices';
import { isWholeLocation, type LocationSelection } from '@/domain/location/model/LocationValue';
import type { ActiveFilters, HomeFilters } from './model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from './store/ClassifiedFiltersSlice';
import { RecentLocationSearchSlice } from './store/RecentLocationSearchSlice';
import { RecentSearchSlice, type RecentSearch } from './store/RecentSearchSlice';
import { SavedSearchSlice } from './store/SavedSearchSlice';
import { SuggestedSearchSlice } from './store/SuggestedSearchSlice';
import {
  getClassifiedExtendedResults,
  getClassifiedsList,
  getClassifiedsWithUnknownFilters,
  getSearchedClassifiedsCount,
  getSearchedClassifiedsList,
  onSearchActiveFilterUpdated,
  renewFeed,
} from './tasks/classifiedLists';
import { getSuggestedSearch } from './tasks/getSuggestedSearch';
import { onRequestSearchFilterConfig, renewConfigInLanguage } from './tasks/onRequestSearchFilterConfig';
import {
  forgetRecentLocations,
  loadRecentLocationSearchFromAsyncStorage,
  persistToAsyncStorage,
} from './tasks/recentLocations';
import {
  deleteSearch,
  getSavedSearchList,
  renewSavedSearchList,
  saveSearch,
  updateAlertPreference,
} from './tasks/savedSearches';

const filters = ClassifiedFiltersSlice.actions;
const savedSearches = SavedSearchSlice.actions;
const places = RecentLocationSearchSlice.actions;

/**
 * Guards the place in the home filters. A radius that is null or undefined is tested as 0. The
 * place itself goes through isWholeLocation, as in isStoredSearch, so both agree on which form of
 * a location is readable.
 */
const storedPlace = is.record<LocationSelection>({
  locationValue: is.passing(isWholeLocation),
  // Older versions stored a place without one.
  radius: (stored) => is.number(stored ?? 0),
});

/** Older versions held the place in another form, which the chips can't read. */
function isStoredSearch(stored: unknown) {
  // This has to come first, as destructuring null or undefined would throw.
  if (!isRecord(stored)) return false;
  // The cast checks nothing: both fields may still hold a value of another type, which is why the
  // next line tests them.
  const { terms, location } = stored as ActiveFilters;
  // Missing terms and a missing location both pass, so { terms: 'sofa' } is kept while { terms: 12
  // } is refused. A location is judged by its locationValue alone; its radius isn't looked at.
  return typeof (terms ?? '') === 'string' && (!location || isWholeLocation(location.locationValue));
}

/**
 * A new action that changes the recent places must join the binding of persistToAsyncStorage, or
 * its change won't set off a write. Likewise, a new way to change saved searches needs its success
 * action in the binding of renewSavedSearchList. Saving is keyed by formId, while alert changes
 * and deletions are keyed by the id of the search.
 */
export const search = feature({
  slices: [
    ClassifiedFiltersSlice,
    SavedSearchSlice,
    SuggestedSearchSlice,
    RecentSearchSlice,
    RecentLocationSearchSlice,
  ],
  bindings: [
    latest(filters.requestConfig, onRequestSearchFilterConfig),
    latest(CurrentUserSlice.actions.setProfile, renewConfigInLanguage),
    latest([filters.setSearchActiveFilters, filters.updateSearchActiveFilters], onSearchActiveFilterUpdated),
    latest(filters.requestClassifiedsFromMapLocation, getClassifiedsWithUnknownFilters),

    latest([ClassifiedsSlice.actions.requestClassifieds, renewFeed], getClassifiedsList, 'platform'),
    latest(SearchClassifiedsSlice.actions.requestClassifieds, getSearchedClassifiedsList, 'platform'),
    latest(CountClassifiedsSlice.actions.requestClassifieds, getSearchedClassifiedsCount, 'platform'),
    latest(ClassifiedExtendedResultsSlice.actions.extendedResultsRequest, getClassifiedExtendedResults, 'platform'),
    quiet(SuggestedSearchSlice.actions.getSuggestedSearchRequest, getSuggestedSearch, 'platform'),

    latest(savedSearches.getSavedSearchListRequest, getSavedSearchList, 'platform'),
    latestFor(savedSearches.saveSearchRequest, by('formId'), saveSearch, 'platform'),
    latestFor(savedSearches.updateAlertPreferenceRequest, by('id'), updateAlertPreference, 'platform'),
    latestFor(savedSearches.deleteSearchRequest, by('id'), deleteSearch, 'platform'),
    every(
      [savedSearches.saveSearchSuccess, savedSearches.updateAlertPreferenceSuccess, savedSearches.deleteSearchSuccess],
      renewSavedSearchList,
    ),

    latest(places.loadRecentLocationSearchesRequest, loadRecentLocationSearchFromAsyncStorage),
    latest(
      [
        places.saveRecentLocationSearchRequest,
        places.deleteRecentLocationSearchRequest,
        places.deleteRecentLocationSearchRequestWithoutRadius,
      ],
      persistToAsyncStorage,
    ),
    every(CurrentUserSlice.actions.logoutSuccess, forgetRecentLocations),
  ],
  persisted: {
    homeFilters: field(
      ClassifiedFiltersSlice,
      'homeActiveFilters',
      is.record<HomeFilters>({ location: is.optional(storedPlace) }),
    ),
    recentSearchHistory: field(
      RecentSearchSlice,
      'list',
      is.listOf(is.record<RecentSearch>({ uuid: is.text, search: is.passing(isStoredSearch) })),
    ),
  },
  // Also without a snapshot: the first place that is picked writes the whole list.
  requestsAtStart: () => [places.loadRecentLocationSearchesRequest()],
  // In this order: saved searches are read with the configuration.
  requestsAfterSignIn: () => [filters.requestConfig(), savedSearches.getSavedSearchListRequest()],
});
