import { call, race, take, type SagaGenerator } from 'typed-redux-saga';
import { LoginSlice } from '../../store/LoginSlice';

/** The result of the steps, or nothing when their screen is left first: they then stop wherever they wait. */
export function* unlessCancelled<Result>(steps: SagaGenerator<Result>) {
  const { result } = yield* race({ result: call(() => steps), cancelled: take(LoginSlice.actions.cancel.type) });
  return result as Result | undefined;
}
