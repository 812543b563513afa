import { navigateToBuyTenantPack, navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { memberOf, memberUuid } from '@sandbox/members/members';
import { forcedFlags } from '../harness/forcedFlags';
import { webPageOf } from '../harness/webPageOf';
import { withApp, type App } from '../harness/withApp';
import { ALL_FLAGS, tenantFilePage } from './tenantFilePage';

const { sandbox, open } = withApp();
const OFFER = 'Découvrir le Pack Locataire Prioritaire';

async function pay(app: App) {
  await webPageOf(app).press('Souscrire');
  await webPageOf(app).press('Payer');
}

test.each([false, true])('from her file a tenant hesitates, then pays (success screen: %s)', async (isThanked) => {
  const app = await open();
  const { button, press, shown } = tenantFilePage(app);
  await app.signIn('professional', isThanked ? forcedFlags(['reco_rezo_tenant_pack']) : {});
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToTenantFileScreen(memberUuid('professional')));

  await press(OFFER);
  await webPageOf(app).press('Plus tard');
  await app.standsOn('TENANT_FILE_SCREEN');
  await app.page.getByTestId('web-view').waitFor({ state: 'detached' });
  await press(OFFER);
  await pay(app);
  if (isThanked) {
    await app.sees('Paiement réussi\u00a0!');
    await press('Découvrir mon Dossier Locataire');
  }

  await app.standsOn('TENANT_FILE_SCREEN');
  await app.sees('Recommandations QVL');
  await button(OFFER).waitFor({ state: 'detached' });
  expect(await button(/^Éditer/).count()).toBe(0);
  expect(await shown('Situation financière').count()).toBe(0);
});

test('a pack that was bought on another device is not offered again', async () => {
  const [app, site] = [await open(), await open()];
  for (const one of [app, site]) {
    await one.signIn('professional');
    await one.standsOn('HOME_CLASSIFIEDS_LIST');
  }
  await site.dispatch(navigateToBuyTenantPack('footer'));
  await pay(site);
  await site.standsOn('HOME_CLASSIFIEDS_LIST');

  const { button } = tenantFilePage(app);
  await sandbox.fault({ path: `/members/${memberOf('professional').vanity}`, delay: 2000 });
  await app.dispatch(navigateToTenantFileScreen(memberUuid('professional')));
  await app.sees('Recommandations QVL');
  expect(await button(OFFER).isDisabled()).toBe(true);
  await button(OFFER).waitFor({ state: 'detached' });
  await app.standsOn('TENANT_FILE_SCREEN');
});

test('a member without a file pays, waits for it, and is led to its steps', async () => {
  const app = await open();
  await app.signIn('member', ALL_FLAGS);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToBuyTenantPack('footer'));
  await pay(app);
  await app.standsOn('TENANT_PACK_CREATION_SCREEN');
  await tenantFilePage(app).press('Fermer');
  await app.sees('Les locataires');

  await app.page.keyboard.press('Escape');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  expect((await sandbox.requests('/tenant_profile')).filter(({ method }) => method === 'POST')).toEqual([]);
});
