/*
 * Drives one app instance through two purchases on a payment web page. A seller first declines the
 * option for his ad, then pays for it from the same detail screen; a host then pays on a screen
 * that is given his rental. Both parts share `app` and `web`, so the second sign-in takes over the
 * app as the first part left it.
 */
import { StackActions } from '@/navigation/actions';
import { findAd } from '@sandbox/ads/ads';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';

const { open, sandbox } = withApp();

test('a seller gives up an option and buys it after all; a host pays the subscription that publishes his rental', async () => {
  const app = await open();
  await app.signIn('seller');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const web = webPageOf(app);
  const highlight = () => app.page.getByRole('button', { name: 'Mettre en avant' }).click();

  await app.dispatch(
    StackActions.push({ routeName: 'CLASSIFIED_DETAIL', params: { classified: { slug: 'cocotte-en-fonte' } } }),
  );
  await highlight();
  await web.press('Continuer sans option');
  await app.standsOn('CLASSIFIED_DETAIL');
  await highlight();
  await web.press('Payer');
  await app.sees('Votre achat d’options a bien été enregistré');
  await app.settles();
  await app.page.keyboard.press('Escape');
  await app.standsOn('CLASSIFIED_DETAIL');

  await app.signIn('host');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const { uuid, slug } = findAd('villa-basque-sous-les-pins')!;
  await app.dispatch(
    StackActions.push({
      routeName: 'EDIT_RLX_CLASSIFIED_PAYMENT',
      params: { classified: { uuid, slug, category: 'vacations__rentals' }, title: 'Paiement' },
    }),
  );
  await web.press('Payer');
  await app.standsOn('ADD_RLX_CREATION_SUCCESS_SCREEN');
  // The ad is read over HTTP with a session token of its own, so the check rests on what the
  // sandbox holds and not on what the app shows.
  const headers = { 'x-session-token': await sandbox.signIn('host') };
  const ad = await (await fetch(`${sandbox.origin}/api/v2/ads/${uuid}`, { headers })).json();
  expect(ad).toMatchObject({ paymentStatus: { type: 'paid' }, publicationStatus: { type: 'published' } });
});
