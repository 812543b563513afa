import type { Action } from '@reduxjs/toolkit';
import { storeAccess } from '@/core/storeAccess';

/** For a link that is a request: those who resolve links pass only navigation on, so its handler sends it itself. */
export function dispatchAndReturn(request: Action) {
  storeAccess.dispatch(request);
  return request;
}
