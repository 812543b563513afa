/*
 * Runs the changes of a member's sign-in settings against the sandbox server and checks toasts,
 * held settings and requests received. `open` signs an account in and returns the helpers bound to
 * its store. `settle` dispatches an action and waits for its outcome, while `refusedAsTooOld`
 * stops halfway, at the screen that asks for a new sign-in. A test with an old session calls the
 * second first, then settles the action that ends the wait.
 */
import type { Action } from '@reduxjs/toolkit';
import { NavigationActions } from '@/navigation/actions';
import { navigateToRefreshLoginScreen } from '@/navigation/destinations/security';
import { googleKit } from '@/platform/signIn/signInKits';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { accounts, type AccountName } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { untilAction } from '@test/untilAction';
import { AuthenticationSettingsSelectors, AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { LoginSlice } from '../../store/LoginSlice';
import { PasswordRecoverySlice } from '../../store/PasswordRecoverySlice';

jest.mock('@/tracking/trackQvlEvent');

const sandbox = withSandbox();
const { actions: settings } = AuthenticationSettingsSlice;
const { emailsList, isFetching, isSending } = AuthenticationSettingsSelectors;
const { cancel, failure, requestRefresh } = LoginSlice.actions;

/**
 * The addresses that the member's account starts with, in the order in which the list gives them;
 * the tests refer to them by index.
 */
const SEEDED = [accounts.member.email, 'c.durand@atelier.example.com', 'camille.durand@famille.example.com'];
const NEW = 'neuve@example.com';
const addEmail = settings.addEmailRequest({ email: NEW });
const linkGoogle = settings.linkOIDCRequest({ provider: 'google' });
const OFFLINE = 'Problème de connexion Internet. Veuillez réessayer ultérieurement.';

afterEach(() => {
  jest.restoreAllMocks();
  jest.mocked(trackQvlEvent).mockClear();
});

const changesSent = async () =>
  (await sandbox.requests('self-service/settings')).filter(({ method }) => method === 'POST');

async function open(account: AccountName = 'member') {
  const app = await signedInStore(sandbox, account);
  /** Gives the toasts that the outcome has brought. */
  async function settle(action: Action) {
    // Earlier toasts are told apart by object identity, so a repeated text still counts as new.
    const before = app.store.getState().Toast.messages;
    app.store.dispatch(action);
    // Both flags are needed: a change whose answer lacks the settings asks for a new read before
    // it reports success.
    await app.until((state) => !isSending(state) && !isFetching(state));
    const added = app.store.getState().Toast.messages.filter((toast) => !before.includes(toast));
    // A failure while the change is prepared has no title and gives a plain string; one while it
    // is sent gives a pair of title and text.
    return added.map(({ title, text }) => (title ? [title, text] : text));
  }
  async function refusedAsTooOld(change: Action) {
    await sandbox.control('sessions/age', {});
    app.store.dispatch(change);
    // `settle` would not return here, since the change counts as being sent for as long as it
    // waits for the member.
    await app.until(() => app.actions.some((one) => 'routeName' in one));
    expect(app.actions).toContainEqual(navigateToRefreshLoginScreen());
  }
  return { ...app, settle, refusedAsTooOld, held: () => app.store.getState().AuthenticationSettings };
}

test('addresses are added and deleted through one flow, renewed once it has expired', async () => {
  const { store, settle } = await open();
  expect(await settle(addEmail)).toEqual([`Un e-mail de vérification vous a bien été envoyé à <b>${NEW}</b>`]);
  expect(await sandbox.mails()).toMatchObject([{ to: NEW }]);

  expect(await settle(settings.deleteEmailRequest({ email: SEEDED[1] }))).toEqual([
    `L’adresse <b>${SEEDED[1]}</b> a bien été supprimée de votre compte`,
  ]);
  expect(emailsList(store.getState())).toEqual([SEEDED[0], SEEDED[2], NEW]);
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([['settings - emails deletion success']]);
  // One read for two changes: the deletion found the flow of the addition still open.
  expect(await sandbox.requests('settings/api')).toHaveLength(1);

  await sandbox.control('flows/expire', {});
  await settle(settings.deleteEmailRequest({ email: NEW }));
  expect(emailsList(store.getState())).toEqual([SEEDED[0], SEEDED[2]]);

  // A refused check of the flow, even with an unreadable body, only means that a new flow is
  // opened; the change still goes through.
  await sandbox.fault({ path: 'settings/flows', status: 403, body: '<html>', times: 1 });
  await settle(addEmail);
  expect(emailsList(store.getState())).toEqual([SEEDED[0], SEEDED[2], NEW]);
});

test('with a flow alone, the addresses are read first; if that fails, nothing is sent', async () => {
  const { store, settle, held } = await open();
  await settle(settings.getSettingsRequest());
  // Leaves what a password recovery leaves: a flow without addresses.
  store.dispatch(settings.getSettingsSuccess({ flowId: held().settings!.flowId }));

  await sandbox.fault({ path: 'settings/api', status: 503, times: 1 });
  expect(await settle(addEmail)).toEqual(['Erreur serveur\u00a0: code 503']);
  // A change of address sends the whole list, so one built without the known addresses would have
  // deleted them.
  expect(await changesSent()).toEqual([]);

  await settle(addEmail);
  expect(emailsList(store.getState())).toEqual([...SEEDED, NEW]);
});

test('an address from the site survives a change that is asked for while the list is read', async () => {
  const { store, settle, held } = await open();
  await settle(settings.getSettingsRequest());
  const known = held().settings!;
  // Makes the stored list outdated: it has two addresses where the server has three.
  store.dispatch(settings.getSettingsSuccess({ ...known, emails: known.emails!.slice(0, 2) }));

  await sandbox.fault({ path: 'settings/api', delay: 500, times: 1 });
  store.dispatch(settings.getSettingsRequest());
  // The deletion waits for the delayed read. Built from the outdated list, it would have sent only
  // the first address and so deleted the third as well.
  await settle(settings.deleteEmailRequest({ email: SEEDED[1] }));
  expect(emailsList(store.getState())).toEqual([SEEDED[0], SEEDED[2]]);
});

test.each([
  ['court', 'au moins 8 caractères'],
  ['camille-2024', 'trop similaire'],
  ['motdepasse', 'failles de données'],
])('the password "%s" is refused: %s', async (password, words) => {
  const { settle } = await open();
  expect(await settle(settings.changePasswordRequest({ password }))).toEqual([
    ['Votre mot de passe n’a pas pu être mis à jour', expect.stringContaining(words)],
  ]);
});

test('a provider is unlinked, then linked, unless the member gives up or the account is another’s', async () => {
  const signIn = jest.spyOn(googleKit, 'signIn').mockResolvedValue({ idToken: 'google:' });
  expect(await (await open('host')).settle(linkGoogle)).toEqual([
    ['Votre compte Google n’a pas pu être connecté', expect.stringContaining('déjà lié à un autre compte')],
  ]);

  const { settle, held } = await open();
  expect(await settle(settings.unlinkOIDCRequest({ provider: 'google' }))).toEqual([
    'Votre compte Google a bien été déconnecté',
  ]);
  expect(held().settings?.oidc?.google).toEqual({ linked: false });

  // Holds for one call; the next link gets the token set at the top of the test.
  signIn.mockResolvedValueOnce('cancelled');
  expect(await settle(linkGoogle)).toEqual(['La connexion via Google a été annulée']);
  expect(await settle(linkGoogle)).toEqual(['Votre compte Google a bien été connecté']);
  expect(held().settings?.oidc).toEqual({
    google: { linked: true },
    facebook: { linked: false },
    apple: { linked: false },
  });
});

// In the first case the check of the flow gets no status, which stops the change before it is
// sent, hence no title. In the second only the sending fails. In the third the check and the new
// flow both get a 503, so the change falls back on the stored flow and fails when sent.
test.each([
  ['the network is lost before it', { path: 'settings', abort: true }, OFFLINE],
  ['the network is lost on its way', { path: 'settings', method: 'POST', abort: true }, [expect.any(String), OFFLINE]],
  ['no flow is to be had', { path: 'settings', status: 503 }, [expect.any(String), 'Erreur serveur\u00a0: code 503']],
])('a change fails with one toast when %s', async (_, fault, toast) => {
  const { settle, held } = await open();
  // Stores a flow before the fault begins; the last case needs one to fall back on.
  await settle(settings.getSettingsRequest());
  await sandbox.fault(fault);
  expect(await settle(addEmail)).toEqual([toast]);
  expect(held()).toMatchObject({ setSettingsStatusType: 'REJECTED', settings: { emails: { length: 3 } } });
});

test('a failed read is told by a toast if the menu stays, and the settings are read anew after a change that doesn’t bring them', async () => {
  const { settle, held } = await open();
  await sandbox.fault({ path: 'settings/api', abort: true, times: 1 });
  // No toast while there are no settings: the failure is shown in their place. The same failure
  // further down, with settings held, brings one.
  expect(await settle(settings.getSettingsRequest())).toEqual([]);
  expect(held()).toMatchObject({ getSettingsStatusType: 'REJECTED', getSettingsStatusText: OFFLINE });

  await settle(settings.getSettingsRequest());
  await sandbox.fault({ path: 'settings/api', abort: true, times: 1 });
  expect(await settle(settings.getSettingsRequest())).toEqual([OFFLINE]);

  // An answer that isn't a record carries no settings, so the change counts as saved and a read
  // follows.
  await sandbox.fault({ path: 'settings', method: 'POST', body: 'ok' });
  await settle(addEmail);
  // Two failed reads, the successful one between them, and the one after the change.
  expect(await sandbox.requests('settings/api')).toHaveLength(4);
});

describe('with an old session', () => {
  test('the change goes through once the member, and nobody else, has signed in again', async () => {
    const signIn = jest.spyOn(googleKit, 'signIn').mockResolvedValue({ idToken: `google:${accounts.host.email}` });
    const { store, actions, settle, refusedAsTooOld, toasts } = await open('host');
    await refusedAsTooOld(linkGoogle);
    store.dispatch(requestRefresh(accounts.member));
    await untilAction(actions, failure);
    // A failed sign-in doesn't end the wait; only a successful one, a recovery or leaving does.
    expect(isSending(store.getState())).toBe(true);

    // The flow expires during the wait, so the change must be sent again through a new one.
    await sandbox.control('flows/expire', {});
    await settle(requestRefresh(accounts.host));
    expect(toasts()).toEqual(['Votre compte Google a bien été connecté']);
    expect(actions.filter(({ type }) => type === NavigationActions.back().type)).toHaveLength(1);
    expect(await changesSent()).toMatchObject([{ status: 403 }, { status: 200 }]);
    // The body is prepared once and sent twice, so the member doesn't meet the provider's dialog
    // again.
    expect(signIn).toHaveBeenCalledTimes(1);
  });

  // Both ways end the wait without a new sign-in, so the first answer of the server becomes the
  // failure. Going back is reserved for a confirmed sign-in.
  test.each([
    ['leaving', cancel()],
    ['recovering the password instead', PasswordRecoverySlice.actions.codeSuccess()],
  ])('%s reports the refusal, and closes nothing', async (_, way) => {
    const { actions, settle, refusedAsTooOld } = await open();
    await refusedAsTooOld(addEmail);
    expect(await settle(way)).toEqual([
      [`L’adresse ${NEW} n’a pu être ajoutée à votre compte`, 'Confirmez votre identité pour continuer.'],
    ]);
    expect(actions).not.toContainEqual(NavigationActions.back());
  });

  test('a new password that waited for the recovery of the old one is no failure: the recovery asks for it', async () => {
    const { settle, refusedAsTooOld } = await open();
    await refusedAsTooOld(settings.changePasswordRequest({ password: 'tilleul et verveine' }));
    // The same recovery fails an added address but ends a password change without a toast.
    expect(await settle(PasswordRecoverySlice.actions.codeSuccess())).toEqual([]);
  });
});
