/*
 * Runs the sign-up with a password, the sign-up with Apple and the check of an address against the
 * sandbox. `run` dispatches its steps in order, waits for one of the ending actions, and returns
 * the recorded actions beside the final state. The tests then compare that state, the actions and
 * the requests that reached the sandbox. Where an answer has to get lost, one client method is
 * replaced for its first call.
 */
import type { Action } from '@reduxjs/toolkit';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigateToImportContactsScreen } from '@/navigation/destinations/onboarding';
import { appleKit, type AppleUserData } from '@/platform/signIn/signInKits';
import { createClients } from '@/services/createClients';
import { accounts } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { BiometricService } from '../../model/BiometricService';
import { LoginSlice } from '../../store/LoginSlice';
import { OauthAppleSlice } from '../../store/OauthAppleSlice';
import { SignupSlice } from '../../store/SignupSlice';
import { UserLookupSlice } from '../../store/UserLookupSlice';

// The sequence that follows a sign-up would open a socket that outlives the file.
jest.mock('@/app/startUp/afterUserConnected', () => ({ *afterUserConnected() {} }));

const sandbox = withSandbox();
const { setBirthdate, setEmail, setFullname, setPassword, request, success, failure } = SignupSlice.actions;
const ZOE = { email: 'zoe@example.com', password: 'un-secret' };
const UNKNOWN = 'Une erreur inconnue est survenue…';

// The spies sit on shared objects such as `BiometricService` and `appleKit`. One left in place
// would carry its calls or its answer into the next test, and several tests compare the full list
// of calls.
afterEach(() => jest.restoreAllMocks());

/**
 * Several ends can be given, so a sign-up that fails also stops the wait, and the test can then
 * show the state it ended in.
 */
async function run(steps: Action[], ...ends: { type: string }[]) {
  const { store, actions } = startStore({ sandbox });
  steps.forEach((step) => store.dispatch(step));
  await untilAction(actions, ...ends);
  return { actions, ...store.getState() };
}

/**
 * The request comes last because the saga reads the form from the store and takes nothing from the
 * request itself.
 */
function stepsOf({ email, password }: { email: string; password?: string }) {
  const names = setFullname({ firstName: 'Zoé', lastName: 'Petit' });
  const credentials = [setEmail({ email }), setPassword({ password })];
  return [...credentials, names, setBirthdate({ birthdate: '1990-03-01' }), request()];
}

const signUp = (typed: { email: string; password?: string }) => run(stepsOf(typed), success, failure);

test('a newcomer enters the onboarding from their own device, and can sign in later', async () => {
  const saved = jest.spyOn(BiometricService, 'setCredentials');
  // Puts a foreign device id in place before the sign-up. The check on the sent body below shows
  // that the saga went back to the default id first.
  QvlDeviceInfo.setCustomDeviceId('impersonated');
  const { actions, currentUser, Signup } = await signUp(ZOE);

  expect(currentUser).toMatchObject({
    isLoggedIn: false,
    isOnboarded: false,
    authenticationMethod: 'password',
    item: { vanity: 'zoe-petit', isPending: true, isEmailVerified: false },
  });
  // Only what follows `success` is searched, so a navigation that came before it would not count.
  expect(actions.slice(actions.findIndex(success.match))).toContainEqual(navigateToImportContactsScreen());
  expect(Signup.password).toBeUndefined();
  expect(saved.mock.calls).toEqual([[ZOE.email, ZOE.password]]);
  const sent = await sandbox.requests('v2/membership/members');
  expect(sent).toMatchObject([{ body: { ...ZOE, birthdate: 'Thu Mar 01 1990 00:00:00 GMT+0000', country: 'auto' } }]);
  expect(JSON.stringify(sent)).not.toContain('impersonated');

  // `run` starts another store, so this sign-in has to find the account in the sandbox, under the
  // address and password sent above.
  const later = await run([LoginSlice.actions.request(ZOE)], CurrentUserSlice.actions.setLoggedIn);
  expect(later.currentUser.item?.vanity).toBe('zoe-petit');
});

test('without a typed password one is drawn, and kept nowhere', async () => {
  const saved = jest.spyOn(BiometricService, 'setCredentials');
  await signUp({ email: ZOE.email });
  // Twenty-four draws written in base 36 give digits and lower-case letters only, which is what
  // the pattern asks for.
  expect(await sandbox.requests('v2/membership/members')).toMatchObject([
    { status: 201, body: { password: expect.stringMatching(/^[a-z\d]{24}$/) } },
  ]);
  expect(saved).not.toHaveBeenCalled();
});

