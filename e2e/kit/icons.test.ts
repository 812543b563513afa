/*
 * Filters the icons by name, then measures one and checks which of them are exposed as images.
 */
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('the gallery finds an icon by name, and only a labelled icon is announced', async () => {
  const app = await openGallery('icons', { size: 'tablet' });
  await app.page.getByPlaceholder('Filter').fill('badgeprince');
  // Waiting for another icon to leave shows that the filter has taken effect.
  await app.page.getByTestId('IconAbout').waitFor({ state: 'detached' });

  const badge = app.page.getByTestId('IconBadgePrince');
  expect(await badge.locator('svg').first().boundingBox()).toMatchObject({ width: 160, height: 160 });
  expect(await badge.getByRole('img').count()).toBe(0);
  await app.page.getByRole('img', { name: '15:22' }).waitFor();
  await app.screenshot('icons');
});
