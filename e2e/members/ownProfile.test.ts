/*
 * Drives the app through a member's own profile page in two Playwright scenarios, checking both
 * what the screens show and what the app's state holds. Each scenario opens its own app and signs
 * in a different seeded member. The page is reached by a link in the first and through the tab bar
 * in the second. Steps build on one another: buttons are found by their French names until the
 * first member saves English as her language, and by their English names from then on.
 */
import type { Route } from 'playwright-core';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { forcedFlags } from '../harness/forcedFlags';

const { sandbox, open } = withApp();

/**
 * Several screens can hold a button of the same name at once; `last()` takes the one that comes
 * latest in the document. `exact` bears only on string names and is ignored for patterns such as
 * `/^Pays/`.
 */
const button = ({ page }: App, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const field = ({ page }: App, name: string) => page.getByRole('textbox', { name, exact: true });
/** The return key moves the focus a tick later: keys sent at once would land in the field before. */
const focused = (app: App, name: string) => field(app, name).and(app.page.locator(':focus'));

/**
 * The wait for the file chooser begins before the click. Were the click awaited first, the event
 * could pass before anyone listened for it.
 */
async function pickPicture(app: App, source: string) {
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), button(app, source).click()]);
  await chooser.setFiles('assets/icon.png');
}

async function openOwnProfile(app: App, vanity: string) {
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.page.evaluate(`dispatchEvent(new CustomEvent('url', { detail: '${sandbox.origin}/fr/m/${vanity}' }))`);
}

test('a member rewrites her profile, moves to London, and at last changes her name', async () => {
  const app = await open();
  const { vanity } = memberOf('member');
  await app.signIn('member');
  await openOwnProfile(app, vanity);
  await button(app, 'Modifier votre profil').click();

  await field(app, 'À propos de moi').fill('Architecte, désormais à Londres.');
  await field(app, 'Préférence de salutation').press('Enter');
  // Selecting the old content makes the typed text replace it instead of joining it. The `\n` at
  // the end of the typed text is sent as the return key, which carries the focus to the next
  // field.
  await focused(app, 'Numéro de mobile').press('Control+A');
  await app.page.keyboard.type('0612345678\n');
  await focused(app, 'Adresse').press('Control+A');
  await app.page.keyboard.type('12 Baker Street\n');
  // The British postcode goes in while the country is still unchanged, so the form has to reject
  // it. Choosing Grande-Bretagne afterwards lets the very same postcode be saved, as `London (NW1
  // 6XE)` shows later.
  await focused(app, 'Code postal').fill('NW1 6XE');
  await field(app, 'Ville').fill('London');
  await app.sees('Votre code postal est incorrect');
  await button(app, /^Pays/).click();
  await app.page.getByRole('searchbox').fill('bretagne');
  await (await app.sees('Grande-Bretagne')).click();
  await button(app, /^Langue/).click();
  await button(app, 'English (United Kingdom)').click();
  // Sent key by key, as a person would type it. The hyphen does not survive: `camille-d` is
  // expected as `camilled` in the state below.
  await field(app, 'Twitter (Facultatif)').pressSequentially('camille-d');

  // Without a network nothing is lost.
  await app.page.route(`**/v2/members/${vanity}*`, (route) => route.abort(), { times: 1 });
  // The aborted route serves one request only, so this save fails and the next one reaches the
  // server with the form as it was left.
  await button(app, 'Enregistrer').click();
  await app.page.getByText(/^Problème de connexion Internet/).click();

  // The upload is held back until she has pressed the button.
  const upload = new Promise<Route>((hold) => void app.page.route('**/uploads/base/**', hold, { times: 1 }));
  await button(app, 'Photo de profil').click();
  await pickPicture(app, 'Bibliothèque');
  await app.page.getByRole('progressbar').waitFor();
  await button(app, 'Enregistrer').click();
  // The save was pressed while the picture's request was still pending. Only now does that request
  // go on to the server, and `picture` is checked below to prove that the save did not leave it
  // out.
  await (await upload).continue();
  await app.standsOn('USER_PROFILE');
  await app.sees('Edit your profile');
  await app.sees('Architecte, désormais à Londres.');
  // The home lies beneath.
  await app.page.locator('[aria-label^="Members’ houses"]').waitFor({ state: 'attached' });

  // No second sign-in follows: the session has to outlast the start, and the values checked next
  // are those the app finds again after it.
  await app.start();
  await openOwnProfile(app, vanity);
  await app.sees('London (NW1 6XE)');
  // The phone typed as `0612345678` is kept as country code `33` and number `612345678`, without
  // its leading zero, even though the address is now British. The birth date was never touched and
  // must come through the save unchanged.
  expect((await app.state('currentUser')).item).toMatchObject({
    street: '12 Baker Street',
    country: 'GB',
    twitter: 'camilled',
    birthdate: '1988-04-12',
    phone: { countryCode: '33', number: '612345678' },
    picture: expect.stringContaining('/uploads/files'),
  });

  await button(app, 'Edit your profile').click();
  await field(app, 'Last Name').fill('Holmes');
  await button(app, 'Save').click();
  await button(app, 'Confirm change').click();
  await app.standsOn('USER_PROFILE');
  await app.sees('Camille Holmes');
  await app.sees('Waiting for validation');
});

test('a newcomer reads the advice, adds a picture, and deletes it again', async () => {
  const app = await open();
  const { vanity } = memberOf('unverifiedEmail');
  // A locator looks the page up afresh at each use, so this one serves both to wait for the
  // picture and, at the end, to check that it is gone.
  const tabBarPicture = app.page.getByTestId('tab-bar').locator('img[src*="/uploads/files"]');
  await app.signIn('unverifiedEmail', forcedFlags([NewFeaturesEnum.MEMBERS__PROFILE_SCREEN_2023]));
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.page.getByRole('tab', { name: 'Profil' }).click();
  await button(app, /Afficher votre profil/).click();
  await app.sees('3 tâches');

  await button(app, 'Photo de profil').click();
  await app.page.getByRole('link', { name: /^Comment bien choisir/ }).click();
  await button(app, 'Choisir une photo').click();
  await button(app, 'Choisir une photo').waitFor({ state: 'detached' });
  // `count()` does not wait, hence the wait above for the advice to leave. A member without a
  // picture must not be offered its deletion.
  expect(await button(app, 'Supprimer la photo').count()).toBe(0);
  await pickPicture(app, 'Galerie photos');
  await app.sees('2 tâches');
  // The state is read once, without retrying, so the upload has to be over first.
  await app.page.getByTestId('portrait_spinner').waitFor({ state: 'detached' });
  expect((await app.state('userProfile'))[vanity].user.item.picture).toContain('/uploads/files');

  await app.dispatch(NavigationActions.back());
  await tabBarPicture.first().waitFor();

  await button(app, /Afficher votre profil/).click();
  await button(app, 'Photo de profil').click();
  await button(app, 'Supprimer la photo').click();
  // The first deletion is called off. That the picture can be deleted again afterwards shows that
  // cancelling kept it, and the wait keeps the next press from falling on a closing dialog.
  await button(app, 'Annuler').click();
  await button(app, 'Annuler').waitFor({ state: 'detached' });
  await button(app, 'Supprimer la photo').click();
  await button(app, 'Supprimer').click();
  await app.sees('3 tâches');
  await eventually(async () => expect(await tabBarPicture.count()).toBe(0));
});
