import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

test('a first launch goes from the splash to the first screen', async () => {
  await sandbox.fault({ path: 'feature_flags', delay: 1500 });
  const app = await open();
  await app.start();
  await app.page
    .getByTestId('splash')
    .getByText(/^1\.\d+\.\d+ \(1\)/)
    .waitFor();
  await app.screenshot('start-splash');

  await app.standsOn('AUTHENTICATION_LANDING');
  await app.sees('Créer un compte');
  await app.screenshot('start-first-screen-fr');
  expect(await app.page.getByTestId('splash').count()).toBe(0);
  expect(await app.state('session')).toMatchObject({ isReady: true });
  expect(await app.state('featureFlags')).toMatchObject({ status: 'RESOLVED' });
});

test('an English tablet starts in English', async () => {
  const app = await open({ locale: 'en-GB', size: 'tablet' });
  await app.start();
  await app.sees('Create an account');
  await app.screenshot('start-first-screen-en-tablet');
});

test.each([
  ['never come', { delay: 25_000 }, 'PENDING'],
  ['fail', { abort: true }, 'REJECTED'],
])('flags that %s do not stop the start', async (_, fault, status) => {
  await sandbox.fault({ path: 'feature_flags', ...fault });
  const app = await open();
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  expect(await app.state('featureFlags')).toMatchObject({ status });
});

test('the public build shows no version and opens nothing to a console', async () => {
  await sandbox.fault({ path: 'feature_flags', delay: 1500 });
  const app = await open({ settings: { APP_FLAVOR: 'public' } });
  await app.start();
  expect(await app.page.getByTestId('splash').textContent()).toBe('');
  expect(await app.page.evaluate('typeof qvl')).toBe('undefined');
});

test('a persisted value and the device’s id outlive a reload', async () => {
  const app = await open();
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  await app.dispatch({ type: 'devConfig/enableDevConfig' });
  await app.page.waitForFunction(() => localStorage.getItem('QVL/AppState')?.includes('"enabled":true'));

  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  expect(await app.state('devConfig')).toMatchObject({ enabled: true });
  const [first, second] = await sandbox.requests('feature_flags');
  expect(first.query.device_id).toMatch(/-internal$/);
  expect(second.query.device_id).toBe(first.query.device_id);
});

test('a request travels from an action through its worker to the server, and its failure comes back', async () => {
  const app = await open({ locale: 'en-GB' });
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  const sessionToken = await sandbox.signIn('member');
  await app.dispatch({ type: 'currentUser/setSessionToken', payload: { sessionToken } });
  await sandbox.fault({ path: 'brochure', abort: true });
  await app.dispatch({ type: 'Brochure/requestBrochure', payload: { uuid: 'u', email: 'a@b.fr', phone: '1' } });

  const errors = { message: 'Internet connection problem. Please try again later.' };
  await eventually(async () => expect(await app.state('Brochure')).toEqual({ u: { statusType: 'REJECTED', errors } }));
  expect((await sandbox.requests('brochure'))[0]).toMatchObject({
    query: { appOrigin: 'android' },
    headers: { 'x-session-token': sessionToken, 'accept-language': 'en-GB', 'cache-control': 'no-cache' },
    body: { classified: '/api/v2/classifieds/u' },
  });
});
