import type { SagaGenerator } from 'typed-redux-saga';
import { putAll, type Next } from '@/core/putAll';
import { errorTextOf } from '../model/errorTextOf';
import { Refusal } from '../model/Refusal';

/**
 * What `ask` is to one request, this is to a flow of many: it gives their result, or dispatches the failure with
 * the text of whatever ended them and gives nothing.
 */
export function* orFailure<Result>(steps: SagaGenerator<Result>, failure: (text: string) => Next) {
  try {
    return yield* steps;
  } catch (error) {
    yield* putAll(failure(errorTextOf(error)));
    if (error instanceof Refusal) return undefined;
    // The root task reports it.
    throw error;
  }
}
