/*
 * Sends links into the application by three ways, at launch, by a system event while it runs and
 * from a push, and checks which screen or browser each one reaches. Visitors are refused and sent
 * to sign in, while a stored session goes straight to the target. `redirectChain` leads some links
 * over several hosts of the sandbox, whose log of requests then tells what each host was sent.
 */
import { hostOf } from '@sandbox/kit/hostOf';
import { redirectChain } from '@sandbox/kit/redirectChain';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { webPageOf } from '../harness/webPageOf';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const AD = 'CLASSIFIED_DETAIL';
const LANDING = 'AUTHENTICATION_LANDING';
const REFUSAL = 'Vous devez être authentifié pour accéder à cette page';

const at = (name: string) => `http://${hostOf(sandbox.origin, name)}`;
/**
 * The origin is read when a test calls this, not when the module loads. The `lettre` in the query
 * is what the first test looks for among the events.
 */
const adLink = () => `${sandbox.origin}/fr/annonce/velo?utm_source=lettre`;

/**
 * `JSON.stringify` makes the link a quoted literal, so a quote inside it can't end the script's
 * string early.
 */
const fromSystem = (app: App, link: string) =>
  app.page.evaluate(`void dispatchEvent(new CustomEvent('url', { detail: ${JSON.stringify(link)} }))`);
const fromPush = (app: App, initialUrl: string) =>
  app.dispatch({ type: 'Deeplink/tryHandleDeepLink', payload: { initialUrl } });
/**
 * The optional chaining lets the wait begin before the application has set its global.
 */
const isReady = (app: App) => app.page.waitForFunction('globalThis.qvl?.store.getState().session.isReady');

test.each(['at launch', 'while running'])('a visitor’s link to an ad, %s, opens after the sign-in', async (when) => {
  const app = await open();
  await app.start(when === 'at launch' ? { link: adLink() } : {});
  // Without the wait, the event could arrive during the start and the case would be no different
  // from a launch link.
  if (when !== 'at launch') await isReady(app).then(() => fromSystem(app, adLink()));
  await app.sees(REFUSAL);
  await app.standsOn(LANDING);

  const form = signInScreen(app);
  await form.button('Se connecter').click();
  await form.submit('member');
  await app.standsOn(AD);
  await eventually(async () => expect(JSON.stringify(await sandbox.events())).toMatch(/external link clicked.*lettre/));
  await app.page.keyboard.press('Escape');
  await app.standsOn(HOME);
});

test('a link that is refused at once doesn’t hold up the start', async () => {
  const app = await open();
  await app.start({ link: 'javascript://alert(1)' });
  await app.standsOn(LANDING);

  // A member who hasn't finished the onboarding gets that screen and not the ad, yet the session
  // must still become ready.
  await app.storeSession('member', { isOnboarded: false });
  await app.start({ link: adLink() });
  await app.standsOn('ONBOARDING_IMPORT_CONTACTS_SCREEN');
  await isReady(app);
});

test('a chain over several hosts ends on the right screen: at launch, while running and from a push', async () => {
  const app = await open();
  await app.storeSession('member');
  await app.start({ link: redirectChain([at('short'), at('outside')], adLink()) });
  await app.standsOn(AD);

  // The target is encoded inside the login address. As the member already has a session, the
  // conversation opens with no form between.
  const messages = `${at('accounts')}/login?redirectAfterLogin=${encodeURIComponent(`${sandbox.origin}/ui/messages/7`)}`;
  await fromSystem(app, redirectChain([sandbox.origin, at('outside')], messages));
  await app.standsOn('CONVERSATION_SCREEN');

  await fromPush(app, redirectChain([at('link'), at('short')], `${sandbox.origin}/fr/m/lucas`));
  await app.standsOn('USER_PROFILE');

  const abroad = (await sandbox.requests()).filter(({ headers }) => headers.host.includes('.localhost'));
  // Two for each link: `short` and `outside`, then `outside` and `accounts`, then `link` and
  // `short`. The check after it wants none of the six to carry the member's session.
  expect(abroad).toHaveLength(6);
  expect(abroad.filter(({ headers }) => headers.authorization || headers['x-session-token'])).toEqual([]);
});

test('a member’s launch link to a web page opens it over the home screen', async () => {
  const app = await open();
  await app.storeSession('member');
  await app.start({ link: `${sandbox.origin}/fr/annonce/velo?forceWebsite=1` });
  await app.standsOn('CUSTOM_WEBVIEW');
  await webPageOf(app).frame.getByRole('heading').waitFor();
  await app.page.keyboard.press('Escape');
  await app.standsOn(HOME);
});

test('from a push, a visitor is refused, and a foreign link goes to the browser unasked', async () => {
  const app = await open();
  await app.start();
  await isReady(app);
  await fromPush(app, adLink());
  await app.sees(REFUSAL);

  const foreign = `${at('outside')}/fr/annonce/velo`;
  await fromPush(app, foreign);
  await eventually(async () =>
    expect(await app.page.evaluate('qvlPhone.opened')).toEqual([{ by: 'system', url: foreign }]),
  );
  // Covers both pushes: neither the refused ad nor the foreign address, whose path is the same,
  // was asked of the sandbox.
  expect(await sandbox.requests('annonce')).toEqual([]);
});
