/*
 * Opens the sharing rows of the gallery page and compares what reaches the page's `qvlPhone`
 * object, then the clipboard. The test changes `qvlPhone.installedApps` between two openings on
 * the same page, so the rows have to follow the new value.
 */
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('the rows follow the installed applications, and each link carries its campaign', async () => {
  const app = await openGallery('share');
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const rows = () => page.getByRole('dialog').getByRole('button', { name: /Partager|options/ });

  await button('ad').click();
  await button('Partager par email').waitFor();
  expect(await rows().allInnerTexts()).toEqual(['Partager par email', 'Plus d’options']);
  await button('Partager par email').click();

  await page.evaluate(`qvlPhone.installedApps = ['whatsapp']`);
  await button('invitation').click();
  await button('Partager sur WhatsApp').waitFor();
  // Email, options and now WhatsApp: one row more than at the first opening.
  expect(await rows().count()).toBe(3);
  await button('Partager sur WhatsApp').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  // Both shared links end with this; `toMatchObject` leaves the WhatsApp message unchecked, as its
  // entry names none.
  const campaign = 'utm_medium=virality&utm_campaign=share.post';
  expect(await page.evaluate('qvlPhone.shared')).toMatchObject([
    {
      target: 'email',
      message: 'Vélo de ville (120\u00a0€)',
      url: `https://quorvel.test/annonces/velo?utm_source=email&${campaign}`,
    },
    { target: 'whatsapp', url: `https://quorvel.test/invitation?utm_source=whatsapp&origin=camille&${campaign}` },
  ]);

  // `readText()` below is refused by the browser without this permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button('invitation').click();
  await button('Copier le lien').click();
  await button('Lien copié').waitFor();
  // A copied link keeps its origin but carries neither medium nor campaign.
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(
    'https://quorvel.test/invitation?utm_source=app&origin=camille',
  );
  await app.screenshot('share');
});
