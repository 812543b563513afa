import { call, type SagaGenerator } from 'typed-redux-saga';

/** By an ad's uuid, the end of the last work that was lined up for it. */
const queueEnds = new Map<string, Promise<unknown>>();

/** Runs once all earlier work on this ad has ended: each request sends the whole ad, so no two may cross. */
export function* inTurn(uuid: string, work: () => Generator<unknown, void>): SagaGenerator<void> {
  const earlierWork = queueEnds.get(uuid);
  let endTurn!: () => void;
  const queueEnd = Promise.all([earlierWork, new Promise<void>((resolve) => (endTurn = resolve))]);
  queueEnds.set(uuid, queueEnd);
  void queueEnd.then(() => queueEnds.get(uuid) === queueEnd && queueEnds.delete(uuid));
  try {
    if (earlierWork) yield* call(() => earlierWork);
    yield* call(work);
  } finally {
    endTurn();
  }
}
