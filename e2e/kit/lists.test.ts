/*
 * Scrolls and pulls the gallery's lists, and counts the rows drawn and the pages requested. The
 * sandbox server can be told to fail or to answer with given rows a set number of times, and it
 * keeps the requests that pagesAsked reads back in order. Faults must therefore be set before the
 * action that triggers the request.
 */
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { sandbox, openGallery } = withApp();

const ADS = '/v2/ads';
const pagesAsked = async () => (await sandbox.requests(ADS)).map(({ query }) => Number(query.page));
const retry = ({ page }: App) => page.getByRole('button', { name: 'Réessayer' }).click();

/** Turns the wheel over the list until the text is on screen. */
async function scrollTo({ page }: App, text: string, step: number, onTheWay = async () => {}) {
  await page.mouse.move(200, 400);
  // Each attempt turns the wheel once more, so the scrolling goes on until the text is drawn. The
  // callback runs after every turn, which lets a test take samples along the way.
  await eventually(async () => {
    await page.mouse.wheel(0, step);
    await onTheWay();
    expect(await page.getByText(text, { exact: true }).count()).toBe(1);
  });
}

async function pullWithMouse({ page }: App, distance: number) {
  await page.mouse.move(200, 220);
  await page.mouse.down();
  // Moving in steps sends several pointer events, as a real drag does, instead of one jump.
  await page.mouse.move(200, 220 + distance, { steps: 5 });
  await page.mouse.up();
}

/**
 * Playwright's own touchscreen can only tap, so the drag is sent as raw touch events through
 * Chromium's debugging protocol.
 */
async function pullWithFinger({ page }: App) {
  const device = await page.context().newCDPSession(page);
  await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 200, y: 220 }] });
  for (const y of [260, 320, 400]) {
    await device.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 200, y }] });
  }
  await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('of 1,000 rows only a few are ever drawn, and an animated scroll handler follows', async () => {
  const app = await openGallery('longList');
  await app.sees('Annonce 1');
  const counts: number[] = [];
  await scrollTo(app, 'Annonce 1000', 9000, async () => void counts.push(await app.page.getByTestId('row').count()));
  // Taken over all samples, so drawing too many rows for a moment in mid-scroll fails as well.
  expect(Math.max(...counts)).toBeLessThan(30);
  await eventually(async () => {
    // The last row is drawn before the end is reached.
    await app.page.mouse.wheel(0, 9000);
    expect((await app.page.getByTestId('progress').boundingBox())?.width).toBeGreaterThan(380);
  });

  await app.page.getByRole('button', { name: 'En haut' }).click();
  await app.sees('Annonce 1');
});

test('each page is asked for once, and one that fails waits for its button', async () => {
  const app = await openGallery('pagedList');
  await app.page.getByTestId('row').first().waitFor();
  await sandbox.fault({ path: ADS, status: 500, times: 1 });
  await scrollTo(app, 'Réessayer', 2000);
  await retry(app);
  await scrollTo(app, 'Vous avez tout vu', 2000);

  // The pages asked for read 1, 2, 2, 3, 4 and so on. The second 2 is the retry, and because the
  // rest rises by one from there, no page is skipped or asked for twice.
  const [first, failed, ...later] = await pagesAsked();
  expect([first, failed]).toEqual([1, 2]);
  expect(later).toEqual(later.map((_, index) => index + 2));
});

test('a failed list is tried again, and a pull refreshes an empty list or a full one', async () => {
  // The two faults are used up in order: the first request fails, the retry gets an empty list,
  // and the pull after it reaches the real rows.
  await sandbox.fault({ path: ADS, status: 500, times: 1 });
  await sandbox.fault({ path: ADS, body: [], times: 1 });
  const app = await openGallery('pagedList');
  await app.page.getByRole('alert').getByText('Les annonces sont indisponibles').waitFor();
  await app.settles();
  await app.screenshot('list-failed');
  await retry(app);
  await app.sees('Aucune annonce');

  await pullWithMouse(app, 180);
  await app.page.getByTestId('row').first().waitFor();

  // Too short to refresh, and no press on the row either.
  await pullWithMouse(app, 20);
  await app.sees('Choix : aucun');

  // Without a count this answer stays in force, so the finger's pull finds the new row.
  await sandbox.fault({ path: ADS, body: [{ uuid: 'new', title: 'Toute nouvelle' }] });
  await pullWithFinger(app);
  await app.sees('Toute nouvelle');
  await app.page.getByTestId('refresh-indicator').waitFor({ state: 'detached' });
  // Four requests for the first page: the start, the retry, the long mouse pull and the finger's
  // pull. The pull of 20 pixels has asked for nothing.
  expect(await pagesAsked()).toEqual([1, 1, 1, 1]);
});
