import { buffers } from 'redux-saga';
import { actionChannel, delay, flush, take } from 'typed-redux-saga';
import { savePersistentStateDiff } from './savePersistentStateDiff';

const QUIET_MS = 500;

/** After each burst of actions, saves what has changed. Never ends. */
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
