/*
 * Follows photos from the library or the camera through the grid and the editor to the ad on the
 * server. Uploads are held back, delayed or made to fail, so that gestures happen while files are
 * still on their way. Plain coloured pictures make the results readable: colour, format and size
 * tell which photo stands where. The journeys check the order that was saved, the number of files
 * sent and the screen in front, the last because sheets and questions lie over one another.
 */
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { redirectToMainStackFlow } from '@/navigation/destinations/application';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { creationFlow } from './creationFlow';
import { describePicture, photo, pictureAt, picturesPage } from './picturesPage';

const { open: openApp, sandbox } = withApp();

const GRID = 'Modification de vos photos';
const EDITOR = 'Modification de votre photo';
const CAMERA = 'Prendre une photo';
const UNKNOWN = 'Une erreur inconnue est survenue… Veuillez réessayer.';

/**
 * Each journey gets its own app, signed in as the host, with the gestures for photos beside the
 * flow. Drafts are left to the journeys, as some edit an ad that is already online.
 */
async function open(size?: { width: number; height: number }) {
  const app = await openApp({ pixelRatio: 1, size });
  const flow = creationFlow(app, sandbox);
  await flow.signIn('host');
  return {
    app,
    flow,
    ...picturesPage(app, sandbox),
    write: (category: CategoryEnum) => flow.draft({ category }),
    async editHouse() {
      await flow.open('maison-de-famille-avec-jardin-clos');
      await flow.press(/^Modifier/);
      await flow.card('Photos').waitFor();
    },
  };
}

test('a member adds three photos, orders them while they upload, and the ad holds them in that order', async () => {
  const { app, page, front, card, button, press, isInFront, pick, drag, option, serverHolds, ...ad } = await open();
  await ad.write('vacations__rentals');
  await app.sees('Vous disposez de 30 photos gratuites');
  // Must come before the photos are chosen. `held` then grows with each upload that arrives, and
  // calling one of its entries lets that upload end.
  const held = await ad.holdUploads();
  await ad.openSheet();
  await pick([await photo('red', 2400, 1600), await photo('green', 900, 1800), await photo('blue')]);
  await isInFront(GRID);
  // Three held requests and three progress bars: the uploads run side by side, none waiting for
  // another.
  await eventually(async () => expect([held.length, await front.getByRole('progressbar').count()]).toEqual([3, 3]));
  expect(await button('Valider').isDisabled()).toBe(true);

  await page.keyboard.press('Escape');
  await app.sees('3 photos en cours de chargement');
  await press('Attendre la fin du chargement');
  await isInFront(GRID);

  // An upload that ends in the middle of the drag, or after it, undoes nothing.
  await drag(3, 1, held[1]);
  // The second upload ended during the drag and this one ends after it, which leaves one still
  // loading for the message below.
  await held[0]();
  await press('Retour');
  await app.sees('1 photo en cours de chargement');
  await held[2]();
  await isInFront(GRID);
  await press('Valider');
  await card.getByText('+1 photo').waitFor();
  // The third photo was dragged to the front: red, green, blue became blue, red, green. Large ones
  // arrive reduced, 2400×1600 as 1200×800 and 900×1800 as 600×1200, while 600×400 stays as it is.
  await serverHolds('blue jpeg 600×400', 'red jpeg 1200×800', 'green jpeg 600×1200');

  await card.getByText('+1 photo').click();
  await option(3, 'Définir comme couverture');
  // The cover is taken out of third place and put first, and the others keep their order behind
  // it.
  await serverHolds('green jpeg 600×1200', 'blue jpeg 600×400', 'red jpeg 1200×800');

  await option(2, 'Supprimer');
  // The menu is cancelled once and the deletion confirmed once, so just one photo, the blue one,
  // may go.
  await press('Annuler');
  await press('Supprimer');
  await isInFront('Supprimer cette photo\u00a0?');
  await press('Valider');
  await serverHolds('green jpeg 600×1200', 'red jpeg 1200×800');
  // Still the three first uploads: a new order, a new cover and a deletion send no file.
  expect(held).toHaveLength(3);
});

