import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { device } from '@/platform/device/device';
import { renderScreen } from '@test/renderScreen';
import { NavigationActions } from '../actions';
import { navigationRef } from '../navigationRef';
import type { RouteName } from '../RouteName';
import { activeRouteOf, type NavigatorState } from '../state/navigatorState';
import { TabBarIcon } from './TabBarIcon';

const QUIET = { messages: 0, unread: 0, sponsorships: 0, bookings: 0, isViewed: true };
type Counters = Partial<typeof QUIET>;

const CountersSlice = createSlice({
  name: 'testCounters',
  initialState: QUIET,
  reducers: {
    set: (state, { payload }: PayloadAction<Counters>) => ({ ...state, ...payload }),
    // As if the answer came at once: a press must go by what was held before it.
    requestUpdate: (state) => ({ ...state, messages: 9 }),
  },
});
const { set, requestUpdate } = CountersSlice.actions;

const rows = feature({
  slices: [CountersSlice],
  tabBar: {
    requestUpdate,
    nbUnreadMessages: ({ testCounters }) => testCounters.messages,
    messagingUnreadCount: ({ testCounters }) => testCounters.unread,
    nbPendingSponsorships: ({ testCounters }) => testCounters.sponsorships,
    nbPendingBookings: ({ testCounters }) => testCounters.bookings,
    isNotificationCenterViewed: ({ testCounters }) => testCounters.isViewed,
  },
});

type Status = 'pending' | 'verified';

async function openTabs(routeName: RouteName, status?: Status, counters: Counters = {}) {
  const member = CurrentUserSlice.actions.updateProfile({ vanity: 'lucas', status, isPending: status === 'pending' });
  const opened = await renderScreen(routeName, { rows, given: [set(counters), ...(status ? [member] : [])] });
  await screen.findByTestId('tab-bar');
  return { ...opened, refreshes: () => opened.actions.filter(requestUpdate.match).length };
}

const tab = (name: string) => screen.getByRole('tab', { name });
const activeRoute = () => activeRouteOf(navigationRef.getRootState() as NavigatorState);
async function press(name: string) {
  await act(async () => fireEvent.press(tab(name)));
  await act(() => jest.advanceTimersByTimeAsync(500));
}

beforeEach(async () => {
  jest.useFakeTimers();
  await changeLanguage('fr');
});
afterEach(() => jest.restoreAllMocks());

test('a tab keeps its stack while another shows; a second press goes back to its top', async () => {
  const { refreshes } = await openTabs('SEARCH_CLASSIFIED_LIST_SCREEN', 'verified');
  const steps: [string, RouteName][] = [
    ['Membres', 'POTENTIAL_REFEREES_SCREEN'],
    ['Profil', 'SETTINGS'],
    ['Explorer', 'SEARCH_CLASSIFIED_LIST_SCREEN'],
    ['Explorer', 'HOME_CLASSIFIEDS_LIST'],
  ];
  for (const [name, shown] of steps) {
    await press(name);
    expect(activeRoute().name).toBe(shown);
    expect(tab(name)).toBeSelected();
  }
  expect(refreshes()).toBe(steps.length);
});

test.each<[Status | undefined, object]>([
  ['verified', { name: 'SELECT_AD_TYPE_SCREEN' }],
  [undefined, { name: 'SELECT_AD_TYPE_SCREEN' }],
  ['pending', { name: 'USER_PROFILE', params: { vanity: 'lucas' } }],
])('Publish opens over the tab that shows, for a member who is %s', async (status, opened) => {
  const { dispatch, refreshes } = await openTabs('SETTINGS', status);
  await press('Publier');
  expect(activeRoute()).toMatchObject(opened);

  await dispatch(NavigationActions.back());
  expect([activeRoute().name, refreshes()]).toEqual(['SETTINGS', 0]);
});

test.each<[Counters, RouteName, RouteName]>([
  [{ isViewed: false }, 'CONVERSATION_LIST_SCREEN', 'NOTIFICATION_CENTER'],
  [{ isViewed: false, messages: 2 }, 'CONVERSATION_LIST_SCREEN', 'CONVERSATION_LIST_SCREEN'],
  [{ isViewed: false, unread: 1 }, 'CONVERSATION_LIST_SCREEN', 'CONVERSATION_LIST_SCREEN'],
  [{}, 'CONVERSATION_LIST_SCREEN', 'CONVERSATION_LIST_SCREEN'],
  [{ messages: 2 }, 'NOTIFICATION_CENTER', 'NOTIFICATION_CENTER'],
])('with %j, Messages that was left on %s opens on %s', async (counters, left, shown) => {
  const { dispatch, refreshes } = await openTabs(left, 'verified', counters);
  await dispatch(NavigationActions.navigate({ routeName: 'SETTINGS' }));
  await press('Messages');
  expect([activeRoute().name, refreshes()]).toEqual([shown, 1]);
});

test.each<[Status, Counters, string[]]>([
  ['verified', { messages: 3 }, []],
  ['verified', { sponsorships: 1 }, ['FRIENDS']],
  ['verified', { unread: 1 }, ['ACTIVITY']],
  ['verified', { isViewed: false }, ['ACTIVITY']],
  ['verified', { bookings: 1 }, ['SETTINGS']],
  ['pending', { sponsorships: 1 }, ['SETTINGS']],
])('a %s member whose counters become %j sees dots on %j', async (status, counters, dotted) => {
  const { dispatch } = await openTabs('SETTINGS', status);
  await dispatch(set(counters));
  const icons = screen.UNSAFE_getAllByType(TabBarIcon).map(({ props }) => props);
  expect(icons.filter(({ hasDot }) => hasDot).map(({ type }) => type)).toEqual(dotted);
});

test.each([
  ['android', false],
  ['ios', true],
] as const)('on %s, the bar shows beside the keyboard: %s', async (system, stays) => {
  jest.replaceProperty(device, 'system', system);
  await openTabs('SETTINGS');
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  expect(!!screen.queryByTestId('tab-bar')).toBe(stays);

  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(tab('Profil')).toBeSelected();
});

test('the labels follow a change of language', async () => {
  await openTabs('SETTINGS');
  await act(() => changeLanguage('en_US'));
  for (const name of ['Explore', 'Members', 'Publish', 'Messages', 'Profile'])
    expect(tab(name)).toHaveTextContent(name);
});
