/*
 * Plays an ad that changes in two places at once: in the app, and on the site, which is imitated
 * by direct requests to the sandbox under the same account. Absences are simulated with
 * `leavesFor`, and late or broken answers with `fault`, which has to be set before the gesture
 * that sends the request. The journeys then compare the ad held in the store, the screen in front
 * and the ad on the server, since a late answer may upset one without the others.
 */
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToAbout } from '@/navigation/destinations/application';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import type { AccountName } from '@sandbox/accounts';
import { keysOfAd } from '@test/keysOfAd';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { creationFlow } from './creationFlow';
import { photo, picturesPage } from './picturesPage';

const { open, sandbox } = withApp();
const creation = ClassifiedCreationSlice.actions;

/**
 * Put into the store by `setFields`, so that drafts get a place without going through the picker.
 */
const location = {
  provider: 'local',
  id: '',
  name: 'Lyon',
  infos: '',
  radius: 0,
  coordinate: { latitude: 45.76, longitude: 4.84 },
} as const;
const A_MINUTE = 60_000;
/**
 * Ten hours, or 36,000,000 ms.
 */
const A_NIGHT = 10 * 3600_000;

async function as(account: AccountName) {
  const app = await open();
  const flow = creationFlow(app, sandbox);
  await flow.signIn(account);
  return { app, flow, page: app.page };
}

/** What the same member does on the site. */
async function onSite(account: AccountName, path: string, change: object = {}) {
  const headers = { 'X-Session-Token': await sandbox.signIn(account), 'content-type': 'application/json' };
  const url = `${sandbox.origin}/api/v2/ads/${path}`;
  // The ad is read first and sent back whole with the change laid over it, so a PUT that names one
  // field keeps the others. Publishing takes no ad, so it starts from an empty object.
  const ad = path.endsWith('/publish') ? {} : ((await (await fetch(url, { headers })).json()) as object);
  const { ok } = await fetch(url, { method: 'PUT', headers, body: JSON.stringify({ ...ad, ...change }) });
  // Stops the test here if the site's change is refused, rather than at a later and less telling
  // check.
  expect(ok).toBe(true);
}

test('an edition left open overnight shows what the site has changed, and puts none of it back', async () => {
  const { app, flow } = await as('seller');
  const { uuid, slug } = keysOfAd('fauteuil-en-velours');
  await flow.open(slug);
  await flow.press(/^Modifier/);
  await flow.type('Titre', 'Fauteuil en velours bleu');
  await flow.type('Prix', '70');
  // The app's own 70 must have arrived before the site writes 222. Otherwise a save still under
  // way could land afterwards and overwrite it.
  await eventually(async () => expect((await flow.onServer('seller', uuid)).price).toBe(70));
  await flow.openCard('Description');
  // Left unconfirmed, so the words exist in the open sheet alone while the site changes the same
  // description.
  await flow.sheet.getByRole('textbox').fill('Une phrase en cours');

  await onSite('seller', uuid, { price: 222, description: 'Retapissé cet hiver.' });
  await app.leavesFor(A_NIGHT);
  // The cards lie under the sheet.
  await app.page.getByText(/^222/).waitFor();
  expect(await flow.sheet.getByRole('textbox').inputValue()).toBe('Une phrase en cours');

  // The first press only puts the keyboard away.
  await app.page.keyboard.press('Escape');
  await app.page.keyboard.press('Escape');
  await flow.sheetGone();
  await flow.press('Fermer');
  await flow.press('Quitter sans sauvegarder');
  // The price went to 70 in the app, then to 222 on the site, and 222 stays. The title, which the
  // site didn't touch, goes back from “Fauteuil en velours bleu” to what it was before the
  // edition.
  const kept = { title: 'Fauteuil en velours', price: 222, description: 'Retapissé cet hiver.' };
  await eventually(async () => expect(await flow.onServer('seller', uuid)).toMatchObject(kept));
});

test('a minute in the phone’s library is enough for the site to change an ad, and costs no photo', async () => {
  const { app, flow, page } = await as('host');
  const pictures = picturesPage(app, sandbox);
  await flow.draft({ category: 'vacations__rentals' });
  await pictures.openSheet();
  await pictures.pick([await photo('red'), await photo('green')]);
  await pictures.serverHolds('red jpeg 600×400', 'green jpeg 600×400');
  const { uuid } = await flow.held();

  await pictures.option(1, 'Éditer la photo');
  await pictures.press('Remplacer');
  // The wait begins before the press, as the chooser may open during it. It is answered only after
  // the absence, so that the ad changes while the library is open.
  const library = page.waitForEvent('filechooser');
  await pictures.press('À partir de la bibliothèque');
  await onSite('host', uuid, { description: 'Deux chambres sur le port.' });
  await app.leavesFor(A_MINUTE);
  await eventually(async () => expect((await flow.held()).description).toBe('Deux chambres sur le port.'));
  // Blue takes the place of red, the first photo. The edition must still know which one it was
  // replacing once the ad has been read again.
  await (await library).setFiles([await photo('blue')]);
  await pictures.serverHolds('blue jpeg 600×400', 'green jpeg 600×400');
  expect(await flow.onServer('host', uuid)).toMatchObject({ description: 'Deux chambres sur le port.' });
});

