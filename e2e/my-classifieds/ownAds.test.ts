/*
 * Takes a seller and a host through the care of their own ads: archiving, deleting, editing and
 * confirming a calendar. Each test begins with `openOwnAds`, which ends on the member's list, and
 * then opens an ad's options with `choose` or by a direct navigation. What the options lead to
 * depends on the `REMOVE_AD` flag, which the first test turns on and the second leaves alone. The
 * outcome is read from the screen in front and, through `statuses`, from the state.
 */
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToMyClassifiedsAction, navigateToUserClassifiedsAction } from '@/navigation/destinations/classifieds';
import { CABIN } from '@sandbox/calendars/calendars.seed';
import { memberOf } from '@sandbox/members/members';
import type { AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp, type App } from '../harness/withApp';
import { buttonOf, scrollTo } from '../network/centre';

const { sandbox, open } = withApp();

/**
 * Names both the entry among the options and the button that confirms on the next screen.
 */
const ARCHIVE = 'Mettre l’annonce hors ligne';
const { vanity } = memberOf('seller');

async function openOwnAds(account: AccountName) {
  const app = await open();
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToMyClassifiedsAction());
  // The pattern wants a number in brackets, as in "Vos annonces (12)", so a heading without its
  // count doesn't let the test go on.
  await app.page.getByText(/^Vos annonces \(\d+\)$/).waitFor();
  return app;
}

/**
 * Needs the member's list in front. The options button is looked up within the ad's own card,
 * since other cards have one too, but the option itself is looked up in the whole page.
 */
async function choose(app: App, slug: string, option: string) {
  await scrollTo(app, `own_${slug}`, 250);
  await buttonOf(app, 'Options de l’annonce', `own_${slug}`).click();
  await buttonOf(app, option).click();
}

/** By slug, the publication status of each ad that the application holds for the seller. */
async function statuses(app: App) {
  // Looks under the seller's name whoever is signed in, so it also gives what another member has
  // loaded of the seller's ads.
  const { classifieds } = (await app.state('userProfile'))[vanity];
  return Object.fromEntries(classifieds.items.map((ad: any) => [ad.slug, ad.publicationStatus]));
}

test('a member takes a sold ad offline, deletes an old one, and the others no longer find them', async () => {
  const app = await openOwnAds('seller');
  // Has to precede the first `choose`: with the flag on, archiving leads to `UNPUBLISH_CLASSIFIED`
  // instead of the site's page.
  await app.dispatch(
    FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.REMOVE_AD, value: true }),
  );

  await choose(app, 'cocotte-en-fonte', ARCHIVE);
  await app.standsOn('UNPUBLISH_CLASSIFIED');
  await app.page.getByRole('radio', { name: 'Autre' }).click();
  const comment = app.page.getByRole('textbox', { name: 'Précisez votre raison' });
  await comment.fill('Donnée à ma nièce');
  // Refuses one request, so the first tap shows the message and the second, with the same comment,
  // goes through.
  await sandbox.fault({ path: '/unpublish', method: 'PUT', status: 409, body: { title: 'Plus tard.' }, times: 1 });
  await app.settles();
  await buttonOf(app, ARCHIVE).click();
  await app.sees('Plus tard.');
  expect(await comment.inputValue()).toBe('Donnée à ma nièce');
  await buttonOf(app, ARCHIVE).click();
  await app.standsOn('DONATE_WEBVIEW');
  await app.sees('Annonce archivée\u00a0!');
  await webPageOf(app).press('Non merci');
  await app.standsOn('MY_CLASSIFIEDS');

  await scrollTo(app, 'own_lit-bateau-en-acajou', 250);
  // Read before the deletion, so that the count of 2 further down shows that one archive has gone.
  await app.sees('Vos archives (3)');
  await choose(app, 'lit-bateau-en-acajou', 'Supprimer l’annonce');
  await buttonOf(app, 'Confirmer et supprimer').click();
  await app.standsOn('DONATE_WEBVIEW');
  await app.sees('Annonce supprimée\u00a0!');
  await webPageOf(app).press('Donner 10 €');
  await webPageOf(app).press('Terminer');
  await app.standsOn('MY_CLASSIFIEDS');
  await app.sees('Vos archives (2)');

  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToUserClassifiedsAction(vanity));
  await scrollTo(app, 'card_fauteuil-en-velours');
  // An ad missing from the state proves nothing while its page isn't loaded, hence the wait for
  // page 2 before the check.
  await eventually(async () => {
    await app.page.mouse.wheel(0, 800);
    expect((await app.state('userProfile'))[vanity].classifieds.currentPage).toBe(2);
  });
  expect(await statuses(app)).not.toHaveProperty('cocotte-en-fonte');
});

test('without the application’s own screens, the site’s pages archive and delete, and each closes once', async () => {
  const app = await openOwnAds('seller');
  const site = webPageOf(app);
  // Opens the options by navigation, so no card has to be scrolled into view.
  async function openSheet(option: string) {
    const params = { slug: 'fauteuil-en-velours' };
    await app.dispatch(NavigationActions.navigate({ routeName: 'MY_CLASSIFIEDS_OPTIONS_MODAL', params }));
    await buttonOf(app, option).click();
  }

  await openSheet('Modifier l’annonce');
  await app.standsOn('EDIT_CLASSIFIED');
  await site.sees('/fr/annonce/fauteuil-en-velours/modifier');
  await buttonOf(app, 'Retour').click();
  await app.standsOn('MY_CLASSIFIEDS');

  await openSheet('Supprimer l’annonce');
  await site.press('Annuler');
  await app.standsOn('MY_CLASSIFIEDS');
  // Counted after the cancelled deletion and before the confirmed one. With 12 ads here, 11 must
  // be left: a deletion carried out twice, or a list emptied by mistake, would fail.
  const nbAds = Object.keys(await statuses(app)).length;
  await openSheet('Supprimer l’annonce');
  await site.press('Supprimer');
  await eventually(async () => expect(await statuses(app)).not.toHaveProperty('fauteuil-en-velours'));
  expect(Object.keys(await statuses(app))).toHaveLength(nbAds - 1);
  await app.standsOn('MY_CLASSIFIEDS');

  await choose(app, 'cocotte-en-fonte', ARCHIVE);
  await site.press('Mettre hors ligne');
  // Here archiving ends on the home screen, not on the list, so the list is opened again to load
  // the new status.
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToMyClassifiedsAction());
  await eventually(async () => expect(await statuses(app)).toHaveProperty('cocotte-en-fonte', 'unpublished'));
});

test('a host confirms his calendar, looks at it again, then starts a new ad', async () => {
  const app = await openOwnAds('host');
  const site = webPageOf(app);
  const updated = () => site.frame.getByText(/^Calendrier mis à jour/).innerText();

  await choose(app, CABIN, 'Mettre à jour votre calendrier');
  const before = await updated();
  await site.press('Confirmer mes disponibilités');
  await app.standsOn('MY_CLASSIFIEDS');
  await app.settles();

  await buttonOf(app, 'Options de l’annonce', `own_${CABIN}`).click();
  await buttonOf(app, 'Mettre à jour votre calendrier').click();
  // The page has been closed and opened again in between, so the new text comes from a fresh load
  // and not from what the press on the button had drawn.
  expect(await updated()).not.toBe(before);
  await buttonOf(app, 'Fermer').click();
  await app.standsOn('MY_CLASSIFIEDS');

  await buttonOf(app, 'Créer une nouvelle annonce').click();
  await app.standsOn('SELECT_AD_TYPE_SCREEN');
});
