/*
 * Tests a professional's space from its menu: the dashboard, the profile's completion, the
 * invoices, the welcome of a newcomer, and a sign-in during which the feature list is lost. Each
 * test gets its app from `signedIn`, whose `openMenu` sets the feature flags and walks to the
 * menu. Faults are planted in the sandbox just before the step that meets them, and what must
 * outlast a restart is looked for in the stored state before the app starts again.
 */
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import type { AccountName } from '@sandbox/accounts';
import { profileIdOf } from '@sandbox/pros/profiles';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { open, sandbox } = withApp();

const DAY = 86_400_000;
const JOB_BANNER = 'Créer une offre d’emploi';

async function signedIn(account: AccountName) {
  const app = await open({ pixelRatio: 1 });
  const { page } = app;
  await app.signIn(account);
  // The filter on visible elements leaves out buttons that are in the page but not displayed, and
  // `press` takes the last of those that remain.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  const press = (name: string | RegExp) => button(name).last().click();

  async function openMenu(...flags: (keyof typeof NewFeaturesEnum)[]) {
    // The menu belongs to a professional profile, so nothing goes on until the store holds the id
    // of at least one. The optional chaining lets the wait run while the page has not yet defined
    // `qvl`.
    await page.waitForFunction('globalThis.qvl?.store.getState().currentUser.proProfileUuidList?.[0]');
    for (const flag of ['PROFESSIONAL_PROFILE_MVP', ...flags] as const) {
      const payload = { featureId: NewFeaturesEnum[flag], value: true };
      await app.dispatch({ type: 'featureFlags/setLocalFeatureFlag', payload });
    }
    await page.getByRole('tab', { name: 'Profil' }).click();
    await press(/^Espace/);
    await app.standsOn('PRO_PROFILE_MENU');
  }
  return { ...app, button, press, openMenu };
}

test('a professional reads her dashboard, completes her profile, and fetches an old invoice', async () => {
  const { page, button, press, openMenu, ...app } = await signedIn('professional');
  const gauge = page.getByRole('progressbar', { name: 'Votre complétion de profil' });
  await openMenu();
  // The completion request alone fails, and once. The rest of the dashboard must still appear, and
  // "Réessayer" then brings the gauge.
  await sandbox.fault({ path: '/completion', status: 500, times: 1 });
  await press('Tableau de bord');
  await app.sees('3/10');
  await page.getByText(/^Prochain renouvellement/).waitFor();
  await page
    .getByTestId(/^large_card_/)
    .nth(2)
    .waitFor();
  await press('Réessayer');
  await gauge.getByText(/^75/).waitFor();

  await page.getByLabel('Agrandir la carte').click();
  const map = page.getByRole('dialog', { name: 'Localisation' });
  await map.waitFor();
  await page.keyboard.press('Escape');
  await map.waitFor({ state: 'hidden' });

  await press('Partager le profil');
  await press('Plus d’options');
  await page.waitForFunction('qvlPhone.shared?.length');
  // The share is read from the page's own record of what was handed to the phone, so no real share
  // sheet is needed.
  expect(await page.evaluate('JSON.stringify(qvlPhone.shared)')).toContain(`/profiles/${profileIdOf('professional')}`);
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  // Each task leads to a form and, once saved, back to the profile. Waiting for that screen keeps
  // the next task from being pressed too early.
  async function complete(task: string, field: string, value: string) {
    await press(task);
    await page.getByRole('textbox', { name: field }).fill(value);
    await press('Enregistrer');
    await app.standsOn('PRO_PROFILE');
  }
  await complete('Renseignez le nom de votre entreprise', 'Nom de l’entreprise', 'Lefèvre Immobilier');
  await gauge.getByText(/^88/).waitFor();
  // The finished task stays in the list but can no longer be pressed; the gauge has moved from 75
  // to 88 by then.
  expect(await button('Renseignez le nom de votre entreprise').isDisabled()).toBe(true);
  await complete('Ajoutez un numéro de téléphone', 'Numéro de téléphone', '0639981234');
  await app.sees('Profil complet et visible');

  await page.keyboard.press('Escape');
  await app.standsOn('PRO_PROFILE_MENU');
  await sandbox.fault({ path: 'v2/invoices', status: 403, body: { detail: 'Revenez demain.' }, times: 1 });
  await press('Factures');
  await app.sees('Revenez demain.');
  await press('Réessayer');
  await page.getByText(/^Remboursement du/).waitFor();
  // Each try scrolls further and then counts the invoices in the store. The wheel acts on what
  // lies under the pointer, hence the move first.
  await eventually(async () => {
    await page.mouse.move(12, 500);
    await page.mouse.wheel(0, 1500);
    expect((await app.state('Invoices')).items).toHaveLength(25);
  });
  await press(/^Télécharger/);
  // The address that the app asked the phone to open is fetched from the test itself, which shows
  // that it serves a PDF without the app's help.
  const address = await page.waitForFunction('qvlPhone.opened?.[0]?.url');
  expect((await fetch(String(await address.jsonValue()))).headers.get('content-type')).toBe('application/pdf');
});

