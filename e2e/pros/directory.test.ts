/*
 * Covers the directory of professionals as seen by a member, by an estate agent who subscribes,
 * and by a professional on her own page. `signedIn` joins the app, the directory helpers and the
 * web page into one object, with shortcuts to press a button, go to a route, follow a link or turn
 * a feature on. The tests move between screens mostly by links and routes, then compare what is
 * shown with the app's state. Since requests end in their own time, state is read inside
 * `eventually`.
 */
import type { AccountName } from '@sandbox/accounts';
import { profileIdOf } from '@sandbox/pros/profiles';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { directoryPage } from './proPages';

const { open, sandbox } = withApp();

async function signedIn(account: AccountName) {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  // The key merely has to exist, so an account with an empty list gets through as well. Links and
  // routes that depend on the profiles are then followed with the answer in hand.
  await eventually(async () => expect(await app.state('currentUser')).toHaveProperty('proProfileUuidList'));
  // `exact` counts for names given as strings; Playwright ignores it for regular expressions,
  // which is why those carry their own `^`.
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  return {
    ...app,
    ...directoryPage(app),
    web: webPageOf(app),
    press: (name: string | RegExp) => button(name).click(),
    goTo: (routeName: string, params?: object) => app.dispatch({ type: 'Navigation/NAVIGATE', routeName, params }),
    // Hands a link to the running app as a `url` event, without a reload. The path is pasted
    // between single quotes, so it must not contain one itself.
    follow: (path: string) =>
      page.evaluate(`void dispatchEvent(new CustomEvent('url', { detail: '${sandbox.origin}${path}' }))`),
    turnOn: (featureId: string) =>
      app.dispatch({ type: 'featureFlags/setLocalFeatureFlag', payload: { featureId, value: true } }),
  };
}

test('a member searches the directory by profession, by place and by links', async () => {
  const { page, press, results, ...app } = await signedIn('member');
  const field = page.getByRole('searchbox').filter({ visible: true }).last();
  const search = () => app.state('ProProfileSearch');
  async function submit(words: string) {
    await field.fill(words);
    await field.press('Enter');
  }

  await app.searchJob('Plombier');
  await results.getByText('Plomberie et chauffage').first().waitFor();
  expect(await field.inputValue()).toBe('Plombier');

  await submit('souffleur de verre');
  await app.sees('Aucun Profil Pro ne correspond à votre recherche');
  // The failure is planted after one search has succeeded and before the empty one, so that
  // "Réessayer" has to repeat the empty search and bring the whole directory.
  await sandbox.fault({ path: '/v2/profile_search', status: 500, times: 1 });
  await submit('');
  await press('Réessayer');
  await results.getByText(/^\d+ Professionnels$/).waitFor();

  await app.narrowTo('Paris');
  await page.mouse.move(200, 500);
  // Scrolls until every result is held. The offset is compared too, so the pages must have been
  // asked for up to 90 and no further.
  await eventually(async () => {
    await page.mouse.wheel(0, 5000);
    const { items, nbItems, queryFilters } = await search();
    expect([items.length, queryFilters.offset]).toEqual([nbItems, 90]);
  });
  // The next search is read from its top.
  await submit('');
  // After the long scroll the count would lie far above the window. A `y` over 100 shows that the
  // list is back at its top; while the line is not drawn, the box is null and the check is tried
  // again.
  await eventually(async () => {
    const count = await results.getByText(/^\d+ Professionnels$/).boundingBox();
    expect(count?.y).toBeGreaterThan(100);
  });

  // The link carries both a place and a profession, and each must reach its own control: the town
  // in the filter, the profession in the search field.
  await app.follow('/ui/professional/search/l/lyon/j/jardinier');
  await app.sees('Lyon');
  await results
    .getByText(/ Lyon$/)
    .first()
    .waitFor();
  expect(await field.inputValue()).toBe('Jardinier');
  await app.follow('/ui/professional/search/j/plombier');
  await results.getByText('Plomberie et chauffage').first().waitFor();
  await app.follow('/ui/professional/search?terms=yoga');
  await app.sees('Localisation');
  // The test never types the word here: it comes from the link's `terms`, and Enter submits it.
  await field.press('Enter');
  await results.getByText(/yoga/i).first().click();
  await page.getByTestId('pro-public-page').getByText(/yoga/i).first().waitFor();
});

