/*
 * Search filters are set through the full form, the chips above the results and the location
 * search, and each test then checks which query the app asks for. `openFilters` supplies the app
 * together with its helpers, and each test starts from a fresh one. Choices made in a sheet
 * generally reach the query only after a confirming button, so the tests also close sheets without
 * it and look at what is kept or dropped. The last test repeats a place search under three
 * settings of the location flags.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { openFilters } from './filtersPage';

const harness = withApp();
const { sandbox } = harness;

type Filters = Awaited<ReturnType<typeof openFilters>>;

/**
 * Coordinates and radius are checked for being strings, not for their values, so this fits
 * whichever town was chosen.
 */
const centre = { lat: expect.any(String), lon: expect.any(String), radius: expect.any(String) };
/**
 * A string has to match the whole name, whereas Playwright ignores `exact` for a regular
 * expression. That is why long labels are given as patterns.
 */
const tick = ({ page }: Filters, name: string | RegExp) => page.getByRole('checkbox', { name, exact: true }).click();

/**
 * Expects the location search to be open, and stops with the place chosen but not applied. The
 * caller has to press "Valider la localisation", after any change it wants to make.
 */
async function findPlace({ page, button }: Filters, typed: string, row: RegExp) {
  await page.getByRole('searchbox').fill(typed);
  await button(row).click();
  await button('Valider la localisation').waitFor();
}

test('a member looks for a flat on the form, thinks better of a change, then clears all but their words', async () => {
  const app = await openFilters(harness);
  const { page, button, field } = app;
  await app.hasChips('Filtres', 'Catégorie', 'Localisation', 'Prix');
  await app.pressChip('Filtres');
  await button('Plus de filtres').waitFor();
  await field('category').getByRole('button').click();
  await app.pickCategory('Immobilier', 'Ventes immobilières');
  // The digits are typed one key at a time, so the field handles each as it would for a person
  // typing.
  await page.getByLabel('Prix, Max').pressSequentially('600000');
  // The number of rooms is offered only after a type of property has been ticked.
  expect(await field('realestate_nb_rooms').count()).toBe(0);
  await tick(app, 'Appartement');
  await field('realestate_nb_rooms').waitFor();
  await button('Plus de filtres').click();
  await field('realestate_energy_class').waitFor();
  await button('Afficher les résultats').click();
  await app.standsOn('SEARCH_CLASSIFIED_LIST_SCREEN');
  const flats = { category: 'realestate__sale', maxPrice: '600000', propertyTypes: ['apartment'] };
  await app.asks(flats);

  // French formatting sets a no-break space before the colon and a narrow one between thousands;
  // the escapes keep them visible here. In "Filtres 3" the count stands for category, price and
  // property type.
  const chips = ['Ventes immobilières', 'Localisation', 'max\u00a0: 600\u202f000 €', 'Appartement', 'Superficie'];
  await app.hasChips('Filtres 3', ...chips, 'Nombre de pièces');
  await eventually(async () =>
    expect(await page.getByTestId('results').innerText()).toMatch(/Appartement|pièces|Studio/),
  );
  // This single look comes after flats have been seen in the results, since an empty list would
  // pass it too.
  expect(await page.getByTestId('results').innerText()).not.toMatch(/Maison|Terrain|Boutique/);

  // "Terrain" is ticked but left with "Retour" instead of being confirmed, so the chips must stay
  // as they were.
  await app.pressChip('Appartement');
  await tick(app, 'Terrain');
  await button('Retour').click();
  await app.hasChips('Filtres 3', ...chips, 'Nombre de pièces');

  await app.dispatch({ type: 'classifiedFilters/updateSearchActiveFilters', payload: { terms: 'balcon' } });
  await app.asks({ ...flats, terms: 'balcon' });
  await app.pressChip('Filtres 3');
  // Clearing the form drops category, price and type, but not the words, which were put straight
  // into the store above.
  await button('Effacer').click();
  await button('Afficher les résultats').click();
  await app.asks({ terms: 'balcon' });
});

