/*
 * Chooses places on the full map picker and checks what the gallery shows once they are confirmed.
 * The first test sets an ad's address in five ways, without a slider; the second widens an area
 * and a professional's zone with one. Both go through openMapPicker, whose helpers poll the search
 * field and the circle, because these change some time after a press.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery, sandbox } = withApp();

async function openMapPicker() {
  const app = await openGallery('mapPicker', { account: 'member' });
  const { page } = app;
  const field = page.getByRole('searchbox');
  return {
    ...app,
    field,
    press: (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click(),
    reads: (text: RegExp) => eventually(async () => expect(await field.inputValue()).toMatch(text)),
    /** Waits until the map has come to rest with the circle across two thirds of its width. */
    framesCircle: () =>
      eventually(async () => {
        const { x, width } = (await page.locator('.map-circle').boundingBox())!;
        // The circle should start at 65 and be 260 wide, which leaves 65 on the right of a 390
        // pixel screen. The two deviations are added: 67 and 256 give 2 + 4 = 6, which passes.
        expect(Math.abs(x - 65) + Math.abs(width - 260)).toBeLessThan(8);
      }),
  };
}

test('a member places an ad: by search, at home, by position, by a recent place and by a tap', async () => {
  const { page, field, press, reads, framesCircle, ...app } = await openMapPicker();
  await press('Address of an ad');
  await field.fill('Lyo');
  await press(/^Lyon France/);
  await reads(/^Lyon, France$/);
  await framesCircle();
  expect(await page.getByRole('slider').count()).toBe(0);

  await field.click();
  await press('24 rue Léon Frot, Paris, 75011');
  await reads(/Paris/);

  await app.plays({ position: 'unavailable' });
  await field.click();
  await press('Utiliser ma localisation');
  await app.sees('Votre position actuelle n’est pas disponible.');
  const [{ uuid }] = (await app.state('Toast')).messages;
  // Removes the message by its uuid, so that the failure isn't left showing while the next attempt
  // succeeds.
  await app.dispatch({ type: 'Toast/removeMessage', payload: { uuid } });
  await app.plays({ position: { latitude: 47.21, longitude: -1.55 } });
  await press('Utiliser ma localisation');
  await reads(/Nantes/);

  await field.click();
  await press(/^Supprimer .*Nantes/);
  await page.getByRole('button', { name: /Nantes/ }).waitFor({ state: 'detached' });
  await press(/^Lyon France/);
  await framesCircle();
  await press('Valider cette localisation');
  // The town has a radius of its own, at least 1 km, and nothing is added to it.
  await page.getByText(/^Lyon \([1-9]\d* km\) \+ 0 km$/).waitFor();

  await press('Address of an ad');
  await framesCircle();
  await page.mouse.click(120, 500);
  await reads(/690\d\d Lyon/);
  // Going back drops the tapped address: the gallery still shows the town confirmed before.
  await press('Retour');
  await page.getByText(/^Lyon \(/).waitFor();

  await press('Address of an ad');
  await press('Effacer la recherche');
  await press('Effacer la localisation');
  await app.sees('Nothing');
});

test('an area shows its outline until it is widened, and a professional sets a zone', async () => {
  const { page, field, press, reads, framesCircle, ...app } = await openMapPicker();
  const slider = page.getByRole('slider');
  await press('Area with outline');
  await field.fill('Lyo');
  await press(/^Lyon Auvergne/);
  await page.locator('.map-outline').waitFor();
  // End takes the slider to its maximum, and the circle replaces the outline. Returning to the
  // place alone brings the outline back, and one arrow press from there adds 1 km.
  await slider.press('End');
  await framesCircle();
  await press('Ce lieu seulement');
  await page.locator('.map-outline').waitFor();
  await slider.press('ArrowRight');
  await press('Valider cette localisation');
  await app.sees('Lyon (8 km) + 1 km');

  await press(/^Zone d’un professionnel/);
  await app.sees('Zone d’intervention');
  await slider.press('End');
  await framesCircle();
  expect(await sandbox.requests('geocoding_addresses/1003')).toHaveLength(1);

  await field.click();
  await app.sees('Utiliser ma localisation');
  expect(await page.getByText('VOTRE DOMICILE').count()).toBe(0);
  await press('Utiliser ma localisation');
  await reads(/^Paris/);
  await press('Valider cette localisation');
  // The centre has changed to the phone's position, but the width set with End is kept.
  await app.sees('Paris (0 km) + 400 km');
});
