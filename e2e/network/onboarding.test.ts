import { accounts, type AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { buttonOf, tapTab } from './centre';

const { sandbox, open } = withApp();

const HOME = 'ONBOARDING_IMPORT_CONTACTS_SCREEN';
const FOUND = 'ONBOARDING_POTENTIAL_SPONSORS_SCREEN';
const SEARCH = 'ONBOARDING_SEARCH_MEMBERS_SCREEN';
const MOTIVATION = 'Nous avons chanté trois ans dans la même chorale.';

const tap = (app: App, name: string) => buttonOf(app, name).click();
const back = (app: App) => app.page.keyboard.press('Escape');
const rowOf = (account: AccountName) => `result_${memberOf(account).vanity}`;
const ask = (app: App, account: AccountName) => buttonOf(app, 'Demander le parrainage', rowOf(account)).click();
const message = (app: App) => app.page.getByLabel('Message (obligatoire)');
const systemScreens = (app: App) => app.page.evaluate('qvlPhone.systemScreens');

/** Goes to another application, and comes back. */
const leaveAndReturn = (app: App) =>
  app.page.evaluate(`for (const value of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }`);

async function newcomer(account: AccountName, system?: 'ios') {
  const app = await open({ system });
  await app.signIn(account, { isOnboarded: false });
  await app.standsOn(HOME);
  return app;
}

test('a newcomer imports her contacts, confirms her address, asks one of them and goes on to the ads', async () => {
  const app = await newcomer('unverifiedEmail');
  await app.sees('Bienvenue Chloé');
  await app.page.getByTestId('continue_cover').click();
  await app.start();
  await app.standsOn(HOME);

  await sandbox.fault({ path: 'contacts/import', status: 422, body: { message: 'Import impossible.' }, times: 1 });
  await tap(app, 'Contacts du téléphone');
  await (await app.sees('Import impossible.')).click();
  await tap(app, 'Contacts du téléphone');
  await app.standsOn(FOUND);
  await app.sees('5 membres trouvés parmi vos contacts');
  expect(await buttonOf(app, 'Continuer').isVisible()).toBe(false);

  await ask(app, 'member');
  await tap(app, 'Renvoyer l’email de vérification');
  await (await app.sees('Email envoyé\u00a0!')).click();
  for (const name of ['Renvoyer l’email de vérification', 'Envoyer']) {
    expect(await buttonOf(app, name).isDisabled()).toBe(true);
  }
  const { link } = (await sandbox.mails()).findLast(({ to }) => to === accounts.unverifiedEmail.email)!;
  await fetch(link!);
  await leaveAndReturn(app);

  await message(app).fill(MOTIVATION);
  await sandbox.fault({ path: 'referral_requests', status: 422, body: { detail: 'Plus tard.' }, times: 1 });
  await tap(app, 'Envoyer');
  await (await app.sees('Plus tard.')).click();
  expect(await message(app).inputValue()).toBe(MOTIVATION);
  await tap(app, 'Envoyer');
  await app.sees('Votre demande de parrainage a bien été envoyée à Camille Durand');
  await app.sees('4 membres trouvés parmi vos contacts');
  await app.sees('Félicitations pour votre première demande\u00a0!');

  await back(app);
  await app.sees('Membres trouvés parmi vos contacts');
  await tap(app, 'Continuer');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await tapTab(app, 'Membres');
  await app.page.getByTestId(`suggestion_${memberOf('host').vanity}`).waitFor();
  await eventually(async () => expect(JSON.parse((await app.stored())['QVL/AppState']).isOnboarded).toBe(true));
  await app.start();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
});

test('a newcomer who refuses his contacts, then finds nobody among them, spends his last request in the directory', async () => {
  await sandbox.control('sponsorship-quotas', { account: 'pending', requestsLeft: 1 });
  const app = await open();
  await app.storeSession('pending', { isOnboarded: false });
  await app.plays({ permissions: { contacts: 'denied' }, promptAnswers: { contacts: 'denied' }, contacts: [] });
  await app.start();

  await tap(app, 'Contacts du téléphone');
  await app.sees('Import des contacts');
  await tap(app, 'Continuer');
  await app.page.getByText(/^Depuis les réglages de votre téléphone/).waitFor();
  await tap(app, 'Ouvrir les réglages');
  await app.standsOn(HOME);
  expect(await systemScreens(app)).toEqual(['contacts prompt', 'settings']);
  expect(await sandbox.requests('contacts/import')).toEqual([]);

  await app.plays({ permissions: { contacts: 'granted' } });
  await sandbox.fault({ path: '/v2/referrals', status: 200, body: [], times: 1 });
  await tap(app, 'Contacts du téléphone');
  await app.sees('0 membres trouvés parmi vos contacts');
  await tap(app, 'Rechercher');
  await app.standsOn(SEARCH);
  const field = app.page.getByRole('searchbox');
  await field.fill('Camille Durand');
  await ask(app, 'member');
  await message(app).fill(MOTIVATION);
  await tap(app, 'Envoyer');
  await app.sees('Votre demande de parrainage a bien été envoyée à Camille Durand');

  await ask(app, 'member');
  await app.sees('Parrainage en attente');
  await back(app);
  await app.standsOn(SEARCH);
  await back(app);
  await app.standsOn(HOME);

  await app.page.getByRole('button', { name: /Rechercher par prénom et nom/ }).click();
  await field.fill('Margaux');
  await ask(app, 'english');
  await app.sees('Vous avez déjà demandé 5 membres depuis l’annuaire.');
  await tap(app, 'Demander le parrainage via…');
  expect(await app.page.evaluate('qvlPhone.shared')).toMatchObject([
    { message: expect.stringMatching(/Pourrais-tu me parrainer sur Quorvel/) },
  ]);
  await (await app.sees('Voir les suggestions')).click();
  await app.standsOn('POTENTIAL_REFEREES_SCREEN');
  expect(await app.state('currentUser')).toMatchObject({ isOnboarded: true });
});

test('on an iPhone a newcomer refuses the system’s prompt, writes for help and logs out', async () => {
  const app = await newcomer('unverifiedEmail', 'ios');
  await app.plays({ permissions: { contacts: 'denied' }, promptAnswers: { contacts: 'blocked' } });
  await app.start();
  await tap(app, 'Contacts du téléphone');
  await app.page.getByText(/^Activez l’option Contacts/).waitFor();
  await tap(app, 'Retour');

  await (await app.sees('Vous avez besoin d’aide\u00a0?')).click();
  await eventually(async () =>
    expect(await app.page.evaluate('qvlPhone.opened')).toMatchObject([{ url: expect.stringMatching(/^mailto:.+@/) }]),
  );
  await (await app.sees('Déconnexion')).click();
  await app.standsOn('LOGIN');
});

test('a pending member follows his progress, and is a member once a third sponsor has agreed', async () => {
  const { vanity } = memberOf('pending');
  const app = await open();
  await app.signIn('pending');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await tapTab(app, 'Publier');
  const card = app.page.getByRole('button', { name: /^(Compléter votre profil|Avancement de votre inscription)$/ });
  await card.waitFor();
  await eventually(async () => expect((await app.state('userProfile'))[vanity].sponsors.statusType).toBe('success'));
  await sandbox.fault({ path: `${vanity}/referrers`, status: 403, body: { message: 'Liste indisponible.' }, times: 1 });
  await card.click();
  await app.sees('Liste indisponible.');
  await app.sees(`Sophie ${memberOf('professional').lastName}`);
  await tap(app, 'Réessayer');
  await app.sees('Encore un petit effort. Il vous manque 2 parrains');

  async function isSponsoredBy(account: AccountName, motivation?: RegExp) {
    const sponsor = await open();
    await sponsor.storeSession(account);
    await sponsor.start({ link: `${sandbox.origin}/ui/referral-center/sponsor-member/${memberOf('pending').uuid}` });
    if (motivation) await sponsor.page.getByText(motivation).waitFor();
    const relationship = sponsor.page.getByLabel(/^Votre lien avec/);
    await relationship.fill('Amis de longue date');
    await relationship.press('Enter');
    await sponsor.sees('Lucas Moreau fait partie de vos filleuls\u00a0!');
    await sponsor.page.close();
  }

  await isSponsoredBy('professional', /mon premier studio à Lyon/);
  await app.page.mouse.move(12, 200);
  await app.page.mouse.down();
  await app.page.mouse.move(12, 450, { steps: 10 });
  await app.page.mouse.up();
  await app.sees('Encore un petit effort. Il vous manque 1 parrain');
  await app.sees('Aucune demande n’est en cours');
  await tap(app, 'Trouver vos parrains');
  await app.standsOn('POTENTIAL_REFEREES_SCREEN');

  // His profile is read again as it opens, and a member's has no card: the third sponsor agrees after that reading.
  await tapTab(app, 'Publier');
  await app.standsOn('USER_PROFILE');
  await card.waitFor();
  await eventually(async () => expect((await app.state('userProfile'))[vanity].user.statusType).toBe('success'));
  await isSponsoredBy('member');
  await card.click();
  await app.sees('Vous avez trouvé tous vos parrains');
  await tap(app, 'Fermer');
  await app.standsOn('USER_PROFILE');
  await card.waitFor({ state: 'detached' });
  await back(app);
  await app.sees('Vous pouvez encore parrainer 2 nouveaux inscrits ce mois-ci.');
});
