import { NavigationActions, redirectTo, StackActions, type NavigationAction } from '../actions';
import { NAVIGATOR_NAME, NavigationService } from '../NavigationService';
import { RouteName } from '../RouteName';
import type { Params } from '../RouteParams';
import { appTree } from '../tree/appTree';
import { activeRouteOf, initialStateOf, type NavigatorState } from './navigatorState';
import { reduceNavigation } from './reduceNavigation';

const go = (routeName: RouteName, params?: Params, key?: string) =>
  NavigationActions.navigate({ routeName, params, key });
const push = (routeName: RouteName, params?: Params) => StackActions.push({ routeName, params });
const replace = (routeName: RouteName) => StackActions.replace({ routeName });
const reset = (names: RouteName[], key?: string) =>
  StackActions.reset({ index: names.length - 1, actions: names.map((name) => go(name)), key });
const back = NavigationActions.back();
const returnTo = (key: string) =>
  NavigationActions.navigate({ routeName: 'CONVERSATION_SCREEN', key, keepsOthers: true });

const keysOf = ({ routes }: NavigatorState): string[] =>
  routes.flatMap(({ key, state }) => [key, ...(state ? keysOf(state) : [])]);

/** No open screen may change its place among the others: Android would no longer feel any touch. */
function reduceInOrder(state: NavigatorState, action: NavigationAction) {
  const next = reduceNavigation(appTree, state, action);
  const [keys, nextKeys] = [keysOf(state), keysOf(next)];
  expect(nextKeys.filter((key) => keys.includes(key))).toEqual(keys.filter((key) => nextKeys.includes(key)));
  return next;
}

const after = (actions: NavigationAction[], from = initialStateOf(appTree)) => actions.reduce(reduceInOrder, from);

/** What is open: the screens of each stack on the way, and the shown tab. */
function describeState({ type, routes, index }: NavigatorState): string {
  const shown = routes[index];
  const below = type === 'stack' ? routes.slice(0, index).map(({ name }) => name) : [];
  return [...below, shown.state ? `${shown.name}(${describeState(shown.state)})` : shown.name].join(' > ');
}
const main = (screens: string) => `ModalFlow(MAIN_STACK_FLOW(${screens}))`;
const over = (...screens: string[]) => main(['MAIN_MENU_NAVIGATOR', ...screens].join(' > '));
const HOME = main('MAIN_MENU_NAVIGATOR(CLASSIFIEDS(CLASSIFIEDS(HOME_CLASSIFIEDS_LIST)))');
const NOTIFICATIONS = main('MAIN_MENU_NAVIGATOR(ACTIVITIES_SCREEN(ACTIVITIES_SCREEN(NOTIFICATION_CENTER)))');
const [ad, help, popUp] = [go('CLASSIFIED_DETAIL'), go('HELP'), go('OPTIONS_MODAL')];

