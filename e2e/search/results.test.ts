import type { AccountName } from '@sandbox/accounts';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { openFilters } from './filtersPage';

const harness = withApp();
const { sandbox } = harness;

const LIST = 'SEARCH_CLASSIFIED_LIST_SCREEN';
const SAVE = 'Sauvegarder la recherche';
const SAVED = 'Options de la recherche sauvegardée';

async function openResults(account?: AccountName) {
  const app = await openFilters(harness, account);
  const { page, button } = app;
  async function openSearch() {
    await app.allClosed();
    await button(/^(Rechercher|Search), /).click();
    await app.standsOn('SEARCH_SCREEN');
  }
  return {
    ...app,
    openSearch,
    cards: page.getByTestId('results').getByTestId(/^card_/),
    async search(terms: string) {
      await openSearch();
      await page.getByRole('searchbox').fill(terms);
      await page.getByRole('searchbox').press('Enter');
      await app.standsOn(LIST);
    },
    async scrollUntil(step: number, isThere: () => Promise<unknown>) {
      await page.mouse.move(200, 500);
      await eventually(async () => {
        if (await isThere()) return;
        await page.mouse.wheel(0, step);
        throw new Error('Not there yet');
      }, Date.now() + 150_000);
    },
    setFlag: (featureId: NewFeaturesEnum, value: boolean) =>
      app.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value })),
    follow: (path: string) =>
      app.dispatch({ type: 'Deeplink/tryHandleDeepLink', payload: { initialUrl: sandbox.origin + path } }),
  };
}

test('a member looks for a bike down to the end of the list, through two failures, and finds the search again', async () => {
  const app = await openResults();
  const { page, button, cards } = app;
  await cards.first().waitFor();

  await sandbox.fault({ path: 'v2/ads', status: 500, times: 1 });
  await app.search('vélo');
  await button('Réessayer').waitFor();
  expect(await page.getByText('Aucun résultat').count()).toBe(0);
  await button('Réessayer').click();
  await page.getByRole('heading', { name: /^\d+\+ résultats$/ }).waitFor();
  await button('Classement des résultats').click();
  await page.getByText(/comme la date de publication/).waitFor();
  await page.keyboard.press('Escape');
  await app.allClosed();

  await sandbox.fault({ path: 'v2/ads', status: 500, times: 1 });
  await app.scrollUntil(900, () => button('Réessayer').count());
  const chipsTop = async () => (await page.getByTestId('chips').boundingBox())!.y;
  expect(await chipsTop()).toBeLessThan(40);
  expect(await cards.count()).toBeGreaterThan(0);
  await button('Réessayer').click();
  await app.scrollUntil(900, () => button('Nouvelle recherche').count());
  await app.scrollUntil(900, async () => (await button('Nouvelle recherche').boundingBox())!.y < 760);
  await app.scrollUntil(-150, async () => (await chipsTop()) === 80);

  const { items } = await app.state('SearchClassifieds');
  const last = page.getByTestId(`card_${items.at(-1).slug}`);
  await app.settles();
  const place = await last.boundingBox();
  await last.getByText(items.at(-1).title).click();
  await app.standsOn('CLASSIFIED_DETAIL');
  await page.waitForFunction('qvl.store.getState().ClassifiedViewed.classifiedsViewedSlugRecord');
  await page.keyboard.press('Escape');
  await app.standsOn(LIST);
  await eventually(async () => expect(await last.boundingBox()).toEqual(place));
  const opacity = `getComputedStyle(document.querySelector('[data-testid="card_${items.at(-1).slug}"]')).opacity`;
  await page.waitForFunction(`${opacity} === '0.4'`);

  const events = (await sandbox.events()).map((event) => JSON.stringify(event));
  expect(events.filter((event) => /results page viewed/.test(event) && /vélo/.test(event))).toHaveLength(1);

  await app.restart();
  await app.openSearch();
  await button('Locations immobilières').click();
  await page.getByRole('link', { name: 'Découvrir le Pack Locataire Prioritaire' }).waitFor();
  await cards.first().waitFor();
  await app.openSearch();
  await button('Supprimer Locations immobilières').click();
  await button('Supprimer Locations immobilières').waitFor({ state: 'detached' });
  await button(/^vélo\sToutes catégories - Partout$/).click();
  await app.asks({ terms: 'vélo' });
});

