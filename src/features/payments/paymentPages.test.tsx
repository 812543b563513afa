import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigateToOptionsAction } from '@/links/destinations/webViews';
import { NavigationActions, StackActions } from '@/navigation/actions';
import {
  navigateToRLXPaymentAction,
  navigateToStripeAccountScreenWebview,
  type UnpaidRental,
} from '@/navigation/destinations/payments';
import type { RouteName } from '@/navigation/RouteName';
import { navigationRef } from '@/navigation/navigationRef';
import { renderScreen } from '@test/renderScreen';
import { shownWebView } from '@test/shownWebView';

beforeEach(() => jest.useFakeTimers());

const OWN = 'http://127.0.0.3:1';
const BANK = 'https://bank.example';

const route = () => navigationRef.getCurrentRoute();

/** As the phone does: it asks, then reports the start and the end of the load. */
async function visit(...urls: string[]) {
  const view = shownWebView();
  let isLoaded = true;
  await act(async () => {
    for (const url of urls) {
      isLoaded = view.onShouldStartLoadWithRequest({ url, isTopFrame: true });
      for (const loading of isLoaded ? [true, false] : []) view.onNavigationStateChange({ url, loading });
    }
  });
  return isLoaded;
}

/** Over two screens, so that a second back shows. */
async function open(page: Action) {
  const blank = async () => ({ default: () => null });
  const load = jest.fn(() => new Promise<never>(() => {}));
  const { dispatch } = await renderScreen('ABOUT_SCREEN', {
    rows: {
      screens: {
        ABOUT_SCREEN: blank,
        HELP: blank,
        MY_CLASSIFIEDS: blank,
        ADD_RLX_CREATION_SUCCESS_SCREEN: blank,
        RLX_CLASSIFIED_DETAIL: blank,
      },
    },
    clients: { platform: { getStripeAccount: load, getStripeAccountValidationStatus: load } },
    given: [
      DevConfigSlice.actions.setPlatform({ envName: 'staging', logout: false }),
      CurrentUserSlice.actions.updateProfile({ uuid: 'm1', role: 'MEMBER' }),
    ],
  });
  await dispatch(NavigationActions.navigate({ routeName: 'HELP' }), page);
  await screen.findByTestId('web-view');
  return { dispatch, load };
}

test('the onboarding ends once, on the service’s own page', async () => {
  const { load } = await open(navigateToStripeAccountScreenWebview(`${BANK}/start`));
  await visit(`${BANK}/ui/stripe-account/status`);
  expect(route()?.name).toBe('STRIPE_ACCOUNT_WEBVIEW');
  await visit(`${OWN}/uk/ui/booking/your-bookings`, `${OWN}/ui/stripe-account/status`);
  expect(route()?.name).toBe('HELP');
  expect(load).toHaveBeenCalledTimes(2);
});

test('the onboarding shows what it films within its page, at once', async () => {
  await open(navigateToStripeAccountScreenWebview(`${BANK}/start`));
  expect(shownWebView()).toMatchObject({ allowsInlineMediaPlayback: true, mediaPlaybackRequiresUserAction: false });
});

test.each([
  [`${OWN}/uk/post/lit?app.transaction.success=1`, true, 'OPTIONS_MODAL'],
  [`${OWN}/fr/annonce/lit?app.transaction.success=0`, false, 'HELP'],
  [`${OWN}/fr/annonce/lit?app.transaction.success=1&app.transaction.success=1`, false, 'HELP'],
  [`${BANK}/fr/annonce/lit?app.transaction.success=1`, true, 'OPTIONS_CLASSIFIED'],
  [`${OWN}/fr/annonce/lit/paiement`, true, 'OPTIONS_CLASSIFIED'],
])('options: %s loads: %s, and leaves the member on %s', async (url, isLoaded, routeName) => {
  await open(navigateToOptionsAction('lit'));
  expect(await visit(url)).toBe(isLoaded);
  expect(route()?.name).toBe(routeName);
});

test('options that were paid for under another ad’s page are thanked for on the way back, not as that one’s', async () => {
  const { dispatch } = await open(navigateToOptionsAction('lit'));
  await dispatch(StackActions.push({ routeName: 'HELP' }));
  await visit(`${OWN}/fr/annonce/lit?app.transaction.success=1`);
  await dispatch(navigateToOptionsAction('table'));
  expect(route()?.name).toBe('OPTIONS_CLASSIFIED');
  await dispatch(NavigationActions.back(), NavigationActions.back());
  expect(route()?.name).toBe('OPTIONS_MODAL');
});

const payment = (category: UnpaidRental['category'], uuid = 'a1') =>
  navigateToRLXPaymentAction({ uuid, slug: 'gite', category }, 'Paiement');
const pay = (category: UnpaidRental['category']) => open(payment(category));

