/*
 * Takes newcomers through sign-up, by the form or with Apple, with mishaps on the way.
 * acceptConvention brings each test to the first field; on the form's path, address and password,
 * names and birth date follow on screens of their own, and the last one posts the new member to
 * membership/members. Reaching the import of contacts is the sign that the account exists and its
 * owner is signed in.
 */
import { accounts } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp } from '../harness/withApp';
import { acceptConvention } from './acceptConvention';

const { sandbox, open } = withApp();

const CONTACT_IMPORT = 'ONBOARDING_IMPORT_CONTACTS_SCREEN';
/**
 * Spread into the expected request body below, so these keys must be named as the server receives
 * them.
 */
const ZOE = { email: 'zoe.martin@example.com', password: 'tilleul et verveine' };

test('a newcomer stumbles at each step, gets her account, confirms her address and signs in by her finger', async () => {
  await sandbox.setFlags({ security__biometric__login: true });
  const app = await open();
  const form = signInScreen(app);
  const field = (placeholder: string | RegExp) => app.page.getByPlaceholder(placeholder, { exact: true });
  const next = () => form.button('Suivant').click();
  await app.plays({ biometricSensor: { type: 'fingerprint', recognises: true } });
  await acceptConvention(app);

  await field('Votre e-mail').fill(accounts.member.email);
  await field(/^Mot de passe \(6/).fill(ZOE.password);
  await next();
  await app.sees('Cette adresse email est déjà liée à un membre.');
  // Only the address is typed again. The password stays in its field, as the request checked
  // further down confirms.
  await field('Votre e-mail').fill(ZOE.email);
  await next();

  // « Martin » and « MARTIN » differ only in case, and a first name equal to the family name is
  // questioned.
  await field('Prénom').fill('Martin');
  await field('Nom de famille').fill('MARTIN');
  await next();
  await app.page.getByText(/^Nos vérifications indiquent/).waitFor();
  await field('Prénom').fill('Zoe');
  await next();
  await app.standsOn('SIGNUP_BIRTHDATE');
  await form.button('Retour').click();
  await app.standsOn('SIGNUP_FULLNAME');
  expect(await field('Nom de famille').inputValue()).toBe('MARTIN');
  await field('Prénom').fill('Zoé');
  await next();

  await app.standsOn('SIGNUP_BIRTHDATE');
  await field('Jour').click();
  // Typed in one run from the day field, the digits spread over day, month and year: 31/02/85,
  // which no calendar has. Changing the day to 5 makes it 5 February 1985, the birthdate expected
  // in the request.
  await app.page.keyboard.type('310285');
  await next();
  await app.sees('Cette date ne semble pas valide.');
  await field('Jour').fill('5');
  // The server's detail is shown to the newcomer as it stands. The fault is spent after one use,
  // so pressing again with the same data succeeds.
  await sandbox.fault({
    path: 'membership/members',
    method: 'POST',
    status: 422,
    body: { detail: 'Revenez demain.' },
    times: 1,
  });
  await next();
  await (await app.sees('Revenez demain.')).click();
  await next();
  await app.standsOn(CONTACT_IMPORT);
  // The refused attempt is a POST as well, so the search runs from the end to find the one that
  // made the account.
  expect(
    (await sandbox.requests('membership/members')).findLast(({ method }) => method === 'POST')?.body,
  ).toMatchObject({
    ...ZOE,
    firstName: 'Zoé',
    birthdate: 'Tue Feb 05 1985 00:00:00 GMT+0000',
  });

  // The restart below signs in from storage, so the token has to be written before it.
  await eventually(async () => expect(await app.stored()).toHaveProperty(['secure/snapshot.sessionToken']));
  const { link } = (await sandbox.mails()).find(({ to }) => to === ZOE.email)!;
  // One digit too many spoils the link. The failed try must leave the real link usable.
  await app.start({ link: `${link}0` });
  await app.sees('Une erreur est survenue…');
  await app.start({ link: link! });
  await eventually(async () =>
    expect(await app.state('currentUser')).toMatchObject({ item: { isEmailVerified: true } }),
  );

  await app.store({ 'QVL/AppState': '{ "_version": 43 }', 'secure/snapshot.sessionToken': '' });
  await form.open();
  // The test has stored no credentials for the sensor, so this works only with what the sign-up
  // kept on the device.
  await form.button('Se connecter par biométrie').click();
  await eventually(async () =>
    expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true, item: { firstName: 'Zoé' } }),
  );
});