test('on a published ad, the host turns, replaces and deletes photos, and only new files are sent', async () => {
  const { app, page, front, card, press, isInFront, pick, option, savedPhotos, ...ad } = await open({
    width: 375,
    height: 667,
  });
  await ad.editHouse();
  await card.getByText('+6 photos').click();
  // The addresses as they were at the start. Each later step is compared with this list, so a
  // photo that was sent again without need would show up as a new address.
  const old = await savedPhotos();
  const holds = (expected: unknown[]) => eventually(async () => expect(await savedPhotos()).toEqual(expected));
  // Stands for a file sent during this journey; it doesn't tell which, so the content is checked
  // separately.
  const uploaded = expect.stringContaining('/uploads/files/');

  const scrolling = () =>
    front
      .getByTestId('picture-grid')
      .evaluate((grid: any) => grid.ownerDocument.defaultView.getComputedStyle(grid).overflowY);
  // The callback runs in the middle of the drag, when the grid must not scroll under the finger.
  // Scrolling has to come back afterwards.
  await ad.drag(1, 2, async () => expect(await scrolling()).toBe('hidden'));
  expect(await scrolling()).toBe('auto');

  await option(2, 'Éditer la photo');
  await isInFront(EDITOR);
  await press('Pivoter');
  await press('Valider');
  // The drag has put `old[0]` second, and turning it replaces that place alone with a new file.
  await holds([old[1], uploaded, ...old.slice(2)]);
  // Shrinks a picture to 8×8 pixels without transparency, so that two of them can be compared
  // number by number whatever their size.
  const outline = (picture: Awaited<ReturnType<typeof pictureAt>>) =>
    picture.resize(8, 8, { fit: 'fill' }).removeAlpha().raw().toBuffer();
  const [turned, expected] = [
    await outline(await pictureAt((await savedPhotos())[1])),
    await outline((await pictureAt(old[0])).rotate(90)),
  ];
  // The turned photo was encoded again, so its values can't be expected to match exactly. The
  // largest gap on a scale of 0 to 255 has to stay under 12.
  expect(Math.max(...turned.map((value, index) => Math.abs(value - expected[index])))).toBeLessThan(12);

  await option(1, 'Éditer la photo');
  await press('Remplacer');
  await pick([await photo('blue')]);
  await holds([uploaded, uploaded, ...old.slice(2)]);
  expect(await describePicture((await savedPhotos())[0])).toBe('blue jpeg 600×400');

  // One photo replaces one: the camera takes no second.
  await option(3, 'Éditer la photo');
  await press('Remplacer');
  await press(CAMERA);
  await press('Prendre la photo');
  await ad.button('Retirer cette photo').waitFor();
  await press('Prendre la photo');
  await app.sees('Vous avez déjà ajouté vos 1 photo');
  await press('Valider');
  await holds([uploaded, uploaded, uploaded, ...old.slice(3)]);

  // Escape leaves the editor without touching the photo, which is why the same one can be opened
  // again and deleted.
  await option(8, 'Éditer la photo');
  await isInFront(EDITOR);
  await page.keyboard.press('Escape');
  await isInFront(GRID);
  await option(8, 'Éditer la photo');
  await isInFront(EDITOR);
  await press('Supprimer');
  await isInFront('Supprimer cette photo\u00a0?');
  await press('Valider');
  // Eight photos less the last: three new ones and `old[3]` to `old[6]`.
  await holds([uploaded, uploaded, uploaded, ...old.slice(3, 7)]);

  // One file for the turn, one for the replacement and one from the camera. The drag and the
  // deletion sent none.
  expect(await sandbox.requests('/uploads/base')).toHaveLength(3);
  await eventually(async () => {
    // An event without an action stands for the opening of the editor. It is opened five times,
    // the last two on photo 8, which is first left with Escape and then deleted.
    const actions = (await ad.eventsNamed('ad creation - editing a photo')).map((one) => one?.editing_action ?? 'open');
    expect(actions).toEqual(['open', 'rotate', 'open', 'open', 'open', 'open', 'delete']);
  });
});

