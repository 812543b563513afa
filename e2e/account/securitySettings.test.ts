/*
 * Exercises the security settings of a signed-in member: addresses, password and linked accounts,
 * with a recent session and with an aged one. openMenu signs in, walks to the menu and hands back
 * the controls that the tests drive. With an aged session a change first meets an identity check,
 * and the tests follow what becomes of that change when the check is left, passed, or turned into
 * a password recovery.
 */
import { accounts, type AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import type { AppOptions } from '../harness/openApp';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const MENU = 'SECURITY_SETTINGS_SCREEN';
const NEW_PASSWORD = 'tilleul et verveine';

/**
 * Each call opens an application of its own, so one test can hold two of them side by side. The
 * locators handed back are looked up at each use, and so go on working after a change of screen.
 */
async function openMenu(account: AccountName, options?: AppOptions, values?: Record<string, unknown>) {
  const app = await open(options);
  await app.signIn(account, values);
  await app.page.getByRole('tab', { name: 'Profil' }).click();
  await (await app.sees('Connexion et sécurité')).click();
  await app.standsOn(MENU);
  const form = signInScreen(app);
  return {
    app,
    form,
    press: (name: string | RegExp) => form.button(name).click(),
    newPassword: app.page.getByPlaceholder('Nouveau mot de passe'),
  };
}

test('a member adds an address, verifies and deletes it, changes her password and her linked accounts', async () => {
  const { app, form, press, newPassword } = await openMenu('member', { system: 'ios' });
  const address = 'camille@jardin.example.com';
  const row = app.page.getByRole('listitem').filter({ hasText: address });
  // Mail to other addresses is left out. Adding the address sends the first link and asking again
  // sends the second, which is the one followed below.
  const mails = async () => (await sandbox.mails()).filter(({ to }) => to === address);

  await press('E-mails');
  await press('Ajouter une adresse e-mail');
  await form.email.fill(accounts.member.email);
  await press('Ajouter');
  await app.sees('Cette adresse e-mail est déjà associée à votre compte');
  await form.email.fill(address);
  await press('Ajouter');
  await app.standsOn('EMAILS_SETTINGS_SCREEN');
  await row.getByText(/^Non vérif/).waitFor();

  await press(`Options pour ${address}`);
  await press('Renvoyer le lien de vérification');
  await eventually(async () => expect(await mails()).toHaveLength(2));
  // The link is opened outside the application, so the list is left and entered again before it is
  // expected to show the new status.
  await app.page.request.get((await mails())[1].link!);
  await press('Retour');
  await press('E-mails');
  await row.getByText('Vérifiée', { exact: true }).waitFor();
  await press(`Options pour ${address}`);
  await press('Supprimer l’e-mail');
  await row.waitFor({ state: 'detached' });
  await press('Retour');

  await press('Mot de passe');
  // Each password breaks another rule: « tilleul » has 7 letters where 8 are needed, «
  // camille-2024 » is too close to the member's own details, and « motdepasse » is known from
  // leaks. The refused text must stay in the field.
  for (const [refused, why] of [
    ['tilleul', /8 caractères/],
    ['camille-2024', /trop similaire/],
    ['motdepasse', /failles de données/],
  ] as const) {
    await newPassword.fill(refused);
    await newPassword.press('Enter');
    await app.page.getByText(why).waitFor();
    expect(await newPassword.inputValue()).toBe(refused);
  }
  await newPassword.fill(NEW_PASSWORD);
  await newPassword.press('Enter');
  await app.standsOn(MENU);

  // The state has to follow the provider's name directly, so « Connecté » can't match a button
  // that reads « Non connecté ».
  const stateOf = (provider: string, state: string) => new RegExp(`^Compte ${provider}\\s*${state}`);
  for (const provider of ['Facebook', 'Apple', 'Google']) {
    // Google is linked from the start, so it is only disconnected; the other two are linked first.
    if (provider !== 'Google') await press(stateOf(provider, 'Non connecté'));
    await form.button(stateOf(provider, 'Connecté')).click();
    await press(`Déconnecter votre compte ${provider}`);
    await app.standsOn(MENU);
    await form.button(stateOf(provider, 'Non connecté')).waitFor();
  }
});

test('a read of the settings that arrives late does not bring back a disconnected account', async () => {
  const { app, form, press } = await openMenu('member');
  await press(/^Compte Google\s*Connecté/);
  const read = /self-service\/settings\/api/;
  // Resolves with a function, not with the answer: the server has already been read, but the page
  // gets nothing until that function is called.
  const served = new Promise<() => Promise<void>>((resolve) => {
    void app.page.route(read, async (route) => {
      const response = await route.fetch();
      resolve(() => route.fulfill({ response }));
    });
  });
  // The disconnection waits until the read has been fetched. The answer held back therefore still
  // describes Google as linked, which is what makes it out of date.
  await app.page.route(/self-service\/settings\?/, (route) => served.then(() => route.continue()));

  await press('Déconnecter votre compte Google');
  await app.sees('Votre compte Google a bien été déconnecté');
  // The old answer is let in only after the application has announced the disconnection, and must
  // not undo it.
  const deliver = await served;
  await deliver();
  await app.settles();
  await form.button(/^Compte Google\s*Non connecté/).waitFor();
});

test('with an old session a change is refused to who leaves, and goes through once after password and code', async () => {
  const { app, form, press, newPassword } = await openMenu('secondFactor');
  await sandbox.control('sessions/age', {});
  await press('Mot de passe');
  await newPassword.fill(NEW_PASSWORD);
  await press('Modifier');
  await app.sees('Confirmez votre identité');
  await press('Retour');
  await app.sees('Votre mot de passe n’a pas pu être mis à jour');

  // Nothing is typed again: the password entered before leaving is still in the field, and Enter
  // sends it.
  await newPassword.press('Enter');
  await app.standsOn('REFRESH_LOGIN_SCREEN');
  await form.password.fill(accounts.secondFactor.password);
  await press('Se connecter');
  await form.code.fill(accounts.secondFactor.code);
  await app.sees('Votre mot de passe a bien été mis à jour');
  await app.standsOn(MENU);
  // Three posts: the attempt that was abandoned, the second attempt, and its single repetition
  // after password and code. A fourth would mean that the change was applied twice or that the
  // abandoned one was revived.
  const sent = (await sandbox.requests('self-service/settings')).filter(({ method }) => method === 'POST');
  expect(sent).toHaveLength(3);
});

test('who signed in with Google confirms with Google; who has forgotten their password recovers it from there', async () => {
  const google = await openMenu('member', {}, { authenticationMethod: 'google' });
  const { app, form, press, newPassword } = await openMenu('host');
  // Both applications have signed in by now, so both sessions are old when their changes are
  // tried.
  await sandbox.control('sessions/age', {});

  await google.press(/^Compte Facebook/);
  await google.app.sees('Confirmez votre identité');
  // This member has a password too, but the check goes by the way the session was opened.
  expect(await google.form.password.count()).toBe(0);
  await google.press('Se connecter avec Google');
  await google.app.sees('Votre compte Facebook a bien été connecté');
  await google.app.standsOn(MENU);

  await press('Mot de passe');
  await newPassword.fill(NEW_PASSWORD);
  await press('Modifier');
  await app.page.getByRole('link', { name: /oublié/ }).click();
  await app.page.getByRole('textbox', { name: 'E-mail' }).fill(accounts.host.email);
  await press('Envoyer le code de vérification');
  await form.code.waitFor();
  await form.code.fill((await sandbox.mails()).at(-1)!.code!);
  await app.standsOn('PASSWORD_SETTINGS_SCREEN');
  // The field still holds the password typed before the recovery, so Enter is enough. This time
  // the way ends at home, not at the menu.
  await newPassword.press('Enter');
  await app.sees('Votre mot de passe a bien été mis à jour');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
});
