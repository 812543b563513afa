/*
 * Goes from the gallery's list to its text page by a click, then opens that page directly.
 */
import { withApp } from '../harness/withApp';

const { open, openGallery } = withApp();

test('the gallery lists its pages and opens them', async () => {
  const app = await open();
  await app.start({ gallery: '' });
  await (await app.sees('text')).click();
  await app.sees('Parrainage, h1');
  await (await openGallery('text')).screenshot('gallery-text');
});
