/*
 * Sends real flag requests from a started store to the sandbox server, and checks what is sent,
 * what is stored and what gets reported. An extra binding runs the blocking download, so that a
 * test can await its end before it reads the state.
 */
import { createAction } from '@reduxjs/toolkit';
import { call } from 'typed-redux-saga';
import { every } from '@/core/bindings';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { analytics } from '@/tracking/analytics';
import { device } from '@/platform/device/device';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { FeatureFlagService } from './FeatureFlagService';
import { FeatureFlagSlice } from './FeatureFlagSlice';
import { features } from './features';
import { getFeatureFlagBlocking } from './getFeatureFlagBlocking';
import { NewFeaturesEnum } from './NewFeaturesEnum';

const { TOUCH_ID, VACATION_RENTAL_SMS_BOOKING } = NewFeaturesEnum;
const { requestFeatureFlag, requestFeatureFlagSuccess } = FeatureFlagSlice.actions;
const PATH = '/api/v2/feature_flags';
const waitForFlags = createAction<{ isBackground?: boolean }>('test/waitForFlags');

const sandbox = withSandbox();
afterEach(() => jest.restoreAllMocks());

function start() {
  // Replaced by each download with the function that resolves its own promise, so downloads of one
  // store must be awaited one after the other.
  let ended = () => {};
  const waiter = every(waitForFlags, function* (action) {
    yield* call(getFeatureFlagBlocking, action);
    ended();
  });
  const { store, actions } = startStore({ sandbox, rows: { bindings: [waiter] } });
  async function download(isBackground?: boolean) {
    await new Promise<void>((resolve) => {
      // Set before the dispatch, so that the end of this download can't reach an earlier function.
      ended = resolve;
      store.dispatch(waitForFlags({ isBackground }));
    });
    return store.getState().featureFlags;
  }
  return { store, actions, download };
}

// Both have the same vanity and analytics id in the store. Without a session neither may be sent,
// so the query has no such key at all and the headers are absent.
test.each([
  { who: 'a member', sessionToken: 'token', query: { analytics_id: 'a-1' }, member: ['token', 'ada'] },
  { who: 'a member without a session', sessionToken: undefined, query: {}, member: [undefined, undefined] },
])('what $who tells the server', async ({ sessionToken, query, member }) => {
  const { store, download } = start();
  store.dispatch(CurrentUserSlice.actions.updateProfile({ vanity: 'ada', analyticsId: 'a-1' }));
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken }));
  await download();

  const [{ query: sent, headers }] = await sandbox.requests(PATH);
  expect(sent).toEqual({
    platform: 'app',
    device_id: 'device-id',
    appVersion: '1.2.3.45',
    appOrigin: device.system,
    ...query,
  });
  expect([headers['x-session-token'], headers.appvanity]).toEqual(member);
  expect(headers).toMatchObject({
    appversion: '1.2.3.45',
    apporigin: device.system,
    uniquedeviceid: 'device-id',
    authorization: `Basic ${btoa('staff:pass:word')}`,
  });
});

test.each([undefined, true])(
  'a download (background: %s) is stored, and analytics hear of its A/B tests',
  async (isBackground) => {
    const setAbTests = jest.spyOn(analytics, 'setAbTests');
    await sandbox.setFlags({
      [TOUCH_ID]: { isEnabled: true, abTestFirstStartedAt: '2024-01-01' },
      [VACATION_RENTAL_SMS_BOOKING]: true,
    });
    const { status, downloadedFeatureListCache } = await start().download(isBackground);

    expect(status).toBe('RESOLVED');
    // The stored list has exactly the flags of the build, in their order: the second flag sent
    // above is not among them.
    expect(downloadedFeatureListCache.map(({ id }) => id)).toEqual(features.map(({ id }) => id));
    // In the foreground the download is live at once; from the background it only reaches the
    // cache, and the flag still reads its default, off.
    expect(FeatureFlagService.isFeatureFlagUsed(TOUCH_ID)).toBe(!isBackground);
    expect(setAbTests.mock.calls).toEqual([[{ [TOUCH_ID]: true }]]);
  },
);

// Each answer with a status warns once: `[null]` is left empty once non-records are filtered out,
// and the 500 is refused although its body is a proper list. An aborted request has no status,
// counts as being offline and gives no warning.
test.each([
  [{ status: 200, body: [] }, 1],
  [{ status: 200, body: { message: 'Not a list' } }, 1],
  [{ status: 200, body: [null] }, 1],
  [{ status: 404 }, 1],
  [{ status: 500, body: [{ name: TOUCH_ID, isEnabled: true }] }, 1],
  [{ abort: true }, 0],
])('%j ends the wait, keeps the flags, and is remembered; warnings: %i', async (answer, nbWarnings) => {
  const warned = jest.spyOn(errorReporting, 'captureWarning').mockImplementation();
  await sandbox.fault({ path: PATH, ...answer });
  const state = await start().download();
  // Only these two fields may differ from a fresh state: the live list and the cache stay, and no
  // time of success is set.
  expect(state).toEqual({ ...FeatureFlagSlice.getInitialState(), status: 'REJECTED', isListMissing: true });
  expect(warned).toHaveBeenCalledTimes(nbWarnings);
});

test('an error of analytics is reported, and the download still counts', async () => {
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  // Analytics are called after the success is dispatched, so the throw comes too late to undo the
  // status.
  jest.spyOn(analytics, 'setAbTests').mockImplementation(() => {
    throw new Error('Broken');
  });
  expect((await start().download()).status).toBe('RESOLVED');
  expect(reported).toHaveBeenCalled();
});

test('of two requests only the second has an outcome', async () => {
  const { store, actions, download } = start();
  // The two requests differ in `isBackground`, which the success carries along: the one success
  // must be that of the second, as the first is cancelled.
  store.dispatch(requestFeatureFlag({ isBackground: true }));
  await download(false);
  await sandbox.requests();
  expect(actions.filter(requestFeatureFlagSuccess.match)).toMatchObject([{ payload: { isBackground: false } }]);
});
