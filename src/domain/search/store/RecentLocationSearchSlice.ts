/*
 * Keeps the places recently picked for a search, and the status of loading and storing them. A
 * pick or a deletion changes the list as soon as it is requested; its success action has no list
 * to apply. Loading works the other way round: the list is replaced when the answer arrives. Id
 * and radius together identify an entry, so one place can stand in the list with several radii.
 */
import { createSelector, createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { LocationSelection } from '@/domain/location/model/LocationValue';

const MAX_LOCATIONS = 20;

interface RecentLocationSearch {
  /** Newest first. A place may come several times, with different radii. */
  list: LocationSelection[];
  statusType: StatusType;
  error?: string;
}

/**
 * Both parts must match: deleting a place with radius 10 leaves the same place with radius 5.
 */
type LocationKey = { id: string; radius: number };

const initialState: RecentLocationSearch = { list: [], statusType: 'IDLE' };
const startChange = request<RecentLocationSearch>().pending;
const { pending, resolved, rejected, isPending } = request<RecentLocationSearch>({ clearedBy: [] });

const hasKey = (entry: LocationSelection, { id, radius }: LocationKey) =>
  entry.locationValue.id === id && entry.radius === radius;

/**
 * Puts the newer entries in front and drops their equals from the older ones, so picking a place
 * again moves it to the top. With A/10 newer and B/5, A/10, A/3 older, the result is A/10, B/5,
 * A/3. Repeats within one of the two lists are not removed. Beyond 20 entries the last ones fall
 * off.
 */
export function withNewestFirst(newer: LocationSelection[], older: LocationSelection[]) {
  const isNewer = ({ locationValue: { id }, radius }: LocationSelection) =>
    newer.some((entry) => hasKey(entry, { id, radius }));
  return [...newer, ...older.filter((entry) => !isNewer(entry))].slice(0, MAX_LOCATIONS);
}

/** The places that the member last picked for a search. */
export const RecentLocationSearchSlice = createSlice({
  name: 'RecentLocationSearch',
  initialState,
  reducers: {
    saveRecentLocationSearchRequest: startChange((state, picked: LocationSelection) => {
      state.list = withNewestFirst([picked], state.list);
    }),
    deleteRecentLocationSearchRequest: startChange((state, key: LocationKey) => {
      state.list = state.list.filter((entry) => !hasKey(entry, key));
    }),
    deleteRecentLocationSearchRequestWithoutRadius: startChange((state, { id }: { id: string }) => {
      // Matches by id alone, so the place goes with all its radii.
      state.list = state.list.filter(({ locationValue }) => locationValue.id !== id);
    }),
    saveRecentLocationSearchSuccess: resolved(),
    saveRecentLocationSearchFailure: rejected((error: string) => error),

    loadRecentLocationSearchesRequest: pending(),
    loadRecentLocationSearchesSuccess: resolved((state, list: LocationSelection[]) => {
      // Replaces the held list as a whole: a pick made before the answer stays only if the answer
      // contains it.
      state.list = list;
    }),
  },
  selectors: {
    ...fieldsOf<RecentLocationSearch>()('list', 'statusType', 'error'),
    isLoading: isPending,
    /** Each place once. */
    listLocation: createSelector([({ list }: RecentLocationSearch) => list], (list) =>
      list
        .map(({ locationValue }) => locationValue)
        .filter(({ id }, index, places) => places.findIndex((place) => place.id === id) === index),
    ),
  },
});

/**
 * These take the root state and look for the slice under its name, so its reducer must be mounted
 * as RecentLocationSearch.
 */
export const RecentLocationSearchSelectors = RecentLocationSearchSlice.selectors;
