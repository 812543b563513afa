import { call, type SagaGenerator } from 'typed-redux-saga';

/** By an ad's uuid, the end of the last work that was lined up for it. */
const lines = new Map<string, Promise<unknown>>();

/** Runs once all earlier work on this ad has ended: each request sends the whole ad, so no two may cross. */
export function* inTurn(uuid: string, work: () => Generator<unknown, void>): SagaGenerator<void> {
  const earlier = lines.get(uuid);
  let end!: () => void;
  const line = Promise.all([earlier, new Promise<void>((resolve) => (end = resolve))]);
  lines.set(uuid, line);
  void line.then(() => lines.get(uuid) === line && lines.delete(uuid));
  try {
    if (earlier) yield* call(() => earlier);
    yield* call(work);
  } finally {
    end();
  }
}
