/*
 * Tests the microservice clients through the sandbox, from the address and headers that leave to
 * the failure that tracking is told of. Each test starts with a new store and in French, as the
 * expected texts are French. The last two tests cover the saga step around a call and the text
 * made from a failed body.
 */
import { runSaga } from 'redux-saga';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { device } from '@/platform/device/device';
import { trackAPIFailure } from '@/tracking/trackAPIFailure';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { createClients } from '../createClients';
import { extractErrorMessage } from './extractErrorMessage';
import { fromApi } from './fromApi';

// Jest hoists this above the imports, so the clients get the mock too.
jest.mock('@/tracking/trackAPIFailure');

const sandbox = withSandbox();
/**
 * Made before a store has started, which works because the service clients read the store at each
 * request.
 */
const clients = createClients();

let store: ReturnType<typeof startStore>['store'];
beforeEach(async () => {
  ({ store } = startStore({ sandbox }));
  await changeLanguage('fr');
  jest.clearAllMocks();
});

// Vacation passes no `messageOf`, so its body's `message` is reported; the others use
// `extractErrorMessage`, which reads `title`.
test.each([
  ['vacation', '/vacation', false, 'Message'],
  ['membership', '/membership/public', true, 'Title'],
  ['messaging', '/messaging/public', true, 'Title'],
  ['longTermRentals', '/long-term-rentals', false, 'Title'],
  ['longTermRentalsOpen', '/long-term-rentals', false, 'Title'],
] as const)('%s lives under %s; authorised on open paths: %s', async (name, base, isAlwaysAuthorised, reported) => {
  await sandbox.fault({ path: '/open/', status: 403, body: { title: 'Title', message: 'Message' } });
  await sandbox.fault({ path: '/closed', body: {} });
  await clients[name].get('/open/fees/{id}', { path: { id: 'a/b' }, query: { page: 1 } });
  await clients[name].get('/closed');

  const [open, closed] = await sandbox.requests();
  expect(open.path).toBe(`${base}/open/fees/a%2Fb`);
  expect(['authorization' in open.headers, 'authorization' in closed.headers]).toEqual([isAlwaysAuthorised, true]);
  // The closed call succeeded and adds no report. The path lacks the service's base, which travels
  // in `baseURL`.
  expect(jest.mocked(trackAPIFailure).mock.calls).toEqual([['/open/fees/a%2Fb', 403, reported, { page: 1 }]]);
});

test('session, language and environment are read for each request', async () => {
  // The common headers are spread over those of the call, so "own" loses to the device's system.
  const send = () => clients.messaging.post('/x', { data: { text: 't' } }, { headers: { appOrigin: 'own' } });
  await send();
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: 's' }));
  store.dispatch(DevConfigSlice.actions.setPlatform({ envName: 'staging', user: '', logout: false }));
  await changeLanguage('en_GB');
  await send();

  const [visitor, member] = await sandbox.requests();
  // Names are in lower case because the sandbox reports them so, however the client spelt them.
  const always = { appversion: '1.2.3.45', apporigin: device.system, 'cache-control': 'no-cache' };
  expect(visitor).toMatchObject({ body: { text: 't' }, headers: { ...always, 'accept-language': 'fr' } });
  expect(visitor.headers).not.toHaveProperty('x-session-token');
  expect(member.headers).toMatchObject({ ...always, 'accept-language': 'en-GB', 'x-session-token': 's' });
  expect(member.headers).not.toHaveProperty('authorization');
});

test('a worker resumes with the answer of its step', async () => {
  await sandbox.fault({ path: '/membership/public/reviews/7', method: 'delete', body: { id: 7 } });
  const { call } = fromApi(clients.membership);
  // An empty environment is enough: the step is a plain call effect, which needs neither store nor
  // channel.
  const task = runSaga({}, function* () {
    return yield* call('delete', '/reviews/{id}', { path: { id: 7 } });
  });
  expect(await task.toPromise()).toMatchObject({ ok: true, data: { id: 7 } });
});

// The error's message comes before the title, and an empty one gives way to it. A detail without a
// headline is dropped, and code 0 counts as no code.
test.each([
  [{ error: { message: 'Error' }, title: 'Title', detail: 'Detail' }, undefined, 'Error\nDetail'],
  [{ error: { message: '' }, title: 'Title' }, 403, 'Title'],
  [{ detail: 'Detail' }, 404, 'Une erreur serveur est survenue\u00a0: code 404'],
  [{ error: null, title: {} }, 0, 'Une erreur inconnue est survenue…'],
  ['<html>', undefined, 'Une erreur inconnue est survenue…'],
])('the body %j with code %s reads %j', (body, code, text) => {
  expect(extractErrorMessage(body, code)).toBe(text);
});
