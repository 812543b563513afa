import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { createHttpClient } from '@/services/http/createHttpClient';
import { accounts, type AccountName } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { startStore } from '@test/startStore';
import { AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { AuthenticationVerificationSlice } from '../../store/AuthenticationVerificationSlice';
import { EmailVerificationSlice } from '../../store/EmailVerificationSlice';

const sandbox = withSandbox();
const { requestEmailVerification, requestIsEmailVerified, updateProfile } = CurrentUserSlice.actions;
const resend = EmailVerificationSlice.actions.requestResendVerificationEmail();
const { email } = accounts.unverifiedEmail;
const FAMILY = 'camille.durand@famille.example.com';
const askForLink = AuthenticationVerificationSlice.actions.request({ email: FAMILY });
const OFFLINE = 'Problème de connexion Internet. Veuillez réessayer ultérieurement.';

async function open(account: AccountName) {
  const app = await signedInStore(sandbox, account);
  app.store.dispatch(updateProfile({ email: accounts[account].email, isEmailVerified: false }));
  const untilToasts = (count: number) => app.until(({ Toast }) => Toast.messages.length === count);
  return { ...app, untilToasts, isVerified: () => app.store.getState().currentUser.item?.isEmailVerified };
}

async function withMailedLink() {
  const app = await open('unverifiedEmail');
  app.store.dispatch(resend);
  await app.untilToasts(1);
  const [hash, , token] = (await sandbox.mails())[0].link!.split('/').slice(-3);
  return { app, link: { hash, token } };
}

test('the link sent again verifies the address; a wrong one says so', async () => {
  const { app, link } = await withMailedLink();
  expect(app.toasts()).toEqual([`Un email de vérification vous a été envoyé à <b>${email}</b>`]);
  expect(app.store.getState().EmailVerification.statusType).toBe('RESOLVED');

  app.store.dispatch(requestEmailVerification({ ...link, token: 'guessed' }));
  await app.until(() => app.toasts().includes('Ce lien n’est pas valide.'));
  expect(app.isVerified()).toBe(false);

  app.store.dispatch(requestEmailVerification(link));
  await app.until(app.isVerified);
  expect(app.toasts()).not.toContain('Ce lien n’est pas valide.');
});

test('a link opened by someone else verifies its own address, which its owner learns by asking', async () => {
  const { link } = await withMailedLink();
  const other = await open('host');
  other.store.dispatch(requestEmailVerification(link));
  await other.untilToasts(1);
  expect(other.toasts()).toEqual([`Votre adresse email <b>${email}</b> est maintenant vérifiée`]);
  expect(other.isVerified()).toBe(false);

  const owner = await open('unverifiedEmail');
  owner.store.dispatch(requestIsEmailVerified());
  await owner.until(owner.isVerified);
});

test('only the first record tells whether the address is verified', async () => {
  const data = [{ verifiedAt: null }, { verifiedAt: '2024-05-03T10:00:00Z' }];
  const getEmails = jest.fn().mockResolvedValue({ ok: true, data });
  const { store } = startStore({ clients: { platform: { getEmails } } });
  [requestIsEmailVerified(), updateProfile({ email }), requestIsEmailVerified()].forEach((one) => store.dispatch(one));
  await new Promise(setImmediate);
  expect(getEmails.mock.calls).toEqual([[{ email }]]);
  expect(store.getState().currentUser.item?.isEmailVerified).toBeUndefined();
});

test('the identity server’s link verifies a further address', async () => {
  const { store, until, untilToasts, toasts } = await open('member');
  store.dispatch(askForLink);
  await untilToasts(1);
  expect(toasts()).toEqual([`Un e-mail de vérification vous a été envoyé à <b>${FAMILY}</b>`]);

  await createHttpClient({}, {}).get((await sandbox.mails())[0].link!);
  store.dispatch(AuthenticationSettingsSlice.actions.getSettingsRequest());
  await until((state) => state.AuthenticationSettings.settings);
  expect(store.getState().AuthenticationSettings.settings?.emails).toContainEqual(
    expect.objectContaining({ value: FAMILY, verified: true }),
  );
});

test.each([
  ['the platform', resend, { EmailVerification: { statusType: 'REJECTED', statusText: OFFLINE } }],
  ['the identity server', askForLink, { AuthenticationVerification: { StatusType: 'REJECTED', StatusText: OFFLINE } }],
])('a link that %s could not be asked for is told by one toast', async (_, request, state) => {
  await sandbox.fault({ path: 'verification', abort: true });
  const { store, untilToasts, toasts } = await open('member');
  store.dispatch(request);
  await untilToasts(1);
  expect(toasts()).toEqual([OFFLINE]);
  expect(store.getState()).toMatchObject(state);
});
