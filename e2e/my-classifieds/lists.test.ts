/*
 * Scrolls through two paged lists, another member's ads and the signed-in member's own favourites,
 * and checks that each recovers from a page that fails. Both tests sign in, dispatch a navigation
 * action and compare what the page draws with what the `userProfile` state holds or which screen
 * is in front. `cutOnce` has to come before the navigation whose request it aborts, and the
 * "Réessayer" button then loads the same page again.
 */
import { navigateToFavoritesScreen, navigateToUserClassifiedsAction } from '@/navigation/destinations/classifieds';
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { buttonOf, tapTab } from '../network/centre';

const { open } = withApp();

const { vanity } = memberOf('seller');

/** The sandbox's faults go by path alone, and all lists of ads share one. */
const cutOnce = ({ page }: App, query: Record<string, string>) =>
  page.route(
    ({ searchParams }) => Object.entries(query).every(([name, value]) => searchParams.get(name) === value),
    (route) => route.abort(),
    { times: 1 },
  );

test('a member goes through another’s ads to the end, past a page that failed', async () => {
  const app = await open();
  const { page } = app;
  const held = async () => (await app.state('userProfile'))[vanity].classifieds;
  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  // Both parameters must match, so page 1 loads and page 2 is aborted a single time.
  await cutOnce(app, { owner: vanity, page: '2' });
  await app.dispatch(navigateToUserClassifiedsAction(vanity));
  await app.sees('Annonces de Bertrand');
  expect(await buttonOf(app, 'Créer une nouvelle annonce').count()).toBe(0);

  const seen = new Set<string | null>();
  // The ids pile up over the passes, so a card counts even if it is no longer drawn at the end.
  // The deadline is worked out at each call, which gives both scrolls 45 seconds of their own.
  const scrollUntil = (isThere: () => Promise<void>) =>
    eventually(async () => {
      for (const card of await page.getByTestId(/^card_/).all()) seen.add(await card.getAttribute('data-testid'));
      await page.mouse.wheel(0, 300);
      await isThere();
    }, Date.now() + 45_000);
  // The wheel turns what lies under the pointer, so the pointer goes over the list first.
  await page.mouse.move(200, 400);
  await scrollUntil(async () => expect((await held()).error).toBeDefined());
  expect((await held()).items).toHaveLength(10);
  await buttonOf(app, 'Réessayer').click();
  await scrollUntil(async () => {
    const { items, currentPage, lastPage } = await held();
    expect(currentPage).toBe(lastPage);
    expect(seen).toContain(`card_${items.findLast((ad: any) => !ad.isAnonymous).slug}`);
  });
  expect((await held()).items).toContainEqual(expect.objectContaining({ slug: 'album-de-timbres-d-avant-guerre' }));
  // Means something only after the scroll to the end: checked sooner, the card could simply not
  // have been reached.
  expect(seen).not.toContain('card_album-de-timbres-d-avant-guerre');
});

test('a member’s first favourite is still there the next day, and leaves the empty view when taken off', async () => {
  const app = await open();
  const { page } = app;
  const hearts = page
    .getByTestId(/^card_/)
    .getByRole('button', { name: 'Favoris' })
    .filter({ visible: true });
  await app.signIn('empty');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToUserClassifiedsAction(vanity, 'Bertrand'));
  await app.sees('Annonces de Bertrand');
  await app.settles();
  await hearts.first().click();
  await eventually(async () =>
    expect((await app.state('userProfile'))[vanity].classifieds.items).toContainEqual(
      expect.objectContaining({ isStarred: true }),
    ),
  );

  // No sign-in this time: the session and the favourite both have to outlast the restart.
  await app.start();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await cutOnce(app, { type: 'savedAds' });
  await app.dispatch(navigateToFavoritesScreen());
  await buttonOf(app, 'Réessayer').click();
  await tapTab(app, 'Pros');
  await app.standsOn('PRO_PROFILE_BOOKMARKS_SCREEN');
  await tapTab(app, 'Annonces');
  await page.getByRole('button', { name: 'Favoris', pressed: true }).last().click();
  await app.sees('Pas encore de favoris');
  await buttonOf(app, 'Rechercher une annonce').click();
  await app.standsOn('SEARCH_SCREEN');
  await page.keyboard.press('Escape');
  await app.standsOn('FAVORITES_CLASSIFIEDS');
  await buttonOf(app, 'Retour').click();
  await app.standsOn('SETTINGS');
});
