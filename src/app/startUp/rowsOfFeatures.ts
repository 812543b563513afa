import { getContext } from 'typed-redux-saga';
import type { Feature } from '@/core/feature';

/** One kind of row, from each feature of this store that has it, in the order of `features`. */
export function* rowsOfFeatures<Kind extends keyof Feature>(kind: Kind) {
  const features = yield* getContext<readonly Feature[]>('features');
  return features.map((one) => one[kind]).filter((row) => row !== undefined);
}