test('photos that fail go last and never reach the ad, while the others go on', async () => {
  const { app, page, card, tile, press, isInFront, pick, serverHolds, ...ad } = await open();
  await ad.flow.draft({ category: 'home__furniture', type: 'give' });
  await ad.openSheet();
  await pick([await photo('red'), { name: 'notes.png', mimeType: 'image/png', buffer: Buffer.from('No picture') }]);
  await app.sees('Le type d’une des photos n’est pas supporté.');
  expect(await card.getByRole('button').count()).toBe(1);

  // Each fault serves once, so one photo is refused with 413 and the other with 500. Which gets
  // which isn't fixed, and the message on the card is therefore matched against both texts.
  await sandbox.fault({ path: '/uploads/base', method: 'POST', status: 413, times: 1 });
  await sandbox.fault({ path: '/uploads/base', method: 'POST', status: 500, times: 1 });
  await ad.openSheet();
  await pick([await photo('red'), await photo('green')]);
  for (const position of [1, 2]) await tile(position).getByText('Erreur').waitFor();

  // Its bytes have left at once, but until the answer it is not stored.
  await sandbox.fault({ path: '/uploads/base', method: 'POST', delay: 500, times: 1 });
  await press('Ajouter');
  await pick([await photo('blue')]);
  await tile(1).getByRole('img', { name: 'Photo principale' }).waitFor();
  // Blue is dragged to the third place, yet a failed photo is still found there: the failures stay
  // behind the one that succeeded.
  await ad.drag(1, 3);
  await tile(3).getByText('Erreur').waitFor();
  await press('Valider');
  await isInFront('Photos en erreur');
  // A toast, here one that never leaves, covers neither button.
  await app.dispatch(ToastSlice.actions.pushError({ message: { text: UNKNOWN }, uuid: 'lasting' }));
  await app.settles();
  await press('Remplacer des photos');
  await press('Valider');
  await press('Continuer quand même');
  await app.dispatch(ToastSlice.actions.removeMessage({ uuid: 'lasting' }));
  await card.getByText(/^Le poids de l’image|^Une erreur inconnue/).waitFor();
  await serverHolds('blue jpeg 600×400');

  // The summary has a card of its own, which still knows of them.
  for (const title of ['Gérez la visibilité', 'Précisez vos coordonnées', 'Récapitulatif']) await ad.flow.next(title);
  await card.getByRole('button', { name: 'Modifier' }).click();
  // From the end, because deleting the second first would move the third into its place.
  for (const position of [3, 2]) await tile(position).getByRole('button', { name: 'Supprimer' }).click();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(await card.getByRole('button', { name: 'Ajouter' }).count()).toBe(2);
});

