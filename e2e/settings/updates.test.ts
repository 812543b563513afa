import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { eventually } from '../harness/eventually';
import type { AppOptions } from '../harness/openApp';
import { withApp, type App } from '../harness/withApp';
import { forcedFlags } from '../harness/forcedFlags';

const { sandbox, open } = withApp();

const LOCKED = 'MANDATORY_UPDATE_SCREEN';

const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true });
const hasDone = (app: App, steps?: string[]) =>
  eventually(async () => expect(await app.page.evaluate('qvlPhone.updateSteps')).toEqual(steps));

async function startBehind(version: object, options?: AppOptions) {
  await sandbox.control('appconfig', { android: { version }, iOS: { version } });
  const app = await open(options);
  await app.plays({ storeUpdate: { version: '99.0.0' } });
  await app.signIn('member', forcedFlags([NewFeaturesEnum.IN_APP_UPDATE]));
  return app;
}

test('a version below the minimum is locked, whatever link, back or logout comes, until it is updated', async () => {
  const app = await startBehind({ min: '99.0.0' });
  await app.standsOn(LOCKED);
  await app.page.keyboard.press('Escape');
  await app.page.evaluate(`dispatchEvent(new CustomEvent('url', { detail: 'qvl://m/camille-durand' }))`);
  await app.dispatch(CurrentUserSlice.actions.logoutRequest());
  await eventually(async () => expect((await app.state('currentUser')).item).toBeUndefined());
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'LOGIN' });

  await button(app, 'Télécharger').click();
  await hasDone(app, ['immediate', 'install']);
  await app.standsOn(LOCKED);
});

test('on Android a suggested update downloads, is put off, and is installed at a later start', async () => {
  const app = await startBehind({ 'suggested-min': '99.0.0' });
  await button(app, 'Plus tard').click();
  await app.page.getByRole('dialog', { name: 'Mise à jour' }).waitFor({ state: 'hidden' });
  await hasDone(app, ['flexible']);

  await app.start();
  await button(app, 'Installer').click();
  await hasDone(app, ['flexible', 'install']);
});

test('an iPhone asks before it opens the store; a tester’s launch link makes the update mandatory', async () => {
  const app = await startBehind({ 'suggested-min': '99.0.0' }, { system: 'ios' });
  await app.sees('Nouvelle version disponible');
  await button(app, 'Annuler').click();
  await hasDone(app, undefined);

  await app.start({ link: 'qvl://mocks/minAppVersion?suggested=99.0.0&required=98.0.0' });
  await button(app, 'Télécharger').click();
  await app.sees('Nouvelle version disponible');
  expect(await button(app, 'Annuler').count()).toBe(0);
  await button(app, 'Mettre à jour').click();
  await hasDone(app, ['store page']);
});

// The development server's build is a debug build, which never asks.
const onReleaseBuild = process.env.APP_URL ? test.skip : test;

onReleaseBuild('a tester is told of a newer internal build, opens its page and closes the banner', async () => {
  await sandbox.control('internal-build', { commitHash: 'cafe' });
  const app = await open({ settings: { LATEST_COMMIT_HASH: 'f00d' } });
  await app.start();
  const banner = await app.sees('Une nouvelle version interne est disponible');
  await banner.click();
  await button(app, 'Fermer').click();
  await banner.waitFor({ state: 'hidden' });
  expect(await app.page.evaluate('qvlPhone.opened')).toEqual([
    { by: 'system', url: `${sandbox.settings.STAGING_QVL_URL}/files/internal-app-builds/website/index.html` },
  ]);
});