// The first row is refused by the sign-up itself, and the second gets an answer without data. In
// the last two the account has been made and its token stored before the member fails to load, so
// there the missing session shows that the failure cleared it.
test.each([
  ['a taken address', accounts.host.email, undefined, 'Cette adresse e-mail est déjà utilisée.'],
  ['an empty answer', ZOE.email, { path: 'membership/members', status: 200 }, UNKNOWN],
  ['a member who can’t be read', ZOE.email, { path: 'v2/members/', status: 403, body: { message: 'Non' } }, 'Non'],
  ['a member without a record', ZOE.email, { path: 'v2/members/', status: 200 }, UNKNOWN],
])('%s leaves a text, the password and no session', async (_, email, fault, statusText) => {
  if (fault) await sandbox.fault(fault);
  const { currentUser, Signup, Toast } = await signUp({ ...ZOE, email });
  expect(Signup).toMatchObject({ statusType: 'REJECTED', statusText, password: ZOE.password });
  expect([currentUser.sessionToken, currentUser.item, Toast.messages]).toEqual([undefined, undefined, []]);
});

describe('an account whose newcomer was told of a failure', () => {
  // For `signup`, the problem matters: with 'CLIENT_ERROR' the saga would take the answer for a
  // refusal and remember no account.
  const LOST = { ok: false, problem: 'NETWORK_ERROR', data: { message: 'Hors ligne' } } as const;

  /** The service does what it is asked, but the first answer of this operation never comes. */
  async function failAndTryAgain(operation: 'signup' | 'getUser', typed = {}, given = async () => {}) {
    const real = createClients().platform;
    // The real call is awaited first, so the account does exist in the sandbox; only then is its
    // answer swapped for `LOST`. From the second call on, `once` has a recorded call and `lossy`
    // goes straight to the real client.
    const once = jest.fn(async (...sent: [any, any]) => (await real[operation](...sent), LOST) as any);
    const lossy = (...sent: [any, any]) => (once.mock.calls.length ? real[operation](...sent) : once(...sent));
    const { store, actions } = startStore({ sandbox, clients: { platform: { [operation]: lossy } } });
    const attempt = async (values: typeof ZOE) => {
      // Emptied in place, because the store goes on recording into this same array. The failure of
      // the first attempt would otherwise still be there and could end the second wait at once.
      actions.length = 0;
      stepsOf(values).forEach((step) => store.dispatch(step));
      await untilAction(actions, success, failure);
    };
    await attempt(ZOE);
    expect(store.getState().Signup).toMatchObject({ statusType: 'REJECTED', statusText: LOST.data.message });
    await given();
    await attempt({ ...ZOE, ...typed });
    return { actions, ...store.getState() };
  }

  // In the second row the account was made with 'un-secret' and the retry types 'un-autre'. The
  // saga enters with the remembered password, so 'un-secret' is also the one stored for a finger.
  test.each([
    ['signup', {}],
    ['getUser', { password: 'un-autre' }],
  ] as const)('is entered at the next try, though the answer of %s was lost (%j)', async (operation, typed) => {
    const saved = jest.spyOn(BiometricService, 'setCredentials');
    const { actions, currentUser, Signup } = await failAndTryAgain(operation, typed);
    expect(currentUser).toMatchObject({
      ...{ isLoggedIn: false, isOnboarded: false, authenticationMethod: 'password' },
      ...{ sessionToken: expect.any(String), item: { vanity: 'zoe-petit' } },
    });
    expect(actions).toContainEqual(navigateToImportContactsScreen());
    expect(saved.mock.calls).toEqual([[ZOE.email, ZOE.password]]);
    // Neither the typed password nor the remembered one may stay in the slice once the member is
    // in.
    expect(JSON.stringify(Signup)).not.toMatch(/un-(secret|autre)/);
  });

  // The platform accepts the changed address as a new one, so the remembered account is never
  // tried. A second member is made, and 'zoe-petit' still belongs to the first, hence the '-2'.
  test('is left for a changed address', async () => {
    const { currentUser } = await failAndTryAgain('signup', { email: 'zoe.petit@example.com' });
    expect(currentUser.item).toMatchObject({ vanity: 'zoe-petit-2', email: 'zoe.petit@example.com' });
  });

  test('is left to the ordinary sign-in when it can’t be entered', async () => {
    // Set between the attempts, this fault refuses the login alone. The second sign-up hears that
    // the address is taken, fails to enter the account, asks for a sign-in, and then ends in the
    // ordinary refusal.
    const refuse = () => sandbox.fault({ path: 'self-service/login', status: 400, body: {} });
    const { currentUser, Signup, Toast } = await failAndTryAgain('signup', {}, refuse);
    expect(Signup).toMatchObject({ isSignInNeeded: true, statusText: 'Cette adresse e-mail est déjà utilisée.' });
    expect([currentUser.sessionToken, currentUser.item, Toast.messages]).toEqual([undefined, undefined, []]);
  });
});

