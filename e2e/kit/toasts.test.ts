/*
 * Raises three toasts and sees them leave in three ways: by themselves, by a swipe and by their
 * cross. `leaves` waits for the exact list that remains, so each step starts from the list that
 * the one before it left.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('toasts stack from the bottom, and go by their time, their cross or a swipe', async () => {
  const app = await openGallery('toasts');
  const { page } = app;
  const toasts = page.getByRole('alert');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const leaves = (texts: string[]) =>
    eventually(async () =>
      expect(await toasts.allTextContents()).toEqual(texts.map((text) => expect.stringContaining(text))),
    );

  // Leaves the button down, so that the toast can be pictured halfway; the caller has to release
  // it.
  async function drag(distance: number) {
    const { x, y, width, height } = (await toasts.last().boundingBox())!;
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + width / 2 + distance, y + height / 2, { steps: 12 });
  }

  for (const name of ['Error', 'Information', 'Confirmation']) await press(name);
  await app.settles();
  await app.screenshot('toasts');
  // The third toast has gone without a press.
  await leaves(['Envoi impossible', 'dans quelques minutes']);
  await app.settles();

  await drag(-170);
  await app.screenshot('toasts-swipe');
  await page.mouse.up();
  // `drag` took the last in the list, so the first must remain.
  await leaves(['Envoi impossible']);

  await press('Fermer le message');
  await leaves([]);
});
