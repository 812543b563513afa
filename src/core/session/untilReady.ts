import { select, take } from 'typed-redux-saga';
import { markAppAsReadyAction, SessionStateSelectors } from './SessionStateSlice';

/** For what comes from outside: the first screen of a start would cover it, or there is no screen at all yet. */
export function* untilReady() {
  if (!(yield* select(SessionStateSelectors.isReady))) yield* take(markAppAsReadyAction.type);
}