// An address counts as taken only when an answer says so. Offline or with a 503 the result is
// false, even for the host's address, which the first row shows to be taken.
test.each([
  ['a member’s', accounts.host.email, undefined, true],
  ['a member’s second', 'C.Durand@atelier.example.com', undefined, true],
  ['a free', ZOE.email, undefined, false],
  ['offline, any', accounts.host.email, { abort: true }, false],
  ['without an answer, any', accounts.host.email, { status: 503 }, false],
])('%s address is taken: %p', async (_, mail, fault, isExistingMember) => {
  if (fault) await sandbox.fault({ path: 'membership/members', ...fault });
  const { checkUserEmail, checkUserEmailSuccess, checkUserEmailFailure } = UserLookupSlice.actions;
  const { userLookup } = await run([checkUserEmail({ mail })], checkUserEmailSuccess, checkUserEmailFailure);
  expect(userLookup.isExistingMember).toBe(isExistingMember);
});

describe('with Apple', () => {
  const apple = OauthAppleSlice.actions;
  const fullName = { givenName: 'Zoé', familyName: 'Petit' };

  // Each answer starts from blanks, so a row names only what it changes. `before` puts a session
  // or typed names into the store ahead of the request.
  function signUpWithApple(answer: Partial<AppleUserData>, ...before: Action[]) {
    const blank = { identityToken: null, state: null, fullName: null, email: null };
    jest.spyOn(appleKit, 'signIn').mockResolvedValue({ ...blank, authorizationCode: `apple:${ZOE.email}`, ...answer });
    return run([...before, apple.requestSignup()], apple.success, apple.failure);
  }

  // Names are merged field by field, and a typed one wins unless it is empty. 'Zaza' with an empty
  // last name, beside Apple's 'Zoé' and 'Petit', gives 'Zaza' 'Petit'.
  test.each([
    ['Apple’s names', fullName, [], { firstName: 'Zoé', lastName: 'Petit' }],
    [
      'typed names first',
      fullName,
      [setFullname({ firstName: 'Zaza', lastName: '' })],
      { firstName: 'Zaza', lastName: 'Petit' },
    ],
    ['no name at all', null, [], {}],
  ])('the new member is given %s, never under an older session', async (_, names, typed, sent) => {
    const older = CurrentUserSlice.actions.setSessionToken({ sessionToken: 'older' });
    const { actions, currentUser } = await signUpWithApple({ fullName: names }, older, ...typed);

    expect(currentUser).toMatchObject({ isOnboarded: false, authenticationMethod: 'apple', item: sent });
    expect(actions).toContainEqual(navigateToImportContactsScreen());
    // The first request links the Apple account and must carry no session. The second writes the
    // names under the new session, the one the store holds at the end.
    const [link, update] = await sandbox.requests('v2/members/');
    expect(link.headers['x-session-token']).toBeUndefined();
    expect([update.body, update.headers['x-session-token']]).toEqual([
      { vanity: 'zoe', ...sent },
      currentUser.sessionToken,
    ]);
  });

  // The rows stop the sign-up at three points: no code from Apple, an account that is already a
  // member's, and an update answered without data. The saga stores its token after all of these,
  // so no session is left.
  test.each([
    [null, undefined, 'apple login failed'],
    ['apple:', undefined, 'Ce compte est déjà celui d’un membre.'],
    ['apple:zoe@example.com', { method: 'PUT', status: 200 }, 'La réponse API ne contient pas de datas.'],
  ])('the code %p with the fault %j ends in "%s"', async (authorizationCode, fault, statusText) => {
    if (fault) await sandbox.fault({ path: 'v2/members/', ...fault });
    const { OauthApple, currentUser } = await signUpWithApple({ authorizationCode });
    expect([OauthApple, currentUser.sessionToken]).toEqual([{ statusType: 'REJECTED', statusText }, undefined]);
  });
});
