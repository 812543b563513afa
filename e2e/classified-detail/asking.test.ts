/*
 * Plays what members ask of an ad and its owner: price alerts, brochures, and contact that a sheet
 * bars. The accounts sign in through `onAd`, and the apps share one sandbox, so an alert sent in
 * the member's app is read later in the owner's. Faults and flags are set just before the step
 * they are meant to affect. Steps build on each other within a test, so their order matters.
 */
import type { AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { adScreen } from './adScreen';

const { open, sandbox } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const AD = 'CLASSIFIED_DETAIL';
const ARMCHAIR = 'fauteuil-en-velours';
const EARLY = 'trois-pieces-sur-jardin-a-la-croix-rousse';

/**
 * Each call opens another app and signs in there. The session has to be ready before the link is
 * followed, so that the ad opens for the signed-in account.
 */
async function onAd(account: AccountName, slug: string) {
  const app = await open();
  await app.signIn(account);
  await app.page.waitForFunction('qvl.store.getState().session.isReady');
  const ad = adScreen(app, sandbox);
  await ad.open(slug);
  return { app, page: app.page, ad };
}

test('a member leaves a price alert and changes it; the owner answers, then looks after his ads', async () => {
  const { app, page, ad } = await onAd('member', ARMCHAIR);
  const sheet = ad.sheet('Alerte de prix');
  const field = sheet.getByRole('textbox');
  const create = ad.button('Créer une alerte de prix');
  // Waits for the sheet to hide, which makes the next press on the page's own alert button
  // possible. The refused price is clicked without this helper, because the sheet then stays open.
  async function send() {
    await create.click();
    await sheet.waitFor({ state: 'hidden' });
  }

  await ad.press('Alerte de prix');
  await field.fill('140');
  await create.click();
  await app.sees('Votre alerte de prix dépasse le prix de l’annonce');
  await field.fill('0');
  await app.sees('Votre alerte de prix doit être supérieure à 0');
  // Everything but the digits is dropped: "1 2x0 €" leaves 1, 2 and 0, hence 120.
  await field.fill('1 2x0 €');
  expect(await field.inputValue()).toBe('120');
  await send();
  await page.getByText('Votre alerte de prix a été communiquée').waitFor();

  await ad.press('Alerte de prix');
  // The sheet reopens on the saved price, and the button stays disabled until that price changes.
  expect([await field.inputValue(), await create.isDisabled()]).toEqual(['120', true]);
  // Only one PUT fails. The sheet closes even so, which is why the refusal is read from the store
  // and not from the sheet.
  await sandbox.control('faults', { path: 'price_alerts', method: 'PUT', status: 500, times: 1 });
  await field.fill('110');
  await send();
  await page.waitForFunction(
    `qvl.store.getState().ClassifiedDetails.bySlug['${ARMCHAIR}'].ClassifiedPriceAlert.statusTypeCreation === 'REJECTED'`,
  );
  await ad.press('Alerte de prix');
  // The refused price is still in the field and can be sent again as it stands, unlike the
  // unchanged 120 above.
  expect(await field.inputValue()).toBe('110');
  await send();

  const owner = await onAd('seller', ARMCHAIR);
  expect(await owner.ad.button('Signaler').count()).toBe(0);
  await owner.ad.press('Alerte de prix');
  // The owner sees 110, the price of the last successful send, and not the first 120.
  await owner.app.sees('a ajouté une alerte de 110 €');
  await owner.ad.press('Contacter');
  await owner.app.standsOn('CONTACT_MEMBER');
  await owner.ad.recorded('ad owner contacted', { ad_contact_origin: 'price_alert', ad_category: 'home__furniture' });

  await owner.ad.open('cocotte-en-fonte');
  // The flag picks the route: the webview when off, the app's own screen when on. Each pass only
  // goes back without confirming, so the ad is still online for the next one.
  for (const [isOn, route] of [
    [false, 'UNPUBLISH_CLASSIFIED_WEBVIEW'],
    [true, 'UNPUBLISH_CLASSIFIED'],
  ] as const) {
    await owner.ad.flag('REMOVE_AD', isOn);
    await owner.ad.press('Mettre l’annonce hors ligne');
    await owner.app.standsOn(route);
    await owner.ad.back(AD);
  }

  // The loop left the flag on, and the confirmation below is pressed inside the web page, so it
  // has to be turned off again.
  await owner.ad.flag('REMOVE_AD', false);
  await owner.ad.press('Mettre l’annonce hors ligne');
  await webPageOf(owner.app).press('Mettre hors ligne');
  await owner.app.standsOn(HOME);
  await owner.ad.open('cocotte-en-fonte');
  await owner.ad.button('Republier l’annonce').waitFor();

  await owner.ad.open('cabriolet-de-1968');
  await owner.app.sees('Votre annonce est en attente de paiement');
  await owner.ad.press('Publier mon annonce');
  await owner.app.standsOn('EDIT_CLASSIFIED_PAYMENT');

  await owner.ad.open('lit-bateau-en-acajou');
  await owner.ad.button('Republier l’annonce').waitFor();
  await owner.ad.press('Supprimer l’annonce');
  await owner.app.standsOn('DELETE_CLASSIFIED');
});

test('a member unfolds the lots of a programme, is refused its brochure, then gets it', async () => {
  const { app, page, ad } = await onAd('member', 'les-terrasses-de-la-garonne');
  const plans = page.getByRole('button', { name: 'Plan', exact: true });
  // The `\s` also matches the non-breaking spaces that French price formatting uses, which a typed
  // space in the pattern would not.
  await ad.press(/^2 pièces - à partir de 214\s000\s€$/);
  await eventually(async () => expect(await plans.count()).toBe(2));
  await ad.press(/^3 pièces/);
  // Two plans become one, so unfolding the second group has folded the first. A single match is
  // also what lets `plans.click()` run, since Playwright refuses an ambiguous locator.
  await eventually(async () => expect(await plans.count()).toBe(1));
  await plans.click();
  await ad.recorded('ad b2b - contact form viewed', { button_page_origin: 'listing_get_plan' });

  const sheet = ad.sheet('Recevoir la brochure');
  const [email, phone] = [sheet.getByLabel('E-mail de contact'), sheet.getByLabel('Téléphone de contact')];
  const send = sheet.getByRole('button', { name: 'Recevoir la brochure' });
  await phone.fill('');
  await eventually(async () => expect(await send.isDisabled()).toBe(true));
  // A short number, unlike an empty one, can be submitted: it goes through with Enter, shows the
  // message and is recorded as KO.
  await phone.fill('0612');
  await phone.press('Enter');
  await app.sees('Ce numéro est trop court.');
  await ad.recorded('ad b2b - contact form submitted', { sending: 'KO' });
  expect([await email.inputValue(), await phone.inputValue()]).toEqual(['camille@example.com', '0612']);

  await phone.fill('0612345678');
  await sandbox.control('faults', { path: 'brochure-requests', status: 500, times: 1 });
  await send.click();
  // The filter leaves out the earlier "trop court" message, so this wait ends only on the alert
  // raised by the failed request. The fault is then spent, and the second send succeeds.
  await sheet.getByRole('alert').filter({ hasNotText: 'trop court' }).waitFor();
  await send.click();
  await ad.press('Retour à l’annonce');
  await ad.recorded('ad b2b - contact form submitted', { sending: 'OK' });
  await sheet.waitFor({ state: 'hidden' });

  await ad.press('Recevoir la brochure');
  // The form comes back with the number in international form: 0612345678 would read +33612345678,
  // which is +33 and nine digits.
  expect(await phone.inputValue()).toMatch(/^\+33\d{9}$/);

  await ad.open('le-clos-des-chais');
  await ad.press(/^4 pièces/);
  // For this programme the plan button leads to a message button, not to the brochure form.
  await ad.press('Plan');
  await ad.button('Envoyer un message').waitFor();
});

test('early access, a pause and a pending membership each stand in the way, again at each try', async () => {
  const { app, ad } = await onAd('member', EARLY);
  // Expects the sheet to be up already. For each button it closes the sheet, presses the button
  // and waits for the sheet to return, so it ends with the sheet open and the caller has to deal
  // with it.
  async function isBarred({ page }: typeof app, by: ReturnType<typeof ad.sheet>, buttons: string[]) {
    await by.waitFor();
    for (const name of buttons) {
      await page.keyboard.press('Escape');
      await by.waitFor({ state: 'hidden' });
      await page.getByRole('button', { name, exact: true }).click();
      await by.waitFor();
    }
  }

  await app.sees('2 jours restants');
  await ad.press('Découvrir les avantages');
  await app.standsOn('BUY_TENANT_PACK');
  await ad.back(AD);
  await isBarred(app, ad.sheet('Envie de répondre'), ['Contacter', 'Partager l’annonce', 'Alerte de prix', 'Signaler']);
  // The sheet left open by `isBarred` takes the first Escape, so the route is still the ad. Only
  // the second `back` leaves the screen.
  await ad.back(AD);
  await ad.sheet('Envie de répondre').waitFor({ state: 'hidden' });
  await ad.back(HOME);

  await ad.open('secretaire-a-abattant-en-acajou');
  await isBarred(app, ad.sheet('Annonce en pause'), ['Contacter']);
  await ad.press('Retour à la recherche');
  await app.standsOn(HOME);

  const tenant = await onAd('priorityTenant', EARLY);
  await tenant.ad.press('Contacter');
  await tenant.ad.press('Envoyer un message');
  await tenant.app.standsOn('CLASSIFIED_TENANT_FEE_CONTACT_SCREEN');

  const pending = await onAd('pending', ARMCHAIR);
  await isBarred(pending.app, pending.ad.sheet('Annonce réservée aux membres'), ['Contacter', 'Alerte de prix']);
  // This account gets no share button at all, so "Partager l’annonce" is left out of the barred
  // list above.
  expect(await pending.page.getByLabel('Partager l’annonce').count()).toBe(0);
  await pending.ad.press('Trouver des parrains');
  await pending.app.standsOn('POTENTIAL_REFEREES_SCREEN');
});
