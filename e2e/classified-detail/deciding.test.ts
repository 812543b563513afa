/*
 * Checks that the app decides rightly when what it knows about an ad, a credit or a profile is old
 * or failed to load. `signIn` provides an app together with a `send` that acts on the same account
 * outside it, so the server can move on while the app does not. Each fault is set before the step
 * that should meet it, and is used up after one request.
 */
import type { AccountName } from '@sandbox/accounts';
import { SCOUTED_SALE } from '@sandbox/contacts/contacts.seed';
import { keysOfAd } from '@test/keysOfAd';
import { withApp } from '../harness/withApp';
import { adScreen } from './adScreen';

const { open, sandbox } = withApp();

const AD = 'CLASSIFIED_DETAIL';
const CAR = 'cabriolet-de-1968';
const PUBLISH = 'Publier mon annonce';

async function signIn(account: AccountName) {
  const app = await open();
  // The app's own session token is reused in the headers, so the requests made by `send` act as
  // the same member.
  const sessionToken = await app.signIn(account);
  await app.page.waitForFunction('qvl.store.getState().session.isReady');
  const headers = { 'x-session-token': sessionToken, 'content-type': 'application/json' };
  /** What the member does on the site, or on another phone. */
  const send = (method: string, path: string, body = {}) =>
    fetch(sandbox.origin + path, { method, headers, body: JSON.stringify(body), redirect: 'manual' });
  return { app, ad: adScreen(app, sandbox), send };
}

/** The next read of an ad's current record fails. */
const failsOnce = (slug: string) =>
  sandbox.fault({ path: `v2/ads/${keysOfAd(slug).uuid}`, method: 'GET', status: 500, times: 1 });

test('an ad that was paid for on the site is not paid for again, on the word of an old record', async () => {
  const { app, ad, send } = await signIn('seller');
  await ad.open(CAR);
  await ad.button(PUBLISH).waitFor();
  // Leaving the ad lets it be opened afresh below, while the app has already read it as unpaid.
  await ad.back('HOME_CLASSIFIEDS_LIST');

  await send('POST', `/uk/post/${CAR}/options?end=bought`);
  // With this read failing, the page still offers to publish after the purchase. The press must
  // then end in "Mettre en avant" on the same screen, not in a payment.
  await failsOnce(CAR);
  await ad.open(CAR);
  await ad.press(PUBLISH);
  await ad.button('Mettre en avant').waitFor();
  await app.standsOn(AD);
});

test('a job ad that a credit covers is not paid for, though the credits failed to come', async () => {
  await sandbox.setFlags({ 'professional-profile__jobs_individuals_mandatory': true });
  // There is no credit while the ad is created and published. Two are granted only afterwards, so
  // a credit covers an ad that was published without one.
  await sandbox.control('allowances', { account: 'professional', jobAds: 0 });
  const { app, ad, send } = await signIn('professional');
  const location = { address: 'Lyon', latitude: 45.76, longitude: 4.83 };
  const job = { category: 'job__full_time', type: 'offering', ownerType: 'pro', title: 'Gestionnaire de copropriété' };
  const { uuid, slug } = await (await send('POST', '/api/v2/ads?validate=title', { ...job, location })).json();
  await send('PUT', `/api/v2/ads/${uuid}/publish`);
  await sandbox.control('allowances', { account: 'professional', jobAds: 2 });

  await sandbox.fault({ path: '/options', status: 500, times: 1 });
  await ad.open(slug);
  await ad.press(PUBLISH);
  await app.standsOn('FORM_BUILDER_AD_CREATION_STEP');
});

test('an agent whose profile and whose view of the ad failed to load still meets the scouting plan', async () => {
  // Set before signing in, so that the fault is already waiting when the profile is first asked
  // for.
  await sandbox.fault({ path: '/v2/profiles', status: 500, times: 1 });
  const { app, ad } = await signIn('proUnsubscribed');
  await failsOnce(SCOUTED_SALE);
  // `open` would wait for a record that this failed read does not bring, so the bare link is used.
  await ad.link(SCOUTED_SALE);
  await ad.button('Réessayer').waitFor();
  expect(await ad.button('Contacter').count()).toBe(0);

  await ad.press('Réessayer');
  await ad.press('Contacter');
  await ad.press('Envoyer un message');
  await app.standsOn('PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN');
});
