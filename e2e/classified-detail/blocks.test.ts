/*
 * Checks the blocks of an ad's page that react to touch: the picture carousel, the energy class
 * sheets and the folded amenities. One member goes through three ads in a single app, and results
 * are read from counters, route parameters and measured positions.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { adScreen } from './adScreen';

const { open, sandbox } = withApp();

test('a member swipes through pictures, reads what a class means and unfolds the amenities', async () => {
  const app = await open();
  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const ad = adScreen(app, sandbox);
  const { page } = app;
  const pages = page.getByTestId('carousel-pages').filter({ visible: true }).last();
  // The pointer has to be over the carousel for the wheel to reach it. Waiting for the counter
  // keeps two swipes from running into each other.
  async function swipeTo(counter: string) {
    await pages.hover();
    await page.mouse.wheel(300, 0);
    await app.sees(counter);
  }

  await ad.open('appartement-traversant-pres-du-parc');
  await app.sees('1/6');
  await pages.click();
  await app.standsOn('IMAGES_BOARD_SCREEN');
  await ad.back('CLASSIFIED_DETAIL');
  await ad.back('HOME_CLASSIFIEDS_LIST');

  await ad.open('deux-pieces-meuble-sur-cour');
  await app.sees('1/4');
  await swipeTo('2/4');
  await swipeTo('3/4');
  await pages.click();
  await app.standsOn('IMAGES_VIEWER_SCREEN');
  // The counter starts at one and the index at zero, so picture 3/4 opens the viewer at 2.
  expect(await page.evaluate('qvl.route().params.initialIndex')).toBe(2);
  await ad.back('CLASSIFIED_DETAIL');
  // One swipe is enough to reach 4/4, so the carousel was still on the third picture after the
  // viewer closed.
  await swipeTo('4/4');

  // This diagnosis is older than the reform: the ad's own line repeats the first scale's.
  for (const [name, range] of [
    ['Classe énergie', '151 à 230 KWh/m² par an'],
    ['Emission de gaz à effet de serre', '11 à 20 kg CO2/m² par an'],
    ['Classe énergie', '151 à 230 KWh/m² par an'],
  ]) {
    await page.getByRole('button', { name }).click();
    const sheet = page.getByRole('dialog', { name });
    await eventually(async () => expect(await sheet.getByText(range).count()).toBe(2));
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'hidden' });
  }

  await ad.open('chambre-au-jardin-des-tilleuls');
  const more = await app.sees('+4 autres équipements');
  const [above, below] = [await app.sees('Équipements et services'), await app.sees('Description')];
  // Measures the distance between two headings, which scrolling does not change because both move
  // together.
  const height = async () => (await below.boundingBox())!.y - (await above.boundingBox())!.y;
  await more.scrollIntoViewIfNeeded();
  const [folded, line] = [await height(), (await more.boundingBox())!.height];
  await more.click();
  // Four amenities take the place of the "+4" line, so the block grows by 4 − 1 = 3 lines. The
  // match allows less than half a pixel of difference.
  await eventually(async () => expect(await height()).toBeCloseTo(folded + 3 * line, 0));
});
