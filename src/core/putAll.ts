import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';

/** One action, or several in their order. What is falsy is left out: `[failure(), isShown && toast()]`. */
export type Next = Action | (Action | false | undefined)[];

export function* putAll(next: Next) {
  for (const action of [next].flat()) if (action) yield* put(action);
}
