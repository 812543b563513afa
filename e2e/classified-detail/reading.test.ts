/*
 * Follows a member who reads, bookmarks, shares, reports and contacts, and who meets ads that are
 * missing or slow to load. `signIn` starts each journey on the home list, and `back` returns there
 * between ads. Several checks compare bounding boxes taken before and after a step, so the app has
 * to settle before it is measured.
 */
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { findAd } from '@sandbox/ads/ads';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { adScreen } from './adScreen';

const { open, sandbox } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const AD = 'CLASSIFIED_DETAIL';
const ROOM = 'chambre-au-jardin-des-tilleuls';
const CAR = 'break-familial-premiere-main';

async function signIn() {
  const app = await open();
  await app.signIn('member');
  await app.standsOn(HOME);
  return { app, page: app.page, ad: adScreen(app, sandbox) };
}

// The same journey runs with the animation flag off and on, and has to give the same results.
test.each([false, true])('a member reads an ad to its end, and a suggestion on top (animation: %s)', async (isOn) => {
  const { app, page, ad } = await signIn();
  await ad.flag('CLASSIFIED_DETAILS_ANIMATION', isOn);

  await ad.open(ROOM);
  // The event carries the exact average, 4.75, while the page shows it rounded as 4,8.
  await ad.recorded('ad clicked', { ad_category: 'vacations__guest_rooms', ad_average_rating: 4.75 });
  await page.getByTestId('carousel-pages').click();
  await app.standsOn('IMAGES_BOARD_SCREEN');
  await ad.back(AD);

  await app.sees('4,8 · 4 avis');
  // The review's text is absent from the ad itself, so the full list is the place to read it.
  expect(await page.getByText('Deux nuits délicieuses').count()).toBe(0);
  await ad.press('Voir tous les avis');
  await app.standsOn('LIST_REVIEWS_SCREEN');
  await ad.recorded('reviews - see all reviews button clicked', { page: 'ad' });
  await ad.back(AD);

  const cards = ad.sections.getByTestId(/^card_/);
  // Waiting for the third card before counting keeps the count from running while the suggestions
  // still load.
  await cards.nth(2).waitFor();
  expect(await cards.count()).toBe(3);
  await app.settles();
  await cards.first().scrollIntoViewIfNeeded();
  // Taken after scrolling the card into view and before the press, to be compared once the member
  // is back from the suggestion.
  const place = await cards.first().boundingBox();
  await cards.first().click();
  // The suggestion opens on the same route name, so only the slug tells that the page has changed.
  await page.waitForFunction(`qvl.route().params.classified.slug !== '${ROOM}'`);
  await app.settles();
  await ad.press('Retour');
  await page.waitForFunction(`qvl.route().params.classified.slug === '${ROOM}'`);
  await eventually(async () => expect(await cards.first().boundingBox()).toEqual(place));
  await ad.back(HOME);

  const minding = { slug: 'garde-a-mon-domicile-le-mercredi' };
  await app.dispatch(navigateToClassifiedDetail(minding, { shouldScrollToReviews: true }));
  const heading = await app.sees('4,7 · 3 avis');
  // A heading less than 300 pixels from the top shows that the page opened scrolled to its
  // reviews.
  await eventually(async () => expect((await heading.boundingBox())!.y).toBeLessThan(300));
  // Three reviews bring no "see all" button, whereas the four of the first ad did.
  expect(await ad.button('Voir tous les avis').count()).toBe(0);
  await ad.back(HOME);

  // This link ends on a route of its own, so `link` and `standsOn` are used in place of `open`.
  await ad.link('maison-de-famille-a-deux-pas-de-l-ocean');
  await app.standsOn('RLX_CLASSIFIED_DETAIL');
  await ad.back(HOME);
});

