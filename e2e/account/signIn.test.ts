/*
 * Follows sign-ins with address and password from the landing to the tabs, and checks what they
 * leave behind in the state, in storage, on the socket, in request headers and in recorded events.
 * Storage is read whole and searched as text, so a trace counts wherever it lies. What may lag
 * behind the screen is checked repeatedly until it holds.
 */
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const TOKEN = 'secure/snapshot.sessionToken';
const everythingOn = async (app: App) => JSON.stringify(await app.stored());

test('from the landing to the tabs, through a restart, and out again without a trace', async () => {
  const app = await open();
  const form = signInScreen(app);
  await form.open();
  await form.email.fill('camille@example.com');
  await form.email.press('Enter');
  // The locator matches the password field only while it has the focus, so this waits for Enter in
  // the e-mail field to have moved it there.
  await form.password.and(app.page.locator(':focus')).fill('bac-a-sable');
  await form.password.press('Enter');
  await app.standsOn(HOME);
  await app.page.getByRole('tab', { name: 'Explorer', selected: true }).waitFor();

  const { sessionToken } = await app.state('currentUser');
  // The socket, the latest request for flags and the writes to storage may each come later than
  // the home screen, so they are tried again together.
  await eventually(async () => {
    expect(await sandbox.socket.connections()).toMatchObject([{ state: 'open', token: sessionToken }]);
    expect((await sandbox.requests('feature_flags')).at(-1)?.headers['x-session-token']).toBe(sessionToken);
    expect((await app.stored())[TOKEN]).toBe(sessionToken);
    expect(await everythingOn(app)).toContain('authenticationMethod');
  });
  // This means something only after the block above has shown that the sign-in is written to
  // storage.
  expect(await everythingOn(app)).not.toContain('bac-a-sable');

  // Nobody signs in after this start, so home can be reached only with what storage has kept.
  await app.start();
  await app.standsOn(HOME);
  await app.dispatch({ type: 'currentUser/logoutRequest' });
  await form.email.waitFor();
  expect(await form.email.inputValue()).toBe('');
  await form.button('Retour').click();
  await app.standsOn('AUTHENTICATION_LANDING');
  await eventually(async () =>
    expect(await everythingOn(app)).not.toMatch(/camille|snapshot\.sessionToken|authenticationMethod/i),
  );

  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
});

test('the application takes on the member’s language', async () => {
  const app = await open({ locale: 'fr-FR' });
  const form = signInScreen(app);
  await form.open();
  await form.submit('english');
  await app.page.getByRole('tab', { name: 'Explore', exact: true }).waitFor();
});

test('an unfinished onboarding starts over; signed in anew, the pending member has the tabs but can’t publish', async () => {
  const app = await open();
  const form = signInScreen(app);
  await app.signIn('pending', { isOnboarded: false });
  await app.standsOn('ONBOARDING_IMPORT_CONTACTS_SCREEN');

  await app.dispatch({ type: 'currentUser/logoutRequest' });
  await form.submit('pending');
  await app.standsOn(HOME);
  // The tab is offered to a pending member, but leads to the profile instead of a form to publish
  // with.
  await app.page.getByRole('tab', { name: 'Publier' }).click();
  await app.standsOn('USER_PROFILE');
});

test('each step is recorded, with all that an event tells of the device', async () => {
  const app = await open();
  const form = signInScreen(app);
  await form.open();
  await form.submit('member');
  await app.standsOn(HOME);
  // Any recorded screen would do: from now on, events name the member.
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'SIGNUP_CONVENTION' });

  const steps = [
    ['page viewed - general', { page: 'visitor home' }],
    ['page viewed - general', { page: 'login' }],
    ['login attempted', { provider: 'qvl' }],
    ['login succeeded', { provider: 'qvl' }],
  ] as const;
  // Matches any text that isn't blank of characters, for values that differ between devices and
  // runs.
  const text = expect.stringMatching(/./);
  // All of this must come with each step. The flavour depends on how the tests are run:
  // 'development' when APP_URL is set, 'internal' otherwise.
  const device = {
    apiURL: `${sandbox.origin}/events`,
    appFlavor: process.env.APP_URL ? 'development' : 'internal',
    clientVersion: text,
    deviceType: 'smartphone',
    deviceId: text,
    platform: 'app',
    os: 'android',
    osVersion: text,
    abTests: expect.any(Object),
    sessionStart: expect.any(Number),
    timestamp: expect.any(Number),
    category: text,
  };
  await eventually(async () => {
    const events = await sandbox.events();
    // A step may stand anywhere in the list and carry further fields, but its properties must be
    // exactly those given.
    for (const [name, properties] of steps) {
      expect(events).toContainEqual(expect.objectContaining({ ...device, name, properties }));
    }
    // The member is known to the events by an analytics id, while name, address and password must
    // stay out of them.
    expect(events).toContainEqual(expect.objectContaining({ userId: memberOf('member').analyticsId }));
    expect(JSON.stringify(events)).not.toMatch(/camille|bac-a-sable/);
  });
});

test('a build without analytics records none of it', async () => {
  const app = await open({ settings: { ANALYTICS_ENABLED: 'false' } });
  const form = signInScreen(app);
  await form.open();
  await form.submit('member');
  await app.standsOn(HOME);
  // An open socket shows that the sign-in has run its course, so the empty list below isn't just
  // read too early.
  await eventually(async () => expect(await sandbox.socket.connections()).toHaveLength(1));
  expect(await sandbox.events()).toEqual([]);
});