test('a new professional is welcomed once, closes what he has read, and is invited again two weeks later', async () => {
  const { page, button, press, openMenu, ...app } = await signedIn('proNew');
  const flags = ['PRO_PROFILE__JOB_AD_SHADOW', 'PRO_PROFILE__HELP_AND_TIPS', 'PRO_PROFILE_BOOSTER'] as const;
  const announcement = page.getByText(/^🎉 Découvrez/);
  await openMenu(...flags);
  await press('Factures');
  await press('Découvrir nos offres');
  await app.standsOn('PRO_PROFILE_PLAN_WEBVIEW_SCREEN');

  await app.start();
  await openMenu(...flags);
  await press('Tableau de bord');
  await press('Découvrir mon espace professionnel');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  // Closing one item changes which button is first. The wait for the announcement to go keeps the
  // second click from landing on the button that has just been used.
  await button('Fermer').first().click();
  await announcement.waitFor({ state: 'hidden' });
  await button('Fermer').first().click();
  await app.sees('Publier une annonce');
  // The closing date has to be in storage before the restart below, or the new start could read a
  // state in which the banner was never closed.
  await eventually(async () => expect((await app.stored())['QVL/AppState']).toMatch(/BannerCloseDate":\d/));

  await app.start();
  await openMenu(...flags);
  const params = { proProfileId: profileIdOf('proNew'), isBuyBoostOpen: true };
  await app.dispatch(NavigationActions.navigate({ routeName: 'PRO_PROFILE', params }));
  await button(/^Commander/).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await app.sees('Annonces en ligne');
  await app.sees('Publier une annonce');
  // `count()` does not wait, so it would also give 0 on a page not yet drawn. The two texts
  // awaited just above make the zero mean something.
  expect(await announcement.or(button(JOB_BANNER)).count()).toBe(0);

  await page.keyboard.press('Escape');
  await app.standsOn('PRO_PROFILE_MENU');
  // Fifteen days is one day more than the two weeks after which the banner is due again.
  await app.skips(15 * DAY);
  await press('Tableau de bord');
  await press(JOB_BANNER);
  await app.standsOn('SELECT_AD_TYPE_SCREEN');
  // The dashboard has been opened in three separate rounds by now, yet the welcome was reported to
  // the service a single time.
  expect(await sandbox.requests('/dashboard/onboard')).toHaveLength(1);
});

test('a professional whose features were lost at the sign-in has her space again from the next start on', async () => {
  // Planted before the sign-in, because the features are asked for during it; `times: 1` leaves
  // the next start unharmed.
  await sandbox.fault({ path: 'feature_flags', abort: true, times: 1 });
  const { page, button, ...app } = await signedIn('professional');
  await page.getByRole('tab', { name: 'Profil' }).click();
  // Waiting for the stored mark serves two ends: the absence checked next is then due to the lost
  // list and not to a slow page, and the next start finds the mark.
  await eventually(async () => expect((await app.stored())['QVL/AppState']).toContain('"isFeatureListMissing":true'));
  expect(await button(/^Espace/).count()).toBe(0);

  await app.start();
  await page.getByRole('tab', { name: 'Profil' }).click();
  await button(/^Espace/).waitFor();
});
