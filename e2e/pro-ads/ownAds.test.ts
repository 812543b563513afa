/*
 * Takes a professional through her own ads: the weekly graph of one ad, a reply to a contact, the
 * archiving of another ad, and the return to her place in a long list. `openOwnAds` supplies the
 * helpers, and `cardOf` scrolls until the wanted card is drawn. The parts run in one session and
 * build on each other, as the ad archived midway is the one looked for among the deleted ones.
 */
import { PRO_ADS } from '@sandbox/pro-ads/proAds.seed';
import { withApp } from '../harness/withApp';
import { openOwnAds } from './openOwnAds';

const { open, sandbox } = withApp();

test('a professional reads how an ad is doing, answers a contact, and archives another ad', async () => {
  const app = await open();
  const { page } = app;
  const { sheet, press, goBack, cardOf } = await openOwnAds(app, 'professional', {
    PRO_PROFILE_ADS_FILTERED_BY_STATUS: true,
    PRO_PROFILE_ADS_STATS_DETAIL: true,
  });

  await (await cardOf(PRO_ADS.boostable)).getByText(PRO_ADS.boostable).click();
  const graph = page.getByTestId('stats-graph');
  const tooltip = page.getByTestId('stats-tooltip');
  await graph.hover({ position: { x: 40, y: 100 } });
  await tooltip.getByText(/^Sem\. du/).waitFor();
  const firstWeek = await tooltip.innerText();
  await page.mouse.down();
  await graph.hover({ position: { x: 250, y: 120 } });
  // The second line of the tooltip belongs to the week hovered first. Once the pressed pointer has
  // moved from x 40 to x 250 that text must go, while the tooltip itself stays.
  await tooltip.getByText(firstWeek.split('\n')[1]).waitFor({ state: 'detached' });
  await tooltip.waitFor();
  await page.mouse.up();

  await sheet.getByRole('link', { name: 'Voir l’annonce' }).click();
  await app.standsOn('CLASSIFIED_DETAIL');
  await goBack();
  await sheet.getByTestId('contact_message').click();
  await app.standsOn('CONVERSATION_SCREEN');
  await app.sees('Bonjour, oui. Onze heures vous conviendrait ?');
  await goBack();

  await page.getByRole('tab', { name: 'En ligne' }).click();
  await app.standsOn('MY_PRO_PROFILE_CLASSIFIEDS_LIST_SEARCHABLE');
  await app.settles();
  const onlineTab = page.getByRole('tab', { name: 'En ligne' });
  // The count is read from the tab's own label, so the test does not depend on the number of
  // seeded ads: a label with 12 must show 11 after the archiving.
  const nbOnline = Number(/\d+/.exec(await onlineTab.innerText()));
  await (await cardOf(PRO_ADS.justCreated)).getByRole('button', { name: 'Options de l’annonce' }).click();
  await press('Archiver');
  await app.standsOn('UNPUBLISH_CLASSIFIED');
  await sheet.waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Mettre l’annonce hors ligne' }).click();
  await app.standsOn('MY_PRO_PROFILE_CLASSIFIEDS_LIST_SEARCHABLE');
  await app.sees(`En ligne (${nbOnline - 1})`);

  // She leaves a slow tab before it has answered.
  await sandbox.fault({ path: 'my-classifieds', delay: 1000, times: 1 });
  // The delayed answer is still on its way when the next tab is pressed. The archived ad must then
  // show up with its "Republier" button, whatever arrives late.
  await page.getByRole('tab', { name: 'En pause' }).click();
  await page.getByRole('tab', { name: 'Supprimées' }).click();
  await app.settles();
  await (await cardOf(PRO_ADS.justCreated)).getByRole('button', { name: 'Republier' }).waitFor();

  // This one lies on the last page, and a look at it leaves her there.
  await page.getByRole('tab', { name: 'Toutes' }).click();
  await app.settles();
  const last = await cardOf('Maison de ville à la Croix-Rousse');
  const place = await last.boundingBox();
  await last.getByText('Maison de ville à la Croix-Rousse').click();
  await app.standsOn('CLASSIFIED_DETAIL');
  await goBack();
  await app.standsOn('MY_PRO_PROFILE_CLASSIFIEDS_LIST');
  await app.settles();
  // The same locator is measured again without any scrolling, so a list that came back at its top,
  // or a few pixels off, would fail.
  expect(await last.boundingBox()).toEqual(place);
});
