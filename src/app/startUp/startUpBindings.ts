import { put } from 'typed-redux-saga';
import { every, first, latest } from '@/core/bindings';
import { listenPersistentStateChange, PersistentSlice } from '@/core/persistence/PersistentSlice';
import { initApp } from '@/core/session/bootstrapActions';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { observeState } from '../snapshot/observeState';
import { saveSnapshotSaga } from '../snapshot/saveSnapshotSaga';
import { initAppSaga } from './initAppSaga';

/** Nothing is saved before this: a start that fails half way must leave the stored snapshot as it was. */
function* onApplicationReady() {
  yield* put(listenPersistentStateChange());
}

/** These workers read the rows of all features, so they can't be rows of one. */
export const startUpBindings = [
  latest(initApp, initAppSaga),
  latest(markAppAsReadyAction, onApplicationReady),
  first(listenPersistentStateChange, observeState),
  every(PersistentSlice.actions.persistProperties, saveSnapshotSaga),
];
