/*
 * Drives the web pages shown inside the application: who receives the session, which addresses
 * open a screen instead, and how a page closes, fails or talks to the phone. Most tests call
 * `openExample`, which signs in and opens an example from the gallery, and then act inside the
 * page through `web`. The sandbox's log of requests serves as proof that an address was, or
 * wasn't, loaded. Faults are set before the page that they concern is opened.
 */
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();

const PROFILE = `/fr/m/${memberOf('host').vanity}`;

const push = (app: App, routeName: string, params: object) =>
  app.dispatch({ type: 'Navigation/PUSH', routeName, params });
/**
 * Screens underneath stay drawn with their own buttons, so the last visible one belongs to the
 * screen in front.
 */
const goBack = (app: App) => app.page.getByRole('button', { name: 'Retour' }).filter({ visible: true }).last().click();
/**
 * Counts the views in the document, hidden ones included, so 0 means that the page is gone and not
 * just covered.
 */
const hasWebViews = (app: App, count: number) =>
  eventually(async () => expect(await app.page.getByTestId('web-view').count()).toBe(count));

/** A member on the gallery's page of web views, with screens below it, and the example that they have opened. */
async function openExample(example: string, firstAction?: object) {
  const app = await open();
  const token = await app.signIn();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  // Sent before the gallery opens, so that a flag is already set when the web view is made.
  if (firstAction) await app.dispatch(firstAction);
  await push(app, 'GALLERY', { page: 'webview' });
  await (await app.sees(example)).click();
  return { app, token, web: webPageOf(app) };
}

async function picture(app: App, name: string) {
  await app.settles();
  await app.screenshot(`webview-${name}`);
}

test('the first request brings the session, and a link to a known page opens its screen over the page', async () => {
  const { app, token, web } = await openExample('A page with links');
  await web.sees('Session de Camille');
  await picture(app, 'page');
  // Relies on one request of each kind: the redirect comes first in the joined list and the page
  // it leads to second.
  const [first, page] = [...(await sandbox.requests('/webview-redirect')), ...(await sandbox.requests('/demo/links'))];
  expect(first.headers).toMatchObject({
    'x-session-token': token,
    'app-version': expect.stringMatching(/^\d/),
    'x-qvl-unique-device-id': expect.any(String),
  });
  // The token goes to the redirect and isn't repeated to the page itself.
  expect(page.headers).not.toHaveProperty('x-session-token');

  await web.press('Un profil');
  await app.standsOn('USER_PROFILE');
  await app.page.keyboard.press('Escape');
  await web.sees('/demo/links');
  // The profile opened as a screen, so its page was not requested, and the single load of the
  // links page shows that it stayed in place underneath.
  expect([await sandbox.requests(PROFILE), (await sandbox.requests('/demo/links')).length]).toEqual([[], 1]);

  await web.press('Un profil d’un autre site');
  await web.sees(PROFILE);
  await web.sees('Sans session');
  // On another site the router keeps the move to itself and answers `true`, though the application
  // has a screen for that path.
  expect(await web.run('next.router.push("/fr/m/lucas")')).toBe(true);
});

test('two requests of the router at once get their own answers', async () => {
  const { app, web } = await openExample('A page with links');
  // `true` means that the page makes the move and `false` that a screen opened instead. Answers
  // given to the wrong request would come out as `[false, true]`.
  const answers = await web.run(`Promise.all([next.router.push('/ui/help'), next.router.replace('${PROFILE}')])`);
  expect([answers, await web.run('location.pathname')]).toEqual([[true, false], '/ui/help']);
  await app.standsOn('USER_PROFILE');
});

test('the older bridge tells of a move once it is made', async () => {
  const featureId = NewFeaturesEnum.WEBVIEW_PROXY_NEXT_JS_NAVIGATION;
  // Passed as the first action, since the bridge has to be chosen before the page loads.
  const switchOff = { type: 'featureFlags/setLocalFeatureFlag', payload: { featureId, value: false } };
  const { app, web } = await openExample('A page with links', switchOff);
  await web.press('Un profil, par le routeur');
  await app.standsOn('USER_PROFILE');
  // With this bridge the page has moved to the profile itself by the time the screen opens,
  // whereas the previous test finds it where it was.
  expect(await web.run('location.pathname')).toBe(PROFILE);
});

test.each([
  ['a posted form', ['Payer'], 'Paiement reçu'],
  ['a detour by the bank', ['Passer par ma banque', 'Valider'], 'Paiement reçu'],
  ['a load that is refused', ['Abandonner'], 'Commande abandonnée'],
])('a flow ends at a known address and goes back once: %s', async (_, buttons, outcome) => {
  const { app, web } = await openExample('A flow with ends');
  for (const button of buttons) await web.press(button);
  await app.sees(outcome);
  await hasWebViews(app, 0);
  // Leaves time for a second back to show: it would have closed the gallery as well.
  await app.settles();
  expect([await app.page.evaluate('qvl.route().name'), await sandbox.requests(PROFILE)]).toEqual(['GALLERY', []]);
});