test('an English-speaking member narrows cars, then holiday rentals, which open the map', async () => {
  const app = await openFilters(harness, 'english');
  const { page, button, field } = app;
  await app.pressChip('Category');
  await app.pickCategory('Vehicles', 'Used Cars');
  await app.hasChips('Filters 1', 'Used Cars', 'Location', 'Price', 'Number of kilometers / miles');
  await app.pressChip('Number of kilometers / miles');
  await page.getByLabel('Number of kilometers / miles, Max').fill('90000');
  await field('vehicles_registration_year').getByRole('textbox').first().fill('2015');
  await button('View results').click();
  await app.asks({ category: 'vehicles__cars', maxKilometers: '90000', minYear: '2015' });

  // The three filters counted are category, mileage and year.
  await app.pressChip('Filters 3');
  await field('category').getByRole('button').click();
  await app.pickCategory('Vacations', 'Vacations rentals');
  await field('vacations_min_nb_bedroom').getByRole('button').click();
  // The picker is confirmed without being moved, and its starting choice counts as one bedroom or
  // more.
  await button('Validate').click();
  await app.sees('1+ bedroom');
  await app.allClosed();
  await tick(app, 'Villa');
  await button('View results').click();
  // Holiday rentals lead to the map, where the flats of the first test led to the list.
  await app.standsOn('CLASSIFIED_MAP_SCREEN');
  await app.asks({ category: 'vacations__rentals', minNbBedrooms: '1', accommodationTypes: ['villa'] });
});

