import { createAction, type Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { latest } from '@/core/bindings';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { device } from '@/platform/device/device';
import { authSession } from '@/platform/signIn/authSession';
import { appleKit } from '@/platform/signIn/signInKits';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { accounts } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { fetchOneHop } from '@test/fetchOneHop';
import { startStore, type StoreOptions } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { LoginSlice } from '../../store/LoginSlice';
import { setCurrentUserProfile } from './setCurrentUserProfile';

jest.mock('@/tracking/trackQvlEvent');
// It would open a socket that outlives the file.
jest.mock('@/services/realtime/init');
// So would its quiet period, which a logout starts.
jest.mock('@/app/snapshot/observeState', () => ({ observeState() {} }));

const sandbox = withSandbox();
const { request, requestAppleSignIn, requestFacebookSignIn, requestGoogleSignIn } = LoginSlice.actions;
const { requestRefreshGoogleSignIn, cancel, failure, refreshSuccess, success } = LoginSlice.actions;
const { logoutRequest, logoutSuccess, setLoggedIn, setSessionToken } = CurrentUserSlice.actions;

async function signIn(attempt: Action, options: StoreOptions = {}) {
  const { store, actions } = startStore({ sandbox, ...options });
  store.dispatch(setSessionToken({ sessionToken: 'older' }));
  store.dispatch(attempt);
  await untilAction(actions, setLoggedIn, refreshSuccess, failure);
  const { Login, currentUser, Toast } = store.getState();
  return { store, actions, Login, currentUser, toasts: Toast.messages.map(({ text }) => text) };
}

const GENERAL = 'Une erreur est survenue…';
const systemOfTests = device.system;
afterEach(() => {
  jest.restoreAllMocks();
  jest.mocked(trackQvlEvent).mockClear();
  device.system = systemOfTests;
});

test('a password leads to the member, then to the features’ requests and new flags, never with the older session', async () => {
  const greet = (vanity: string) => ({ type: 'greet', vanity });
  const { actions, Login, currentUser } = await signIn(request(accounts.member), {
    rows: { requestsAfterSignIn: ({ vanity }) => [greet(vanity)] },
  });

  expect(Login).toEqual({ statusType: 'RESOLVED' });
  expect(currentUser).toMatchObject({
    isLoggedIn: true,
    authenticationMethod: 'password',
    item: { firstName: 'Camille' },
  });
  expect(trackQvlEvent).toHaveBeenCalledWith('login succeeded', { provider: 'qvl' });
  await waitFor(async () => {
    expect(actions).toContainEqual(greet('camille-durand'));
    expect(await sandbox.requests('feature_flags')).toMatchObject([
      { status: 200, headers: { 'x-session-token': currentUser.sessionToken } },
    ]);
  });
  expect(JSON.stringify(await sandbox.requests())).not.toContain('older');
});

test.each([
  ['no flow opens', { path: 'login/api', status: 503 }, 'Erreur serveur\u00a0: code 503'],
  ['a page answers in the server’s place', { path: 'login/api', body: '<html>' }, GENERAL],
  ['an answer holds no token', { path: 'service/login', method: 'POST', body: {} }, GENERAL],
  [
    'a refusal holds no words',
    { path: 'whoami', status: 401, body: { error: { message: {} } } },
    'Erreur serveur\u00a0: code 401',
  ],
  ['its reason holds none', { path: 'whoami', status: 401, body: { error: { message: 'Gone', reason: {} } } }, 'Gone'],
  ['the profile’s refusal holds none', { path: 'v2/members/', status: 403, body: { message: {} } }, GENERAL],
  ['the session is refused', { path: 'whoami', status: 401, body: { error: { message: 'Gone' } } }, 'Gone'],
  ['the profile is refused', { path: 'v2/members/', status: 403, body: { message: 'Banned' } }, 'Banned'],
  ['a page answers in the profile’s place', { path: 'v2/members/', body: '<html>' }, GENERAL],
  ['the profile is refused without a word', { path: 'v2/members/', status: 403, body: {} }, GENERAL],
])('when %s, a toast says so and no session is kept', async (_, fault, text) => {
  await sandbox.fault(fault);
  const { Login, currentUser, toasts } = await signIn(request(accounts.member));
  expect([Login.error, ...toasts]).toEqual([text, text]);
  expect(currentUser).toMatchObject({ isLoggedIn: false, sessionToken: undefined });
  expect(trackQvlEvent).not.toHaveBeenCalledWith('login succeeded', expect.anything());
});

test('an exception ends the sign-in with the general text, and is reported', async () => {
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  const identity = { login: () => Promise.reject(new Error('broken')) };
  expect((await signIn(request(accounts.member), { clients: { identity } })).toasts).toEqual([GENERAL]);
  expect(reported).toHaveBeenCalledTimes(1);
});

test('an identity that names no member signs in without a profile', async () => {
  await sandbox.fault({ path: 'whoami', body: { identity: {} } });
  const { currentUser } = await signIn(request(accounts.member), {
    rows: { requestsAfterSignIn: ({ vanity }) => [{ type: `${vanity}` }] },
  });
  expect([currentUser.isLoggedIn, currentUser.item]).toEqual([true, undefined]);
});

test('a stored session that owes its second factor is kept, in silence', async () => {
  await sandbox.fault({ path: 'whoami', status: 403, body: { error: { id: 'session_aal2_required' } } });
  const load = createAction('load');
  const rows = { bindings: [latest(load, setCurrentUserProfile, 'platform', 'identity')] };
  const { Login, currentUser, toasts } = await signIn(load(), { rows });
  expect([Login.error, currentUser.sessionToken, toasts]).toEqual(['session_aal2_required', 'older', []]);
});

test.each([
  ['a cancel', cancel()],
  ['a logout', logoutSuccess()],
  ['an attempt by another method', requestGoogleSignIn()],
])('%s stops a sign-in where it waits', async (_, interruption) => {
  const answers: ((answer: never) => void)[] = [];
  const loginAction = jest.fn();
  const identity = { login: () => new Promise<never>((answer) => answers.push(answer)), loginAction };
  const { store, actions } = startStore({ clients: { identity } });
  store.dispatch(request(accounts.member));
  store.dispatch(interruption);

  answers[0]({ ok: true, data: { id: 'flow', ui: { action: '' } } } as never);
  await new Promise(setImmediate);
  expect(loginAction).not.toHaveBeenCalled();
  expect(actions.filter((action) => success.match(action) || failure.match(action))).toEqual([]);
});

test.each([
  ['a cancel', cancel()],
  ['a logout', logoutSuccess()],
])('%s while the profile loads leaves neither session nor member', async (_, interruption) => {
  const answers: ((answer: never) => void)[] = [];
  const getUser = () => new Promise<never>((answer) => answers.push(answer));
  const { store } = startStore({ sandbox, clients: { platform: { getUser } } });
  store.dispatch(request(accounts.member));
  await waitFor(() => expect(answers).toHaveLength(1));
  store.dispatch(interruption);

  answers[0]({ ok: true, data: { vanity: 'camille' } } as never);
  await new Promise(setImmediate);
  const { isLoggedIn, item, sessionToken } = store.getState().currentUser;
  expect([isLoggedIn, item, sessionToken]).toEqual([false, undefined, undefined]);
});

describe('a provider', () => {
  test('that the server accepts at once opens no browser', async () => {
    const open = jest.spyOn(authSession, 'open');
    const body = { session_token: await sandbox.signIn('host') };
    await sandbox.fault({ path: 'self-service/login', method: 'POST', body });
    const { currentUser } = await signIn(requestGoogleSignIn());
    expect(currentUser).toMatchObject({ authenticationMethod: 'google', item: { firstName: 'Antoine' } });
    expect(open).not.toHaveBeenCalled();
  });

  test.each([
    ['android', ['org.mozilla.firefox', 'com.android.chrome'], 'com.android.chrome', 1],
    ['android', ['com.opera.browser'], undefined, 0],
    ['ios', ['org.mozilla.firefox', 'com.android.chrome'], undefined, 0],
  ] as const)('on %s with the browsers %j opens in %s', async (system, packages, browserPackage, warnings) => {
    device.system = system;
    const browsers = { defaultBrowserPackage: packages[0], servicePackages: [...packages] };
    jest.spyOn(authSession, 'getBrowsers').mockResolvedValue(browsers);
    const open = jest.spyOn(authSession, 'open').mockResolvedValue(undefined);

    await signIn(requestGoogleSignIn());
    expect(open.mock.calls).toEqual([[expect.stringMatching(/&prompt=login$/), 'qvl://oidc', { browserPackage }]]);
    expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name === 'general - login error')).toHaveLength(
      warnings,
    );
  });

  test.each([
    ['signs a visitor in', undefined, requestGoogleSignIn(), 'RESOLVED'],
    ['signs in a visitor who has pressed another provider', undefined, requestFacebookSignIn(), 'RESOLVED'],
    ['gives a member who confirms who they are no other session', undefined, requestRefreshGoogleSignIn(), 'REJECTED'],
    ['lets nobody in after a logout', logoutRequest({ logoutAPI: false }), requestGoogleSignIn(), 'REJECTED'],
  ])(
    'a page that was left, and is shown again in place of the next one, %s',
    async (_, logout, attempt, statusType) => {
      const nextOf = async (url: string) => {
        const answer: any = await fetchOneHop(url, { headers: {}, redirect: 'manual' });
        return answer.headers.get('location');
      };
      const pages: string[] = [];
      jest.spyOn(authSession, 'open').mockImplementation(async (url) => {
        pages.push(url);
        return pages.length === 1 ? undefined : nextOf(await nextOf(`${pages[0]}&login_hint=${accounts.host.email}`));
      });

      const { store, actions, Login } = await signIn(requestGoogleSignIn());
      expect(Login.statusType).toBe('REJECTED');
      if (logout) {
        store.dispatch(logout);
        await untilAction(actions, logoutSuccess);
      }
      expect((await signIn(attempt)).Login.statusType).toBe(statusType);
    },
  );

  test('Apple’s answer reaches the server whole', async () => {
    const fullName = { givenName: 'Zoé', familyName: 'A & B' };
    const tokens = { authorizationCode: 'apple:', identityToken: 'id' };
    jest
      .spyOn(appleKit, 'signIn')
      .mockImplementation(async ({ state }) => ({ ...tokens, state: state!, fullName, email: 'z@b.fr' }));

    expect((await signIn(requestAppleSignIn())).currentUser.authenticationMethod).toBe('apple');
    const user = '{"name":{"firstName":"Zoé","lastName":"A & B"},"email":"z@b.fr"}';
    expect(await sandbox.requests('callback/apple')).toMatchObject([
      { query: { code: 'apple:', id_token: 'id', user } },
    ]);
  });

  test('Apple is not asked without a state to answer to', async () => {
    const body = { error: { code: 422 }, redirect_browser_to: `${sandbox.origin}/?redirect_uri=here` };
    await sandbox.fault({ path: 'self-service/login', method: 'POST', status: 422, body });
    expect((await signIn(requestAppleSignIn())).toasts).toEqual([
      'Une erreur est survenue lors de la connexion à Apple',
    ]);
  });
});
