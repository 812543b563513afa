/*
 * Watches the page's network traffic while artwork is shown, to prove that it loads on demand and
 * from local addresses alone. Both tests start with openWatched, which listens before the app
 * starts, so requests made during start-up count too.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { open } = withApp();

async function openWatched() {
  const app = await open();
  const requests: URL[] = [];
  // The address inside a blob URL has a host only once its prefix is removed.
  app.page.on('request', (request) => requests.push(new URL(request.url().replace(/^blob:/, ''))));
  // An empty host, as in a data URL, counts as local.
  const elsewhere = () => requests.filter(({ hostname }) => !/^(127\.|localhost$|$)/.test(hostname)).map(String);
  return { app, requests, elsewhere };
}

test('artwork is fetched when it is shown, and the heart moves with our own files alone', async () => {
  const { app, requests, elsewhere } = await openWatched();
  const fetched = () => ['FoxDigging', 'animationPlayer', '.wasm'].filter((file) => requests.join().includes(file));

  await app.start({ gallery: '' });
  const link = await app.sees('illustrations');
  await app.settles();
  expect(fetched()).toEqual([]);

  await link.click();
  await app.page.getByTestId('FoxDigging').locator('path').first().waitFor({ state: 'attached' });

  const heart = app.page.getByTestId('CoeurMibble').locator('canvas').nth(2);
  const frames = new Set<string>();
  await eventually(async () => {
    // Identical frames collapse in the set, so more than five entries mean that the drawing really
    // changes.
    frames.add(await heart.evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL()));
    expect(frames.size).toBeGreaterThan(5);
  });
  expect(await heart.boundingBox()).toMatchObject({ width: 160, height: 160 });
  expect(fetched()).toHaveLength(3);
  expect(elsewhere()).toEqual([]);
  await app.screenshot('illustrations');
});

test('without its engine the heart leaves its place empty, and asks nobody else for one', async () => {
  const { app, elsewhere } = await openWatched();
  await app.page.route(/\.wasm/, (route) => route.fulfill({ status: 404, body: 'Not found' }));
  // Listening begins before the start, or the refused answer could be missed.
  const refusal = app.page.waitForResponse(/\.wasm/);
  await app.start({ gallery: 'illustrations' });
  await refusal;
  await app.settles();

  // The test id occurs on two nested levels, and the inner element is the one measured.
  const heart = app.page.getByTestId('CoeurMibble').getByTestId('CoeurMibble').last();
  expect(await heart.boundingBox()).toMatchObject({ width: 160, height: 160 });
  expect(await app.page.locator('canvas').count()).toBe(0);
  expect(elsewhere()).toEqual([]);
});
