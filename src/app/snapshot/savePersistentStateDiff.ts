import { put, select } from 'typed-redux-saga';
import { isDeepEqual } from '@/core/isDeepEqual';
import { logger } from '@/core/logger';
import { PersistentSelectors, PersistentSlice } from '@/core/persistence/PersistentSlice';
import { localStorageReduxLens } from './localStorageReduxLens';

/** Records the persisted values that differ from the last saved ones. */
export function* savePersistentStateDiff() {
  const state = yield* select();
  const savedValues = PersistentSelectors.all(state);
  const changedEntries = localStorageReduxLens
    .map(([key, lens]) => [key, lens.getState(state[lens.slice])] as const)
    .filter(([key, value]) => !isDeepEqual(savedValues[key], value));
  if (!changedEntries.length) return;

  const names = JSON.stringify(changedEntries.map(([key]) => key));
  logger.info(`[PersistentState] ${changedEntries.length} keys has been updated ${names}, saving state`);
  yield* put(PersistentSlice.actions.persistProperties(Object.fromEntries(changedEntries)));
}