test('a member reads the tips, then takes photos with the camera', async () => {
  const { app, page, front, button, press, isInFront, pick, write, openSheet, ...ad } = await open();
  await write('vacations__rentals');
  const tips = front.getByText('Découvrez nos conseils');
  const examples = () =>
    Promise.all(['Bon exemple', 'Exemple à éviter'].map((name) => front.getByRole('img', { name }).count()));
  await openSheet();
  await tips.click();
  await app.sees('Nous déconseillons');
  // The first step shows three good examples and two to avoid.
  expect(await examples()).toEqual([3, 2]);
  // Goes through steps 2, 3, 2, 3 and 4 from the first. Opening the tips again later adds another
  // 1, which gives the seven events expected below.
  for (const name of ['Suivant', 'Suivant', 'Précédent', 'Suivant', 'Suivant']) await press(name);
  await app.sees('✨ Vos atouts');
  await front.locator('img[src*="/picturesTips/rlx/step4-4.jpg"]').last().waitFor();
  await press('Ajouter des photos');
  await tips.click();
  await press('Précédent');
  await isInFront('Ajouter des photos');
  await eventually(async () => {
    const steps = [1, 2, 3, 2, 3, 4, 1].map((step) => ({
      tips_step: step,
      ad_category: 'vacations__rentals',
      ad_type: 'offering',
    }));
    expect(await ad.eventsNamed('ad creation - photo tips')).toEqual(steps);
  });

  await app.plays({ permissions: { camera: 'blocked' } });
  await press(CAMERA);
  await page.locator('dialog[open]').getByRole('button').first().click();
  // Leaves the flow from outside, and the next draft starts in a category that has no tips.
  await app.dispatch(redirectToMainStackFlow());
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await write('vehicles__cars');
  await app.plays({ permissions: {} });
  await openSheet();
  // Counting doesn't wait, so the sheet must be there first; otherwise zero tips would prove
  // nothing.
  await button(CAMERA).waitFor();
  expect(await tips.count()).toBe(0);

  // Each photo taken has one button to remove it, so these buttons count the photos.
  const thumbnails = (count: number) =>
    eventually(async () => expect(await button('Retirer cette photo').count()).toBe(count));
  await press(CAMERA);
  await press('Prendre la photo');
  await press('Retirer cette photo');
  await page.keyboard.press('Escape');
  await press('Annuler');
  await isInFront(CAMERA);
  await press('Prendre la photo');
  // One after two shots: the first was taken back.
  await thumbnails(1);
  await press('Fermer');
  await press('Confirmer');

  await openSheet();
  await press(CAMERA);
  await app.plays({ failsToCapture: true });
  await press('Prendre la photo');
  await app.sees(UNKNOWN);
  // A failed capture adds nothing, and the photo given up with “Confirmer” hasn't come back
  // either.
  await thumbnails(0);
  await app.plays({ failsToCapture: false });
  await pick([await photo('green')], 'Ouvrir la bibliothèque');
  await thumbnails(1);
  await press('Changer d’appareil photo');
  await front.getByTestId('viewfinder-front').waitFor();
  await press('Prendre la photo');
  await press('Valider');
  await isInFront(GRID);
  // The photo from the library was added before the one from the front camera, and they are saved
  // in that order.
  await ad.serverHolds('green jpeg 600×400', 'red jpeg 1200×1600');
});

test('in the earlier presentation, the cross drops a dragged order and a deletion stops an upload', async () => {
  const { app, page, front, card, tile, press, isInFront, drag, savedPhotos, ...ad } = await open();
  // Turned off before the ad is opened, so that its card and grid appear in the earlier
  // presentation from the start.
  const payload = { featureId: 'create-classified_new_uploading_xp_2023', value: false };
  await app.dispatch({ type: 'featureFlags/setLocalFeatureFlag', payload });
  await ad.editHouse();
  await card.getByText('Facultatif').waitFor();
  expect(await card.getByText(/gratuites/).count()).toBe(0);
  const old = await savedPhotos();

  await card.getByText('+4 photos').click();
  await drag(3, 1);
  await press('Fermer');
  await card.getByRole('button', { name: 'Modifier' }).click();
  // If the dropped drag had survived, this one would act on 3, 1, 2 and give 1, 3, 2. The order
  // expected at the end is 2, 1, 3.
  await drag(2, 1);
  await tile(1).getByText('Principale').waitFor();

  const held = await ad.holdUploads();
  await press('Ajouter');
  await isInFront('Ajouter des photos');
  expect(await front.getByText('Découvrez nos conseils').count()).toBe(0);
  await ad.pick([await photo('red')]);
  await eventually(async () => expect(held).toHaveLength(1));
  // The ad has eight photos, so the ninth tile is the one still uploading.
  await tile(9).getByRole('button').click();
  await press('Supprimer');
  await isInFront('Supprimer cette photo\u00a0?');
  // Listening starts together with the press, as the upload may be cut off before the press has
  // returned.
  await Promise.all([
    page.waitForEvent('requestfailed', (request) => request.url().includes('/uploads/base')),
    press('Valider'),
  ]);
  await isInFront(GRID);
  await press('Valider');
  await eventually(async () => expect(await savedPhotos()).toEqual([old[1], old[0], ...old.slice(2)]));
  // An upload stopped on purpose isn't reported as an error.
  expect((await app.state('Toast')).messages).toEqual([]);
});
