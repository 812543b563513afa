import { call, select } from 'typed-redux-saga';
import { PersistentSelectors } from '@/core/persistence/PersistentSlice';
import { replaceUnreadSnapshot, saveSnapshot } from './snapshotStorage';

export function* saveSnapshotSaga() {
  yield* call(saveSnapshot, yield* select(PersistentSelectors.all));
}

export function* replaceUnreadSnapshotSaga() {
  yield* call(replaceUnreadSnapshot, yield* select(PersistentSelectors.all));
}
