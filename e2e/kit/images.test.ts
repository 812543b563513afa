/*
 * Compares the addresses of loaded pictures with the requests that reached the sandbox server. One
 * response is held back to make the short-lived placeholder observable.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, openGallery } = withApp();

/** Waits until the pictures that have really loaded in a specimen are those at these addresses. */
const draws = (specimen: Locator, ...addresses: RegExp[]) =>
  eventually(async () => {
    // An image that has not loaded, or has failed, has a natural width of 0 and is left out.
    const loaded = await specimen
      .locator('img')
      .evaluateAll((all: HTMLImageElement[]) => all.filter((one) => one.naturalWidth).map((one) => one.src));
    expect(loaded).toEqual(addresses.map((address) => expect.stringMatching(address)));
  });

test('a picture is asked for at its drawn width, behind its blurhash, and a failed one falls back', async () => {
  const { page } = await openGallery('images', { pixelRatio: 3 });
  const resized = page.getByTestId('Resized');
  await draws(resized, /room-1\.png\?twic=v1\/resize-max=400\/output=webp$/);
  await resized.getByRole('img', { name: 'Chambre' }).waitFor();
  await draws(page.getByTestId('Failed'), /fallback-noimage/, /fallback-noimage/);
  await draws(page.getByTestId('Packaged and local'), /empty_user_image_woman/, /^data:/);

  // A measured picture is never fetched at its full size first.
  await draws(page.getByTestId('Measured'), /resize-max=1100/);
  // A request for the untouched original would add an undefined entry to this set.
  const asked = new Set((await sandbox.requests('garden')).map(({ query }) => query.twic));
  expect(asked).toEqual(new Set(['v1/output=blurhash', 'v1/resize-max=1100/output=webp']));

  let release = () => {};
  // The promise runs its callback at once, so release is already the real function when it is
  // called below.
  const held = new Promise<void>((resolve) => (release = resolve));
  // The catch covers a request that can no longer be continued, for example because its page has
  // closed.
  await page.route(/room-2.*webp/, (route) => held.then(() => route.continue()).catch(() => {}));
  await page.getByRole('button', { name: 'Suivante' }).click();
  // While the sharp picture is held, the blob is the only one loaded.
  await draws(resized, /^blob:/);
  release();
  await draws(resized, /room-2/);
});
