import { createAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { putAll } from '@/core/putAll';
import type { RootState } from '@/core/storeAccess';
import { ClassifiedsSelectors, ClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import {
  ProProfileListHomeSelectors,
  ProProfileListHomeSlice,
  ProProfileSearchSlice,
} from '@/domain/pros/store/proSearchSlices';
import type { HomeFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { DEFAULT_PRO_SEARCH_LIMIT } from '@/links/routeMap/generateAppFiltersFromPath';

const RANDOM_OFFSETS = 100;
/** A slow phone takes long to draw the home after the sign-in. */
const RECENT_MS = 30_000;

const feedActions = ClassifiedsSlice.actions;
const prosActions = ProProfileListHomeSlice.actions;
const directoryActions = ProProfileSearchSlice.actions;

export const selectHomeLocation = (state: RootState) => ClassifiedFiltersSelectors.homeActiveFilters(state).location;

/** Said at each sign-in, so that the ads come while the home is still being drawn, and by each home that opens. */
export const wantFirstAds = createAction('Home/wantFirstAds');

export function* loadFirstAds() {
  const lastRequestAt = (yield* select(ClassifiedsSelectors.lastSearchTimestamp)) ?? 0;
  if (Date.now() - lastRequestAt > RECENT_MS) yield* put(feedActions.requestClassifieds({ page: 1 }));
}

/** So that the same professionals aren't always the first to be seen. */
export const randomOffset = () => Math.floor(Math.random() * RANDOM_OFFSETS);

export const proQuery = (location: LocationSelection | undefined, offset: number) => ({
  filters: { keywords: '', location },
  offset,
  limit: DEFAULT_PRO_SEARCH_LIMIT,
});

/** The actions that empty the professionals tab and start it again at this offset. */
export const restartProList = (location: LocationSelection | undefined, offset: number) => [
  prosActions.clearProProfileResults(),
  prosActions.setFilters({ offset }),
  prosActions.getProProfileSearchRequest(proQuery(location, offset)),
];

/** Both tabs start again around the new place, and the directory will open on it. */
export function* onHomeFilterUpdated({ payload }: { payload?: HomeFilters }) {
  const location = payload?.location;
  const query = proQuery(location, 0);
  yield* putAll([
    feedActions.clearClassifieds(),
    feedActions.requestClassifieds({ page: 1 }),
    prosActions.clearProProfileResults(),
    prosActions.getProProfileSearchRequest(query),
    // Results that are held belong to another place, and the next page would follow them.
    directoryActions.clearProProfileResults(),
    directoryActions.setFilters(query),
    directoryActions.setLocationUiFilters({ userRadius: location?.radius, locationName: location?.locationValue.name }),
  ]);
}

/** A random offset may lie beyond the last professional of a small town. */
export function* restartOvershotProList() {
  const items = yield* select(ProProfileListHomeSelectors.items);
  const nbItems = yield* select(ProProfileListHomeSelectors.nbItems);
  const { offset, limit } = yield* select(ProProfileListHomeSelectors.queryFilters);
  const requestedOffset = offset - limit;
  if (items.length || !nbItems || requestedOffset < nbItems) return;
  yield* putAll(restartProList(yield* select(selectHomeLocation), 0));
}
