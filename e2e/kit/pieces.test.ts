/*
 * Tests four separate pieces that move or change size: stacked pages, a scroll to a section, a
 * collapsing bar and a folding text. Each test measures boxes in the page, and polls them where an
 * animation needs time to settle.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('pushed pages leave one by one, by back or by a swipe from the edge, and together on a choice', async () => {
  const app = await openGallery('stackNav');
  const { page } = app;
  // Matches by attributes, so a page still counts while another one covers it and hides it from
  // assistive technology.
  const pageOf = (name: string) => page.locator(`[role=dialog][aria-label="${name}"]`);
  async function push(button: string, name: string) {
    await page.getByRole('button', { name: button }).click();
    // The slide is over when the page's left edge reaches 0. A later swipe would otherwise start
    // on a moving page.
    await eventually(async () => expect((await pageOf(name).getByTestId('sliding-page').boundingBox())?.x).toBe(0));
  }
  async function swipeFrom(x: number) {
    await page.mouse.move(x, 600);
    await page.mouse.down();
    await page.mouse.move(x + 250, 600, { steps: 10 });
    await page.mouse.up();
  }

  await push('Choisir', 'Catégories');
  await push('Immobilier', 'Immobilier');
  await page.keyboard.press('Escape');
  await pageOf('Immobilier').waitFor({ state: 'detached' });

  // This swipe starts too far from the edge to go back. The next push proves it, since its button
  // is on the page that must still be open.
  await swipeFrom(100);
  await push('Immobilier', 'Immobilier');
  await swipeFrom(20);
  await pageOf('Immobilier').waitFor({ state: 'detached' });

  await push('Véhicules', 'Véhicules');
  // One choice on the second page must close both.
  await page.getByRole('button', { name: 'Vélos' }).click();
  await pageOf('Catégories').waitFor({ state: 'detached' });
  await app.sees('Choisi : Vélos');
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('a screen scrolls to a section that has moved since its layout, and hears of it once', async () => {
  const app = await openGallery('scrollEffects');
  // The description grows after the first layout, so a position remembered from then would be
  // wrong for the scroll that follows.
  await (await app.sees('Allonger la description')).click();
  await (await app.sees('Aller aux avis')).click();
  const title = await app.sees('Avis');
  await eventually(async () => expect((await title.boundingBox())!.y).toBeLessThan(100));
  await app.sees('Avis vus : 1');
});

test('a bar leaves with its list and comes back at the first scroll up', async () => {
  const { page } = await openGallery('collapsingBar');
  const top = async () => (await page.getByTestId('bar').boundingBox())!.y;
  const whole = await top();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 600);
  await eventually(async () => expect(await top()).toBe(whole - 56));
  // The list is still far from its top at this point, so the bar returns because of the direction
  // and not the position.
  await page.mouse.wheel(0, -100);
  await eventually(async () => expect(await top()).toBe(whole));
});

test('a text with links unfolds, and folds again', async () => {
  const app = await openGallery('linkedText');
  const text = app.page.getByTestId('Folds again');
  const height = async () => (await text.boundingBox())!.height;
  const more = await app.sees('Voir plus');
  const folded = await height();
  await more.click();
  const less = await app.sees('Voir moins');
  expect(await height()).toBeGreaterThan(folded * 2);
  expect(await text.getByRole('link').allTextContents()).toEqual(['www.plage.example']);
  await less.click();
  await app.sees('Voir plus');
  // Folding must restore the exact first height, not merely a smaller one.
  expect(await height()).toBe(folded);
});
