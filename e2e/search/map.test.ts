import type { AccountName } from '@sandbox/accounts';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { openFilters } from './filtersPage';
import { searchRentals } from './searchRentals';

const harness = withApp();
const { sandbox } = harness;

const MAP = 'CLASSIFIED_MAP_SCREEN';
const some = expect.any(String);
const BOX = { latitudeMin: some, latitudeMax: some, longitudeMin: some, longitudeMax: some };

async function openMap(account?: AccountName) {
  const app = await openFilters(harness, account);
  const { page } = app;
  const handle = page.getByTestId('map-sheet-handle');
  const STOPS = { top: [100, 130], middle: [400, 560], bottom: [700, 780] };

  async function drag([fromX, fromY]: number[], [toX, toY]: number[]) {
    await page.mouse.move(fromX, fromY);
    await page.mouse.down();
    await page.mouse.move(toX, toY, { steps: 8 });
    await page.mouse.up();
  }
  /** Until it has come to rest there. */
  async function sheetStands(stop: keyof typeof STOPS) {
    await eventually(async () => {
      await handle.hover({ trial: true });
      const { y } = (await handle.boundingBox())!;
      expect(y).toBeGreaterThan(STOPS[stop][0]);
      expect(y).toBeLessThan(STOPS[stop][1]);
    });
  }
  return {
    ...app,
    handle,
    drag,
    sheetStands,
    markers: page.getByTestId('map').getByRole('button'),
    sheet: page.getByTestId('map-results'),
    async raiseSheet() {
      await drag([195, (await handle.boundingBox())!.y + 12], [195, 100]);
      await sheetStands('top');
    },
    follow: (path: string) =>
      app.dispatch({ type: 'Deeplink/tryHandleDeepLink', payload: { initialUrl: sandbox.origin + path } }),
  };
}

test('a member plans a stay on the coast, opens an ad from its marker, drags the map and saves the search', async () => {
  const app = await openMap();
  const { page, button, markers, sheet } = app;
  const month = await page.evaluate<string>(
    `((now) => new Date(Date.UTC(now.getFullYear(), now.getMonth() + 1)).toISOString().slice(0, 7))(new Date())`,
  );

  await searchRentals(app, 'Biarritz');
  await button(/^Lieu du séjour, Biarritz/).waitFor();
  await app.sheetStands('middle');

  await button(/^Ajoutez vos dates/).click();
  await page.getByTestId(`day_${month}-10`).click();
  await page.getByTestId(`day_${month}-17`).click();
  await button('Valider').click();
  await app.allClosed();
  await sheet.getByRole('heading', { name: /résultats$/ }).waitFor();

  await markers.first().press('Enter');
  const card = page.getByTestId('map-card');
  await card.getByText('7 nuits').waitFor();
  await app.handle.waitFor({ state: 'detached' });
  const heart = card.getByRole('button', { name: 'Favoris' });
  const wasStarred = await heart.getAttribute('aria-pressed');
  await heart.click();
  await card.getByText('7 nuits').click();
  await eventually(async () => expect(await card.isVisible()).toBe(false));
  await page.keyboard.press('Escape');
  await app.standsOn(MAP);
  await card.hover();
  expect(await heart.getAttribute('aria-pressed')).not.toBe(wasStarred);

  await sandbox.fault({ path: 'v2/ads', status: 500, times: 1 });
  await app.drag([60, 300], [90, 320]);
  await button('Réessayer').waitFor();
  expect(await markers.count()).toBeGreaterThan(0);
  expect(await card.count()).toBe(0);
  await app.sheetStands('middle');
  await button('Réessayer').click();
  await button('Lieu du séjour, Zone de la carte').waitFor();
  const stay = { availabilityDateFrom: `${month}-10`, availabilityDateTo: `${month}-17`, minNbSleeps: '2' };
  await app.asks({ category: 'vacations__rentals', ...stay, ...BOX });
  await app.sheetStands('bottom');

  await app.raiseSheet();
  const save = button('Sauvegarder la recherche');
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 600);
  await eventually(async () => expect((await save.boundingBox())!.width).toBeLessThan(60));
  await save.click();
  await app.standsOn('SAVE_SEARCH_POPUP');
  await page.getByRole('textbox').last().fill('Une semaine sur la côte');
  await save.click();
  await app.sees('Recherche sauvegardée\u00a0!');
  await app.standsOn(MAP);
  await app.sheetStands('top');
  // Saved twice, it would alert twice.
  await save.waitFor({ state: 'detached' });

  await page.keyboard.press('Escape');
  await app.sheetStands('middle');
  await button('Retour').click();
  await eventually(async () => expect(await page.getByTestId('map').count()).toBe(0));
});

test('from a link, an English-speaking member widens a thin area, finds nothing at sea, then pages through everything', async () => {
  const app = await openMap('english');
  const { page, button, markers, sheet } = app;
  const rentalsIn = (south: number, north: number, west: number, east: number) =>
    `/ui/search?category=vacations__rentals&latitudeMin=${south}&latitudeMax=${north}&longitudeMin=${west}&longitudeMax=${east}`;

  await app.follow(rentalsIn(47.05, 47.12, 2.34, 2.45));
  await app.standsOn(MAP);
  await button('Place of the stay, Map area').waitFor();
  await page
    .getByTestId('extended-results')
    .getByTestId(/^card_/)
    .first()
    .waitFor();
  const inTown = await markers.count();
  await app.sheetStands('bottom');
  await app.raiseSheet();
  await button('Discover more rentals').click();
  await app.sheetStands('bottom');
  await eventually(async () => expect(await markers.count()).toBeGreaterThan(inTown));

  await app.follow(rentalsIn(45, 45.2, -6, -5.7));
  await button('Edit filters').waitFor();
  await app.sheetStands('middle');
  const featureId = NewFeaturesEnum.SEARCH_CLASSIFIED_EXTENDED_RESULTS_RADIUS_50KM;
  await app.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: false }));
  await button('Edit filters').click();
  await app.standsOn('SEARCH_FILTERS_SCREEN');
  await app.field('location').getByRole('button').click();
  await app.front().getByRole('searchbox').fill('Bourges');
  await button(/^Bourges \(/).click();
  await button('Validate location').click();
  await app.allClosed();
  await button('View results').click();
  await app.standsOn(MAP);
  // The area at sea has gone with the new place, and the map has followed.
  await eventually(async () => expect(await markers.count()).toBeGreaterThan(0));
  await eventually(async () => {
    const { x, y } = (await markers.first().boundingBox())!;
    expect(Math.hypot(x - 195, y - 430)).toBeLessThan(200);
  });

  await button(/^Place of the stay, Bourges/).click();
  await button(/^(Delete|Remove) Bourges/).click();
  await button(/^Everywhere/).click();
  await app.asks({ category: 'vacations__rentals', minNbSleeps: '2' });
  await button('Place of the stay, Everywhere').waitFor();
  await app.allClosed();
  await app.sheetStands('middle');
  await app.raiseSheet();
  await sheet
    .getByTestId(/^card_/)
    .first()
    .waitFor();
  await page.mouse.move(195, 400);
  await eventually(async () => {
    await page.mouse.wheel(0, 2000);
    expect((await app.state('SearchClassifieds')).currentPage).toBeGreaterThan(1);
  });
  expect(await markers.count()).toBeLessThanOrEqual(20);
});
