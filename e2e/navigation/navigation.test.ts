/*
 * Dispatches navigation actions and checks after each which screen stands in front. `started`
 * gives every test a visitor on the landing screen, and those that need the tabs enter them with
 * `MAIN_STACK_FLOW`, without signing in. Besides the stack itself, the tests cover pop-ups, the
 * system's back, the loading of a screen's code and the event sent for a screen view.
 */
import { NavigationActions, redirectTo, StackActions } from '@/navigation/actions';
import type { RouteName } from '@/navigation/RouteName';
import { eventually } from '../harness/eventually';
import type { AppOptions } from '../harness/openApp';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();
const go = (routeName: RouteName) => NavigationActions.navigate({ routeName });
const pushAd = StackActions.push({ routeName: 'CLASSIFIED_DETAIL', params: { classified: { slug: 'velo' } } });

async function started(options?: AppOptions) {
  const app = await open(options);
  await app.start();
  await app.standsOn('AUTHENTICATION_LANDING');
  return app;
}

test.each(['android', 'ios'] as const)('navigate, push, replace, back and reset on %s', async (system) => {
  const app = await started({ system });
  // The order matters, as each step starts from the stack that the last one left. `HELP` takes the
  // ad's place, so the three backs uncover `TRIP_LIST_UPCOMING`, `HELP` and `NOTIFICATION_CENTER`,
  // and the ad doesn't come up again.
  const steps: [object, RouteName][] = [
    [go('NOTIFICATION_CENTER'), 'NOTIFICATION_CENTER'],
    [pushAd, 'CLASSIFIED_DETAIL'],
    [StackActions.replace({ routeName: 'HELP' }), 'HELP'],
    [go('TRIP_LIST_UPCOMING'), 'TRIP_LIST_UPCOMING'],
    [go('OPTIONS_MODAL'), 'OPTIONS_MODAL'],
    [NavigationActions.back(), 'TRIP_LIST_UPCOMING'],
    [NavigationActions.back(), 'HELP'],
    [NavigationActions.back(), 'NOTIFICATION_CENTER'],
    [go('FIND_MEMBER_SCREEN'), 'FIND_MEMBER_SCREEN'],
    [redirectTo('LOGIN'), 'LOGIN'],
    [go('MAIN_STACK_FLOW'), 'HOME_CLASSIFIEDS_LIST'],
  ];
  for (const [action, routeName] of steps) {
    await app.dispatch(action);
    await app.standsOn(routeName);
  }
  await app.screenshot(`navigation-tabs-${system}`);
});

test('a pop-up lies over a screen that stays drawn', async () => {
  const app = await started();
  for (const routeName of ['HELP', 'OPTIONS_MODAL'] as const) await app.dispatch(go(routeName));
  await app.standsOn('OPTIONS_MODAL');
  // Gives the transition time to end, since a screen that is dropped only afterwards would still
  // be seen at first.
  await app.page.waitForTimeout(500);
  await app.sees('Autres questions fréquentes');
});

test('the system’s back closes screens, then leads to the first tab', async () => {
  const app = await started();
  await app.dispatch(go('MAIN_STACK_FLOW'));
  await app.page.getByRole('tab', { name: 'Profil' }).click();
  for (const routeName of ['HELP', 'ABOUT_SCREEN', 'LEGAL_NOTICE'] as const) await app.dispatch(go(routeName));
  await app.standsOn('LEGAL_NOTICE');
  await app.screenshot('navigation-stacked');

  await app.page.getByRole('button', { name: 'Retour' }).click();
  await app.standsOn('ABOUT_SCREEN');
  // Three ways back are tried in turn: the screen's button, the browser's history and the Escape
  // key.
  await app.page.evaluate(() => history.back());
  await app.standsOn('HELP');
  await app.page.keyboard.press('Escape');
  await app.standsOn('SETTINGS');
  // With the stacked screens closed, one more back leaves the Profil tab for the first tab.
  await app.page.keyboard.press('Escape');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
});

test('a screen’s code is fetched when it is first opened, and again after a failure', async () => {
  const app = await started();
  // Set before the navigation that fetches the code, and for one request, so that the retry gets
  // through.
  await app.page.route('**/MainTabs*', (request) => request.abort(), { times: 1 });
  await app.dispatch(go('MAIN_STACK_FLOW'));
  await app.sees('Cet écran n’a pas pu s’ouvrir');
  await app.screenshot('navigation-load-failed');

  await app.page.getByRole('button', { name: 'Réessayer' }).click();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  // A debug build logs the failure.
  if (app.errors[0]?.startsWith('A screen could not be loaded')) app.errors.shift();
});

test('a screen view reaches the event sink', async () => {
  const app = await started();
  await app.dispatch(go('LOGIN'));
  // The event may have other fields beside these two, but its `properties` must hold the page and
  // nothing else.
  const view = { name: 'page viewed - general', properties: { page: 'login' } };
  await eventually(async () => expect(await sandbox.events()).toContainEqual(expect.objectContaining(view)));
});
