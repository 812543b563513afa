/*
 * Drives `api` and the platform client against a sandbox server, and checks both what reaches that
 * server and what the caller gets back. Each test starts with a new store, French as the language
 * and no recorded mock calls; tests then dispatch the credentials or settings they need. Sent
 * requests are read back through `lastRequest`, while unusual answers are ordered in advance with
 * `sandbox.fault`. Failures are expected as returned values, so the tests compare results instead
 * of catching errors.
 */
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { device } from '@/platform/device/device';
import * as tracking from '@/tracking/trackAPIFailure';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import type { HeaderValues } from '../http/createHttpClient';
import { api } from './api';
import { create } from './platformClient';

jest.mock('@/tracking/trackAPIFailure');

/**
 * The store, the requests read back and the ordered faults all depend on this one sandbox, so it
 * exists before any test runs.
 */
const sandbox = withSandbox();
const platform = create();
const { setSessionToken, setAppToken, updateProfile } = CurrentUserSlice.actions;
const { setPlatform } = DevConfigSlice.actions;
/**
 * Expected in the query of every call in the endpoint table below, POST included, and in the
 * parameters reported with a failure.
 */
const application = { appVersion: '1.2.3.45', appOrigin: device.system };
/**
 * Left out of the comparison, so that an exact match covers the remaining headers alone. Names are
 * compared as they stand, hence the lower case.
 */
const TRANSPORT_HEADERS = ['host', 'connection', 'accept', 'accept-encoding', 'content-type', 'user-agent'];

let store: ReturnType<typeof startStore>['store'];
// French must be set before each test because the expected messages and `accept-language` depend
// on it, and one test switches to English. Clearing the mocks last discards calls recorded during
// the setup.
beforeEach(async () => {
  ({ store } = startStore({ sandbox }));
  await changeLanguage('fr');
  jest.clearAllMocks();
});

async function lastRequest() {
  // Takes the newest recorded request, so the call under test must be awaited first. With no
  // request recorded, the destructuring throws and the test fails.
  const { headers, ...request } = (await sandbox.requests()).at(-1)!;
  const own = Object.entries(headers).filter(([name]) => !TRANSPORT_HEADERS.includes(name));
  return { ...request, headers: Object.fromEntries(own) };
}

