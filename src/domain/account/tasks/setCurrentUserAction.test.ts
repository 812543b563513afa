/*
 * Drives the reconnection through a store and checks what each kind of answer leaves of the
 * member's credentials. The `reconnect` helper works on stubbed platform answers and gives back
 * the member's state with the problem of a failed attempt. The last table goes through the sandbox
 * instead, so that statuses and bodies are sorted into problems by the client itself. One table
 * stands apart: it checks which profile updates reach the bug-report tool.
 */
import type { Action } from '@reduxjs/toolkit';
import type { ApiResponse } from '@/core/ApiResponse';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { bugReport } from '@/platform/bugReport/bugReport';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { buildSettings } from '@/platform/settings/buildSettings';
import type { PlatformClient } from '@/services/platform/platformClient';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';

// A successful reconnection opens the socket, which these tests must not do for real.
jest.mock('@/services/realtime/init');

const sandbox = withSandbox();
const { logoutSuccess, reconnectFailure, reconnectRequest, setAppToken, updateProfile } = CurrentUserSlice.actions;

/**
 * The loose type lets a case answer with something that is no member at all, such as an HTML
 * string.
 */
const answering = (answer: ApiResponse<any>) => async () => answer;
const service = {
  getUser: answering({ ok: true, data: { vanity: 'camille', firstName: 'Camille' } }),
  getSessionToken: answering({ ok: true, data: { accountsSessionToken: 'session' } }),
};

/** Reconnects a member who holds the older token. `meanwhile` is dispatched before the first answer arrives. */
async function reconnect(platform: Partial<PlatformClient> = {}, ...meanwhile: Action[]) {
  const { store, actions } = startStore({ clients: { platform: { ...service, ...platform } } });
  // The order matters: without a stored vanity the reconnection gives up before it asks the
  // server. All dispatches run in one go, so `meanwhile` lands while `getUser` is still pending.
  [updateProfile({ vanity: 'camille' }), setAppToken('older'), reconnectRequest(), ...meanwhile].forEach((action) =>
    store.dispatch(action),
  );
  // Lets the promise callbacks of the stubs run before the state is read.
  await new Promise(setImmediate);
  return { ...store.getState().currentUser, problem: actions.find(reconnectFailure.match)?.payload.problem };
}

afterEach(() => jest.restoreAllMocks());

test('the member is signed in, known to error reporting, and goes on with a session in place of the older token', async () => {
  const setUser = jest.spyOn(errorReporting, 'setUser');
  expect(await reconnect()).toMatchObject({
    isLoggedIn: true,
    isFetching: false,
    item: { firstName: 'Camille', analyticsId: expect.any(String) },
    sessionToken: 'session',
    appToken: undefined,
  });
  // Checks the last call alone, so that calls made during the set-up don't matter.
  expect(setUser).toHaveBeenLastCalledWith({ id: 'camille' });
});

// The second update leaves the address unchanged, so the internal build is expected to tell it
// once, not twice.
test.each([
  ['internal', [['camille@example.com']]],
  ['public', []],
])('a build of the %s flavour tells the bug-report tool %j', (APP_FLAVOR, told) => {
  const setReporter = jest.spyOn(bugReport, 'setReporter');
  const { store } = startStore();
  buildSettings.APP_FLAVOR = APP_FLAVOR;
  store.dispatch(CurrentUserSlice.actions.updateProfile({ email: 'camille@example.com' }));
  store.dispatch(CurrentUserSlice.actions.updateProfile({ firstName: 'Camille' }));
  // Put back before the assertion, so that a failed expectation can't leave the flavour to later
  // tests.
  buildSettings.APP_FLAVOR = undefined;
  expect(setReporter.mock.calls).toEqual(told);
});

/**
 * May be dispatched after the request, because the flag is read only once the member has been
 * fetched.
 */
const flagOff = FeatureFlagSlice.actions.setLocalFeatureFlag({
  featureId: NewFeaturesEnum.APP_INTERNAL__MIGRATE_TO_KRATOS_SESSION_TOKEN,
  value: false,
});

test.each<[string, Partial<PlatformClient>, Action[]]>([
  ['the flag is off', {}, [flagOff]],
  ['the swap is refused', { getSessionToken: answering({ ok: false, problem: 'CLIENT_ERROR' }) }, []],
  ['the swap brings no session', { getSessionToken: answering({ ok: true, data: {} }) }, []],
])('the older token stays when %s', async (_, platform, meanwhile) => {
  expect(await reconnect(platform, ...meanwhile)).toMatchObject({ isLoggedIn: true, appToken: 'older' });
});

// An HTML page counts as "ok" but has no vanity, so it fails without clearing the token. An
// exception clears it before it is thrown on.
test.each<[string, PlatformClient['getUser'], string, string | undefined]>([
  ['a refusal', answering({ ok: false, problem: 'CLIENT_ERROR' }), 'CLIENT_ERROR', undefined],
  ['a time-out', answering({ ok: false, problem: 'TIMEOUT_ERROR' }), 'TIMEOUT_ERROR', 'older'],
  ['a hotel’s page', answering({ ok: true, data: '<html>' }), 'UNKNOWN_ERROR', 'older'],
  ['an exception', () => Promise.reject(new Error('broken')), 'UNKNOWN_ERROR', undefined],
])('what %s leaves of the credentials', async (_, getUser, problem, appToken) => {
  jest.spyOn(logger, 'error').mockImplementation();
  expect(await reconnect({ getUser })).toMatchObject({ isLoggedIn: false, isFetching: false, problem, appToken });
});

test('an answer that arrives after a logout signs nobody in', async () => {
  const { isLoggedIn, item, sessionToken } = await reconnect({}, logoutSuccess());
  expect([isLoggedIn, item, sessionToken]).toEqual([false, undefined, undefined]);
});

// The 4xx range alone doesn't decide: 408, 429 and a 403 with an HTML page keep the token, while
// 401 clears it.
test.each([
  [{ status: 200 }, 'older'],
  [{ status: 200, body: 'null' }, 'older'],
  [{ status: 500, body: { message: 'Down' } }, 'older'],
  [{ status: 503 }, 'older'],
  [{ status: 429 }, 'older'],
  [{ status: 408, body: { message: 'Too slow' } }, 'older'],
  [{ status: 200, body: '<html>' }, 'older'],
  [{ status: 403, body: '<html>' }, 'older'],
  [{ status: 401 }, undefined],
])('only a refusal ends the session: the answer %j leaves the token %s', async (fault, appToken) => {
  await sandbox.fault({ path: 'v2/members/', ...fault });
  const { store, actions } = startStore({ sandbox });
  for (const action of [updateProfile({ vanity: 'camille' }), setAppToken('older'), reconnectRequest()]) {
    store.dispatch(action);
  }
  // Every row ends in this action, the 401 included, where it follows the clearing of the
  // credentials. The token can therefore be read right after it.
  await untilAction(actions, reconnectFailure);
  expect(store.getState().currentUser.appToken).toBe(appToken);
});
