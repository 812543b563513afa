/*
 * Moves the recent places between the store and the key-value storage. Loading filters what was
 * stored, merges it under the places already in the slice and writes back only when the result may
 * differ. Writing takes the whole list from the slice, so the slice must be up to date first.
 */
import { call, put, select } from 'typed-redux-saga';
import { isLocationSelection } from '@/domain/location/model/LocationValue';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import {
  RecentLocationSearchSelectors,
  RecentLocationSearchSlice,
  withNewestFirst,
} from '../store/RecentLocationSearchSlice';

const STORAGE_KEY = 'recent_location_searches';

const { actions } = RecentLocationSearchSlice;

export function* persistToAsyncStorage() {
  try {
    yield* call(keyValueStore.set, STORAGE_KEY, JSON.stringify(yield* select(RecentLocationSearchSelectors.list)));
    yield* put(actions.saveRecentLocationSearchSuccess());
  } catch (error) {
    yield* put(actions.saveRecentLocationSearchFailure(String(error)));
  }
}

export function* loadRecentLocationSearchFromAsyncStorage() {
  try {
    // A missing or empty entry reads as an empty list. Valid JSON that isn't an array has no
    // `filter`, so it throws on the next line and ends in the failure action.
    const storedList: unknown[] = JSON.parse((yield* call(keyValueStore.get, STORAGE_KEY)) || '[]');
    const wellFormed = storedList.filter(isLocationSelection);
    // A place that was picked during the reading has been written over the stored ones.
    const currentList = yield* select(RecentLocationSearchSelectors.list);
    yield* put(actions.loadRecentLocationSearchesSuccess(withNewestFirst(currentList, wellFormed)));
    // Writes only if a place was picked meanwhile or an entry was dropped. It has to follow the
    // put above, because persistToAsyncStorage stores the list that the slice holds by then.
    if (currentList.length > 0 || wellFormed.length < storedList.length) yield* persistToAsyncStorage();
  } catch (error) {
    yield* put(actions.saveRecentLocationSearchFailure(String(error)));
  }
}

/** At a logout. They tell where the member lives, or wants to. */
export function* forgetRecentLocations() {
  yield* call(keyValueStore.remove, STORAGE_KEY);
}
