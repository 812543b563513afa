import { call, getContext, spawn } from 'typed-redux-saga';
import type { EventName, EventProperties } from './EventTypes';
import type { trackQvlEvent } from './trackQvlEvent';

/** The store puts `trackQvlEvent` into the context of its tasks. */
function* trackEventSaga(name: EventName, properties: EventProperties = {}) {
  const track = yield* getContext<typeof trackQvlEvent>('trackQvlEvent');
  yield* call(track, name, properties);
}

/** For workers: `yield* trackEvent(…)`. Detached, so the worker neither waits for it nor fails with it. */
export const trackEvent = (name: EventName, properties: EventProperties = {}) =>
  spawn(trackEventSaga, name, properties);