test('an ad that a card opens has title and price at once, and the rest moves no button when it comes', async () => {
  const { app, page, ad } = await signIn();
  await app.dispatch(NavigationActions.navigate({ routeName: 'FAVORITES_CLASSIFIEDS' }));
  const card = page.getByTestId(`card_${CAR}`).filter({ visible: true });
  await card.scrollIntoViewIfNeeded();
  await app.settles();
  let release = () => {};
  // The ad's request is held until `release` is called, which leaves time to look at what the card
  // alone provides. The route must be in place before the card is pressed.
  const isLookedAt = new Promise<void>((resolve) => (release = resolve));
  await page.route(`**/v2/ads/${findAd(CAR)!.uuid}*`, (route) => isLookedAt.then(() => route.continue()));

  await card.click();
  await app.sees('Break familial, première main');
  await ad.sections.getByText(/^11\s900\s€$/).waitFor();
  await app.settles();
  // Measured while the full record is still held back. The same box is expected at the end, so
  // whatever arrives later must not push the button.
  const place = await ad.button(/^Ajouté/).boundingBox();
  release();
  // This button is the sign that the rest of the ad has arrived; without it the last measure could
  // be taken too early.
  await ad.button('Alerte de prix').waitFor();
  await app.settles();
  expect(await ad.button(/^Ajouté/).boundingBox()).toEqual(place);
});

test('a member bookmarks, shares with a screenshot, reports and contacts', async () => {
  const { app, page, ad } = await signIn();
  await ad.open('garde-a-mon-domicile-le-mercredi');
  await ad.press('Ajouter aux favoris');
  await ad.recorded('ad - added to favorites');
  // The addition has to be finished before the fault is set, so that the next press is a separate
  // removal.
  await eventually(async () => expect((await app.state('AwaitedFavorites')).items).toEqual([]));
  await sandbox.control('faults', { path: 'garde-a-mon-domicile', method: 'DELETE', status: 500, times: 1 });
  // The label begins with "Ajouté" once the ad is a favourite. The removal fails, so one toast
  // appears and the button has to read "Ajouté" again.
  await ad.press(/^Ajouté/);
  await eventually(async () => expect((await app.state('Toast')).messages).toHaveLength(1));
  await ad.button(/^Ajouté/).waitFor();
  // A failure stays until it is closed.
  await app.dismissesToast();

  await ad.press('Contacter');
  await app.standsOn('CONTACT_MEMBER_CLASSIFIED');
  await ad.back(AD);
  await ad.back(HOME);

  await ad.open(CAR);
  // The choice in the share menu is set before the screenshot key opens the sheet, so it is ready
  // when sharing starts.
  await app.plays({ shareMenuChoice: 'com.example.notes' });
  await page.keyboard.press('PrintScreen');
  const share = ad.sheet('Partager l’annonce');
  // The press is repeated until a picture has been shared, for up to 40 seconds. The 27 characters
  // compared are the 23 of the data prefix and the first 4 of the image.
  await eventually(async () => {
    await share.getByRole('button').last().click();
    expect(await page.evaluate('qvlPhone.shared?.at(-1)?.url.slice(0, 27)')).toBe('data:image/jpeg;base64,/9j/');
  }, Date.now() + 40_000);
  await ad.back(AD);
  await share.waitFor({ state: 'hidden' });

  await ad.press('Signaler');
  await app.standsOn('SUPPORT_MESSAGE');
  // `[^]*` also crosses line breaks, so the message may hold anything between the member's name
  // and the slug that ends it.
  expect(await page.evaluate('qvl.route().params.defaultMessage')).toMatch(new RegExp(`Camille Durand[^]*${CAR}$`));
  await ad.back(AD);
  await ad.back(HOME);

  await ad.open('velo-hollandais-trois-vitesses');
  await ad.button('Rédiger un avis').waitFor();
  await ad.press('Contacter');
  await ad.press('Envoyer un message');
  await app.standsOn('CONVERSATION_SCREEN');
});

test('an unknown ad is gone; a failing server gives a retry, and a failing section only stays out', async () => {
  const { app, page, ad } = await signIn();
  // An unknown ad never gets a record in the store, so `open` would not return.
  await ad.link('jamais-vue');
  await app.sees('L’annonce n’existe plus');
  await ad.press('Retour');
  await app.standsOn(HOME);

  await sandbox.control('faults', { path: `v2/ads/${CAR}`, status: 500, times: 1 });
  // The ad's own fault is limited to one request, so the retry gets through, while this one has no
  // limit given.
  await sandbox.control('faults', { path: 'classified/suggest', status: 500 });
  await ad.link(CAR);
  await ad.press('Réessayer');
  await app.sees('Break familial, première main');
  await app.sees('Cette annonce n’a pas encore reçu d’avis');
  await ad.button('Signaler').waitFor();
  // Checked last, once the reviews line and the report button have shown, so the absence is not
  // just a page still loading.
  expect(await page.getByText('Ces annonces pourraient vous plaire').count()).toBe(0);
});
