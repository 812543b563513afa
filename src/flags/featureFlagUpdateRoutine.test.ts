/*
 * Runs the routine as a saga on a store with the flags slice, and plays the part of the platform
 * by calling the listener that the routine registers. Nothing here answers a request, so a
 * download that has begun shows as PENDING until the test dispatches an outcome.
 */
import { configureStore } from '@reduxjs/toolkit';
import { AppState, type AppStateStatus } from 'react-native';
import createSagaMiddleware from 'redux-saga';
import { FeatureFlagSlice } from './FeatureFlagSlice';
import { featureFlagUpdateRoutine } from './featureFlagUpdateRoutine';

const { requestFeatureFlagSuccess, requestFeatureFlagFailed } = FeatureFlagSlice.actions;
const TEN_MINUTES = 600_000;

function startRoutine(msSinceSuccess?: number) {
  // The clock stands still, so the limit can be tested to the millisecond.
  jest.spyOn(Date, 'now').mockReturnValue(10 * TEN_MINUTES);
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear().mockReturnValue({ remove });
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: { featureFlags: FeatureFlagSlice.reducer },
    middleware: (standard) => standard().concat(sagas),
  });
  if (msSinceSuccess !== undefined) {
    store.dispatch(requestFeatureFlagSuccess({ featureFlags: [], lastSuccessTimestamp: Date.now() - msSinceSuccess }));
  }
  const task = sagas.run(featureFlagUpdateRoutine);
  const isDownloading = () => store.getState().featureFlags.status === 'PENDING';
  // The saga runs synchronously up to its first wait, so the listener is already registered here.
  return { store, task, remove, isDownloading, report: listen.mock.calls[0][1] };
}

afterEach(() => jest.restoreAllMocks());

// Now is 6,000,000. A success 600,001 ms ago was at 5,399,999 and went stale at 5,999,999; one
// exactly 600,000 ms ago is not stale yet. Without any success, now itself stands in for the time,
// which is never stale.
test.each<[AppStateStatus, number | undefined, boolean]>([
  ['active', TEN_MINUTES + 1, true],
  ['active', TEN_MINUTES, false],
  ['active', undefined, false],
  ['background', TEN_MINUTES + 1, false],
])('"%s", %s ms after the last success: downloads is %s', (appState, msSinceSuccess, expected) => {
  const { report, isDownloading } = startRoutine(msSinceSuccess);
  report(appState);
  expect(isDownloading()).toBe(expected);
});

test('a list that failed is asked for at the next return, however short the absence', () => {
  const { store, report, isDownloading } = startRoutine();
  store.dispatch(requestFeatureFlagFailed());
  report('active');
  expect(isDownloading()).toBe(true);
});

test('returns during a download are dropped, the next one tries again, and the end stops listening', () => {
  const { store, task, remove, report, isDownloading } = startRoutine(TEN_MINUTES + 1);
  report('active');
  // The routine is still waiting for the download, so nobody takes this state. Were it buffered,
  // the failure below would set off another download at once.
  report('active');
  store.dispatch(requestFeatureFlagFailed());
  expect(isDownloading()).toBe(false);

  report('active');
  expect(isDownloading()).toBe(true);

  // Cancelling runs the routine's `finally`, which closes the channel and so removes the listener.
  task.cancel();
  expect(remove).toHaveBeenCalled();
});
