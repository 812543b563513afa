import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { homeOf } from './homePage';

const { open, sandbox } = withApp();

const FEED = 'HOME_CLASSIFIEDS_LIST';

const feedPages = async () =>
  (await sandbox.requests('v2/ads')).filter(({ query }) => query.imageProvided).map(({ query }) => Number(query.page));
const proSearches = () => sandbox.requests('v2/profile_search');
const bannerClicks = async () => (await sandbox.events()).filter((one) => /banner clicked/.test(JSON.stringify(one)));

test('a member lands on the latest ads, reads on, and turns to the professionals', async () => {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;
  const home = homeOf(app);
  await app.signIn();
  await app.sees('Bonjour Camille');
  await page
    .getByTestId(/^card_/)
    .first()
    .waitFor();
  expect((await feedPages()).filter((asked) => asked === 1)).toHaveLength(1);
  await eventually(async () => expect(await proSearches()).toHaveLength(1));

  await home.pull();
  await eventually(async () => expect((await feedPages()).filter((asked) => asked === 1)).toHaveLength(2));

  // A member's own ads are never dimmed.
  const ad = home
    .list('feed')
    .getByTestId(/^card_/)
    .filter({ hasNotText: 'Camille' })
    .first();
  await ad.click();
  await page.waitForFunction(
    'Object.keys(qvl.store.getState().ClassifiedViewed.classifiedsViewedSlugRecord ?? {}).length',
  );
  await home.back();
  await app.standsOn(FEED);
  const adId = (await ad.getAttribute('data-testid'))!;
  await eventually(async () => expect(await home.opacityOf(adId)).toBe(0.4));

  await home.scrollUntil(async () => (await app.state('Classifieds')).items.length >= 30);
  const searchBar = home.button(/Que recherchez-vous/);
  await eventually(async () => {
    expect((await searchBar.boundingBox())!.y).toBe(12);
    expect([await home.opacityOf('home-greeting'), await home.opacityOf('home-header-shadow')]).toEqual([0, 1]);
  });

  // Arriving by a link rather than by the switch, the other tab still gets the whole header.
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'HOME_PRO_LIST' });
  await page.getByTestId(/^pro_/).first().waitFor();
  await eventually(async () => expect(await home.opacityOf('home-greeting')).toBe(1));
  await eventually(async () =>
    expect(await page.getByTestId('home-pill').boundingBox()).toEqual({
      ...(await home.tab('Services & Pros').boundingBox()),
      x: expect.closeTo((await home.tab('Services & Pros').boundingBox())!.x, -0.5),
      width: expect.closeTo((await home.tab('Services & Pros').boundingBox())!.width, -0.5),
    }),
  );

  await home.tab('Annonces').click();
  await app.standsOn(FEED);
  await eventually(async () =>
    expect((await (await app.sees('Nos top catégories')).boundingBox())!.y).toBeGreaterThan(200),
  );

  await home.tab('Services & Pros').click();
  await app.standsOn('HOME_PRO_LIST');
  await app.settles();
  await home.pull();
  await eventually(async () => expect(await proSearches()).toHaveLength(2));
  await home.scrollUntil(async () => (await app.state('ProProfileListHome')).items.length > 30);
  await home.button(/Quel Pro recherchez-vous/).click();
  await app.standsOn('PRO_PROFILE_SEARCH');
  await home.back();
  await app.standsOn('HOME_PRO_LIST');
  await page.keyboard.press('Escape');
});

test('a member settles the home on a town, finds nothing in another, and goes back to everywhere', async () => {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;
  const home = homeOf(app);
  const place = (tab: 'feed' | 'pros') => home.list(tab).getByRole('link', { name: /^Nantes/ });
  await app.signIn();

  await home.button('Choisir un lieu').click();
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.standsOn(FEED);

  await home.button('Choisir un lieu').click();
  await home.pick('Nant', /^Nantes/);
  await place('feed').waitFor();
  expect((await app.state('ProProfileSearch')).locationUi.locationName).toMatch(/^Nantes/);
  await home.scrollUntil(() => page.getByText('Vous êtes à la fin des résultats').isVisible());

  await eventually(async () => expect((await app.stored())['QVL/AppState']).toContain('Nantes'));
  await app.start();
  await place('feed').waitFor();
  await home.tab('Services & Pros').click();
  await place('pros').waitFor();
  await page.getByTestId(/^pro_/).first().click();
  await app.standsOn('PRO_PROFILE_PUBLIC');
  expect(await home.params()).toMatchObject({ trackingOrigin: 'pro list' });
  await home.back();

  await place('pros').click();
  await home.pick('Strasb', /^Strasbourg/);
  await app.sees('Pas encore de Profil Pro');
  await home.tab('Annonces').click();
  await app.sees('Pas encore d’annonce');
  await home.button('Choisir une autre localisation').click();
  await home.button(/^Supprimer Strasbourg/).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Partout/ })
    .click();
  await home.list('feed').getByRole('button', { name: 'Choisir un lieu' }).waitFor();
  await page
    .getByTestId(/^card_/)
    .first()
    .waitFor();
});

test('the shortcuts and the banners lead to their searches, and the feed forgets them', async () => {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;
  const home = homeOf(app);
  const search = async () => (await app.state('classifiedFilters')).searchActiveFilters;
  await app.signIn();

  await home.button('Locations immobilières').click();
  await app.standsOn('SEARCH_CLASSIFIED_LIST_SCREEN');
  expect(await search()).toMatchObject({ category: 'realestate__rent', type: 'offering' });
  await home.back();
  await eventually(async () => expect((await search()).category).toBeUndefined());

  const banner = page.getByRole('link', { name: /au bord de la mer/ });
  await banner.hover();
  await home.swipe((await banner.boundingBox())!);
  await banner.click();
  await app.standsOn('CLASSIFIED_MAP_SCREEN');
  expect(await home.params()).toMatchObject({ origin: 'homepage_banner' });
  await eventually(async () => expect(await bannerClicks()).toHaveLength(1));
  await home.back();
  await app.standsOn(FEED);

  const featureId = NewFeaturesEnum.HOME_PAGE_CLASSIFIED_MARKETING_BANNER;
  await app.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: false }));
  await page.getByRole('link', { name: /^Vos plus beaux souvenirs/ }).press('Enter');
  await app.standsOn('CLASSIFIED_MAP_SCREEN');
  expect(await home.params()).toMatchObject({ searchPath: expect.stringContaining('terms=ski') });
  await eventually(async () => expect(await bannerClicks()).toHaveLength(2));
});

test('with the server gone each tab says so, and recovers', async () => {
  for (const path of ['v2/profile_search', 'v2/banners']) await sandbox.fault({ path, status: 500, times: 1 });
  const app = await open({ pixelRatio: 1, locale: 'en-GB', size: 'tablet' });
  const { page } = app;
  const home = homeOf(app);
  // A fault of the sandbox would hit whichever list of ads is asked for first.
  await page.route(/v2\/ads\?.*imageProvided/, (route) => route.abort(), { times: 1 });
  await app.signIn('english');

  await page.getByRole('link', { name: /^Your best memories/ }).waitFor();
  await home.list('feed').getByRole('button', { name: 'Choose a location' }).waitFor();
  await home.list('feed').getByRole('alert').getByRole('button').click();
  await page
    .getByTestId(/^card_/)
    .first()
    .waitFor();

  await home.tab('Services & Pros').click();
  await home.list('pros').getByRole('button', { name: 'Choose a location' }).waitFor();
  await home.list('pros').getByRole('alert').getByRole('button').click();
  await page.getByTestId(/^pro_/).first().waitFor();
});
