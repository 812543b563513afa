/*
 * Follows a professional with two boosters through the sheet that boosts an ad, from an abandoned
 * order to a paid one and the boost itself. `openOwnAds` signs her in and lends the helpers for
 * the sheet and the cards, while `buyFiveBoosters` goes from the open sheet to the payment. The
 * stock and the chosen amount carry over from step to step, so the order matters.
 */
import { PRO_ADS } from '@sandbox/pro-ads/proAds.seed';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { buyFiveBoosters } from './buyFiveBoosters';
import { openOwnAds } from './openOwnAds';

const { open } = withApp();

test('a professional who lacks boosters gives up a purchase, makes it after all, and boosts her ad', async () => {
  const app = await open();
  const { sheet, press, goBack, cardOf } = await openOwnAds(app, 'professional', { PRO_PROFILE_BOOSTER: true });
  const web = webPageOf(app);

  // Its first hour is not over.
  const newest = await cardOf(PRO_ADS.justCreated);
  await newest.getByText('Créée').waitFor();
  await newest.getByRole('button', { name: 'Options de l’annonce' }).click();
  await press('Booster');
  await press('Fermer');
  await sheet.waitFor({ state: 'hidden' });

  const boost = async () => (await cardOf(PRO_ADS.boostable)).getByRole('button', { name: 'Booster' }).click();
  await boost();
  // Stock, then what the boost would leave: 2 - 3 = -1. One step of the slider makes it 4, hence
  // -2 below, and five bought boosters give 7 - 4 = 3.
  await app.sees('Vos Boosters 2 -1');
  await sheet.getByRole('slider').press('ArrowRight');
  await press('Acheter des Boosters');
  await press(/Commander 15 pour 60/);
  await web.sees('15 boosters : 72 € TTC.');
  await web.press('Abandonner');
  await goBack();
  await app.standsOn('MY_PRO_PROFILE_CLASSIFIEDS_LIST');
  await app.settles();
  await boost();
  await app.sees('Vos Boosters 2 -2');

  await buyFiveBoosters(app);
  await app.sees('Vos Boosters 7 3');
  await press('Utiliser 4 Boosters');
  await app.sees('Votre annonce remonte\u00a0!');
  await app.sees('Vos boosters ont bien été pris en compte');
  await sheet.waitFor({ state: 'hidden' });

  await goBack();
  await app.standsOn('MY_PRO_PROFILE_CLASSIFIEDS_LIST');
  await (await cardOf(PRO_ADS.boostable)).getByText('Boostée', { exact: true }).waitFor();
});
