import { act, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { NavigationActions } from '@/navigation/actions';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteName } from '@/navigation/RouteName';
import { renderScreen } from '@test/renderScreen';

beforeEach(() => jest.useFakeTimers());

const route = () => navigationRef.getCurrentRoute();

async function open(routeName: 'CONTACT_MEMBER' | 'CONTACT_MEMBER_CLASSIFIED', params: object, from?: RouteName) {
  const blank = () => ({ default: () => null });
  const { dispatch } = await renderScreen('HOME_CLASSIFIEDS_LIST', {
    rows: { screens: { CONVERSATION_SCREEN: blank, BOOKING_DETAIL: blank, CLASSIFIED_DETAIL: blank } },
    given: [
      CurrentUserSlice.actions.updateProfile({ vanity: 'me', role: 'MEMBER' }),
      CurrentUserSlice.actions.setLoggedIn(undefined),
    ],
  });
  if (from) await dispatch(NavigationActions.navigate({ routeName: from }));
  await dispatch(NavigationActions.navigate({ routeName, params } as never));
  const reach = (path: string, loading = true) =>
    act(async () => {
      const view = screen.getByTestId('web-view', { includeHiddenElements: true });
      view.props.onNavigationStateChange({ url: buildQvlURL(path), loading });
    });
  return { reach, back: () => dispatch(NavigationActions.back()) };
}

test.each([
  [
    '/uk/post/other',
    { name: 'CLASSIFIED_DETAIL', params: { classified: { slug: 'villa' }, isCalendarDisplayed: true } },
  ],
  ['/ui/booking/other/trip', { name: 'BOOKING_DETAIL', params: { initialBooking: { uuid: 'b1' } } }],
] as const)('%s opens the screen’s own record once, and the conversation can still follow', async (path, opened) => {
  const params = { slug: 'villa', bookingUuid: 'b1' };
  const { reach, back } = await open('CONTACT_MEMBER_CLASSIFIED', params, opened.name);
  await reach(path);
  expect(route()).toMatchObject(opened);
  await back();
  await reach('/fr/annonce/villa');
  await reach('/ui/booking/b1/booking');
  await reach('/ui/messages/c1', false);
  expect(route()?.name).toBe('CONTACT_MEMBER_CLASSIFIED');

  await reach('/ui/messages/c1');
  expect(route()).toMatchObject({ name: 'CONVERSATION_SCREEN', params: { conversationId: 'c1' } });
  await back();
  expect(route()?.name).toBe(opened.name);
  await back();
  expect(route()?.name).toBe('HOME_CLASSIFIEDS_LIST');
});

test('a member’s page follows neither an ad nor a booking that it wasn’t given', async () => {
  const { reach } = await open('CONTACT_MEMBER', { vanity: 'marc' });
  await reach('/fr/annonce/villa');
  await reach('/ui/booking/b1/trip');
  expect(route()?.name).toBe('CONTACT_MEMBER');
});
