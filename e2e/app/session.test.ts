import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();

const SNAPSHOT = 'QVL/AppState';
const TOKEN = 'secure/snapshot.sessionToken';
const HOME = 'HOME_CLASSIFIEDS_LIST';
const THE_MEMBER = /camille|snapshot\.sessionToken|ViewedSlug|authenticationMethod/i;

const everythingOn = async (app: App) => JSON.stringify(await app.stored());
const snapshotOf = async (app: App) => JSON.parse((await app.stored())[SNAPSHOT]);

test('a first launch leaves a snapshot of the current form, and the next start is a visitor’s too', async () => {
  const app = await open();
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  expect(await snapshotOf(app)).toMatchObject({ _version: 43, discountModal2024SummerViewed: false });

  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  expect(await sandbox.requests('v2/members')).toEqual([]);
});

test('a member is signed in again at each start, in their own language, with their socket', async () => {
  const app = await open({ locale: 'fr-FR' });
  const sessionToken = await app.signIn('english');
  await app.standsOn(HOME);
  await app.page.getByRole('tab', { name: 'Profile' }).waitFor();
  await eventually(async () => expect(await sandbox.socket.connections()).toHaveLength(1));
  await eventually(async () => expect(await snapshotOf(app)).toHaveProperty('downloadedFeatureListCache'));
  expect((await app.stored())[SNAPSHOT]).not.toContain(sessionToken);

  await app.start();
  await app.standsOn(HOME);
  expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true, item: { firstName: 'Margaux' } });
});

test('a refused session leads to the sign-in screen, and is forgotten', async () => {
  const app = await open();
  await app.storeSession('member');
  await sandbox.reset();
  await app.start();
  await app.standsOn('LOGIN');
  await eventually(async () => expect(await everythingOn(app)).not.toMatch(THE_MEMBER));
});

test('without a network the session is kept, and a retry signs the member in', async () => {
  const app = await open();
  const sessionToken = await app.storeSession('member');
  await app.page.route(`${sandbox.origin}/**`, (route) => route.abort('internetdisconnected'));
  await app.start();
  const retry = await app.sees('Réessayer');
  expect(await app.state('session')).toMatchObject({ isReady: false });
  expect((await app.stored())[TOKEN]).toBe(sessionToken);

  await app.page.unrouteAll();
  await retry.click();
  await app.standsOn(HOME);
  expect(await app.state('session')).toMatchObject({ isReady: true });
});

test('a service that refuses a member keeps them in; a session that has ended leads to the sign-in, for anyone', async () => {
  const app = await open();
  await app.signIn('member');
  await app.standsOn(HOME);
  const looks = () => sandbox.requests('v2/members/camille-durand');
  await eventually(async () => expect(await sandbox.control('device-tokens')).toHaveLength(1));
  await eventually(async () => expect((await app.state('Notification')).statusType).toBe('RESOLVED'));
  const before = (await looks()).length;
  await sandbox.fault({ path: 'messaging/public/conversations', status: 401, times: 1 });
  await app.page.getByRole('tab', { name: 'Messages' }).click();
  await eventually(async () => expect(await looks()).toHaveLength(before + 1));
  await app.standsOn('CONVERSATION_LIST_SCREEN');

  await sandbox.fault({ path: 'v2/members/camille-durand', status: 401 });
  // Only the next tab asks for these. The counts, which each press asks for, may still be on their way.
  await sandbox.fault({ path: 'membership/relations', status: 401, times: 1 });
  await app.page.getByRole('tab', { name: 'Membres' }).click();
  await app.standsOn('LOGIN');
  await signInScreen(app).submit('host');
  await app.standsOn(HOME);
  await eventually(async () =>
    expect(await sandbox.control('device-tokens')).toContainEqual(
      expect.objectContaining({ vanity: 'antoine-girard' }),
    ),
  );
});

test('a logout without a network is there at the next start, however soon the application is closed', async () => {
  const app = await open();
  await app.signIn('member');
  await app.standsOn(HOME);
  await eventually(async () => expect(await everythingOn(app)).toContain('camille'));
  await app.page.route(`${sandbox.origin}/**`, (route) => route.abort('internetdisconnected'));
  await app.page.evaluate(`qvl.store.dispatch({ type: 'currentUser/logoutRequest' }); location.reload()`);
  await app.standsOn('AUTHENTICATION_LANDING');
});

test('a logout ends the session and leaves nothing of the member, while a flag override outlives it', async () => {
  const app = await open();
  const sessionToken = await app.signIn('member');
  await app.standsOn(HOME);
  const override = { id: 'security__biometric__login', isUsed: true };
  await app.dispatch({ type: 'featureFlags/setLocalFeatureFlag', payload: { featureId: override.id, value: true } });
  await app.dispatch({
    type: 'ClassifiedViewed/setIsViewedRequest',
    payload: { slug: 'velo' },
    meta: { now: new Date() },
  });
  await eventually(async () => expect(await snapshotOf(app)).toHaveProperty('classifiedsViewedSlugRecord.velo'));

  await app.start();
  await app.standsOn(HOME);
  await app.page.evaluate('document.cookie = "site=camille"');
  await app.dispatch({ type: 'currentUser/logoutRequest' });
  await app.standsOn('LOGIN');
  await eventually(async () => {
    expect(await everythingOn(app)).not.toMatch(THE_MEMBER);
    expect(await sandbox.requests('member/logout')).toMatchObject([
      { status: 200, headers: { 'x-session-token': sessionToken } },
    ]);
    expect((await sandbox.socket.connections()).filter(({ state }) => state === 'open')).toEqual([]);
  });
  expect(await app.page.context().cookies()).toEqual([]);

  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  expect((await app.state('featureFlags')).localFeaturesList).toContainEqual(expect.objectContaining(override));
});

test('a very old snapshot with wrong values in it still signs its member in, and its secret leaves the text', async () => {
  const app = await open();
  const values = { userVanity: 'camille-durand', appToken: 'app-token-camille-durand' };
  const wrong = { localFeatures: 'all', devConfigEnvName: 'qa', contactSyncTimestamps: null };
  await app.store({ 'QVL/ReducerVersion': '20', [SNAPSHOT]: JSON.stringify({ persistant: { ...values, ...wrong } }) });
  await app.start();
  await app.standsOn(HOME);

  // The older token is swapped for a session on the way.
  await eventually(async () => expect((await app.stored())[TOKEN]).toMatch(/^session-/));
  expect(await snapshotOf(app)).toMatchObject({ _version: 43, userVanity: 'camille-durand' });
  await eventually(async () => expect(await everythingOn(app)).not.toMatch(/app-token|ReducerVersion/));
});

test('a snapshot that is no JSON gives a first launch', async () => {
  const app = await open();
  await app.store({ [SNAPSHOT]: '{"_version":43,"userVan', [TOKEN]: 'left-over' });
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  expect(await snapshotOf(app)).toMatchObject({ _version: 43 });
  expect((await app.stored())[TOKEN]).toBeUndefined();
});