test('a member reads a professional’s page, bookmarks her, and finds her among her favourites', async () => {
  const { page, press, ...app } = await signedIn('member');
  const id = profileIdOf('professional');
  const shown = page.getByTestId('pro-public-page');
  const heart = page.getByTestId('pro-heart');
  // Waits for the state of the button instead of reading it once, so it can directly follow a
  // click.
  const heartIs = (isFilled: boolean) => heart.and(page.locator(`[aria-pressed=${isFilled}]`)).waitFor();
  // Waiting for the sheet before pressing Escape matters: pressed too early, the key would act on
  // the page beneath. `waitFor` is strict, so a second dialog open at the same time would make it
  // fail.
  async function closeSheet() {
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }

  await app.follow('/ui/profiles/nobody');
  await app.sees('Ce profil professionnel n’existe pas.');
  await app.follow(`/ui/profiles/${profileIdOf('proLight')}`);
  await app.sees('À propos de Nadia');
  // Checked after the page's own heading is there, as a count of 0 proves nothing while the page
  // loads.
  expect(await shown.getByText(/avis/i).count()).toBe(0);

  await app.follow(`/ui/profiles/${id}`);
  await app.sees('À propos de Sophie');
  await shown.getByText(/^\d+ Annonces Pro$/).waitFor();
  await eventually(async () => expect(await shown.getByTestId(/^pro-review-/).count()).toBe(3));
  await shown.getByLabel(/carte/).click();
  await closeSheet();
  await press('Partager le profil');
  await closeSheet();
  await press('Contacter');
  await closeSheet();

  await heart.click();
  await heartIs(true);
  // The heart fills before the bookmark is known to be saved, so the test waits for the request to
  // end before it opens the favourites.
  await eventually(async () => expect((await app.state('ProfileBookmarks')).statusType).toBe('RESOLVED'));
  await app.goTo('FAVORITES_SCREEN');
  await page.getByRole('tab', { name: 'Pros', exact: true }).click();
  await app.standsOn('PRO_PROFILE_BOOKMARKS_SCREEN');
  await app.settles();
  await press(/^Sophie Lefèvre/);
  await app.standsOn('PRO_PROFILE_PUBLIC');
  // The service refuses to remove the bookmark. The heart must then be filled again, or still,
  // once the reason is shown.
  await sandbox.fault({ path: '/v2/profile_bookmarks', method: 'DELETE', status: 409, body: { detail: 'Plus tard.' } });
  await heart.click();
  await app.sees('Plus tard.');
  await heartIs(true);
});

test('an estate agent finds his imported ads, subscribes, and moves to a larger plan', async () => {
  const { page, press, web, ...app } = await signedIn('proUnsubscribed');
  const id = profileIdOf('proUnsubscribed');
  // Reads the subscription from the store afresh at each call, so the same function can show that
  // one appeared and later that it was replaced.
  const subscription = async () => (await app.state('ProProfile')).byProProfileId[id].profile.item.activeSubscriptionId;
  const pay = (price: string, volume: number) => web.press(`Payer ${price} € par mois (${volume} annonces)`);

  // The link starts the application, and is read before the service has said that he is a professional.
  await sandbox.fault({ path: '/v2/profiles', method: 'GET', delay: 500, times: 1 });
  // The delay planted above holds back the profiles, so the link is there before them. The app has
  // to keep it until it can tell whose profile it is.
  await app.start({ link: `${sandbox.origin}/ui/profiles/${id}/import-classifieds` });
  await app.standsOn('PRO_PROFILE_SUCCESS_SCREEN');
  await app.turnOn('professional-profile__offers');
  await page.getByText('renseigner votre mandat SEPA').waitFor();
  await press('Renseigner SEPA');
  await pay('58,80', 10);
  await app.standsOn('PRO_PROFILE');
  await eventually(async () => expect(await subscription()).toBeTruthy());
  // Kept for the comparison below: after the larger plan is paid, a truthy id would not be enough,
  // it has to differ from this one.
  const first = await subscription();

  await app.goTo('PRO_PROFILE_PLAN_WEBVIEW_SCREEN');
  await pay('118,80', 25);
  await app.standsOn('PRO_PROFILE');
  await eventually(async () => expect(await subscription()).not.toBe(first));

  await app.goTo('PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN', { classifiedSlug: 'longere-a-renover' });
  await web.sees('La Pige Mandat');
  await web.press('Plus tard');
  await app.standsOn('PRO_PROFILE');

  await app.goTo('PRO_UPSELL_WEBVIEW', { classifiedUuid: '' });
  await pay('142,80', 30);
  await page
    .getByTestId(/^large_card_/)
    .first()
    .waitFor();
  await app.follow('/ui/professional/landing-page');
  await web.sees('Le Profil Pro');
});

test('a professional answers a review on her own public page', async () => {
  const { page, press, ...app } = await signedIn('professional');
  await app.turnOn('professional-profile__answers');
  await app.follow(`/ui/profiles/${profileIdOf('professional')}`);
  const shown = page.getByTestId('pro-public-page');
  await shown.getByText('Répondre').first().click();
  await page.getByRole('textbox', { name: 'Votre réponse' }).fill('Merci de votre confiance !');
  await press('Valider');
  await shown.getByText('Merci de votre confiance !').waitFor();
  await shown
    .getByTestId(/^large_card_/)
    .first()
    .waitFor();
  // A member sees a heart on this page, its owner does not. The cards awaited above make sure that
  // the page is drawn before the count.
  expect(await page.getByTestId('pro-heart').count()).toBe(0);
});