test('a page that fails can be tried again, and the menu opens it in the browser', async () => {
  await sandbox.fault({ path: '/ui/legal-notices', abort: true, times: 1 });
  const app = await open();
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  const address = `${sandbox.origin}/ui/legal-notices`;
  await push(app, 'CUSTOM_WEBVIEW', { webviewUrl: `${address}?webview=true&tab=2`, title: 'Mentions légales' });
  await app.sees('Le chargement a échoué');
  await picture(app, 'failed');

  // The message changes while the failed page is still in front. The connection must be restored
  // before the retry.
  await app.page.context().setOffline(true);
  await app.sees('Vous êtes hors connexion');
  await picture(app, 'offline');
  await app.page.context().setOffline(false);
  await (await app.sees('Réessayer')).click();
  await webPageOf(app).sees('Legal notices');

  await app.page.getByRole('button', { name: 'Plus d’options' }).click();
  const entry = await app.sees('Ouvrir dans votre navigateur internet');
  await picture(app, 'menu');
  const [tab] = await Promise.all([app.page.context().waitForEvent('page'), entry.click()]);
  // The browser gets the address without `webview=true` but with the rest of its query:
  // `?webview=true&tab=2` becomes `?tab=2`.
  await tab.waitForURL(`${address}?tab=2`);
});

test('a sheet holds a page, and opens again after the member has closed it', async () => {
  const { app, web } = await openExample('A page in a sheet');
  await web.sees('Session de Camille');
  await picture(app, 'sheet');
  // A point near the top edge, outside the sheet, which closes it.
  await app.page.mouse.click(20, 5);
  await hasWebViews(app, 0);
  await (await app.sees('A page in a sheet')).click();
  await web.sees('Session de Camille');
});

test('an embedded service knows its insets from the start, and is obeyed on its own pages only', async () => {
  // Written while the page is still being parsed, so the insets must exist before its first script
  // runs.
  const body = '<body><script>document.write(Object.keys(ReactNativeWebViewInsets))</script>';
  await sandbox.fault({ path: '/babysitter/1', body, times: 1 });
  const { app, web } = await openExample('An embedded service (members only)');
  await web.press('Voir un babysitter');
  await web.sees('top,right,bottom,left');
  // Two messages in a row must close one view. If the second counted too, the service's page below
  // would go and the count would be 0.
  await web.run(`for (const _ of [1, 2]) ReactNativeWebView.postMessage('{"type":"onClose"}')`);
  await hasWebViews(app, 1);
  await picture(app, 'embedded');

  await app.plays({ notificationStatus: 0 });
  // The answer may arrive on either target, so both are listened to, and before the request is
  // posted.
  await web.run(`for (const target of [window, document]) target.addEventListener('message', ({ data }) => (window.heard = data));
    for (const type of ['loadNotificationPermissionStatus', 'openNotificationSettings']) ReactNativeWebView.postMessage(JSON.stringify({ type }))`);
  const status = { type: 'notificationPermissionStatusLoaded', payload: { status: 0 } };
  // Compared as text, so the order of the keys counts as well.
  await eventually(async () => expect(await web.run('window.heard')).toBe(JSON.stringify(status)));
  await eventually(async () =>
    expect(await app.page.evaluate('qvlPhone.systemScreens')).toEqual(['notification settings']),
  );

  await web.press('Un autre site');
  await web.sees('Sans session');
  // A web view must still be there after this press on the other site's page, as the next line
  // sends it back to an address of the service.
  await web.press('Fermer');
  await web.run(`location.href = '${sandbox.origin}/webviews/babysitting/again'`);
  await web.sees('/webviews/babysitting/again');

  await web.press('Signaler');
  await app.standsOn('SUPPORT_MESSAGE');
  // `[^]+` also runs over line breaks, which a dot would not, and the `$` makes the profile's
  // address the end of the message.
  expect(await app.page.evaluate('qvl.route().params.defaultMessage')).toMatch(
    new RegExp(`\nCamille \\S+\n[^]+\n${sandbox.origin}${PROFILE}$`),
  );
});

test('an embedded service that doesn’t load says so, and has a way back', async () => {
  // No `times` here, so the fault isn't limited to the first load as it is in the tests above.
  await sandbox.fault({ path: '/webviews/babysitting', abort: true });
  const { app } = await openExample('An embedded service (members only)');
  await app.sees('Babysitters Avora est temporairement indisponible');
  await picture(app, 'embedded-failed');
  await goBack(app);
  await app.sees('Web views');
});
