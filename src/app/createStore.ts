import { configureStore, type Middleware } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import type { Clients } from '@/core/bindings';
import type { Feature } from '@/core/feature';
import { logger } from '@/core/logger';
import { root } from '@/core/root';
import { attachStore } from '@/core/storeAccess';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { createMainReducer } from './mainReducer';
import { startUpBindings } from './startUp/startUpBindings';

const SLOW_CHECK_MS = 128;

// Navigation parameters live in memory only and may hold callbacks. The dates of an interval or a period never reach the state.
const UNCHECKED_PATHS = [
  'params',
  'actions',
  'payload.params',
  'payload.interval',
  'payload.period',
  'meta.arg',
  'meta.baseQueryMeta',
];

function reportEscapedError(error: Error, { sagaStack }: { sagaStack: string }) {
  logger.error(sagaStack, error);
  errorReporting.captureMessage(sagaStack);
  errorReporting.captureException(error);
}

/** Creates the store from the features' rows and starts its root task. */
export function createStore(features: readonly Feature[], clients: Clients, ...middleware: Middleware[]) {
  const tasks = createSagaMiddleware({ context: { trackQvlEvent, features, clients }, onError: reportEscapedError });
  const store = configureStore({
    reducer: createMainReducer(features),
    middleware: (defaults) =>
      defaults({
        thunk: { extraArgument: clients },
        immutableCheck: { warnAfter: SLOW_CHECK_MS },
        serializableCheck: { warnAfter: SLOW_CHECK_MS, ignoredActionPaths: UNCHECKED_PATHS },
      }).concat(tasks, ...features.flatMap((one) => one.middleware ?? []), ...middleware),
    devTools: __DEV__,
  });

  attachStore(store);
  FeatureFlagService.setStore(store);
  tasks.run(root, [...startUpBindings, ...features.flatMap(({ bindings = [] }) => bindings)], clients);
  return store;
}
