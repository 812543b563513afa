import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToPasswordRecoveryCodeScreen } from '@/navigation/destinations/authentication';
import { navigateToPasswordSettingsScreen } from '@/navigation/destinations/security';
import { createHttpClient } from '@/services/http/createHttpClient';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { accounts } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { LoginSlice } from '../../store/LoginSlice';
import { PasswordRecoverySlice, type RecoveryRequest } from '../../store/PasswordRecoverySlice';

jest.mock('@/tracking/trackQvlEvent');
// Its socket would outlive the file, and so would the quiet period that a logout starts.
jest.mock('@/app/startUp/afterUserConnected', () => ({ *afterUserConnected() {} }));
jest.mock('@/app/snapshot/observeState', () => ({ observeState() {} }));

const sandbox = withSandbox();
const { actions: recovery } = PasswordRecoverySlice;
const { passwordRecoverySuccess, passwordRecoveryFailure, sendMailSuccess } = recovery;
const { logoutSuccess, setLoggedIn } = CurrentUserSlice.actions;
const { success: loginSuccess, failure: loginFailure } = LoginSlice.actions;

const password = 'tout-nouveau';
const savePassword = AuthenticationSettingsSlice.actions.changePasswordRequest({ password });
const SAVED = 'Votre mot de passe a bien été mis à jour';
const OFFLINE = 'Problème de connexion Internet. Veuillez réessayer ultérieurement.';

// A logout returns to the phone's own language.
beforeEach(() => changeLanguage('fr'));

const lastCode = async () => recovery.submitCode({ code: (await sandbox.mails()).at(-1)!.code! });

async function recover(email: string, method: RecoveryRequest['method'] = 'code', given: Action[] = []) {
  const { store, actions } = startStore({ sandbox });
  for (const action of given) store.dispatch(action);
  /** Leaves in `actions` what followed this one alone. */
  async function step(action: { type: string }, ...ends: { type: string }[]) {
    actions.length = 0;
    store.dispatch(action);
    await untilAction(actions, ...ends, passwordRecoveryFailure);
  }
  const toasts = (type: string) =>
    store.getState().Toast.messages.flatMap((one) => (one.type === type ? one.text : []));
  await step(recovery.passwordRecoveryRequest({ email, method }), sendMailSuccess, passwordRecoverySuccess);
  return { store, actions, step, toasts };
}

async function signsIn(email: string) {
  const { store, actions } = startStore({ sandbox });
  store.dispatch(LoginSlice.actions.request({ email, password }));
  await untilAction(actions, loginSuccess, loginFailure);
  return actions.some(loginSuccess.match);
}

test('a wrong code, another mail, the right code, a new password: the member is signed in', async () => {
  const { email } = accounts.leakedPassword;
  const { store, actions, step, toasts } = await recover(email);
  expect(actions).toContainEqual(navigateToPasswordRecoveryCodeScreen({ email }));
  expect(toasts('success')).toEqual([`Le code de vérification a été envoyé à <b>${email}</b>`]);

  await step(recovery.submitCode({ code: '000000' }), recovery.codeFailure);
  expect(store.getState().PasswordRecovery).toMatchObject({
    statusType: 'PENDING',
    code: { error: expect.stringMatching(/^Code de vérification non valide/) },
  });
  await step(recovery.sendMailRequest({ email }), sendMailSuccess);
  await step(await lastCode(), CurrentUserSlice.actions.setProfile);
  expect(actions).toContainEqual(navigateToPasswordSettingsScreen({ hideBackButton: true }));
  expect(store.getState().currentUser.isLoggedIn).toBe(false);

  await step(savePassword, passwordRecoverySuccess);
  expect(actions.filter((one) => loginSuccess.match(one) || setLoggedIn.match(one))).toEqual([
    loginSuccess(),
    setLoggedIn(),
  ]);
  expect(trackQvlEvent).toHaveBeenCalledWith('login - Password succeeded', { page: 'Password change' });
  expect(JSON.stringify(store.getState())).not.toContain(password);
  expect(await signsIn(email)).toBe(true);
});

test('a password saved before the profile has come waits for it', async () => {
  const { store, step } = await recover(accounts.member.email);
  await sandbox.fault({ path: 'v2/members/', delay: 500 });
  await step(await lastCode(), recovery.codeSuccess);
  await step(savePassword, setLoggedIn);
  expect(store.getState().currentUser.item?.firstName).toBe('Camille');
});

