import { act, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { NavigationActions } from '@/navigation/actions';
import { resetOverMainTabs } from '@/navigation/resetOverMainTabs';
import type { RouteName } from '@/navigation/RouteName';
import { openProScreen } from '@test/openProScreen';
import { CustomWebview } from '@/webview/CustomWebview';

const PLAN = 'PRO_PROFILE_PLAN_WEBVIEW_SCREEN';
const SCOUT = 'PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN';
const PARAMS = { proProfileId: 'p', planId: 'another', classifiedSlug: 'loft', classifiedUuid: 'ad' };
const { requestProfilePro, profileProSuccess } = proProfileSlice.actions;

const open = (route: RouteName) =>
  openProScreen(route, PARAMS, [profileProSuccess({ id: 'p' }), CurrentUserSlice.actions.setProProfileUuidList(['p'])]);

async function reach(path: string) {
  const { onNavigationStateChange } = (await screen.findByTestId('web-view')).props;
  await act(async () => onNavigationStateChange({ url: new URL(path, buildQvlURL()).href, loading: false }));
}

test.each<[RouteName, RegExp, boolean]>([
  ['BUY_SUBSCRIPTION', /profiles\/p\/payment.*monthly-5880/, true],
  [PLAN, /profiles\/p\/plan\/real_estate/, true],
  [SCOUT, /profiles\/p\/plan\/real_estate_scout.*classified=loft/, true],
  ['PRO_UPSELL_WEBVIEW', /profiles\/p\/upgrade-subscription.*classifiedUuid=ad/, false],
  ['PRO_PROFILE_LANDING_PAGE_SCREEN', /professional\/landing-page/, false],
])('%s opens %s; its arrow reloads the profile: %s', async (route, address, reloads) => {
  const { press, sent, actions } = await open(route);
  expect(decodeURIComponent(screen.UNSAFE_getByType(CustomWebview).props.initialUrl)).toMatch(address);
  await press('Retour');
  expect(sent(requestProfilePro)).toEqual(reloads ? [{ proProfileId: 'p' }] : []);
  expect(actions.map(({ type }) => type)).toContain('Navigation/BACK');
});

test.each<[RouteName, string, RouteName | undefined]>([
  ['BUY_SUBSCRIPTION', '/fr/ui/profiles/p/payment?step=2', undefined],
  ['BUY_SUBSCRIPTION', 'https://bank.example/3ds', undefined],
  ['BUY_SUBSCRIPTION', '/fr/recherche', 'PRO_PROFILE'],
  [PLAN, '/uk/new-ad', 'SELECT_AD_TYPE_SCREEN'],
  [PLAN, '/ui/profiles/p/payment', undefined],
  [PLAN, '/ui/profiles/p', 'PRO_PROFILE'],
  [SCOUT, '/uk/new-ad', undefined],
  [SCOUT, '/us/ui/profiles/p', 'PRO_PROFILE'],
  ['PRO_UPSELL_WEBVIEW', '/ui/profiles/p', undefined],
  ['PRO_PROFILE_LANDING_PAGE_SCREEN', '/ui/profiles/p', undefined],
])('%s at %s leads to %s', async (route, path, next) => {
  const { actions, sent } = await open(route);
  await screen.findByTestId('web-view');
  actions.length = 0;
  await reach(path);
  expect(actions.find((action) => 'routeName' in action)).toEqual(next && expect.objectContaining({ routeName: next }));
  expect(sent(requestProfilePro)).toHaveLength(next === 'PRO_PROFILE' ? 1 : 0);
});

test.each<[string, RouteName, (opened: Awaited<ReturnType<typeof open>>) => Promise<unknown>, number]>([
  ['the phone’s own way back', 'BUY_SUBSCRIPTION', ({ dispatch }) => dispatch(NavigationActions.back()), 1],
  ['the phone’s own way back', PLAN, ({ dispatch }) => dispatch(NavigationActions.back()), 1],
  ['the phone’s own way back', 'PRO_UPSELL_WEBVIEW', ({ dispatch }) => dispatch(NavigationActions.back()), 1],
  ['a payment', 'PRO_UPSELL_WEBVIEW', () => reach('/ui/profiles/p/my-classifieds'), 1],
  ['the arrow', 'BUY_SUBSCRIPTION', ({ press }) => press('Retour'), 1],
  [
    'a logout',
    'BUY_SUBSCRIPTION',
    ({ dispatch }) =>
      dispatch(CurrentUserSlice.actions.logoutSuccess(), resetOverMainTabs({ routeName: 'PRO_PROFILE' } as never)),
    0,
  ],
])('%s closes %s, and the profile is read again once, for its owner', async (_, route, leave, nbReadings) => {
  const opened = await open(route);
  await leave(opened);
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.UNSAFE_queryByType(CustomWebview)).toBeNull();
  expect(opened.sent(requestProfilePro)).toHaveLength(nbReadings);
});
