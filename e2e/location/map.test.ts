/*
 * Checks the gallery's maps with a real mouse: moving to a place, tapping, dragging, selecting a
 * marker, zooming, and scrolling the page past a map that stays still. Positions are read from the
 * texts that the gallery prints, or from boxes and screenshots where it prints nothing. The steps
 * share one page, so the later ones work at the width set halfway through.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

const boxOf = async (element: Locator) => (await element.boundingBox())!;

/**
 * Presses 60 pixels in from the top left corner and moves in eight steps, so that the page
 * receives moves along the way and not a single jump.
 */
async function drag(element: Locator, dx: number, dy: number) {
  const { mouse } = element.page();
  const { x, y } = await boxOf(element);
  await mouse.move(x + 60, y + 60);
  await mouse.down();
  await mouse.move(x + 60 + dx, y + 60 + dy, { steps: 8 });
  await mouse.up();
}

test('the map moves, is dragged and tapped, and holds markers; the small ones stay where they are', async () => {
  const app = await openGallery('map');
  const { page } = app;
  const hosts = new Set<string>();
  // Gathers the hosts called from here on. The last assertion accepts local ones, and the empty
  // hostname that a data or blob URL has.
  page.on('request', (request) => hosts.add(new URL(request.url()).hostname));
  const mapIn = (specimen: string) => page.getByTestId(specimen).getByTestId('map');
  const search = mapIn('Search');

  await page.locator('.map-outline').waitFor();
  await (await app.sees('Jump to Lyon')).click();
  await app.sees('Moved to 45.68, 4.70 – 45.86, 5.00');
  // The middle of what the padding leaves.
  await search.click({ position: { x: 171, y: 190 } });
  // The middle of the bounds above: (45.68 + 45.86) / 2 = 45.77 and (4.70 + 5.00) / 2 = 4.85.
  await app.sees('Tap at 45.77, 4.85');

  await (await app.sees('Fly to Biarritz')).click();
  const rested = await page.getByText(/^Moved to 43\.34/).innerText();
  await page.getByRole('button', { name: '120 €' }).click({ position: { x: 4, y: 4 } });
  // It now lies above its neighbour, or this corner couldn't be pressed.
  await page.getByRole('button', { name: '120 €, selected' }).click({ position: { x: 44, y: 20 } });
  await app.settles();
  // The text is the same as before the two presses, so selecting a marker hasn't moved the map.
  await app.sees(rested);
  await drag(search, 80, 0);
  await page.getByText(/^Dragged to 43\.34, -[12]\.[^7]/).waitFor();

  await page.setViewportSize({ width: 600, height: 844 });
  await eventually(async () => expect((await boxOf(search.locator('canvas'))).width).toBe(552));

  const zoomed = mapIn('Zoom alone');
  const picture = () => zoomed.screenshot();
  const before = await picture();
  await drag(zoomed, 80, 0);
  expect((await picture()).equals(before)).toBe(true);
  await zoomed.dblclick({ modifiers: ['Shift'], position: { x: 40, y: 40 } });
  await eventually(async () => expect((await picture()).equals(before)).toBe(false));
  const [frame, badge] = await Promise.all([zoomed, zoomed.getByTestId('ad-marker')].map(boxOf));
  // The zoom was made at a corner, yet the marker must still be centred, within 2 pixels.
  expect(Math.abs(badge.x + badge.width / 2 - frame.x - frame.width / 2)).toBeLessThan(2);

  await mapIn('Still').hover({ force: true });
  const { y } = await boxOf(mapIn('Still'));
  await page.mouse.wheel(0, 600);
  await eventually(async () => expect((await boxOf(mapIn('Still'))).y).toBeLessThan(y));

  await page.getByRole('button', { name: 'Open the map' }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByTestId('pin').waitFor();
  await app.settles();
  const [sheetMap, pin] = await Promise.all([sheet.getByTestId('map'), sheet.getByTestId('pin')].map(boxOf));
  await drag(sheet.getByTestId('map'), 0, 150);
  // The pin has to follow the drag for over 100 of its 150 pixels while the map's frame stays put:
  // the map moves, not the sheet.
  await eventually(async () => expect((await boxOf(sheet.getByTestId('pin'))).y).toBeGreaterThan(pin.y + 100));
  expect(await boxOf(sheet.getByTestId('map'))).toEqual(sheetMap);
  expect([...hosts].filter((host) => !/^(localhost|127\.|$)/.test(host))).toEqual([]);
});
