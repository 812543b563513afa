/*
 * Checks the small pieces of the gallery that show text and rows: rich text with links, popovers,
 * and menus. Each test opens its own page, acts on it by role or test id, and mostly reads the
 * result from a "Touché" line or from what has left the page. Where the layout matters, boxes are
 * measured instead.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('links act by their id, a broken string spares its neighbours, and only a cut text offers more', async () => {
  const app = await openGallery('richText', { locale: 'en-GB' });
  const { page } = app;
  await page.getByRole('link', { name: 'conditions' }).click();
  await app.sees('Touché : conditions');

  await page.getByRole('button', { name: 'break' }).click();
  await app.sees('Avant (illisible) après');
  // Debug builds log the broken string.
  expect(app.errors.splice(0).filter((line) => !line.startsWith('RichText - ParseTextError'))).toEqual([]);

  const cut = page.getByTestId('Cut');
  await cut.getByRole('button', { name: 'Show more' }).waitFor();
  // "Show more" would be a button, so a text that fits must have none.
  expect(await page.getByTestId('Fits').getByRole('button').count()).toBe(0);
  await app.screenshot('rich-text');
  const before = (await cut.boundingBox())!.height;
  await cut.getByRole('button').click();
  // The button goes once it has been used; the height is measured after that, when the whole text
  // is laid out.
  await cut.getByRole('button').waitFor({ state: 'detached' });
  expect((await cut.boundingBox())!.height).toBeGreaterThan(before * 2);
});

test("a popover stands on its anchor until a press outside or back; a row's action is not the row", async () => {
  const app = await openGallery('rows');
  const { page } = app;
  const popover = page.getByTestId('popover');
  const anchor = page.getByRole('button', { name: 'Plus d’informations' });
  // Measured once, before the popover opens; both rounds of the loop compare with it.
  const { y } = (await anchor.boundingBox())!;

  for (const closeIt of [() => page.mouse.click(200, 700), () => page.keyboard.press('Escape')]) {
    await anchor.click();
    await eventually(async () => {
      const bubble = (await popover.boundingBox())!;
      // The gap between the bottom of the bubble and the top of the anchor: an anchor at 300 and a
      // bubble 42 high at 250 leave 8. A precision of -0.5 allows about 1.6 points either way.
      expect(y - bubble.y - bubble.height).toBeCloseTo(8, -0.5);
    });
    await closeIt();
    await popover.waitFor({ state: 'detached' });
  }

  await page.getByRole('button', { name: 'Super hôte' }).click();
  await app.settles();
  await app.screenshot('rows');
  await popover.getByRole('link').click();
  await app.sees('Touché : lien');
  // Pressing the action must report the cross, not the row that holds it.
  await page.getByRole('button', { name: 'Options' }).click();
  await app.sees('Touché : croix');
});

test('a menu drops a row whose condition fails, and the line that it leaves double', async () => {
  const app = await openGallery('menuList', { size: 'tablet' });
  await app.screenshot('menu-list-tablet');
  expect(await app.page.getByRole('separator').count()).toBe(2);
  await app.page.getByRole('button', { name: 'Compte professionnel' }).click();
  await app.page.getByText('Espace').waitFor({ state: 'hidden' });
  // Without its row, the menu would show two lines in succession, so one of them goes too.
  expect(await app.page.getByRole('separator').count()).toBe(1);
});
