import { call, put, select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { isGoogleLocation } from '@/domain/location/model/LocationValue';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import {
  ClassifiedCreationRecentLocationSelectors,
  ClassifiedCreationRecentLocationSlice,
} from '../store/ClassifiedCreationRecentLocationSlice';

const STORAGE_KEY = 'classified_creation_recent_location';

const { actions } = ClassifiedCreationRecentLocationSlice;

export function* persistClassifiedCreationRecentLocationToAsyncStorage() {
  try {
    const list = yield* select(ClassifiedCreationRecentLocationSelectors.list);
    yield* call(keyValueStore.set, STORAGE_KEY, JSON.stringify(list));
    yield* put(actions.saveRecentLocationSearchSuccess());
  } catch (error) {
    logger.error(`persistClassifiedCreationRecentLocationToAsyncStorage saga: ${error}`);
    yield* put(actions.saveRecentLocationSearchFailure(String(error)));
  }
}

export function* loadClassifiedCreationRecentLocationFromAsyncStorage() {
  try {
    const stored: unknown = JSON.parse((yield* call(keyValueStore.get, STORAGE_KEY)) || '[]');
    // The ads API knows a place by its Google id alone.
    const usable = Array.isArray(stored) ? stored.filter((one) => isGoogleLocation(one) && one.rawInfos?.place_id) : [];
    yield* put(actions.loadRecentLocationSearchesSuccess(usable));
  } catch (error) {
    logger.error(`loadClassifiedCreationRecentLocationFromAsyncStorage saga: ${error}`);
    yield* put(actions.loadRecentLocationSearchesFailure(String(error)));
  }
}

/** Before any place can be picked: saving one writes the whole list, and would drop those that weren't read. */
export function* loadRecentLocationsIfNone() {
  const list = yield* select(ClassifiedCreationRecentLocationSelectors.list);
  if (!list.length) yield* put(actions.loadRecentLocationSearchesRequest());
}

/** At a logout. They are the member's own addresses. */
export function* forgetRecentLocations() {
  yield* call(keyValueStore.remove, STORAGE_KEY);
}