test('who is called away from an ad isn’t called back by its late answers, and loses neither ad', async () => {
  const { app, flow } = await as('member');
  await flow.begin('Canapé en velours vert', 'Mobilier & Déco');
  await flow.chooseType('Je vends');
  // Three seconds are enough to close the new ad and open another one before the creation is
  // answered.
  await sandbox.fault({ path: '/api/v2/ads', method: 'POST', delay: 3000, times: 1 });
  const answer = app.page.waitForResponse((one) => one.request().method() === 'POST' && one.url().includes('/v2/ads'));
  await flow.press('Commencer votre annonce');
  await flow.press('Fermer');
  const own = keysOfAd('table-de-ferme-en-chene-massif');
  await flow.open(own.slug);
  await flow.press(/^Modifier/);
  await flow.button('Mettre à jour').waitFor();
  // From here the late answer has arrived, so the next line can tell whether it pushed the opened
  // ad out of the store.
  await answer;
  expect((await flow.held()).uuid).toBe(own.uuid);
  await flow.press('Retour');

  // A second ad, begun through a link in the midst of the first.
  await flow.draft({ category: 'realestate__rent', title: 'Deux-pièces au calme' });
  // Kept now, because the link puts the second ad in its place in the store.
  const first = await flow.held();
  const offer = { category: 'home__furniture', type: 'offering', ownerType: 'INDIVIDUAL' } as const;
  await app.dispatch(navigateToClassifiedSelectTypeScreenAction(offer));
  await flow.press('Commencer votre annonce');
  // Until the category changes, the store may hold the first ad or none, and `second` would then
  // get the wrong uuid.
  await eventually(async () => expect((await flow.held())?.category).toBe('home__furniture'));
  const second = await flow.held();
  await app.dispatch(creation.setFields({ price: { price: '90', currency: 'EUR' }, location }));

  // The publication ends two seconds later, with the “about” screen already in front. That screen
  // must stay, though the store learns that the ad is published.
  await sandbox.fault({ path: `${second.uuid}/publish`, method: 'PUT', delay: 2000, times: 1 });
  await app.dispatch(creation.publishClassifiedRequest({ isClassifiedCreation: true }));
  await app.dispatch(navigateToAbout());
  await eventually(async () => expect((await flow.held()).publicationStatus).toBe('published'));
  await app.standsOn('ABOUT_SCREEN');
  await app.dispatch(NavigationActions.back());
  await flow.press('Fermer');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  expect(await flow.onServer('member', first.uuid)).toMatchObject({ status: 'draft', category: 'realestate__rent' });
  expect(await flow.onServer('member', second.uuid)).toMatchObject({ status: 'published', price: 90 });
});

test('a draft that was finished on the site isn’t deleted, and neither is one that can’t be read', async () => {
  const { app, flow } = await as('member');
  await flow.draft({ category: 'home__furniture', title: 'Canapé en velours' });
  await app.dispatch(creation.setFields({ price: { price: '90', currency: 'EUR' }, location }));
  const { uuid } = await flow.held();
  // The price has to be on the server before the site publishes, since that request carries no
  // fields.
  await eventually(async () => expect((await flow.onServer('member', uuid)).price).toBe(90));
  await onSite('member', `${uuid}/publish`);

  // Only the next read fails. The first press on “Supprimer le brouillon” therefore can't learn
  // the ad's state and deletes nothing; the second finds it published and leads to its page.
  await sandbox.fault({ path: `/api/v2/ads/${uuid}`, method: 'GET', abort: true, times: 1 });
  await flow.press('Fermer');
  await flow.press('Supprimer le brouillon');
  await app.sees('Problème de connexion Internet. Veuillez réessayer ultérieurement.');
  await flow.press('Supprimer le brouillon');
  await app.standsOn('CLASSIFIED_DETAIL');
  expect((await flow.onServer('member', uuid)).status).toBe('published');
});

test('after a night away, a flow whose ad was finished on the site gives way to its page, but not from under a payment', async () => {
  const { app, flow } = await as('proUnsubscribed');
  const fields = { price: { price: '900', currency: 'EUR' }, location, propertyType: 'apartment', nbSquareMeters: 40 };
  await flow.draft({ category: 'realestate__rent', ownerType: 'PRO', title: 'Deux-pièces au calme' });
  await app.dispatch(creation.setFields(fields as NewClassified));
  const { uuid } = await flow.held();
  await app.dispatch(creation.publishClassifiedRequest({ isClassifiedCreation: true }));
  await app.standsOn('EDIT_CLASSIFIED_PAYMENT');
  const headers = { 'X-Session-Token': await sandbox.signIn('proUnsubscribed') };
  // The offers are completed by a request from outside the app, whose payment screen gets no sign
  // of it.
  await fetch(`${sandbox.origin}/ui/classified-package/${uuid}/offers?end=published`, { method: 'POST', headers });
  expect((await flow.onServer('proUnsubscribed', uuid)).status).toBe('published');

  // The same absence is played twice. On the payment screen the flow stays where it is; one step
  // back, returning leads to the ad's page.
  await app.leavesFor(A_NIGHT);
  await app.settles();
  await app.standsOn('EDIT_CLASSIFIED_PAYMENT');
  await app.dispatch(NavigationActions.back());
  await app.settles();
  await app.leavesFor(A_NIGHT);
  await app.standsOn('CLASSIFIED_DETAIL');
});
