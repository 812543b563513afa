import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { PRO_ADS } from '@sandbox/pro-ads/proAds.seed';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('a professional who lacks boosters gives up a purchase, makes it after all, and boosts her ad', async () => {
  const app = await openGallery('proAds', { account: 'professional' });
  await app.dispatch({
    type: 'featureFlags/setLocalFeatureFlag',
    payload: { featureId: NewFeaturesEnum.PRO_PROFILE_BOOSTER, value: true },
  });
  const { page } = app;
  const sheet = page.getByRole('dialog').last();
  const press = (name: string | RegExp) => sheet.getByRole('button', { name }).last().click();
  const openAd = (name: string) => page.getByRole('button', { name }).click();
  const goBack = () => page.getByRole('button', { name: 'Retour' }).last().click();
  const web = webPageOf(app);

  await openAd(PRO_ADS.planned);
  await app.sees('Boosters en cours');
  await press('Fermer');
  await sheet.waitFor({ state: 'hidden' });

  await openAd(PRO_ADS.boostable);
  await app.sees('Vos Boosters 2 -1');
  await sheet.getByRole('slider').press('ArrowRight');
  await press('Acheter des Boosters');
  await press(/Commander 15 pour 60/);
  await web.sees('15 boosters : 72 € TTC.');
  await web.press('Abandonner');
  await goBack();
  await app.sees('Vos Boosters 2 -2');

  await press('Acheter des Boosters');
  await app.settles();
  await page.getByRole('radio').first().click();
  await press(/Commander 5 pour 25/);
  await web.press('Payer');
  await app.sees('Vos Boosters 7 3');
  await press('Utiliser 4 Boosters');
  await app.sees('Votre annonce remonte\u00a0!');
  await app.sees('Vos boosters ont bien été pris en compte');
  await sheet.waitFor({ state: 'hidden' });

  await goBack();
  await openAd(PRO_ADS.boostable);
  await app.sees('Boostée il y a moins de 1h');
});