test('over 500 results scroll with few cards mounted, and are saved without an alert', async () => {
  const app = await openResults('empty');
  const { page, button, cards } = app;
  await app.sees('500+ résultats');
  let most = 0;
  await app.scrollUntil(6000, async () => {
    most = Math.max(most, await cards.count());
    return button('Nouvelle recherche').count();
  });
  expect((await app.state('SearchClassifieds')).items.length).toBeGreaterThan(500);
  expect(most).toBeLessThan(40);

  await button(SAVE).click();
  await page.getByText(/^Cette recherche est très populaire/).waitFor();
  await page.getByRole('textbox').fill('Tout');
  await button(SAVE).click();
  await button(SAVED).click();
  await button('Supprimer la recherche').waitFor();
  expect(
    await app
      .front()
      .getByRole('button', { name: /alerte/ })
      .count(),
  ).toBe(0);
});

test('a member saves the search of a link, silences it by another link, switches it on again and deletes it', async () => {
  const app = await openResults();
  const { page, button } = app;
  const query = {
    category: 'realestate__rent',
    maxPrice: '1400',
    osmIds: ['1003'],
    propertyTypes: ['apartment', 'house'],
  };
  await app.follow('/ui/results?category=realestate__rent&maxPrice=1400&osmIds=1003&propertyTypes=apartment,house');
  await app.asks(query);

  await button(SAVE).click();
  const name = page.getByRole('textbox');
  expect(await name.inputValue()).toBe('Locations immobilières');
  await name.fill('Appartement à Lyon');
  await name.press('Enter');
  await app.sees('Vous avez déjà une recherche de ce nom.');
  await name.fill('Logement à Lyon');
  await sandbox.fault({ path: 'ad_searches', method: 'POST', status: 500, times: 1 });
  await button(SAVE).click();
  await app.front().getByRole('alert').waitFor();
  expect(await name.inputValue()).toBe('Logement à Lyon');
  await button(SAVE).click();
  await app.sees('Recherche sauvegardée\u00a0!');
  await button(SAVED).waitFor();

  await app.restart();
  await app.openSearch();
  await button(/^Logement à Lyon/).click();
  await app.asks(query);
  await button(SAVED).waitFor();

  const saved = async () => (await app.state('SavedSearch')).list[0];
  await app.follow(`/fr/s?disable_notification=${(await saved()).uuid}`);
  await app.standsOn('SEARCH_SCREEN');
  await eventually(async () => expect(await saved()).toMatchObject({ notificationEnabled: false }));
  await button('Options de Logement à Lyon').click();
  await button('Activer l’alerte').click();
  await eventually(async () => expect(await saved()).toMatchObject({ notificationEnabled: true }));
  await button('Retour').click();

  await button(SAVED).click();
  await button('Supprimer la recherche').click();
  await app.sees('Recherche sauvegardée supprimée\u00a0!');
  await button(SAVE).waitFor();

  await app.follow('/fr/s/voiture-occasion?maxPrice=9000');
  await app.asks({ category: 'vehicles__cars', maxPrice: '9000' });
});

test('without the map, an English-speaking member plans a holiday in the sheet, then takes a suggestion', async () => {
  const app = await openResults('english');
  const { page, button } = app;
  await app.setFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY, false);
  await app.setFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__VACATION_NEW_FUNNEL, true);
  await app.setFlag(NewFeaturesEnum.SEARCH_CLASSIFIED_SUGGESTED_CATEGORIES, true);
  const month = await page.evaluate<string>(
    `((now) => new Date(Date.UTC(now.getFullYear(), now.getMonth() + 1)).toISOString().slice(0, 7))(new Date())`,
  );

  await app.openSearch();
  await button('Vacations rentals').click();
  await app.sees('Where do you want to go?');
  await page.getByRole('searchbox').fill('Biar');
  await button(/^Biarritz \(/).click();
  await button('Next').click();
  await page.getByTestId(`day_${month}-03`).click();
  await page.getByTestId(`day_${month}-10`).click();
  await button('Next').click();
  await button('Increase').click();
  await button('Confirm').click();
  await app.asks({
    category: 'vacations__rentals',
    availabilityDateFrom: `${month}-03`,
    availabilityDateTo: `${month}-10`,
    minNbSleeps: '3',
    lat: expect.any(String),
    lon: expect.any(String),
    radius: expect.any(String),
  });
  await page
    .getByText(/total$/)
    .first()
    .waitFor();

  await app.openSearch();
  await page.getByRole('searchbox').fill('bike');
  await button(/^bike in Motorcycles/).click();
  await app.asks({ category: 'vehicles__bikes', terms: 'bike' });
});
