/*
 * Searches for places in the picker's dialog and checks what reaches the gallery after it closes.
 * The first test covers suggestions, radius and recent places, the second the routes and session
 * tokens of the searches through Google, and the third the failures of the phone's position and of
 * the geocoder. The sandbox plays the servers: it sets flags, injects faults and keeps the
 * requests that the assertions read back. Within a test, the place chosen last is still there when
 * the picker opens again.
 */
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { openGallery, sandbox } = withApp();

const button = ({ page }: App, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const type = ({ page }: App, text: string) => page.getByRole('searchbox').fill(text);

async function openPicker(app: App, use: string) {
  // Waits for the previous dialog to go. Otherwise its search field, still in the page while it
  // closes, could pass for the new one.
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(app, use).click();
  await app.page.getByRole('searchbox').waitFor();
}

async function slideTo({ page }: App, km: number) {
  const slider = page.getByRole('slider');
  // Stops at the first value that reaches `km` and never moves back. The slider must be able to
  // get there, as nothing else ends the loop.
  while (Number(await slider.getAttribute('aria-valuenow')) < km) await slider.press('ArrowRight');
}

test('a member searches around Lyon, in Brittany, everywhere, and around Lyon again', async () => {
  const app = await openGallery('placePicker');
  const { page } = app;
  await openPicker(app, 'Filter');
  await type(app, 'Lyo');
  await app.sees('Suggestions');
  // The pattern keeps the suggestions with a five-digit code in brackets. Each text has two lines,
  // the name and then what it belongs to.
  expect(await button(app, /\(\d{5}\)/).allInnerTexts()).toEqual([
    'Lyon (69006)\nAuvergne-Rhône-Alpes, France',
    'Lyons-la-Forêt (27480)\nNormandie, France',
    '69003 (69003)\nLyon',
  ]);
  await button(app, /^Lyon \(/).click();
  await slideTo(app, 20);
  await button(app, 'Valider la localisation').click();
  await app.sees('Lyon + 20 km');

  await openPicker(app, 'Filter');
  await type(app, 'Bretagne');
  await button(app, /^Bretagne/).click();
  await app.sees('Bretagne, France');
  expect(await page.getByRole('slider').count()).toBe(0);
  await button(app, 'Valider la localisation').click();
  await app.sees('Bretagne + 0 km');

  await openPicker(app, 'Filter');
  await button(app, 'Supprimer Bretagne, France').click();
  // The names are matched exactly; a partial match on this one would also fit the button pressed
  // just before.
  await button(app, 'Supprimer Bretagne').click();
  await button(app, /^Bretagne/).waitFor({ state: 'detached' });
  await button(app, 'Partout').click();
  await app.sees('Nothing');

  await openPicker(app, 'Filter');
  // A recent place comes back with its radius, and pressing it is enough: there is no confirmation
  // here.
  await button(app, /^Lyon \(69006\) - 20 km/).click();
  await app.sees('Lyon + 20 km');
});

// With the flags on, towns and precise addresses have a route each; with them off, both use the
// same one.
test.each([
  [true, '/maps-api-proxy/search-autocomplete/json', '/maps-api-proxy/search-precise-address-autocomplete/json'],
  [false, '/google/maps/api/place/autocomplete/json', '/google/maps/api/place/autocomplete/json'],
])('a town and then a precise address through Google, its flags %s', async (isOn, townRoute, addressRoute) => {
  await sandbox.setFlags({
    'geolocation__enable-google-map-qvl-proxy': isOn,
    'search-classified__autocomplete_search_route': isOn,
  });
  const app = await openGallery('placePicker');
  // The route depends on the flags, so the picker is opened after they have been resolved.
  await eventually(async () => expect((await app.state('featureFlags')).status).toBe('RESOLVED'));
  await openPicker(app, 'Filter by Google');
  await type(app, 'Zzz');
  await app.sees('Aucun résultat pour “Zzz”');
  await type(app, 'Lyo');
  await button(app, /^Lyon France/).click();
  await slideTo(app, 20);
  // Typing without choosing must leave the earlier choice alone: the confirmation still gives Lyon
  // and its 20 km.
  await type(app, 'Nan');
  await button(app, /^Nantes/).waitFor();
  await button(app, 'Valider la localisation').click();
  await app.sees('Lyon + 20 km');

  // Three texts were typed, and the first, "Zzz", is skipped. The search for "Lyo" shares its
  // token with the request for details that ended it, so the search for "Nan" must carry a new
  // one.
  const [, first, second] = await sandbox.requests('autocomplete');
  const [details] = await sandbox.requests('details');
  expect([first.path, first.query.sessiontoken]).toEqual([townRoute, details.query.sessiontoken]);
  expect(second.query.sessiontoken).not.toBe(first.query.sessiontoken);

  await openPicker(app, 'Precise address');
  await button(app, 'Supprimer Lyon, France').click();
  await app.page.getByText('Aidez les futurs locataires à se projeter').waitFor();
  await type(app, '27 rue des Tilleuls');
  await button(app, /^27 Rue des Tilleuls/i).click();
  await app.sees('Nous n’afficherons qu’un emplacement approximatif de votre location.');
  await button(app, 'Valider la localisation').click();
  await app.page.getByText(/^27 Rue des Tilleuls \+ 0 km$/i).waitFor();
  expect((await sandbox.requests('autocomplete')).at(-1)?.path).toBe(addressRoute);
});

test('the phone’s position fails in every way and then serves; so does the geocoder', async () => {
  const app = await openGallery('placePicker');
  const { page } = app;
  await openPicker(app, 'Filter');
  // The second entry also empties the permissions that the first has blocked, so that the position
  // itself is what fails.
  const failures = [
    [{ permissions: { location: 'blocked' } }, 'Nous n’avons pas l’autorisation'],
    [{ permissions: {}, position: 'unavailable' }, 'Votre localisation n’existe pas.'],
    [{ position: 'timeout' }, 'La recherche de votre localisation prend trop de temps.'],
  ] as const;
  for (const [phone, text] of failures) {
    await app.plays(phone);
    await button(app, 'Utiliser ma localisation').click();
    await page.getByText(text).waitFor();
    // Each round clears its message, which leaves the next one first in the list.
    const [{ uuid }] = (await app.state('Toast')).messages;
    await app.dispatch({ type: 'Toast/removeMessage', payload: { uuid } });
  }
  await app.plays({ position: { latitude: 47.21, longitude: -1.55 } });
  await button(app, 'Utiliser ma localisation').click();
  await app.sees('Nantes, Pays de la Loire, France');

  await sandbox.fault({ path: 'geocoding_addresses', abort: true });
  await type(app, 'Lyo');
  await app.sees('Le chargement a échoué');
  // Lifts the fault, so that the retry gets an answer.
  await sandbox.reset();
  await button(app, 'Réessayer').click();
  await app.sees('Suggestions');

  // The delay keeps the loading sign up long enough to be seen before the error arrives.
  await sandbox.fault({ path: 'geocoding_addresses', delay: 2500, status: 503 });
  await type(app, 'Lyon');
  await page.getByLabel('Recherche en cours').waitFor();
  await page.getByLabel('Recherche en cours').waitFor({ state: 'detached' });
  await button(app, /^Lyons-la-Forêt/).click();
  await app.sees('Une erreur est survenue');
  // A failed choice changes nothing: the typed text stays, and confirming still gives the place
  // found by position.
  expect(await page.getByRole('searchbox').inputValue()).toBe('Lyon');
  await button(app, 'Valider la localisation').click();
  await app.sees('Nantes + 0 km');
});
