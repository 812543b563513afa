import { fireEvent, screen } from '@testing-library/react-native';
import { ToastSelectors } from '@/core/toast/ToastSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import type { MessagingApiAd } from '@/domain/messaging/model/Conversation';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToConversation, navigateToConversationList } from '@/navigation/destinations/messaging';
import { BRIEF_MS } from '@/services/answers/askAndTell';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { wait } from '@test/gestures';
import { openMessaging, wireMessage } from '@test/openMessaging';

const destination = navigateToConversationList;
const OFFERS = /^(Accepter ou Refuser|Voir la demande|Réserver)$/;

// prettier-ignore
test.each<[string, string, string[], string | undefined]>([
  ['me', 'active', ['declined', 'sent'], 'Accepter ou Refuser'],
  ['ines', 'active', ['sent'], 'Voir la demande'],
  ['ines', 'active', ['sent', 'declined'], undefined],
  ['ines', 'active', [], 'Réserver'],
  ['me', 'active', [], undefined],
  ['ines', 'disabled', ['sent'], undefined],
])('a rental of %s, %s, with the bookings %j offers %s', async (ownerId, status, statuses, offer) => {
  const ad = { id: 'ad', ownerId, category: 'vacations__rentals', isOnlineBookingActivated: true } as MessagingApiAd;
  const { dispatch } = await openMessaging({ conversation: { ad, status, flags: ['booking_request'] }, destination });
  expect(screen.getByText('Inès Roy')).toBeOnTheScreen();
  expect(screen.queryByText(OFFERS)).toBeNull();

  const bookings = statuses.map((one, day) => ({ uuid: one, status: one, conversationId: 'c', createdAt: `2024-05-1${day}` }));
  const filters = { conversationId: ['c'] };
  await dispatch(BookingSlice.actions.listBookingsError({ filters }));
  expect(screen.queryByText(OFFERS)).toBeNull();
  await dispatch(BookingSlice.actions.listBookingsSuccess({ filters, bookings: bookings.reverse() as never }));
  expect(screen.queryByText(OFFERS)?.props.children).toBe(offer);
});

test('a button that shows stays while the bookings are read again, and a new one waits for the answer', async () => {
  const ad = { id: 'ad', ownerId: 'ines', category: 'vacations__rentals', isOnlineBookingActivated: true };
  const { dispatch } = await openMessaging({ conversation: { ad: ad as MessagingApiAd }, destination });
  const { listBookingsRequest, listBookingsSuccess, setBooking } = BookingSlice.actions;
  const filters = { conversationId: ['c'] };
  const booking = { uuid: 'b', status: 'sent', conversationId: 'c', createdAt: '2024-05-10' } as never;
  const isOffered = (name: string) => !!screen.queryByRole('button', { name });

  await dispatch(listBookingsSuccess({ filters, bookings: [] }));
  await dispatch(listBookingsRequest({ filters }));
  expect(isOffered('Réserver')).toBe(true);
  await dispatch(setBooking({ booking }));
  expect([isOffered('Réserver'), isOffered('Voir la demande')]).toEqual([false, false]);
  await dispatch(listBookingsSuccess({ filters, bookings: [booking] }));
  expect(isOffered('Voir la demande')).toBe(true);
});

test('after midnight, the hour of the evening before gives way to its day', async () => {
  const messages = [wireMessage('Bonsoir', { createdAt: new Date().toISOString() })];
  await openMessaging({ conversation: { messages }, destination });
  const hour = () => screen.queryByText(/^\d\d:\d\d$/);
  expect(hour()).toBeOnTheScreen();
  jest.setSystemTime(Date.now() + 24 * 3_600_000);
  await wait(60_000);
  expect(hour()).toBeNull();
});

test('a failure is never shown as an empty inbox', async () => {
  const { dispatch, get } = await openMessaging({ destination });
  get.mockResolvedValue({ ok: true, data: { conversations: [] } });
  await dispatch(MessagingSlice.actions.requestConversationList());
  get.mockResolvedValueOnce({ ok: false, status: 500 });
  await dispatch(MessagingSlice.actions.requestConversationList());
  expect(screen.queryByText('Vous n’avez pas encore de message')).toBeNull();

  fireEvent.press(screen.getByText('Rafraîchir'));
  await wait(0);
  expect(screen.getByText('Vous n’avez pas encore de message')).toBeOnTheScreen();
});

test('messages that fail after their writer has left are told once, and mark their row until a newer one comes', async () => {
  const { store, dispatch, post } = await openMessaging({ destination });
  const answers: ((answer: object) => void)[] = [];
  post.mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const toasts = () => ToastSelectors.messages(store.getState()).map(({ title }) => title);
  const rowSays = (text: string) => screen.queryAllByText(text, { exact: true }).length > 0;
  async function fail() {
    answers.splice(0).forEach((answer) => answer({ ok: false, problem: 'NETWORK_ERROR' }));
    await wait(0);
  }
  async function write(text: string) {
    await dispatch(navigateToConversation('c'));
    fireEvent.changeText(screen.getByPlaceholderText('Envoyer un message à Inès Roy'), text);
    fireEvent.press(screen.getByRole('button', { name: 'Envoyer' }));
  }

  await write('Un');
  await fail();
  expect(toasts()).toEqual([]);

  await write('Deux');
  await write('Trois');
  await dispatch(NavigationActions.back());
  await wait(1000);
  expect(rowSays('Trois')).toBe(true);
  await fail();
  expect([rowSays('Échec d’envoi'), toasts()]).toEqual([true, ['Échec d’envoi']]);
  await wait(BRIEF_MS);
  expect([rowSays('Échec d’envoi'), toasts()]).toEqual([true, []]);

  await dispatch(realtimeActions.messageAdded({ message: wireMessage('Toujours là ?'), isOwnMessage: false }));
  expect([rowSays('Échec d’envoi'), rowSays('Toujours là ?')]).toEqual([false, true]);

  // Only the answer is lost of what the socket has brought back.
  await write('Oui');
  await dispatch(NavigationActions.back());
  const localId = MessagingSelectors.lastMessageById(store.getState(), 'c')?.id;
  await dispatch(realtimeActions.messageAdded({ message: wireMessage('Oui'), localId, isOwnMessage: true }));
  await fail();
  expect([rowSays('Oui'), toasts()]).toEqual([true, []]);
});
