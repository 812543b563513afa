import { call } from 'typed-redux-saga';
import type { ApiResponse, Problem } from './ApiResponse';
import { putAll, type Next } from './putAll';

interface Outcome<Data> {
  success: (data: Data, answer: ApiResponse<Data>) => Next;
  failure: (problem: Problem | undefined, status?: number) => Next;
  /** What an exception dispatches where it is not the failure without a body; it is reported in any case. */
  thrown?: (error: Error) => Next;
  /** An answer without a body is a failure. */
  needsBody?: boolean;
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