test('a newcomer corrects her address, loses the answer that makes her account, and is led into it', async () => {
  const app = await open();
  const form = signInScreen(app);
  // Several screens can be in the page at once with the same placeholders; the last visible match
  // is taken.
  const field = (placeholder: string | RegExp) =>
    app.page.getByPlaceholder(placeholder, { exact: true }).filter({ visible: true }).last();
  const next = () => form.button('Suivant').click();
  const names = async () => [await field('Prénom').inputValue(), await field('Nom de famille').inputValue()];
  async function backToEmail() {
    await form.button('Retour').click();
    await app.standsOn('SIGNUP_EMAIL');
    await app.settles();
  }

  await acceptConvention(app);
  await field('Votre e-mail').fill('zoe@exemple.com');
  await field(/^Mot de passe \(6/).fill(ZOE.password);
  await next();
  await app.standsOn('SIGNUP_FULLNAME');
  await field('Prénom').fill('Zoé');
  await field('Nom de famille').fill('Martin');
  await app.settles();
  await backToEmail();
  await field('Votre e-mail').fill(ZOE.email);
  await next();
  await app.standsOn('SIGNUP_FULLNAME');
  expect(await names()).toEqual(['Zoé', 'Martin']);
  await next();

  await app.standsOn('SIGNUP_BIRTHDATE');
  await field('Jour').click();
  await app.page.keyboard.type('050285');

  // The server gets the request and makes the account, but its answer is thrown away: the
  // application believes that the sign-up failed. Other methods pass untouched.
  await app.page.route(/membership\/members/, async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await next();
  await (await app.sees('Inscription interrompue')).click();
  // Without this, the next attempt would lose its answer too.
  await app.page.unroute(/membership\/members/);
  await app.settles();
  await form.button('Retour').click();
  await app.standsOn('SIGNUP_FULLNAME');
  await app.settles();
  await backToEmail();
  // The address now belongs to the account just made, and this isn't the password it was made
  // with. The newcomer is still led into that account, with the onboarding ahead of her.
  await field(/^Mot de passe \(6/).fill('tout autre chose');
  await next();
  await app.standsOn(CONTACT_IMPORT);
  expect(await app.state('currentUser')).toMatchObject({ isOnboarded: false, item: { firstName: 'Zoé' } });
});

test('on an iPhone a newcomer signs up with Apple, after a first try that fails', async () => {
  const app = await open({ system: 'ios' });
  const apple = signInScreen(app).button('Ou s’inscrire avec Apple');
  await acceptConvention(app);

  await app.plays({ providerAnswer: 'failure' });
  await apple.click();
  await app.sees('Une erreur est survenue lors de la connexion avec Apple');

  // Apple's button goes away while a field is in use, and a tap on the title brings it back for
  // the next try.
  await app.page.getByPlaceholder('Votre e-mail').click();
  await apple.waitFor({ state: 'detached' });
  await (await app.sees('Créez votre compte')).click();

  // Absent here, « Se connecter » can only have come with the refusal when it is seen below.
  expect(await app.page.getByText('Se connecter').count()).toBe(0);
  await app.plays({ providerAnswer: { email: accounts.member.email } });
  await apple.click();
  await app.sees('Ce compte est déjà celui d’un membre.');
  await app.sees('Se connecter');

  await app.plays({ providerAnswer: { email: ZOE.email } });
  await apple.click();
  await app.standsOn(CONTACT_IMPORT);
  expect(await app.state('currentUser')).toMatchObject({ authenticationMethod: 'apple', item: { email: ZOE.email } });
});