describe('what is sent', () => {
  // Headers expected in each case of the table, whatever the credentials. In Basic authentication
  // the user name ends at the first colon, so the second colon here belongs to the password.
  const always = {
    appversion: application.appVersion,
    apporigin: application.appOrigin,
    'accept-language': 'fr',
    'cache-control': 'no-cache',
    authorization: `Basic ${btoa('staff:pass:word')}`,
  };
  // Actions that are only built here. A case dispatches the first alone, both, or neither.
  const older = [setAppToken('token'), updateProfile({ vanity: 'camille' })];
  // Passed by the caller in the session case, where none of the three values may arrive: the
  // session's own token replaces the last and the other two are dropped.
  const given = { appToken: 'own', appVanity: 'own', 'x-session-token': 'own' };
  const uniquedeviceid = 'device-id';

  // A stored token goes out only together with a vanity. A token given by the caller replaces the
  // stored pair as a whole, so the stored vanity is not sent beside it. A session removes the
  // older credentials and the default device id.
  test.each<[string, { type: string }[], HeaderValues, object]>([
    ['a visitor', [], {}, { uniquedeviceid }],
    ['a token without a vanity', [older[0]], {}, { uniquedeviceid }],
    ['older credentials', older, {}, { uniquedeviceid, apptoken: 'token', appvanity: 'camille' }],
    ['a call with a credential of its own', older, { appToken: 'own' }, { uniquedeviceid, apptoken: 'own' }],
    ['a session', [...older, setSessionToken({ sessionToken: 's' })], given, { 'x-session-token': 's' }],
  ])('exactly these headers for %s', async (_, actions, headers, expected) => {
    actions.forEach(store.dispatch);
    await api.get('v2/appconfig', undefined, { headers });
    // An unexpected extra header fails this comparison just as a lacking one does.
    expect((await lastRequest()).headers).toEqual({ ...always, ...expected });
  });

  test('environment, language and device id are read anew for each request', async () => {
    // Proves that the client already works with the first settings, so the changes below reach a
    // client that has been used.
    expect((await platform.getAppConfig()).ok).toBe(true);

    // The address has a path on purpose: only its origin counts, and the request still goes to
    // `/api/v2/appconfig`.
    store.dispatch(setPlatform({ envName: 'prod', platformUrl: `${sandbox.origin}/site/page` }));
    store.dispatch(setSessionToken({ sessionToken: 's' }));
    QvlDeviceInfo.setCustomDeviceId('borrowed');
    await changeLanguage('en_US');
    await platform.getAppConfig();

    const { path, headers } = await lastRequest();
    expect(path).toBe('/api/v2/appconfig');
    // The language code `en_US` is sent as `en-US`. A custom device id is sent even with a
    // session, unlike the default one.
    expect(headers).toMatchObject({ 'accept-language': 'en-US', uniquedeviceid: 'borrowed' });
    expect(headers).not.toHaveProperty('authorization');
    // Puts the default id back, since later tests expect `device-id` in their headers.
    QvlDeviceInfo.useDefaultDeviceId();
  });

  // Each row gives the method and path, the call, its own query and, where there is one, its body.
  // Numbers come back as strings because they travelled in the URL. The zip `../a?b` must arrive
  // as one encoded segment, or it would change the path and start a query.
  test.each<[string, () => Promise<unknown>, object, object?]>([
    [
      'GET /api/v2/ad_category_suggestions',
      () => platform.getSuggestedCategories({ q: 'vélo', exclude: ['a', 'b'] }),
      { q: 'vélo', exclude: ['a', 'b'] },
    ],
    [
      'GET /api/v2/common_friends/camille/lucas',
      () => platform.getCommonFriends({}, { vanity: 'lucas', page: 2, perPage: 9 }),
      { page: '2', perPage: '9' },
    ],
    [
      'GET /api/v2/dictionary/rental_registration_zip/..%2Fa%3Fb',
      () => platform.getRentalRegistrationZip({ zip: '../a?b' }),
      {},
    ],
    ['GET /webview-redirect', platform.getAuthCookies, { redirect: '/' }],
    [
      'POST /api/v2/membership/support_messages',
      () => platform.sendSupportMessage({ message: 'm', topic: 't' }),
      {},
      { message: 'm', topic: 't' },
    ],
  ])('%s', async (...[line, call, query, body]) => {
    // The common friends row needs a stored vanity: it passes no credentials, so `camille` in its
    // path comes from the store.
    older.forEach(store.dispatch);
    await call();
    const request = await lastRequest();
    expect([`${request.method} ${request.path}`, request.query, request.body]).toEqual([
      line,
      { ...query, ...application },
      body,
    ]);
  });

  test('a logout sends its form in parts, with the credentials it was given', async () => {
    const form = new FormData();
    form.append('appVanity', 'camille');
    // No credentials are in the store here, so the header can only come from the first argument.
    await platform.logout({ appToken: 'own', appVanity: 'camille' }, form);
    expect(await lastRequest()).toMatchObject({
      path: '/api/member/logout',
      headers: { apptoken: 'own' },
      body: { appVanity: 'camille' },
    });
  });

  // Two leading slashes normally make a URL name another host. Here the text is joined below
  // `/api`, so the request still arrives at the sandbox.
  test('a path that looks like an address stays under the platform', async () => {
    await api.get('//127.0.0.2:1/steal');
    expect((await lastRequest()).path).toBe('/api/127.0.0.2:1/steal');
  });
});

