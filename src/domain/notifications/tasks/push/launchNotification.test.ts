/*
 * Follows one launch notification through a logout, an onboarding and two sign-ins, and checks
 * which screens the recorded actions open. The mocked response stays the same throughout, so
 * opening the advert once depends on the state that launchNotification.ts keeps.
 */
import { waitFor } from '@testing-library/react-native';
import { getLastNotificationResponse } from 'expo-notifications';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { testSettings } from '@test/testSettings';

jest.mock('@/tracking/trackQvlEvent');

const { logoutSuccess, setIsOnboarding, setHasDoneOnboarding, setLoggedIn } = CurrentUserSlice.actions;

test('the launch notification outlasts a stale session and the onboarding, then opens once', async () => {
  const link = `${testSettings.PROD_QVL_URL}/fr/annonce/velo`;
  const notification = JSON.stringify({ id: 'n', userId: 'u', body: 'Un vélo', category: 'ad_post.added', link });
  const response = { notification: { request: { content: { data: { notification } } } } };
  jest.mocked(getLastNotificationResponse).mockReturnValue(response as never);
  const { store, actions } = startStore();
  // Searches the text of all recorded actions, so the matches come in dispatch order and a
  // repeated opening shows as a repeated name.
  const opened = () => JSON.stringify(actions).match(/"(CLASSIFIED_DETAIL|CLASSIFIEDS)"/g) ?? [];

  store.dispatch(logoutSuccess());
  store.dispatch(setIsOnboarding());
  becomeMember(store);
  // Leaves time for a wrong opening to happen; checked at once, the empty list would prove
  // nothing.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(opened()).toEqual([]);

  store.dispatch(setHasDoneOnboarding());
  store.dispatch(setLoggedIn());
  await waitFor(() => expect(opened()).toEqual(['"CLASSIFIED_DETAIL"']));

  // By now the push has been read, so the next sign-in leads to the plain list.
  store.dispatch(logoutSuccess());
  becomeMember(store);
  await waitFor(() => expect(opened()).toEqual(['"CLASSIFIED_DETAIL"', '"CLASSIFIEDS"']));
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.includes('push'))).toEqual([
    ['notification - push notification clicked', { notif_category: 'ad_post.added', link }],
  ]);
});