test.each<[string, NavigationAction[], string]>([
  ['the launch has nothing to go back to', [back], 'SPLASHSCREEN'],
  ['the main stack opens on its first tab', [go('MAIN_STACK_FLOW')], HOME],
  [
    'a shared route opens in the first flow that knows it',
    [go('CUSTOM_WEBVIEW')],
    'AuthenticationFlow(AUTHENTICATION_LANDING > CUSTOM_WEBVIEW)',
  ],
  [
    'a shared route opens in the flow that shows',
    [ad, go('CUSTOM_WEBVIEW')],
    over('CLASSIFIED_DETAIL', 'CUSTOM_WEBVIEW'),
  ],
  ['navigate reaches into navigators that were never opened', [go('NOTIFICATION_CENTER')], NOTIFICATIONS],
  [
    'navigate opens the screen that hosts a route',
    [ad, go('TRIP_LIST_SENT')],
    over('CLASSIFIED_DETAIL', 'TRIP_LIST(TRIP_LIST_SENT)'),
  ],
  ['navigate returns to an open screen', [ad, help, ad], over('CLASSIFIED_DETAIL')],
  [
    'a tab keeps its top tab',
    [go('NOTIFICATION_CENTER'), go('CLASSIFIEDS'), ad, go('ACTIVITIES_SCREEN')],
    NOTIFICATIONS,
  ],
  [
    'an open tab wins over the same route in the main stack',
    [ad, go('SETTINGS')],
    main('MAIN_MENU_NAVIGATOR(SETTINGS(SETTINGS))'),
  ],
  ['a flow that was left starts afresh', [go('NOTIFICATION_CENTER'), go('LOGIN'), go('MAIN_STACK_FLOW')], HOME],
  [
    'back never crosses the switch',
    [ad, go('AUTHENTICATION_LANDING'), back],
    'AuthenticationFlow(AUTHENTICATION_LANDING)',
  ],
  ['back closes a screen with top tabs whole', [ad, go('TRIP_LIST_SENT'), back], over('CLASSIFIED_DETAIL')],
  ['back closes a pop-up alone', [ad, popUp, StackActions.pop()], over('CLASSIFIED_DETAIL')],
  ['push doubles a screen', [ad, push('CLASSIFIED_DETAIL')], over('CLASSIFIED_DETAIL', 'CLASSIFIED_DETAIL')],
  [
    'push from a pop-up closes it, and still adds',
    [ad, popUp, push('CLASSIFIED_DETAIL')],
    over('CLASSIFIED_DETAIL', 'CLASSIFIED_DETAIL'),
  ],
  ['push opens a flow that is not there', [push('LOGIN')], 'AuthenticationFlow(AUTHENTICATION_LANDING > LOGIN)'],
  [
    'push stacks the steps inside their flow',
    [go('BOOKING_CREATION_FLOW'), push('BOOKING_CREATION_FLOW')],
    over('BOOKING_CREATION_FLOW(BOOKING_CREATION_FLOW > BOOKING_CREATION_FLOW)'),
  ],
  [
    'replace takes the place of the current screen',
    [ad, go('AD_CREATION_FLOW'), replace('HELP')],
    over('CLASSIFIED_DETAIL', 'HELP'),
  ],
  ['replace never removes the tabs', [go('CLASSIFIEDS'), replace('HELP')], over('HELP')],
  [
    'reset from inside a nested flow',
    [help, go('AD_CREATION_FLOW'), reset(['MAIN_MENU_NAVIGATOR', 'PRO_PROFILE'])],
    over('PRO_PROFILE'),
  ],
  ['reset into the other flow', [ad, redirectTo('LOGIN'), back], 'AuthenticationFlow(LOGIN)'],
  ['reset onto the main stack', [go('LOGIN'), redirectTo('MAIN_STACK_FLOW')], HOME],
  [
    'reset of the modal flow by its key',
    [go('NOTIFICATION_CENTER'), ad, popUp, reset(['MAIN_STACK_FLOW'], 'ModalFlow')],
    HOME,
  ],
  [
    'reset of a key that is not open does nothing',
    [go('LOGIN'), reset(['MAIN_STACK_FLOW'], 'ModalFlow')],
    'AuthenticationFlow(AUTHENTICATION_LANDING > LOGIN)',
  ],
  [
    'a key that a reset gave can be reset in turn',
    [
      ad,
      StackActions.reset({ index: 0, key: 'ModalFlow', actions: [go('MAIN_STACK_FLOW', undefined, 'MainStackFlow')] }),
      ad,
      popUp,
      reset(['MAIN_MENU_NAVIGATOR', 'HELP'], 'MainStackFlow'),
    ],
    over('HELP'),
  ],
  [
    'a key counts only together with its route',
    [
      go('PRO_PROFILE', {}, 'k'),
      go('PRO_PROFILE_PUBLIC', {}, 'k'),
      go('PRO_PROFILE_PUBLIC', {}, 'other'),
      help,
      go('PRO_PROFILE_PUBLIC', {}, 'k'),
    ],
    over('PRO_PROFILE', 'PRO_PROFILE_PUBLIC'),
  ],
  [
    'a screen that keeps others opens over that of another subject',
    [go('CONVERSATION_SCREEN', {}, 'a'), ad, go('CONVERSATION_SCREEN', {}, 'b'), help, returnTo('a')],
    over('CLASSIFIED_DETAIL', 'CONVERSATION_SCREEN', 'HELP', 'CONVERSATION_SCREEN'),
  ],
  [
    'also over a letter that is being written, but closes what belongs to itself',
    [
      go('CONVERSATION_SCREEN', {}, 'a'),
      go('CONVERSATION_DETAILS_SCREEN', {}, 'a'),
      returnTo('a'),
      go('CONVERSATION_DETAILS_SCREEN', {}, 'a'),
      go('SCOUTING_SCREEN', {}, 'ad'),
      returnTo('a'),
    ],
    over('SCOUTING_SCREEN', 'CONVERSATION_SCREEN'),
  ],
  [
    'and over a flow, such as a request for a stay that it led to',
    [go('CONVERSATION_SCREEN', {}, 'a'), go('BOOKING_CREATION_FLOW'), returnTo('a')],
    over('BOOKING_CREATION_FLOW', 'CONVERSATION_SCREEN'),
  ],
])('%s', (_, actions, expected) => {
  expect(describeState(after(actions))).toBe(expected);
});

test('an open screen stays the same screen, with the new parameters over its own', () => {
  const first = after([go('CLASSIFIED_DETAIL', { slug: 'a', origin: 'home' })]);
  const again = after([help, go('CLASSIFIED_DETAIL', { slug: 'b' })], first);
  expect(activeRouteOf(again)).toEqual({ ...activeRouteOf(first), params: { slug: 'b', origin: 'home' } });
});

test('a host hands its parameters to the screens in it', () => {
  expect(activeRouteOf(after([go('AD_CREATION_FLOW', { step: 0 })])).params).toEqual({ step: 0 });
  const state = after([
    go('MY_PRO_PROFILE_CLASSIFIEDS_LIST', { id: 'p' }),
    go('MY_PRO_PROFILE_CLASSIFIEDS_LIST_WAITING'),
  ]);
  expect(activeRouteOf(state).params).toEqual({ id: 'p' });
});

test('every route name can be reached from the launch', () => {
  const unreached = Object.values(RouteName).filter(
    (name) =>
      !describeState(after([go(name)]))
        .split(/[ >()]+/)
        .includes(name),
  );
  expect(unreached).toEqual([]);
});

test.each([
  [NAVIGATOR_NAME.AUTHENTICATION, 'CUSTOM_WEBVIEW', true],
  [NAVIGATOR_NAME.AUTHENTICATION, 'CLASSIFIED_DETAIL', false],
  ['OTHER', 'LOGIN', false],
])('the navigator %s has %s: %s', (navigator, routeName, expected) => {
  expect(NavigationService.isScreenInNavigator(navigator, routeName)).toBe(expected);
});
