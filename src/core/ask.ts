import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import type { ApiResponse, Problem } from './ApiResponse';

type Next = Action | (Action | false | undefined)[];

interface Outcome<Data> {
  success: (data: Data, answer: ApiResponse<Data>) => Next;
  failure: (problem: Problem | undefined, status?: number) => Next;
  /** What an exception dispatches where it is not the failure without a body; it is reported in any case. */
  thrown?: (error: Error) => Next;
  /** An answer without a body is a failure. */
  needsBody?: boolean;
}

function* putAll(next: Next) {
  for (const action of [next].flat()) if (action) yield* put(action);
}

/** Asks the service, then dispatches in their order the actions that the answer calls for. */
export function* ask<Data>(
  send: () => Promise<ApiResponse<Data>>,
  { success, failure, thrown = () => failure(undefined), needsBody }: Outcome<Data>,
) {
  try {
    const answer = yield* call(send);
    if (!answer.ok) yield* putAll(failure(answer.data, answer.status));
    else if (needsBody && answer.data === undefined) yield* putAll(failure(undefined, answer.status));
    else yield* putAll(success(answer.data as Data, answer));
  } catch (error) {
    // No request may stay pending, or its screen would load for ever.
    yield* putAll(thrown(error instanceof Error ? error : new Error(String(error))));
    throw error;
  }
}
