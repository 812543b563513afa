/*
 * Provokes five refusals in a row within one running application, once in each language: a wrong
 * password, a locked account, a lost connection, a server error and a leaked password. The first
 * four are told in a toast that must replace the one before; the last clears the toast and leads
 * to a change of password.
 */
import { signInScreen } from '../harness/signInScreen';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const TEXTS = {
  'fr-FR': {
    wrong: 'Veuillez vérifier les infos saisies et réessayer.',
    locked: 'Ce compte est bloqué.',
    offline: 'Problème de connexion Internet. Veuillez réessayer ultérieurement.',
    server: 'Erreur serveur\u00a0: code 500',
    leaked: 'Renforcez la sécurité de votre compte en modifiant votre mot de passe',
    why: 'Pourquoi modifier mon mot de passe\u00a0?',
    understood: 'J’ai compris',
    change: 'Modifier mon mot de passe',
  },
  'en-GB': {
    wrong: 'Please check the details you entered and try again.',
    locked: 'This account is locked.',
    offline: 'Internet connection problem. Please try again later.',
    server: 'Server error: code 500',
    leaked: 'Strengthen your account security by changing your password',
    why: 'Why should I change my password?',
    understood: 'I understand',
    change: 'Change my password',
  },
};

test.each(['fr-FR', 'en-GB'] as const)(
  'each refusal has its text in %s, and takes the place of the last',
  async (locale) => {
    const texts = TEXTS[locale];
    const app = await open({ locale });
    const form = signInScreen(app);
    const toasts = async () => (await app.state('Toast')).messages.map(({ text }: { text: string }) => text);
    // An older toast could still be showing beside the new one, so the state must hold this text
    // and no other.
    async function isToldOnly(text: string) {
      await app.sees(text);
      expect(await toasts()).toEqual([text]);
    }
    await form.open();

    await form.submit('member', 'wrong');
    await isToldOnly(texts.wrong);
    expect(await form.password.inputValue()).toBe('wrong');

    // We have no words of our own for this one: they are the server's.
    await form.submit('locked');
    await isToldOnly(texts.locked);

    // abort gives no answer at all, unlike the status 500 below. With times: 1 the fault is spent
    // on this attempt.
    await sandbox.fault({ path: 'self-service/login', abort: true, times: 1 });
    await form.submit('member');
    await isToldOnly(texts.offline);

    await sandbox.fault({ path: 'self-service/login', method: 'POST', status: 500, times: 1 });
    await form.submit('member');
    await isToldOnly(texts.server);

    await form.submit('leakedPassword');
    await app.sees(texts.leaked);
    expect(await toasts()).toEqual([]);
    // A leaked password opens no session, even when it is the right one: the token may be absent
    // or undefined, but not a string.
    expect(await app.state('currentUser')).not.toHaveProperty('sessionToken', expect.any(String));

    await (await app.sees(texts.why)).click();
    await form.button(texts.understood).click();
    await form.button(texts.understood).waitFor({ state: 'detached' });
    await form.button(texts.change).click();
    await app.standsOn('PASSWORD_RECOVERY_SCREEN');
  },
);
