/*
 * Plays one professional's whole life on the site, with a customer's visit at the end. Two people
 * sign in to the same world, each in an app of their own, and the steps run in strict order
 * because each builds on what the sandbox holds by then: the profile opens the professional space,
 * the subscription grants ten ads, the publication uses one, and the boosters are bought when the
 * balance proves too low. The customer then reaches the public page through the directory, and the
 * professional's app has to show the review that was written there.
 */
import { AD_BEFORE_PROFILE } from '@sandbox/pro-ads/proAds.seed';
import { photo } from '../creation/picturesPage';
import { withApp } from '../harness/withApp';
import { buyFiveBoosters } from '../pro-ads/buyFiveBoosters';
import { directoryPage, proForm } from '../pros/proPages';
import { addPhotos, publish, signedIn } from './steps';

const world = withApp();

const SALE = 'Vente maison avec jardin à Nantes';
const REVIEW = 'De très bons conseils, et la maison vendue en trois semaines.';

test('a member becomes an estate agent, subscribes, publishes and boosts; a customer finds and reviews her', async () => {
  const [pro, customer] = await Promise.all([signedIn(world, 'futurePro'), signedIn(world, 'member')]);
  const { page, press, field, ad } = pro;
  // Matches by the title inside the card, and passes over cards that are in the page but not
  // shown.
  const cardOf = (title: string) => page.getByTestId(/^large_card_/).filter({ hasText: title, visible: true });
  // Can be called from any depth, since backToTabs goes back until the tab bar shows.
  async function openProSpace(entry: string) {
    await pro.backToTabs();
    await pro.tab('Profil');
    await press(/^Espace/);
    await press(entry);
  }

  await pro.tab('Profil');
  await press(/^Activer mon Espace/);
  await field('Titre pro (Obligatoire)').fill('Agente immobilière à Nantes');
  await press(/^Activité/);
  await press('Immobilier');
  await proForm(pro.app).pickJobs('Agent immobilier');
  await proForm(pro.app).pickPlace('Nant', /^Nantes/);
  await pro.tap(page.getByRole('switch', { name: /visible dans l’annuaire/ }));
  await press('Enregistrer');
  await press('Voir votre page Pro');

  await press('Détaillez vos prestations');
  await field('Description').fill('Je vends et je loue à Nantes et dans le vignoble.');
  await field('Numéro de téléphone').fill('0639981234');
  await field('Nom de l’entreprise').fill('Tessier Immobilier');
  await press('Enregistrer');
  await pro.sees('Profil complet et visible');
  // No form that she has saved lies under the dashboard.
  await pro.settles();
  await press('Retour');
  await pro.standsOn('HOME_CLASSIFIEDS_LIST');

  await openProSpace('Abonnement');
  await pro.site.press('Payer 58,80 € par mois (10 annonces)');
  await pro.standsOn('PRO_PROFILE');
  await pro.sees('10/10');

  await pro.backToTabs();
  // publish runs `details` on the description step, `more` on an extra step that exists for it,
  // and `place` on the visibility step. Each callback finds its own screen already open.
  await publish(pro, {
    title: SALE,
    category: 'Ventes immobilières',
    type: 'Je vends',
    async details() {
      await addPhotos(pro, [await photo('green')]);
      await ad.type('Prix', '420000');
      await ad.type('Description', 'Quatre pièces et un jardin au sud, à dix minutes du centre.');
    },
    async more() {
      await ad.choose('Type de bien', 'Maison');
      await ad.type('Nombre de pièces', '4');
      await ad.type('Surface', '95');
      await ad.choose('Date de réalisation du DPE', /^Après/);
      await ad.choose('Classe énergie', /^C /);
      await ad.choose('Emission de gaz à effet de serre', /^B /);
    },
    place: () => ad.pickPlace('Localisation', 'Nant', /^Nantes/),
  });
  await press('Voir l’annonce');
  await ad.sections.getByText(SALE).waitFor();

  // An ad can't be boosted in its first hour: she boosts the one that her profile has taken over.
  await openProSpace('Tableau de bord');
  // The subscription showed 10/10, and the ad just published has used one.
  await pro.sees('9/10');
  await cardOf(SALE)
    .getByText(/^Créée/)
    .waitFor();
  await pro.tap(cardOf(AD_BEFORE_PROFILE).getByRole('button', { name: 'Booster' }));
  // The balance is 0 and the boost costs 3. Buying five and using three leaves the 2 credits read
  // below.
  await pro.sees('Vos Boosters 0 -3');
  await buyFiveBoosters(pro.app);
  await press('Utiliser 3 Boosters');
  await pro.sees('Vos boosters ont bien été pris en compte');
  await ad.sheetGone();
  await press('Retour');
  await cardOf(AD_BEFORE_PROFILE)
    .getByText(/^Boostée/)
    .waitFor();
  await pro.reads(/^Crédits Booster\s*2$/);

  await press('Retour');
  await press('Factures');
  for (const text of [/^Abonnement Immo$/, /^58,80\s€$/, /^Pack Options Boosters$/, /^30,00\s€$/])
    await pro.reads(text);
  // Two purchases, the subscription and the pack, make two invoices. count() doesn't wait, so it
  // has to follow the reads that prove the list is there.
  expect(await pro.button(/^Télécharger/).count()).toBe(2);

  const directory = directoryPage(customer.app);
  await directory.searchJob('Agent immobilier');
  await directory.narrowTo('Nantes');
  await customer.press(/^Romane Tessier/);
  const publicPage = customer.page.getByTestId('pro-public-page');
  await publicPage.getByText(SALE).waitFor();
  await customer.press('Laisser un avis');
  await customer.tap(customer.page.getByRole('radio', { name: '5 sur 5' }));
  await customer.field('Votre commentaire (obligatoire)').fill(REVIEW);
  await customer.press('Valider');
  await customer.standsOn('PRO_PROFILE_PUBLIC');
  await publicPage.getByText(REVIEW).filter({ visible: true }).waitFor();

  // Comes after the customer has seen the review in place, so it is stored before the professional
  // opens the list.
  await press('Retour');
  await press('Avis');
  await pro.reads(REVIEW);
});
