/*
 * Two browser scenarios follow a host from sign-in to his own ads, moving between ads by
 * dispatched navigation rather than by searching for them. The first covers payment, subscription,
 * calendar, reviews and taking an ad offline, while the second checks where the page scrolls when
 * he is led to its reviews. Presses on the app's screens go through `ad`, and those inside the
 * embedded web page go through `web`. Steps build on one another: the screen or text awaited after
 * an action is what makes the next press possible.
 */
import {
  navigateToClassifiedDetail,
  navigateToRLXOwnerClassifiedDetail,
} from '@/navigation/destinations/classifiedDetail';
import { UNPAID_RENTAL } from '@sandbox/publishing/hostRentals.seed';
import { HOUSE } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { adScreen } from '../classified-detail/adScreen';
import { creationFlow } from '../creation/creationFlow';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';

const { open, sandbox } = withApp();

const AD = 'RLX_OWNER_CLASSIFIED_DETAIL';
const SUBSCRIBED = 'Abonnement location de vacances actif';

test('a host pays for a new rental, then looks after his house and takes it offline', async () => {
  const app = await open();
  const ad = adScreen(app, sandbox);
  const web = webPageOf(app);
  const visit = (slug: string) => app.dispatch(navigateToRLXOwnerClassifiedDetail(keysOfAd(slug)));
  await app.signIn('host');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');

  await visit(UNPAID_RENTAL);
  await app.sees('Votre annonce est en attente de paiement');
  await ad.press('Publier mon annonce');
  await ad.press('Suivant');
  await ad.press('J’ai compris');
  await web.press('Payer');
  await app.standsOn('ADD_RLX_CREATION_SUCCESS_SCREEN');
  // The same ad is visited again after payment, and must now show the subscription instead of the
  // pending payment.
  await visit(UNPAID_RENTAL);
  await app.sees(SUBSCRIBED);
  await ad.press('Calendrier');
  await app.standsOn('EDIT_CLASSIFIED_CALENDAR_WEBVIEW');

  await visit(HOUSE);
  await ad.press('Voir tous les avis');
  await app.standsOn('LIST_REVIEWS_SCREEN');
  await ad.back(AD);
  await ad.press('Mettre l’annonce hors ligne');
  await web.press('Mettre hors ligne');
  // The next visit waits until the web view has left the DOM, so that it starts from the app's own
  // screens.
  await app.page.getByTestId('web-view').waitFor({ state: 'detached' });
  await visit(HOUSE);
  await app.sees('Annonce hors ligne');
  await app.sees('Republier l’annonce');
  await ad.press('Supprimer l’annonce');
  await app.standsOn('DELETE_CLASSIFIED');
});

test('a host who is led to a guest’s review finds it on his own page of the house, and isn’t led there again', async () => {
  const app = await open();
  const ad = creationFlow(app, sandbox);
  await app.signIn('host');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const house = { ...keysOfAd(HOUSE), category: 'vacations__rentals', type: 'offering' } as const;
  await app.dispatch(navigateToClassifiedDetail(house, { shouldScrollToReviews: true }));
  await app.standsOn(AD);
  // The `y` is measured from the top of the viewport and changes with scrolling. `boundingBox()`
  // gives null for an element that isn't visible, in which case the `!` makes this throw.
  const placeOfReviews = async () => (await app.page.getByTestId('host-reviews').boundingBox())!.y;
  // The scroll takes time, hence the retries. A distance under 120 from 260 accepts a top between
  // 140 and 380.
  await eventually(async () => expect(Math.abs((await placeOfReviews()) - 260)).toBeLessThan(120));

  // Each save of an edition builds the page anew.
  await ad.press('Modifier l’annonce');
  await ad.type('Titre', 'Maison de famille et son jardin');
  await ad.press('Fermer');
  await ad.press('Sauvegarder');
  await app.standsOn(AD);
  await app.sees('Maison de famille et son jardin');
  // A scroll that must not happen can't be waited for, so a fixed second gives an unwanted one
  // time to show before the single check below.
  await app.page.waitForTimeout(1000);
  expect(await placeOfReviews()).toBeGreaterThan(844);
});