test.each([
  ['owes a second factor', accounts.secondFactor.email, undefined, []],
  ['can’t be read', accounts.member.email, { path: 'v2/members/', abort: true }, [OFFLINE]],
])('a member who %s still sets a password, and is then signed out', async (_, email, fault, errors) => {
  const { store, step, toasts } = await recover(email);
  if (fault) await sandbox.fault(fault);
  await step(await lastCode(), loginFailure);
  expect(toasts('error')).toEqual(errors);

  await step(savePassword, logoutSuccess);
  expect(toasts('success')).toContain(SAVED);
  expect(store.getState()).toMatchObject({
    currentUser: { isLoggedIn: false, sessionToken: undefined },
    // Or the recovery screen would close as soon as it opens again.
    PasswordRecovery: { statusType: 'IDLE' },
  });
});

test.each([
  ['their own account stays signed in', 'member', true],
  ['another account is signed out', 'host', false],
] as const)('a signed-in member who recovers %s', async (_, recovered, isLoggedIn) => {
  const member = CurrentUserSlice.actions.updateProfile({ vanity: memberOf('member').vanity });
  const { store, step } = await recover(accounts[recovered].email, 'code', [member, setLoggedIn()]);
  await step(await lastCode(), CurrentUserSlice.actions.setProfile);
  await step(savePassword, passwordRecoverySuccess, logoutSuccess);
  expect(store.getState().currentUser.isLoggedIn).toBe(isLoggedIn);
});

test('whoever signs in before the code is checked keeps that session, and their screen', async () => {
  const { store, actions, step } = await recover(accounts.member.email);
  await sandbox.fault({ path: 'recovery', delay: 300 });
  store.dispatch(await lastCode());
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: 'remembered' }));
  await step(setLoggedIn(), recovery.reset);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(store.getState().currentUser.sessionToken).toBe('remembered');
  expect(actions).not.toContainEqual(navigateToPasswordSettingsScreen({ hideBackButton: true }));
});

test('the successor of an expired flow gets the same code without a mail, and serves from then on', async () => {
  const { email } = accounts.member;
  const { step, toasts } = await recover(email);
  await sandbox.control('flows/expire', {});
  await step(recovery.submitCode({ code: '000000' }), recovery.codeFailure);
  expect(await sandbox.mails()).toHaveLength(1);

  await step(recovery.sendMailRequest({ email }), sendMailSuccess);
  await step(await lastCode(), CurrentUserSlice.actions.setProfile);
  expect(toasts('error')).toEqual([]);
});

test('a session without a settings flow is no right code', async () => {
  const { store, step } = await recover(accounts.member.email);
  const continue_with = [{ action: 'set_ory_session_token', ory_session_token: 'half' }];
  await sandbox.fault({ path: 'recovery', body: { continue_with } });
  await step(await lastCode(), recovery.codeFailure);
  expect(store.getState().PasswordRecovery.code.error).toBe('Une erreur est survenue…');
});

test('a code that the lost network kept from the server can be sent again', async () => {
  const { store, step, toasts } = await recover(accounts.member.email);
  await sandbox.fault({ path: 'recovery', abort: true, times: 1 });
  await step(await lastCode(), recovery.codeFailure);
  expect(store.getState().PasswordRecovery.code.error).toBe(OFFLINE);
  await step(await lastCode(), recovery.codeSuccess);
  expect(toasts('error')).toEqual([]);
});

test('a network lost for another mail ends the recovery with one toast, and nothing stays pending', async () => {
  const { email } = accounts.member;
  const { store, step, toasts } = await recover(email);
  await sandbox.fault({ path: 'recovery', abort: true });
  await step(recovery.sendMailRequest({ email }));
  expect(toasts('error')).toEqual([OFFLINE]);
  expect(JSON.stringify(store.getState().PasswordRecovery)).not.toContain('PENDING');
});

test.each(['code', 'link'] as const)('a refused request for a %s is told, and opens nothing', async (method) => {
  await sandbox.fault({ path: 'recovery', method: 'POST', status: 503 });
  const { store, actions, toasts } = await recover(accounts.member.email, method);
  const statusText = 'Erreur serveur\u00a0: code 503';
  expect(store.getState().PasswordRecovery).toMatchObject({ statusType: 'REJECTED', statusText });
  expect([toasts('error'), actions.filter((one) => 'routeName' in one)]).toEqual([[statusText], []]);
});

test('the mailed link takes the new password on the web site', async () => {
  const { email } = accounts.host;
  const { toasts } = await recover(email, 'link');
  expect(toasts('success')).toEqual([`Le lien pour réinitialiser votre mot de passe a été envoyé à <b>${email}</b>`]);
  expect(await signsIn(email)).toBe(false);

  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  await createHttpClient({}, {}).post((await sandbox.mails())[0].link!, `password=${password}`, { headers });
  expect(await signsIn(email)).toBe(true);
});
