import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { accounts } from '@sandbox/accounts';
import { slotSettings } from '@sandbox/sandboxSettings';
import { withSandbox } from '@sandbox/withSandbox';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();
const second = withSandbox();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const LANDING = 'AUTHENTICATION_LANDING';

function toolsOf(app: App) {
  const { button } = signInScreen(app);
  async function pick(row: string) {
    await button('Menu développeur').click();
    await button(row).click();
  }
  return {
    button,
    pick,
    field: (label: string) => app.page.getByLabel(label, { exact: true }).filter({ visible: true }).last(),
    async openPage() {
      await pick('Ouvrir les options développeur');
      await app.standsOn('DEV_CONFIG');
    },
    async choose(env: string) {
      await button('Env').click();
      await button(env).click();
    },
    async save() {
      await button('Valider').click();
      await app.standsOn('LOGIN');
    },
    stores: (text: string) => eventually(async () => expect((await app.stored())['QVL/AppState']).toContain(text)),
    /** Saving waits for a quiet moment: until then, the device holds the session that has ended. */
    async storesCurrentSession() {
      const { sessionToken } = await app.state('currentUser');
      await eventually(async () => expect((await app.stored())['secure/snapshot.sessionToken']).toBe(sessionToken));
    },
  };
}

test('a forced flag outlives the sign-out and a restart, until it is given back to the server', async () => {
  const app = await open({ settings: { DEV_ENV: 'true' } });
  const { button, field, openPage, save, stores, storesCurrentSession } = toolsOf(app);
  const fingerprint = app.page.getByRole('checkbox', { name: 'Touch id' });
  const override = async () =>
    (await app.state('featureFlags')).localFeaturesList.find(
      ({ id }: { id: string }) => id === NewFeaturesEnum.TOUCH_ID,
    ).isUsed;

  await app.signIn('member');
  await app.standsOn(HOME);
  await openPage();
  expect(await field('AnalyticsId').inputValue()).toBe((await app.state('currentUser')).item.analyticsId);
  expect(await field('AnalyticsId').isEditable()).toBe(false);
  await fingerprint.click();
  await button('Annuler').waitFor();
  await app.page.keyboard.press('Escape');
  await app.standsOn(HOME);
  expect(await override()).toBeUndefined();

  await openPage();
  await app.page.getByRole('searchbox').fill('TOUCH');
  await fingerprint.click();
  await save();
  await signInScreen(app).submit('member');
  await app.standsOn(HOME);
  await storesCurrentSession();
  await stores('camille');
  await app.start();
  await app.standsOn(HOME);
  expect(await override()).toBe(true);

  await openPage();
  await fingerprint.click({ clickCount: 2 });
  await app.page.getByRole('switch', { name: 'Pseudo locale' }).click();
  await save();
  expect(await override()).toBeUndefined();
  await storesCurrentSession();
  await stores('"isPseudoLocaleUsed":true');
  await app.start();
  await app.standsOn(LANDING);
  // It writes some letters four times.
  await app.page
    .getByText(/([^\s\d])\1{3}/)
    .first()
    .waitFor();
});

test('staff move to preprod, then to prod, and no environment sees another’s secrets', async () => {
  const settings = { DEV_ENV: 'true', ...slotSettings('PREPROD', second.origin) };
  const app = await open({ settings });
  const { button, field, openPage, choose, save, stores } = toolsOf(app);

  const oldSession = await app.signIn('member');
  await app.standsOn(HOME);
  await openPage();
  await choose('preprod');
  await field('Mot de passe').fill('');
  await button('Valider').click();
  await app.page
    .getByRole('alertdialog', { name: /sans entrer d’identifiants/ })
    .getByText('OK')
    .click();
  expect(await app.state('devConfig')).toMatchObject({ envName: 'staging' });

  await field('Utilisateur').fill('recette');
  await field('Mot de passe').fill('sésame');
  await save();
  await signInScreen(app).submit('member');
  await app.standsOn(HOME);
  const [logout] = (await sandbox.requests('logout')).filter(({ method }) => method !== 'OPTIONS');
  expect(logout.headers['x-session-token']).toBe(oldSession);
  const arrived = await second.requests();
  expect(JSON.stringify(arrived)).not.toContain(oldSession);
  const headers = arrived.flatMap(({ headers: { authorization } }) => authorization ?? []);
  expect([...new Set(headers)]).toEqual([`Basic ${Buffer.from('recette:sésame').toString('base64')}`]);

  // The first sandbox now plays prod. The dot of a changed host is another way to the page.
  await sandbox.reset();
  await button('Configuration développeur').click();
  await choose('prod');
  await field('Mot de passe').waitFor({ state: 'hidden' });
  await save();
  await stores('"devConfigEnvName":"prod"');
  await signInScreen(app).open();
  await signInScreen(app).submit('member');
  await app.standsOn(HOME);
  const toProd = await sandbox.requests();
  expect(toProd).not.toEqual([]);
  expect(toProd.filter(({ headers: { authorization } }) => authorization)).toEqual([]);
  expect(await second.unserved()).toEqual([]);
});

test('the menu serves a visitor too, signs out, and clears what the device holds', async () => {
  const settings = { DEV_ENV: 'true', LATEST_COMMIT_HASH: 'f00d', SHAKEBUGS_API_CLIENT_ID: 'id' };
  const app = await open({ settings: { ...settings, SHAKEBUGS_API_CLIENT_SECRET: 'secret' } });
  const { pick, openPage } = toolsOf(app);

  await app.start();
  await app.standsOn(LANDING);
  await openPage();
  await app.page.getByRole('dialog').waitFor({ state: 'hidden' });
  await app.page.keyboard.press('Escape');
  await app.standsOn(LANDING);

  await app.signIn('member');
  await app.standsOn(HOME);
  expect(await app.page.evaluate('qvlPhone.bugReportCalls.slice(0, 6)')).toEqual([
    ['setOpensOnShake', true],
    ['setInspectorEnabled', false],
    ['setFeedbackTypes', expect.arrayContaining([{ title: 'Scope Pro', tag: 'scope-pro' }])],
    ['setMetadata', 'commitHash', 'f00d'],
    ['start', 'id', 'secret'],
    ['setReporter', accounts.member.email],
  ]);
  await pick('Se déconnecter');
  await app.standsOn('LOGIN');

  await app.signIn('member');
  await app.standsOn(HOME);
  // A late answer would store the state again.
  await app.page.waitForLoadState('networkidle');
  await pick('Nettoyer le state');
  await eventually(async () => expect(Object.keys(await app.stored())).not.toContain('QVL/AppState'));
  expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true });
  await app.standsOn(HOME);
  await app.start();
  await app.standsOn(LANDING);
});
