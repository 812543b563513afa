/*
 * Runs the identity client against the sandbox server, with a fresh store for each test. The tests
 * read back the requests that the sandbox recorded, to see which session token, query and headers
 * really left. They also cover the wait for the cookies and what a failure leaves in the log.
 */
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { cookieStore } from '@/platform/web/cookieStore';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { identityApi } from './identityApi';

const sandbox = withSandbox();

let store: ReturnType<typeof startStore>['store'];
beforeEach(() => void ({ store } = startStore({ sandbox })));
afterEach(() => jest.restoreAllMocks());

test('a member signs in with a second factor while another session is stored', async () => {
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: 'stored' }));
  // Casts without a look at `ok`, so a failed step only shows further down.
  const dataOf = <Data>(answer: { ok: true; data?: Data } | { ok: false }) => (answer as { data: Data }).data;

  const first = dataOf(await identityApi.login({ refresh: true }));
  const password = { method: 'password', identifier: 'ines@example.com', password: 'bac-a-sable' } as const;
  const { session_token: token } = dataOf(await identityApi.loginAction({ flow: first.id }, password));
  // Spelt with capitals, unlike the common header. `prepare` folds both spellings into one name,
  // so this token replaces "stored" instead of travelling beside it.
  const own = { 'X-Session-Token': token };
  expect((await identityApi.whoAmI(own)).data).toMatchObject({ error: { id: 'session_aal2_required' } });

  const second = dataOf(await identityApi.login({ aal: 'aal2' }, own));
  expect((await identityApi.loginAction({ flow: second.id }, { method: 'totp', totp_code: '123456' }, own)).ok).toBe(
    true,
  );
  const sent = (await sandbox.requests()).map(({ headers }) => headers['x-session-token']);
  // The opening and the password went without `own` and carry the stored token; the three calls
  // given `own` carry the new one.
  expect(sent).toEqual(['stored', 'stored', token, token, token]);
});

// The id "a&b=c" has to arrive as one value. Unescaped, it would reach the server as id "a" and a
// second value b "c".
test.each<[string, () => Promise<unknown>, object]>([
  ['GET /identity/self-service/recovery/api', identityApi.createRecoveryFlow, {}],
  ['GET /identity/self-service/settings/flows', () => identityApi.settingsFlows({ id: 'a&b=c' }), { id: 'a&b=c' }],
  [
    'POST /identity/self-service/verification',
    () => identityApi.verificationAction({ flow: 'f' }, { method: 'link', email: 'e' }),
    { flow: 'f' },
  ],
  ['POST /identity/backoffice/recovery', () => identityApi.backOfficePasswordRecovery({ email: 'e' }), {}],
])('%s', async (line, call, query) => {
  await call();
  const [request] = await sandbox.requests();
  expect([`${request.method} ${request.path}`, request.query]).toEqual([line, query]);
  expect(request.headers).toMatchObject({ authorization: expect.any(String), 'cache-control': 'no-cache' });
});

test('nothing leaves before the cookies are gone', async () => {
  // A client that didn't wait for the clearing would send its request within these 100 ms. The
  // rejection then ends in the client's catch, which makes an answer of it.
  jest.spyOn(cookieStore, 'clear').mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    throw new Error('locked');
  });
  expect(await identityApi.login()).toMatchObject({ ok: false, originalError: { message: 'locked' } });
  expect(await sandbox.requests()).toEqual([]);
});

test('a failure keeps the server’s words, and its codes stay out of the log', async () => {
  const logged = [jest.spyOn(logger, 'warn'), jest.spyOn(logger, 'info')];
  await sandbox.fault({ path: 'identity', status: 500, body: { message: 'Down' } });
  const answer = await identityApi.oidcTokenExchange({ init_code: 'hush-1', return_to_code: 'hush-2' });
  await identityApi.recoveryAction({ flow: 'hush-3' }, { method: 'code', code: 'hush-4' });

  expect(answer.data).toEqual({ message: 'Down' });
  const log = JSON.stringify(logged.map(({ mock }) => mock.calls));
  // Proves that both calls were logged; without it an empty log would pass the next check.
  expect(log).toMatch(/token-exchange.*recovery/);
  expect(log).not.toContain('hush');
});