test('chips set and clear sizes, dates and travellers in place', async () => {
  const app = await openFilters(harness);
  const { page, button, front } = app;
  await app.pressChip('Catégorie');
  await app.pickCategory('Vêtements', 'Vêtements & Chaussures Homme');
  await app.pressChip('Tailles vêtements');
  await front().getByRole('button', { name: 'Tailles vêtements' }).click();
  await tick(app, /^S \(/);
  await tick(app, /^M \(EU\s: 48/);
  // The sizes are expected as "m", "s", although S was ticked first: the query doesn't follow the
  // order of the ticks.
  await app.asks({ category: 'clothing__men', clothingSizes: ['m', 's'] });
  await tick(app, /^S \(/);
  await tick(app, /^M \(/);
  // With both sizes unticked, the query is back to the category alone, without an empty list of
  // sizes.
  await app.asks({ category: 'clothing__men' });
  await page.keyboard.press('Escape');
  // The first Escape closes only the list of sizes. The sheet beneath is still open, as the shoe
  // sizes show, and takes the second one.
  await page.getByRole('checkbox').first().waitFor({ state: 'detached' });
  await app.sees('Pointures chaussures');
  await page.keyboard.press('Escape');

  await app.pressChip('Vêtements & Chaussures Homme');
  await app.pickCategory('Vacances', 'Location de vacances');
  const category = 'vacations__rentals';
  await app.hasChips('Filtres 1', 'Localisation', 'Dates', 'Nombre de voyageurs', 'Prix / nuit');

  // The next month is whole and drawn, whatever today is.
  const month = await page.evaluate<string>(
    `((now) => new Date(Date.UTC(now.getFullYear(), now.getMonth() + 1)).toISOString().slice(0, 7))(new Date())`,
  );
  await app.pressChip('Dates');
  // `month` is a year and month from the page's clock. In December the month number runs over into
  // the next year, so a December 2025 clock gives "2026-01".
  await page.getByTestId(`day_${month}-03`).click();
  await page.getByTestId(`day_${month}-10`).click();
  await app.settles();
  // Drags the sheet down from its top edge to close it. The move is split into 12 steps so that
  // the page receives a run of pointer events rather than one jump.
  await page.mouse.move(195, 12);
  await page.mouse.down();
  await page.mouse.move(195, 800, { steps: 12 });
  await page.mouse.up();
  await app.pressChip('Dates');
  // Dragging the sheet away applied nothing, so the query still has no dates. They are kept in the
  // sheet all the same: "Valider" then applies the 3rd to the 10th without choosing again.
  await app.asks({ category });
  await button('Valider').click();
  const stay = { category, availabilityDateFrom: `${month}-03`, availabilityDateTo: `${month}-10` };
  await app.asks(stay);

  await app.pressChip('Nombre de voyageurs');
  await button('Augmenter').click();
  // Escape keeps the new number without applying it, just as with the dates; it is confirmed after
  // reopening.
  await page.keyboard.press('Escape');
  await app.pressChip('Nombre de voyageurs');
  await button('Valider').click();
  await app.asks({ ...stay, minNbSleeps: '3' });
  await app.pressChip('3 voyageurs et +');
  // Here clearing takes effect without "Valider": the number of travellers is missing from the
  // next query.
  await button('Effacer').click();

  await app.pressChip(/^3 - 10 /);
  // With a full range already set, a click starts a new one, so the old end date has to disappear
  // from the query.
  await page.getByTestId(`day_${month}-20`).click();
  await button('Valider').click();
  await app.asks({ category, availabilityDateFrom: `${month}-20` });
  await app.pressChip(/^20\//);
  await button('Réinitialiser').click();
  await button('Valider').click();
  await app.asks({ category });
});

test('a member searches around two towns, finds them again after a restart, and ends up everywhere', async () => {
  const app = await openFilters(harness);
  const { page, button } = app;
  await app.pressChip('Localisation');
  await findPlace(app, 'Nan', /^Nantes \(/);
  await button('Valider la localisation').click();
  await app.hasChips('Filtres 1', 'Catégorie', 'Nantes - 5 km', 'Prix');
  await app.asks(centre);

  await app.restart();
  // The chip reads "Localisation" again after the restart: the place is no longer applied, though
  // it stays among the recent searches used below.
  await app.pressChip('Catégorie');
  await app.pickCategory('Immobilier', 'Toute la catégorie');
  await app.pressChip('Localisation');
  // Finding the device's position is made to fail first, and searching by name must still work
  // after the message.
  await app.plays({ position: 'unavailable' });
  await button('Utiliser ma localisation').click();
  await page.getByText('Votre localisation n’existe pas.').waitFor();
  await findPlace(app, 'Lyo', /^Lyon \(/);
  await button('Valider la localisation').click();
  await app.pressChip('Lyon - 10 km');
  // Home moves the slider to its minimum. The query then names the town by its id instead of
  // sending a centre and radius, and the title loses its distance.
  await page.getByRole('slider').press('Home');
  await button('Valider la localisation').click();
  await app.asks({ category: 'realestate', osmIds: [expect.any(String)] });

  await app.restart();
  await app.pressChip('Localisation');
  const recents = page.getByRole('button', { name: /^(Lyon|Nantes)/ });
  // Drops a bracketed number and any further lines, so "Lyon (69000)" followed by a second line
  // becomes "Lyon".
  const titles = async () => (await recents.allInnerTexts()).map((text) => text.replace(/ \(\d+\)|\n.*/g, ''));
  // The latest search comes first, and the same town with and without a radius makes two entries.
  await eventually(async () => expect(await titles()).toEqual(['Lyon', 'Lyon - 10 km', 'Nantes - 5 km']));
  await page
    .getByRole('button', { name: /^Supprimer Lyon/ })
    .last()
    .click();
  // The last delete button for Lyon belonged to "Lyon - 10 km", so the entry without a distance
  // must remain.
  await eventually(async () => expect(await titles()).toEqual(['Lyon', 'Nantes - 5 km']));
  await recents.last().click();
  await app.asks(centre);

  await app.pressChip('Nantes - 5 km');
  await button(/^Supprimer Nantes/).click();
  await eventually(async () => expect(await titles()).toEqual(['Nantes - 5 km', 'Lyon']));
  await button('Partout').click();
  await app.asks({});
});

// Each row gives the two flags and the place expected in the query. A preset radius is sent with a
// Google place id under the mixed strategy, but as a centre without it. With neither flag, the
// place id goes alone.
test.each([
  [true, true, { googlePlaceIds: [expect.any(String)], radius: '5' }],
  [false, true, centre],
  [false, false, { googlePlaceIds: [expect.any(String)] }],
])('through Google, with the mixed strategy %s and a preset radius %s', async (isMixed, presetsRadius, place) => {
  await sandbox.setFlags({
    'search-classified__use-google-map-provider': true,
    'search-classified__mixed-strategy-location': isMixed,
    'search-classified_radius_10km_by_default': presetsRadius,
  });
  const app = await openFilters(harness);
  // A member who is signed in gets downloaded flags at their next start.
  await eventually(async () => {
    // Until the list has been stored, reading its length gives undefined, the check fails and the
    // loop tries again. Restarting earlier could mean starting without the flags set above.
    expect(JSON.parse((await app.stored())['QVL/AppState']).downloadedFeatureListCache?.length).toBeGreaterThan(0);
  });
  await app.restart();
  await app.pressChip('Filtres');
  await app.field('location').getByRole('button').click();
  await findPlace(app, 'Lyo', /^Lyon France/);
  await app.button('Valider la localisation').click();
  await app.allClosed();
  await app.button('Afficher les résultats').click();
  await app.asks(place);
});