describe('a failure is a value', () => {
  // Applies to requests whose path matches `appconfig`, unless the order names another path.
  const fault = (order: object) => sandbox.fault({ path: 'appconfig', ...order });
  const body = { title: 'Down' };

  // A 500 gets a translated message added to its JSON fields, while a page sent as its body is
  // dropped; a 503 keeps its body untouched. A row without `status` or `data` requires that value
  // to be undefined, as for the 403 page, whose status is not passed on.
  test.each<[string, object, object]>([
    [
      '500',
      { status: 500, body },
      { status: 500, problem: 'SERVER_ERROR', data: { ...body, message: 'Une erreur serveur est survenue…' } },
    ],
    [
      '500 with a page',
      { status: 500, body: '<html>' },
      { status: 500, problem: 'SERVER_ERROR', data: { message: 'Une erreur serveur est survenue…' } },
    ],
    ['503', { status: 503, body }, { status: 503, problem: 'SERVER_ERROR', data: body }],
    ['an empty 404', { status: 404 }, { status: 404, problem: 'CLIENT_ERROR' }],
    ['a 429, which refuses nothing', { status: 429, body }, { status: 429, problem: 'SERVER_ERROR', data: body }],
    ['a firewall’s page', { status: 403, body: '<html>' }, { problem: 'SERVER_ERROR', data: '<html>' }],
    ['the same as a 401', { status: 401, body: '<html>' }, { status: 401, problem: 'SERVER_ERROR', data: '<html>' }],
    ['a web page in place of an answer', { body: '\n<!doctype html><p>Maintenance</p>' }, { problem: 'SERVER_ERROR' }],
    [
      'a lost connection',
      { abort: true },
      {
        problem: 'NETWORK_ERROR',
        data: { message: 'Problème de connexion Internet. Veuillez réessayer ultérieurement.' },
      },
    ],
    [
      'a time-out',
      { delay: 3000 },
      { problem: 'TIMEOUT_ERROR', data: { message: 'Erreur de connexion. Veuillez réessayer ultérieurement.' } },
    ],
  ])('%s', async (_, order, expected) => {
    await fault(order);
    // The limit of 1000 ms is shorter than the 3000 ms delay of the time-out row, which therefore
    // fails without waiting for the answer.
    const { ok, status, problem, data } = await api.get('v2/appconfig', { a: 1 }, { timeout: 1000 });
    expect({ ok, status, problem, data }).toEqual({ ok: false, ...expected });

    const message = (data as { message?: string } | undefined)?.message;
    // One failed call must be reported exactly once, with the URL as the caller wrote it and the
    // parameters as they were completed for sending.
    expect(jest.mocked(tracking.trackAPIFailure).mock.calls).toEqual([
      ['v2/appconfig', status, message, { a: 1, ...application }],
    ]);
  });

  test('so is a platform address that cannot be read', async () => {
    store.dispatch(setPlatform({ envName: 'prod', platformUrl: 'not an address' }));
    // The unreadable address must not make the promise reject: callers check `ok` and need no
    // `catch`.
    expect(await api.get('v2/appconfig')).toMatchObject({ ok: false, problem: 'UNKNOWN_ERROR' });
  });

  // An empty 200 counts as a failure and its status becomes 0, whereas 404 and 503 keep theirs.
  // The message is the same for all three.
  test.each([
    [200, 'SERVER_ERROR', 0],
    [404, 'CLIENT_ERROR', 404],
    [503, 'SERVER_ERROR', 503],
  ])('an empty %i where data is needed has the body of its format, and is a %s', async (status, problem, kept) => {
    await fault({ status });
    expect(await platform.getAppConfig()).toMatchObject({
      ok: false,
      status: kept,
      problem,
      data: { message: 'The server returns a response with HTTP code 200 but no data', success: false },
    });
  });

  // Only a lacking body is a failure; an empty array is a valid answer and is not tracked.
  test('an empty list is data', async () => {
    await fault({ status: 200, body: [] });
    expect(await platform.getAppConfig()).toMatchObject({ ok: true, data: [] });
    expect(tracking.trackAPIFailure).not.toHaveBeenCalled();
  });
});

test('null entries leave the lists of an answer, which tells how many the service sent', async () => {
  // Nulls are removed from the outer list and from `photos`, but `price` stays null because it is
  // a field and not a list entry. `sentCount` is taken before the removal: 3 sent, 1 kept.
  const ad = { slug: 'velo', price: null, photos: [null, { url: 'a' }, null] };
  await sandbox.fault({ path: 'v2/ads', body: [null, ad, null] });
  expect(await api.get('v2/ads')).toMatchObject({
    data: [{ slug: 'velo', price: null, photos: [{ url: 'a' }] }],
    sentCount: 3,
  });
});

test('the 31st identical request within a minute is logged, and still sent', async () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation();
  const ask = (page = 1) => api.get('v2/ads', { page });
  // Sends 31 requests, of which only 30 are identical. The one for page 2 has other parameters and
  // must not count with them.
  await Promise.all([ask(2), ...Array.from({ length: 30 }, () => ask())]);
  expect(logged).not.toHaveBeenCalled();

  expect((await ask()).ok).toBe(true);
  expect(logged.mock.calls).toEqual([[expect.stringContaining('The url v2/ads is called more than 30 \n      times')]]);

  // Moves the clock a full minute on, when the earlier requests no longer count. The total of
  // logged errors therefore stays at 1.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await ask();
  expect(logged).toHaveBeenCalledTimes(1);
});
