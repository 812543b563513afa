/*
 * Follows hosts through the cards that check or reshape what is typed: the address, the
 * registration number, the phone and online booking. Each journey signs in, drafts a rental
 * through the store and walks on step by step to the card it is about. Labels, blocked buttons and
 * messages show how the app judges an entry, and the store or the server shows the form in which
 * it is kept.
 */
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { creationFlow } from './creationFlow';

const { open, sandbox } = withApp();

const [ADDRESS, NUMBER] = ['Adresse exacte de votre location', 'Numéro d’enregistrement'];
const [MORE, VISIBILITY] = ['Dites-nous en plus', 'Gérez la visibilité'];
/**
 * Spread into both drafts, so that the journeys needn't fill these in by hand.
 */
const STAY = { nbBedrooms: 1, nbSleepingPlaces: 2, equipments: ['freeWifi' as const] };

async function as(account: AccountName, size?: { width: number; height: number }) {
  const app = await open({ pixelRatio: 1, size });
  const flow = creationFlow(app, sandbox);
  await flow.signIn(account);

  const pickPlace = (typed: string, name: RegExp, done: string) => flow.pickPlace(ADDRESS, typed, name, done);
  return { app, flow, page: app.page, pickPlace };
}

// One journey for two pickers: the flag chooses which is shown, and the label of its confirming
// button differs with it.
test.each([
  ['new', true, 'Valider la localisation'],
  ['older', false, 'Valider cette localisation'],
])('with the %s picker, a host moves a guest room from Lyon to Paris, which wants a number', async (_, isNew, done) => {
  const { app, flow, page, pickPlace } = await as('host');
  async function reachAddress() {
    await flow.flag('AD_CREATION__USE_NEW_GEOLOCATION_COMPONENT_APRIL_2023', isNew);
    await flow.draft({ category: 'vacations__guest_rooms', price: { price: '70', currency: 'EUR' }, ...STAY });
    // `next` waits for the heading of the step it leads to, so the second press can't fall on the
    // first step.
    for (const title of [MORE, VISIBILITY]) await flow.next(title);
  }

  await reachAddress();
  // The new picker's precise search offers no town.
  if (isNew) {
    await pickPlace('27 rue des Tilleuls', /^27 Rue des Tilleuls Lyon/i, done);
    expect((await sandbox.requests('autocomplete')).at(-1)?.path).toMatch('precise-address');
  } else {
    // The older picker lets a bare town through, and it is the card that refuses it: a message, no
    // map and no way on.
    await pickPlace('Lyo', /^Lyon France/, done);
    await app.sees('Saisissez une adresse précise');
    expect(await flow.card(ADDRESS).getByTestId('map').count()).toBe(0);
    await flow.isBlocked('Suivant');
  }
  await flow.card(NUMBER).getByText('Recommandé').waitFor();

  await pickPlace('12 rue Oberkampf', /^12 Rue Oberkampf Paris/i, done);
  await flow.card(ADDRESS).getByTestId('ad-marker').waitFor();
  await flow
    .card(ADDRESS)
    .getByText(/approximatif/)
    .waitFor();
  // The number is recommended in Lyon and demanded in Paris. The move must therefore both remove
  // the label and block the next step until a number is given.
  await flow.card(NUMBER).getByText('Recommandé').waitFor({ state: 'detached' });
  await flow.isBlocked('Suivant');

  await flow.press('En savoir plus');
  await page.getByRole('link', { name: 'En savoir plus' }).click();
  // The expression is a string because it runs in the page, where `qvlPhone` lives.
  await eventually(async () =>
    expect(await page.evaluate('qvlPhone.opened[0].url')).toMatch(/\d\/fr\/tourisme\/.*meubles-de-tourisme$/),
  );
  await page.keyboard.press('Escape');
  await flow.sheetGone();
  // Typed with 15 characters, kept with 13: the letters become capitals and the final 99 is
  // dropped.
  await flow.type(NUMBER, '75111529402jd99');
  await flow.card(NUMBER).getByText('75111529402JD').waitFor();
  await flow.next('Précisez vos coordonnées');

  // After a new sign-in and a fresh draft, a click in the empty search field is enough to offer
  // the address chosen earlier.
  await flow.signIn('host');
  await reachAddress();
  await flow.openCard(ADDRESS);
  await page.getByRole('searchbox').click();
  await flow.button(/^12 Rue Oberkampf/i).waitFor();
});

test('a new host gives a first phone number, reads about online booking and switches it off all the same', async () => {
  const { app, flow, page, pickPlace } = await as('noPhone', { width: 320, height: 568 });
  // The built-in list lacks this flag, so that neither a download nor an override can set it.
  const featureFlags = [{ id: NewFeaturesEnum.VACATION_RENTAL_SMS_BOOKING, isUsed: true }];
  await app.dispatch({ type: FeatureFlagSlice.actions.requestFeatureFlagSuccess.type, payload: { featureFlags } });
  await flow.draft({ category: 'vacations__rentals', residenceType: 'primary', propertyType: 'home', ...STAY });
  await flow.type('Prix à la nuit par défaut', '120');
  await flow.type('Nombre de nuits minimum par défaut', '2');
  for (const title of [MORE, VISIBILITY]) await flow.next(title);
  await pickPlace('27 rue des Tilleuls', /^27 Rue des Tilleuls Lyon/i, 'Valider cette localisation');
  await flow.next('Précisez vos coordonnées');

  await flow.openCard('Téléphone');
  await page.getByRole('checkbox', { name: /par SMS/ }).click();
  // One number in three forms: 07 11 22 33 44 as typed, 711223344 in the member's account, and
  // +33711223344 on the ad.
  await page.getByRole('textbox', { name: 'Numéro de mobile' }).fill('07 11 22 33 44');
  await flow.press('Valider');
  await flow.card('Téléphone').getByText('+33 7 11 22 33 44').waitFor();
  await eventually(async () =>
    expect((await app.state('currentUser')).item.phone).toMatchObject({ number: '711223344' }),
  );

  await flow.next('Récapitulatif');
  // Groups can lie within one another, and the outer ones contain “Gratuit” as well. The last
  // match is the innermost of such a nest.
  await page
    .getByRole('group')
    .filter({ has: page.getByText('Gratuit', { exact: true }) })
    .last()
    .getByRole('button')
    .click();
  await page.getByRole('link', { name: 'En savoir plus' }).click();
  await page.frameLocator('iframe').getByRole('heading').first().waitFor();
  await page.keyboard.press('Escape');
  await page.locator('iframe').waitFor({ state: 'detached' });
  // Moving the switch isn't enough: it has to be validated, then confirmed with “Désactiver”.
  await page.getByRole('switch').click();
  await flow.press('Valider');
  await flow.press('Désactiver');
  await app.sees('Désactivé');

  const { uuid } = await flow.held();
  const saved = {
    advantage: 'exclusivity',
    phoneNumber: '+33711223344',
    smsNotificationEnabled: true,
    secureBookingActivated: false,
  };
  await eventually(async () => expect(await flow.onServer('noPhone', uuid)).toMatchObject(saved));
});
