/*
 * Moves slider markers by mouse, touch and keyboard, and reads the outcome from `aria-valuenow`,
 * the marker's place and the "Finished" text of the specimen. `hold` is the base of the mouse
 * gestures: it leaves the button down, so a test can look at the slider before `release`, while
 * `drag` does it all in one go. `swipe` sends real touch events, for the cases where the page or a
 * sheet competes for the gesture. Distances are computed from the spacing between options, so they
 * follow the width of the specimen.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

async function centreOf(element: Locator) {
  const { x, y, width, height } = (await element.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Takes a marker with the mouse; `moveBy` counts from where it was taken. */
async function hold(marker: Locator, aside = 0) {
  const { mouse } = marker.page();
  const { x, y } = await centreOf(marker);
  await mouse.move(x + aside, y);
  await mouse.down();
  // `dx` and `dy` are totals from the point of the press, not from the last move: `moveBy(50)`
  // then `moveBy(80)` ends 80 points away, not 130.
  const moveBy = (dx: number, dy = 0, steps = 8) => mouse.move(x + aside + dx, y + dy, { steps });
  // `x` is the centre of the marker before the press, without `aside`, so it can be compared with
  // `standsAt`.
  return { x, moveBy, release: () => mouse.up() };
}

async function drag(marker: Locator, dx: number, aside = 0) {
  const { moveBy, release } = await hold(marker, aside);
  await moveBy(dx);
  await release();
}

/** With a finger, which unlike the mouse can also scroll the page. */
async function swipe(marker: Locator, dx: number, dy: number) {
  // Playwright's mouse sends no touches, so they go through the browser's own protocol.
  const session = await marker.page().context().newCDPSession(marker.page());
  const { x, y } = await centreOf(marker);
  // Step 0 sends the start at the centre, and steps 1 to 10 each move a tenth of the way.
  for (let step = 0; step <= 10; step++) {
    const touchPoints = [{ x: x + (dx * step) / 10, y: y + (dy * step) / 10 }];
    await session.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints });
  }
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** The points between two of a specimen's options; its track has 24 points of padding at each side. */
const spacingIn = async (specimen: Locator, options: number) =>
  ((await specimen.boundingBox())!.width - 48) / (options - 1);

/**
 * Polls, as the attribute may change a little after the gesture.
 */
const holds = (marker: Locator, value: number) =>
  eventually(async () => expect(await marker.getAttribute('aria-valuenow')).toBe(String(value)));
const standsAt = (marker: Locator, x: number) =>
  eventually(async () => expect((await centreOf(marker)).x).toBeCloseTo(x, 0));

test('one marker follows the finger, near the track, and reports when it is lifted', async () => {
  const app = await openGallery('sliders');
  await app.screenshot('sliders');
  const specimen = app.page.getByTestId('Radius');
  const radius = specimen.getByRole('slider', { name: 'Dans un rayon de' });

  // Pressed 80 points beside the marker, this drag must do nothing: "Finished: never" still stands
  // further down. The next one, 30 points aside, takes hold.
  await drag(radius, 60, 80);
  const finger = await hold(radius, 30);
  // 37 options leave 36 gaps; ten of them lead to 40 km.
  await finger.moveBy(10 * (await spacingIn(specimen, 37)));
  await app.sees('40 km');
  // One leap, far to the side and 260 points below. In several steps, the first ones would still
  // be near the track and would move the marker.
  await finger.moveBy(200, 260, 1);
  // The value has changed but the finger is still down, so nothing may have been reported yet.
  await specimen.getByText('Finished: never').waitFor();
  await finger.release();
  await app.sees('Finished: 40');

  const snapped = app.page.getByTestId('Snapped, without its text').getByRole('slider');
  const snapping = await hold(snapped);
  const spacing = await spacingIn(specimen, 4);
  // With 0.7 of a gap, the nearest option is the next one: the marker must stand a full gap away,
  // even before the release.
  await snapping.moveBy(0.7 * spacing);
  await holds(snapped, 3);
  await standsAt(snapped, snapping.x + spacing);
  await snapping.release();

  const refused = app.page.getByTestId('Years, held by the caller').getByRole('slider');
  // The caller keeps its own value, so the marker has to return to this place.
  const { x } = await centreOf(refused);
  await drag(refused, 80);
  await standsAt(refused, x);

  // With nothing to choose from, neither a drag nor a key may report a value.
  for (const name of ['One value', 'No value']) {
    const stuck = app.page.getByTestId(name).getByRole('slider').last();
    await stuck.scrollIntoViewIfNeeded();
    await drag(stuck, 100);
    await stuck.press('End');
    await app.page.getByTestId(name).getByText('Finished: never').waitFor();
  }
});

test('two markers never meet, dragged or by keyboard', async () => {
  const app = await openGallery('sliders');
  const low = app.page.getByRole('slider', { name: 'Minimum' }).first();
  const high = app.page.getByRole('slider', { name: 'Maximum' }).first();
  await app.sees('20 - 1\u202f000€ +');

  // Far more than the room there is: the upper marker stops at 25, one option above the lower one
  // at 20.
  await drag(high, -300);
  await app.sees('Finished: 20,25');
  await drag(low, -2 * (await spacingIn(app.page.getByTestId('Two markers'), 31)));
  await app.sees('Finished: 10,25');

  // Each row starts from the result of the one before, so their order matters. "End" takes the
  // lower marker to 25, just under the upper one at 30, and not to the end of the track.
  for (const [marker, key, values] of [
    [high, 'ArrowRight', '10,30'],
    [low, 'ArrowDown', '6,30'],
    [low, 'End', '25,30'],
    [high, 'End', '25,1000'],
    [low, 'Home', '0,1000'],
  ] as const) {
    await marker.press(key);
    await app.sees(`Finished: ${values}`);
  }
});

test('in a scroll view and in a sheet, sideways is the slider’s and vertical is not', async () => {
  // A low window, so that the page has something to scroll.
  const app = await openGallery('sliders', { size: { width: 390, height: 600 } });
  const radius = app.page.getByTestId('Radius').getByRole('slider');
  const { y } = await centreOf(radius);
  await swipe(radius, 10 * (await spacingIn(app.page.getByTestId('Radius'), 37)), -30);
  await app.sees('Finished: 40');
  // Exact equality: the 30 points upwards of a mostly sideways swipe must not have scrolled the
  // page at all.
  expect((await centreOf(radius)).y).toBe(y);
  await swipe(radius, 10, -150);
  await eventually(async () => expect((await centreOf(radius)).y).toBeLessThan(y - 50));
  // The scroll began on the marker, yet its 10 points sideways left the value alone.
  await holds(radius, 40);

  await (await app.sees('In a sheet')).click();
  const sheet = app.page.getByRole('dialog');
  const low = sheet.getByRole('slider', { name: 'Minimum' });
  await low.waitFor();
  await app.settles();
  const inSheet = await centreOf(low);
  const finger = await hold(low);
  await finger.moveBy(-171, 20);
  await app.sees('100 - 200m² +');
  // Nor may the 20 points downwards pull the sheet along.
  expect((await centreOf(low)).y).toBe(inSheet.y);
  await finger.release();
  await app.screenshot('sliders-sheet');
  await swipe(low, -86, 20);
  await holds(low, 50);
});
