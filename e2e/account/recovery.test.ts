/*
 * Follows three ways out of a lost or leaked password: a code typed into the application, a
 * request given up for an ordinary sign-in, and a link opened from a mail. The sandbox's mails
 * serve as the member's mailbox: codes and links are read from there, and an empty mailbox shows
 * that nothing was sent.
 */
import { accounts } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const NEW_PASSWORD = 'tilleul et verveine';

test('told that his password has leaked, a member gets a code at the second try, sets a new one and is in', async () => {
  const app = await open();
  const form = signInScreen(app);
  await form.open();
  await form.submit('leakedPassword');
  await form.button('Modifier mon mot de passe').click();
  await form.button('Envoyer le code de vérification').click();

  await form.code.fill('000000');
  await app.page
    .getByRole('alert')
    .filter({ hasText: /^Code de vérification non valide/ })
    .waitFor();
  await form.button('Renvoyer le code').click();
  // One mail comes with the first request and one with the resend. Waiting for both makes index 1
  // below the newer code.
  await eventually(async () => expect(await sandbox.mails()).toHaveLength(2));
  await form.code.click();
  // keyboard.type adds to what a field holds, where fill would replace it, so the refused 000000
  // must be gone first.
  expect(await form.code.inputValue()).toBe('');
  await app.page.keyboard.type((await sandbox.mails())[1].code!);

  await app.standsOn('PASSWORD_SETTINGS_SCREEN');
  await app.page.getByPlaceholder('Nouveau mot de passe').fill(NEW_PASSWORD);
  await app.page.keyboard.press('Escape');
  await form.button('Modifier').click();
  await app.sees('Votre mot de passe a bien été mis à jour');
  await app.standsOn(HOME);
  await eventually(async () => expect(await sandbox.socket.connections()).toHaveLength(1));
});

test('who remembers the password before the code is on its way is left alone at home', async () => {
  const app = await open();
  const form = signInScreen(app);
  await form.open();
  await form.email.fill(accounts.member.email);
  await app.page.getByRole('link', { name: /oublié/ }).click();
  // The delayed answer leaves time to go back and sign in while the recovery is still being
  // prepared.
  await sandbox.fault({ path: 'self-service/recovery', delay: 4000, times: 1 });
  await form.button('Envoyer le code de vérification').click();
  await form.button('Retour').click();
  await form.submit('member');
  await app.standsOn(HOME);
  // A single GET and nothing after it: the recovery was begun, but the request that would send a
  // code never followed.
  await eventually(async () =>
    expect(await sandbox.requests('self-service/recovery')).toMatchObject([{ method: 'GET', status: 200 }]),
  );
  // The late answer is in by now. Settling gives it the chance to pull the member away from home
  // before the second check.
  await app.settles();
  await app.standsOn(HOME);
  expect(await sandbox.mails()).toEqual([]);
});

test('without the code flow a member prepares a mail to support, then finds her mailbox and follows its link', async () => {
  await sandbox.setFlags({ authentication__recovery_by_code_enabled: false });
  const app = await open();
  const form = signInScreen(app);
  await form.open();
  await form.email.fill(accounts.member.email);
  await app.page.getByRole('link', { name: /oublié/ }).click();

  await app.page.getByRole('link', { name: /plus accès/ }).click();
  await form.button('Contacter notre équipe').click();
  await app.page.waitForFunction('globalThis.qvlPhone?.opened?.length');
  // Decoding first lets the pattern be written in plain French, and its s flag lets .* run across
  // the lines of the body.
  expect(decodeURIComponent(await app.page.evaluate<string>('qvlPhone.opened[0].url'))).toMatch(
    /^mailto:support@example\.com\?subject=Modifier l’adresse e-mail de mon compte&body=Bonjour,\r?\n.*\*votre nouvelle adresse e-mail ici\*/s,
  );
  await form.button('Retour').click();

  await form.button('Envoyer le lien de réinitialisation').click();
  await app.standsOn('LOGIN');
  const [{ to, link }] = await sandbox.mails();
  expect(to).toBe(accounts.member.email);
  // The new password is posted straight to the link, outside the application, which stays on its
  // login screen meanwhile.
  await app.page.request.post(link!, { form: { password: NEW_PASSWORD } });
  await form.submit('member', NEW_PASSWORD);
  await app.standsOn(HOME);
});
