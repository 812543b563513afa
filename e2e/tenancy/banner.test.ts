import { withApp } from '../harness/withApp';
import { tenantFilePage } from './tenantFilePage';

const { sandbox, openGallery } = withApp();

test('the banner shows with its flag, and its list of relatives recovers from an outage', async () => {
  const app = await openGallery('recoRezoBanner', { account: 'english' });
  const { press, shown } = tenantFilePage(app);
  expect(await shown('Manage').count()).toBe(0);
  await press('Force its flag on');
  await app.page.getByTestId('With 5').getByText('+3').waitFor();

  for (const path of ['/referrers', '/referees']) await sandbox.fault({ path, abort: true, times: 1 });
  await press('Select from your friends and family');
  await press(/^(Retry|Try again)$/);
  await app.sees('Request sent');
}, 120_000);