test.each([
  ['vacations__guest_rooms', '/fr/annonce/gite/subscription'],
  ['vacations__rentals', '/ui/vacation-rental-subscription/landing-page/a1'],
  ['realestate__sale', '/ui/classified-package/a1/offers'],
] as const)('an ad of %s is paid at %s', async (category, path) => {
  await pay(category);
  expect(decodeURIComponent(shownWebView().source.uri)).toContain(path);
});

test.each([
  [
    '/ui/vacation-rental-subscription/success/other',
    { name: 'ADD_RLX_CREATION_SUCCESS_SCREEN', params: { classified: { uuid: 'a1' } } },
  ],
  [
    '/fr/rental-calendar/other',
    { name: 'RLX_CLASSIFIED_DETAIL', params: { uuid: 'a1', slug: 'gite', isCalendarDisplayed: true } },
  ],
])('a subscription leads on from %s, once', async (path, next) => {
  const { dispatch } = await pay('vacations__rentals');
  await visit(BANK + path, OWN + path);
  expect(route()).toMatchObject(next);
  await dispatch(NavigationActions.back());
  await visit(OWN + path);
  expect(route()?.name).toBe('EDIT_RLX_CLASSIFIED_PAYMENT');
});

test('asked for again from above, a payment that a link has ended starts anew', async () => {
  const { dispatch } = await pay('vacations__rentals');
  await visit(`${OWN}/fr/rental-calendar/a1`);
  await dispatch(payment('vacations__rentals'));
  await visit(`${OWN}/ui/vacation-rental-subscription/success/a1`);
  expect(route()?.name).toBe('ADD_RLX_CREATION_SUCCESS_SCREEN');
});

test.each([
  [`${OWN}/fr/m/me/posts`, true],
  [`${OWN}/ui/vacation-rental-subscription/landing-page/a1`, false],
  [`${BANK}/3ds`, false],
])('asked for again, a payment that stands on %s starts anew: %s', async (url, isNew) => {
  const { dispatch } = await pay('vacations__rentals');
  const page = screen.getByTestId('web-view');
  await visit(url);
  await dispatch(payment('vacations__rentals'));
  expect(screen.getByTestId('web-view') !== page).toBe(isNew);
});

test('a payment that was made under another screen is thanked for when it is asked for again', async () => {
  const { dispatch } = await pay('vacations__rentals');
  await dispatch(StackActions.push({ routeName: 'HELP' }));
  await visit(`${OWN}/ui/vacation-rental-subscription/success/a1`);
  expect(route()?.name).toBe('HELP');
  await dispatch(payment('vacations__rentals'));
  expect(route()?.name).toBe('ADD_RLX_CREATION_SUCCESS_SCREEN');
});

test('the payment of another rental leaves an ended one below as it is', async () => {
  const { dispatch } = await pay('vacations__rentals');
  const page = screen.getByTestId('web-view');
  await visit(`${OWN}/fr/rental-calendar/a1`);
  await dispatch(payment('vacations__rentals', 'a2'));
  await dispatch(NavigationActions.back(), NavigationActions.back());
  expect(screen.getByTestId('web-view')).toBe(page);
});

const donate = (params: object) => open(StackActions.push({ routeName: 'DONATE_WEBVIEW', params }));
const post = (data: string) => shownWebView().onMessage({ nativeEvent: { data, url: `${OWN}/fr/faire-un-don` } });

test.each<[RouteName, form: string]>([
  ['DONATE_WEBVIEW', '/fr/faire-un-don'],
  ['BUY_TENANT_PACK', '/fr/ui/tenant-pack/payment'],
])('%s stays while the bank asks for a confirmation, and ends on another page of the service', async (name, form) => {
  await open(StackActions.push({ routeName: name }));
  await visit(OWN + form, `${BANK}/3ds`, OWN + form);
  expect(route()?.name).toBe(name);
  await visit(`${OWN}/fr/recherche`);
  expect(route()?.name).toBe('HELP');
});

test('the donation page stays for its own pages and other messages, and closes once', async () => {
  await donate({});
  await visit(`${OWN}/us/donate?step=2`, `${OWN}/fr/faire-un-don`, 'about:blank');
  await act(async () => post('other'));
  expect(route()?.name).toBe('DONATE_WEBVIEW');

  const view = shownWebView();
  await act(async () => post('onPressConfirm'));
  expect(route()?.name).toBe('HELP');
  await act(async () => view.onNavigationStateChange({ url: `${OWN}/fr/recherche` }));
  expect(route()?.name).toBe('HELP');
});

test('after a deletion its cross leads to the member’s ads, which don’t lead back to it', async () => {
  const { dispatch } = await donate({ redirectRoute: 'MY_CLASSIFIEDS' });
  await act(async () => fireEvent.press(screen.getByLabelText('Fermer')));
  expect(route()?.name).toBe('MY_CLASSIFIEDS');
  await dispatch(NavigationActions.back());
  expect(route()?.name).toBe('HELP');
});
