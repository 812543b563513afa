/*
 * Opens the sheets of the gallery and closes them by press, key, drag or button. `openSheets`
 * gives each test its own page and the helpers bound to it. A test opens a sheet by its button,
 * calls `risen` before it measures or drags, and ends with `allGone`, so that a sheet still
 * sliding out can't be mistaken for the next one.
 */
import { eventually } from '../harness/eventually';
import type { AppOptions } from '../harness/openApp';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

async function openSheets(options?: AppOptions) {
  const app = await openGallery('sheets', options);
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const title = (name: string) => page.getByRole('dialog', { name }).getByRole('heading', { name });

  /** Waits until the sheet of this title has slid into the window, and gives the title's place. */
  async function risen(name: string) {
    await eventually(async () => {
      expect((await title(name).boundingBox())!.y).toBeLessThan(page.viewportSize()!.height - 60);
    });
    // The check above passes while the title is still moving, so its place is read again after
    // this wait.
    await app.settles();
    return (await title(name).boundingBox())!;
  }

  // Takes the sheet 10 points below the top of its title. The twelve steps give the page a series
  // of moves to follow, where a single one would be a jump.
  async function dragDown(name: string, distance: number) {
    const { x, y, width } = await risen(name);
    await page.mouse.move(x + width / 2, y + 10);
    await page.mouse.down();
    await page.mouse.move(x + width / 2, y + 10 + distance, { steps: 12 });
    await page.mouse.up();
  }

  // Counts by test id rather than by role, so a sheet that is hidden from the accessibility tree
  // but still mounted counts too.
  const allGone = () => eventually(async () => expect(await page.getByTestId('sheet').count()).toBe(0));
  return { ...app, button, title, risen, dragDown, allGone };
}

test.each([
  ['fitted', 'Frais de service', 150],
  ['notice', 'Dossier créé', 250],
])('the %s sheet opens again after every way of closing it', async (opener, name, mostOfItsHeight) => {
  const { page, button, risen, dragDown, allGone, screenshot } = await openSheets();
  // Functions, so that each way runs in its turn, after its own press on the opener. The distances
  // suit the sheet: 150 for the fitted one, 250 for the notice, then 450 for both.
  const ways = [
    async () => {
      await risen(name);
      await screenshot(`sheet-${opener}`);
      await page.mouse.click(200, 60);
    },
    // Before it has had the time to rise.
    () => page.keyboard.press('Escape'),
    // Far enough to close at any speed.
    () => dragDown(name, mostOfItsHeight),
    // So far that nothing is left to slide.
    () => dragDown(name, 450),
    () => risen(name).then(() => page.keyboard.press('Escape')),
  ];
  for (const closeIt of ways) {
    await button(opener).click();
    await closeIt();
    await allGone();
  }
  // Closing has to give the focus back to the button that opened the sheet.
  expect(await page.evaluate('document.activeElement.textContent')).toBe(opener);
});

test('back closes the sheet on top; the one below waits for its screen to come back', async () => {
  const { page, button, risen, allGone } = await openSheets();
  await button('actions').click();
  await button('Supprimer').click();
  await risen('Supprimer la photo ?');
  // The actions sheet is still underneath, but a single dialog may be exposed at a time.
  expect(await page.getByRole('dialog').count()).toBe(1);
  // Closes the confirmation alone: the next press needs a button of the actions sheet.
  await page.keyboard.press('Escape');

  await button('Choisir une photo').click();
  await page.getByText('Photo de profil').waitFor({ state: 'hidden' });
  // This back returns from the photo screen. "Supprimer" is then pressed without a new press on
  // "actions", which proves that the sheet had waited.
  await page.keyboard.press('Escape');
  await button('Supprimer').click();
  await button('Oui, supprimer').click();
  await allGone();
});

test('a locked notice yields to its button only, or leaves with its screen', async () => {
  const { page, button, risen, dragDown, allGone, screenshot } = await openSheets({ size: 'tablet' });
  const name = 'Merci pour votre avis';
  await button('locked').click();
  const place = await risen(name);
  await screenshot('sheet-locked-tablet');
  await page.mouse.click(400, 60);
  await dragDown(name, 150);
  // After a press outside and a drag of 150, the title must come back to within half a point of
  // its first place.
  await eventually(async () => expect((await risen(name)).y).toBeCloseTo(place.y, 0));
  await button('Continuer').click();
  await allGone();

  await button('locked').click();
  // Here back takes away the whole gallery screen, and the sheet with it.
  await page.keyboard.press('Escape');
  await page.getByTestId('gallery-sheets').waitFor({ state: 'detached' });
  await allGone();
});

test('a field in a sheet keeps its caret though the screen holds its value, and long content scrolls', async () => {
  const { page, button, risen, sees, allGone } = await openSheets();
  await button('form').click();
  await risen('Votre prénom');
  await page.keyboard.type('Cle');
  // Puts the caret after the "C" of "Cle", so that "amil" makes "Camille". Were the caret thrown
  // to the end at each change, the "a" would give "Cale" and the rest "Calemil".
  await page.keyboard.press('Home');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.type('amil');
  expect(await page.getByLabel('Prénom', { exact: true }).inputValue()).toBe('Camille');
  await button('Valider').click();
  await allGone();
  // The field had taken it before the sheet could see who opened it.
  expect(await page.evaluate('document.activeElement.textContent')).toBe('form');

  await button('long').click();
  await risen('Conditions');
  await page.mouse.move(200, 500);
  // The wheel turns again at each attempt, so a turn that came too early does no harm.
  await eventually(async () => {
    await page.mouse.wheel(0, 2000);
    expect((await (await sees('Ligne 40')).boundingBox())!.y).toBeLessThan(820);
  });
});
