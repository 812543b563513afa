/*
 * Opens the photo viewer and moves one or two fingers over it through the browser's protocol.
 * `moveFingers` leaves the fingers down, so the test can look at the page in the middle of a
 * gesture before it sends `touchEnd`. `fillsPage` then waits for the photo to settle at the full
 * width.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('the third of twelve opens as "3 / 12", swipes, pinches, and returns to size; the last opens too', async () => {
  const app = await openGallery('viewer');
  const { page } = app;
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setTouchEmulationEnabled', { enabled: true, maxTouchPoints: 2 });

  // The index serves as the finger's id, so each finger stays the same one from event to event. An
  // empty list lifts them all.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', xs: number[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x, id) => ({ id, x, y: 400 })) });
  async function moveFingers(from: number[], to: number[]) {
    await touch('touchStart', from);
    // Ten equal steps: from 350 to 60, the first move goes to 321.
    for (let step = 1; step <= 10; step++) {
      await touch(
        'touchMove',
        from.map((x, finger) => x + ((to[finger] - x) * step) / 10),
      );
    }
  }
  const boxOf = async (position: number) =>
    (await page
      .getByRole('img', { name: `Photo ${position} sur 12` })
      .last()
      .boundingBox())!;
  const fillsPage = (position: number) =>
    eventually(async () => {
      const { x, width } = await boxOf(position);
      // `Math.round(-0.2)` gives -0, which `toEqual` tells from 0; hence `Math.abs` first.
      expect([Math.round(Math.abs(x)), Math.round(width)]).toEqual([0, 390]);
    });

  await page.getByRole('button', { name: 'All twelve' }).click();
  const third = page.getByRole('button', { name: 'Photo 3 sur 12' });
  await third.waitFor();
  await app.settles();
  await app.screenshot('viewer-board');
  await third.click();
  await app.sees('3 / 12');
  await fillsPage(3);
  await app.settles();
  await app.screenshot('viewer');

  await moveFingers([350], [60]);
  // The counter changes while the finger is still down.
  await app.sees('4 / 12');
  await touch('touchEnd', []);
  await fillsPage(4);

  // The fingers go from 70 to 270 points apart, which must widen the photo from 390 to over 600.
  // Once they are lifted, it returns to 390.
  await moveFingers([160, 230], [60, 330]);
  await eventually(async () => expect((await boxOf(4)).width).toBeGreaterThan(600));
  await app.screenshot('viewer-pinched');
  await touch('touchEnd', []);
  await fillsPage(4);

  // A fresh start, as the viewer is still open on the fourth photo.
  await app.start({ gallery: 'viewer' });
  await page.getByRole('button', { name: 'The last one' }).click();
  await app.sees('12 / 12');
  await fillsPage(12);
});
