import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const BANNER = 'Diantre\u00a0! Il semblerait que vous ayez perdu votre connexion Internet';

test('the banner follows the network, and stays away once closed until the next loss', async () => {
  const app = await open();
  await app.start();
  // A browser fetches a screen when it opens it: the network must last until then.
  const signUp = await app.sees('Créer un compte');
  const banner = app.page.getByRole('alert').filter({ hasText: BANNER });
  const setOffline = async (isOffline: boolean) => {
    await app.page.context().setOffline(isOffline);
    await eventually(async () => expect(await app.state('Network')).toEqual({ isActive: !isOffline }));
  };
  expect(await banner.count()).toBe(0);
  await app.dispatch({ type: 'Toast/pushError', payload: { message: { text: 'Votre demande n’est pas partie' } } });
  const toast = await app.sees('Votre demande n’est pas partie');

  await setOffline(true);
  await banner.waitFor();
  await app.settles();
  const [above, card, below] = await Promise.all([toast, banner, signUp].map((one) => one.boundingBox()));
  expect(above!.y + above!.height).toBeLessThan(card!.y);
  expect(card!.y + card!.height).toBeLessThan(below!.y);
  await app.screenshot('offline-banner');
  await banner.getByRole('button').click();
  await banner.waitFor({ state: 'detached' });
  expect(await app.state('Network')).toEqual({ isActive: false });

  await setOffline(false);
  await setOffline(true);
  await banner.waitFor();
  await setOffline(false);
  await banner.waitFor({ state: 'detached' });
});

test('a session that cannot be checked waits on the no-connection screen, and goes on with its socket', async () => {
  const app = await open({ locale: 'en-GB' });
  await app.start();
  await app.page.waitForFunction('globalThis.qvl?.store.getState().session.isReady');
  const sessionToken = await sandbox.signIn('english');
  await app.dispatch({ type: 'currentUser/updateProfile', payload: { vanity: 'margaux-bennett' } });
  await app.dispatch({ type: 'currentUser/setSessionToken', payload: { sessionToken } });
  await app.page.waitForFunction(
    (token) => JSON.stringify(localStorage).includes(token) && JSON.stringify(localStorage).includes('margaux'),
    sessionToken,
  );

  await sandbox.fault({ path: 'v2/members/', abort: true, times: 1 });
  await app.start();
  await app.sees('A network error has occurred. Please check your connection and try again.');
  await app.settles();
  await app.screenshot('offline-no-connection');

  await app.page.context().setOffline(true);
  await app.sees('Oh dear! It looks like you have lost your Internet connection');
  const retry = app.page.getByRole('button', { name: 'Try again' });
  await retry.click();
  await eventually(async () =>
    expect(await app.state('currentUser')).toMatchObject({ isFetching: false, sessionToken }),
  );
  await app.settles();
  await app.screenshot('offline-no-connection-and-banner');

  await app.page.context().setOffline(false);
  await sandbox.fault({ path: 'v2/members/', delay: 1500, times: 1 });
  await retry.click();
  await app.page.locator('button[aria-busy=true]').waitFor();
  await app.page.getByRole('heading', { name: 'Oops' }).waitFor({ state: 'hidden' });
  expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true });
  await eventually(async () => {
    expect(await sandbox.socket.connections()).toMatchObject([{ state: 'open', token: sessionToken }]);
  });
});
