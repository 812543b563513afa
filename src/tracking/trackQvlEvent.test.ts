/*
 * Drives the product events from their entry points (plain call, screen, worker, hook) to a
 * sandbox endpoint, and checks what arrives there. The recording itself is real: `recordEvent` is
 * only watched, so that `arrived` can wait for its promises before it reads the endpoint. The
 * client is module state shared by the tests. The first one therefore needs its place at the top,
 * and the later ones call `init` themselves.
 */
import { createAction } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import { every } from '@/core/bindings';
import { config } from '@/core/environment/config';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { buildSettings } from '@/platform/settings/buildSettings';
import { device } from '@/platform/device/device';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { analytics } from './analytics';
import type { EventsRequest } from './AnalyticsClient';
import type { EventName } from './EventTypes';
import { init } from './init';
import { initAnalyticsSaga } from './initAnalyticsSaga';
import { trackEvent } from './trackEvent';
import { trackQvlEvent } from './trackQvlEvent';
import { trackScreen } from './trackScreen';
import { useOnMountTrackingEvent } from './useOnMountTrackingEvent';

/**
 * Silenced, and still counted: the last tests rest on how many warnings there were.
 */
const warn = jest.spyOn(logger, 'warn').mockImplementation();
/**
 * Without a mock implementation the spy calls through, and its results hold what each recording
 * returned.
 */
const recordEvent = jest.spyOn(analytics, 'recordEvent');
const sandbox = withSandbox();

// Set before any test starts the client. The first test expects `/events` at the origin, so the
// path given here must not show up in the address.
beforeAll(() => {
  config.defaultEnv.qvl.api_url = `${sandbox.origin}/a/path`;
});
beforeEach(() => {
  // Restored each time, because the disabled cases below overwrite it.
  buildSettings.ANALYTICS_ENABLED = 'true';
  // Clears calls and results but keeps implementations: `warn` stays silent, and `arrived` waits
  // for the recordings of the current test alone.
  jest.clearAllMocks();
});

/** What has arrived once every recording has ended. */
async function arrived() {
  // A rejected recording must not end the wait, since failures are among the cases tested, hence
  // `allSettled`.
  await Promise.allSettled(recordEvent.mock.results.map(({ value }) => value));
  const events = await sandbox.events<EventsRequest>();
  // Requests sent side by side may arrive in any order, so they are compared in order of name.
  return events.sort((a, b) => String(a.name).localeCompare(String(b.name)));
}

// First in the file: only here has the client never been started.
test('an event from before the start waits for it, and arrives with every field', async () => {
  // The lower bound for `sessionStart`, taken before anything is recorded.
  const before = Date.now();
  trackQvlEvent('ad - added to favorites', { ad_category: 'bikes' });

  // A stand-alone action triggers the start, so the test decides when it happens: after the event
  // was tracked, and after the flags and the analytics id have been put into the store.
  const started = createAction('test/started');
  const { store } = startStore({ rows: { bindings: [every(started, initAnalyticsSaga)] } });
  const featureFlags = [{ id: 'babysitting' as const, label: '', desc: '', isUsed: true, isAbTest: true }];
  store.dispatch(FeatureFlagSlice.actions.requestFeatureFlagSuccess({ featureFlags, lastSuccessTimestamp: 1 }));
  store.dispatch(CurrentUserSlice.actions.setAnalyticsId('a-1'));
  store.dispatch(started());

  const [event] = await arrived();
  // The fields are compared as a whole, so an additional one fails the test as well. `abTests`
  // holds the flag by its id with its `isUsed` value.
  expect(event).toEqual({
    name: 'ad - added to favorites',
    category: 'ad',
    properties: { ad_category: 'bikes' },
    timestamp: expect.any(Number),
    apiURL: `${sandbox.origin}/events`,
    appFlavor: 'development',
    userId: 'a-1',
    clientVersion: '1.2.3',
    deviceType: 'smartphone',
    deviceId: 'device-id',
    sessionStart: expect.any(Number),
    platform: 'app',
    os: device.system,
    osVersion: device.systemVersion,
    abTests: { babysitting: true },
  });
  expect(event.sessionStart).toBeGreaterThanOrEqual(before);
});

// The second `init` has no `userId`, and the `a-1` of the first must not survive it. `setAbTests`
// comes after both, so its `false` has to replace the empty set they were given.
test('a new start forgets the member, and later events carry new A/B evaluations', async () => {
  init({ userId: 'a-1', abTests: {} });
  init({ abTests: {} });
  analytics.setAbTests({ babysitting: false });
  trackQvlEvent('installation');

  const [{ userId, abTests }] = await arrived();
  expect([userId, abTests]).toEqual([undefined, { babysitting: false }]);
});

// One event is expected for each of four ways in. The rows differ in their properties: the hook
// passes none and gets the default `{}`, `LOGIN` has a page, and `ACTIVITIES_SCREEN` has none, so
// its properties are undefined and drop out of the JSON.
test('screens, workers and mounting components each record once', async () => {
  init({ abTests: {} });
  trackScreen('LOGIN');
  trackScreen('ACTIVITIES_SCREEN');
  // The new name given on `rerender` must be ignored: no `payment` row is expected below.
  renderHook((name: EventName) => useOnMountTrackingEvent(name), { initialProps: 'ad clicked' }).rerender('payment');
  const asked = createAction('test/asked');
  const worker = every(asked, function* () {
    yield* trackEvent('user signed up', { by: 'email' });
  });
  // The worker needs a real store, since `trackEvent` takes its tracking function from the saga
  // context.
  startStore({ rows: { bindings: [worker] } }).store.dispatch(asked());

  expect((await arrived()).map(({ name, category, properties }) => [name, category, properties])).toEqual([
    ['ad clicked', 'ad', {}],
    ['page viewed - general', 'general', { page: 'login' }],
    ['page viewed - messaging', 'message', undefined],
    ['user signed up', 'critical', { by: 'email' }],
  ]);
});

// The switch is compared strictly: `TRUE` and `1` count as off, just like a missing setting. Being
// off is no failure, hence no warning either.
test.each(['TRUE', '1', undefined])(
  'with ANALYTICS_ENABLED %s nothing is sent and nothing is logged',
  async (setting) => {
    buildSettings.ANALYTICS_ENABLED = setting;
    init({ abTests: {} });
    trackQvlEvent('installation');
    trackScreen('LOGIN');
    expect(await arrived()).toEqual([]);
    expect(warn).not.toHaveBeenCalled();
  },
);

/**
 * An object that contains itself makes `JSON.stringify` throw.
 */
const circular: Record<string, unknown> = {};
circular.self = circular;

// `constructor` stands for names that a plain object inherits: a bare lookup finds something
// although no such event is defined.
test.each([
  { why: 'an unknown name', name: 'constructor' },
  { why: 'properties that are no JSON', name: 'payment', properties: circular },
  { why: 'a failing endpoint', name: 'payment', status: 500 },
])('$why costs a warning and no more', async ({ name, properties, status }) => {
  // Only the last case has a status; the others fail before a request could succeed.
  if (status) await sandbox.fault({ path: '/events', status });
  init({ abTests: {} });
  trackQvlEvent(name as EventName, properties);
  expect(await arrived()).toEqual([]);
  // Exactly one warning with one argument, whose text names the event and goes on with the failure
  // as an object.
  expect(warn.mock.calls).toEqual([[expect.stringContaining(`Failed to track event "${name}": {`)]]);
});
