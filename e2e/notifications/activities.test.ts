import { NavigationActions } from '@/navigation/actions';
import type { PlayedPhone } from '@/platform/playedPhone';
import { memberUuid } from '@sandbox/members/members';
import { seededNotificationId } from '@sandbox/notifications/notifications.seed';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();

const WHITE = 'rgb(255, 255, 255)';
const LIST = 'notification-service/notifications';

const phoneOf = (app: App) => app.page.evaluate<PlayedPhone>('JSON.parse(JSON.stringify(qvlPhone))');
const push = (app: App, record: object | string, how = 'received') =>
  app.page.evaluate(`qvlPhone.push(${JSON.stringify(record)}, '${how}')`);
const pressMessages = (app: App) => app.page.getByTestId('tab-bar').getByRole('tab', { name: 'Messages' }).click();
const topTab = (app: App, name: string) => app.page.getByRole('tab', { name, exact: true }).first();
const rowOf = (app: App, id: string) => app.page.getByTestId(`notification-${id}`);
const posts = async (path: string) => (await sandbox.requests(path)).filter(({ method }) => method === 'POST').length;
const holds = (app: App, text: string) =>
  eventually(async () => expect((await app.stored())['QVL/AppState']).toContain(text));
const notify = (account: string, body: string, link?: string) =>
  sandbox.control<{ id: string }>('notifications', { account, body, link });

async function logOut(app: App) {
  await app.dispatch({ type: 'currentUser/logoutRequest' });
  await eventually(async () => expect((await app.state('currentUser')).isLoggedIn).toBeFalsy());
}

test('a member catches up on her notifications, which are still there when the service is gone', async () => {
  const app = await open({ system: 'ios' });
  const { page } = app;
  const row = (place: number) => rowOf(app, seededNotificationId(place));
  const colourOf = (place: number) => row(place).evaluate((element) => getComputedStyle(element).backgroundColor);
  const barTop = async () => (await topTab(app, 'Notifications').boundingBox())!.y;
  async function pull() {
    await page.mouse.move(12, 330);
    await page.mouse.down();
    await page.mouse.move(12, 520, { steps: 5 });
    await page.mouse.up();
  }

  await app.signIn('member');
  await eventually(async () => expect((await app.state('Notification')).statusType).toBe('RESOLVED'));
  const { nbUnreadMessages, nbPendingSponsorships } = await app.state('Notification');
  await eventually(async () => expect((await phoneOf(app)).iconBadge).toBeGreaterThan(nbPendingSponsorships));
  await pressMessages(app);
  await app.standsOn('CONVERSATION_LIST_SCREEN');
  await app.sees(`Messages (${nbUnreadMessages})`);
  await eventually(async () => expect((await phoneOf(app)).iconBadge).toBe(nbUnreadMessages + nbPendingSponsorships));
  await page.getByTestId('top-tab-dot').waitFor();

  const top = await barTop();
  await page
    .getByTestId(/^conversation-/)
    .first()
    .hover();
  await page.mouse.wheel(0, 400);
  await eventually(async () => expect(await barTop()).toBe(top - 48));
  await app.dispatch(NavigationActions.navigate({ routeName: 'NOTIFICATION_CENTER' }));
  expect(await colourOf(1)).not.toBe(WHITE);
  await eventually(async () => expect([await barTop(), (await row(0).boundingBox())!.y]).toEqual([top, top + 48]));
  await eventually(async () => expect([await colourOf(0), await colourOf(1)]).toEqual([WHITE, WHITE]));
  expect(await page.getByTestId('top-tab-dot').count()).toBe(0);

  await row(3).hover();
  await page.mouse.wheel(0, 400);
  await eventually(async () => expect(await barTop()).toBe(top - 48));
  await page.mouse.wheel(0, -800);
  await eventually(async () => expect(await barTop()).toBe(top));

  await notify('member', 'Bienvenue à Léa');
  await app.settles();
  await pull();
  await app.sees('Bienvenue à Léa');
  await row(0).click();
  await app.standsOn('CLASSIFIED_DETAIL');
  await holds(app, 'Bienvenue à Léa');

  await sandbox.fault({ path: LIST, method: 'GET', status: 503, body: { detail: 'En maintenance.' } });
  await app.start();
  await pressMessages(app);
  await topTab(app, 'Notifications').click();
  await app.sees('Bienvenue à Léa');
  await app.settles();
  await pull();
  await app.sees('En maintenance.');

  await logOut(app);
  await eventually(async () => expect((await phoneOf(app)).iconBadge).toBe(0));
  await eventually(async () => expect((await app.stored())['QVL/AppState'] ?? '').not.toContain('Bienvenue à Léa'));
});

test('a member who refuses the prompt is registered once, and pushes lead him where they point', async () => {
  const app = await open();
  await app.plays({ notificationStatus: -1, notificationAnswer: 0 });
  await app.signIn('empty');
  await holds(app, '"pushNotificationsTokenPushed":true');
  const phone = await phoneOf(app);
  expect(phone.systemScreens).toEqual(['notifications prompt']);
  expect(phone.iconBadge).toBeUndefined();
  expect(phone.channelGroups?.babysitting.channels.map(({ name }) => name)).toEqual(['Mes demandes', 'Autres']);

  await app.start();
  await app.page.waitForFunction('globalThis.qvl?.store.getState().NotificationsCenter.listStatus === "RESOLVED"');
  expect(await posts('device_tokens')).toBe(1);
  await app.page.evaluate('qvlPhone.refreshPushToken("renewed")');
  await eventually(async () => expect(await posts('device_tokens')).toBe(2));

  await push(app, '{"id":');
  await push(app, await notify('empty', 'Marc vous parraine.'));
  await pressMessages(app);
  await app.standsOn('NOTIFICATION_CENTER');
  await app.sees('Marc vous parraine.');

  await push(app, await notify('empty', 'Un piano', `${sandbox.origin}/fr/annonce/piano-droit-d-etude`), 'opened');
  await app.standsOn('CLASSIFIED_DETAIL');
  await app.dispatch(NavigationActions.back());
  await app.standsOn('NOTIFICATION_CENTER');
  await app.sees('Un piano');

  // The system shows this one, and tells us nothing.
  await notify('empty', 'Inès vous rejoint.');
  await app.leavesFor(60_000);
  await app.sees('Inès vous rejoint.');
});

test('a push that launches the application opens after the sign-in; a foreign link opens beside the home', async () => {
  const launch = (link: string) => ({ id: 'launch', userId: memberUuid('member'), body: 'Bonjour', link });
  const app = await open();
  await app.plays({ launchNotification: launch(`${sandbox.origin}/fr/m/marc-dubois`) });
  const form = signInScreen(app);
  await form.open();
  await form.submit('member');
  await app.standsOn('USER_PROFILE');
  await app.dispatch(NavigationActions.back());
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await holds(app, '"pushNotificationsTokenPushed":true');

  await app.plays({ launchNotification: launch(`${sandbox.origin}/fr/annonce/velo?forceWebsite=1`) });
  await app.start();
  await app.standsOn('CUSTOM_WEBVIEW');
  await app.dispatch(NavigationActions.back());
  await app.standsOn('HOME_CLASSIFIEDS_LIST');

  await app.plays({ launchNotification: launch('https://example.com/article') });
  await app.start();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await eventually(async () =>
    expect((await phoneOf(app)).opened).toMatchObject([{ url: 'https://example.com/article' }]),
  );
});
