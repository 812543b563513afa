import { call, select } from 'typed-redux-saga';
import { PersistentSelectors } from '@/core/persistence/PersistentSlice';
import { saveSnapshot } from './snapshotStorage';

export function* saveSnapshotSaga() {
  yield* call(saveSnapshot, yield* select(PersistentSelectors.all));
}
