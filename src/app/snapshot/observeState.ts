import { buffers } from 'redux-saga';
import { actionChannel, delay, flush, put, select, take } from 'typed-redux-saga';
import { isDeepEqual } from '@/core/isDeepEqual';
import { logger } from '@/core/logger';
import { PersistentSelectors, PersistentSlice } from '@/core/persistence/PersistentSlice';
import { localStorageReduxLens } from './localStorageReduxLens';

const QUIET_MS = 500;

function* savePersistentStateDiff() {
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

/** After each burst of actions, records the persisted values that differ from the mirror. Never ends. */
export function* observeState() {
  // What start-up has changed must not wait for an action that may never come.
  yield* savePersistentStateDiff();

  // The library's `debounce` would set and clear a timer at every action. Here an action only notes its time.
  let quietAt = 0;
  function noteTime() {
    quietAt = performance.now() + QUIET_MS;
    return true;
  }
  const actions = yield* actionChannel(noteTime, buffers.sliding(1));
  while (true) {
    yield* take(actions);
    for (let awaited; awaited !== quietAt;) {
      awaited = quietAt;
      yield* delay(Math.min(Math.max(awaited - performance.now(), 0), QUIET_MS));
    }
    yield* flush(actions);
    yield* savePersistentStateDiff();
  }
}
