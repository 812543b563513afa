import { put, select } from 'typed-redux-saga';
import { isDeepEqual } from '@/core/isDeepEqual';
import { logger } from '@/core/logger';
import { PersistentSelectors, PersistentSlice } from '@/core/persistence/PersistentSlice';
import { localStorageReduxLens } from './localStorageReduxLens';

/** Records the persisted values that differ from the mirror. */
export function* savePersistentStateDiff() {
  const state = yield* select();
  const mirror = PersistentSelectors.all(state);
  const changed = localStorageReduxLens
    .map(([key, lens]) => [key, lens.getState(state[lens.slice])] as const)
    .filter(([key, value]) => !isDeepEqual(mirror[key], value));
  if (!changed.length) return;

  const names = JSON.stringify(changed.map(([key]) => key));
  logger.info(`[PersistentState] ${changed.length} keys has been updated ${names}, saving state`);
  yield* put(PersistentSlice.actions.persistProperties(Object.fromEntries(changed)));
}
