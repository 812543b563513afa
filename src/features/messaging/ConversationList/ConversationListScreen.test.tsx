import { fireEvent, screen } from '@testing-library/react-native';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import type { MessagingApiAd } from '@/domain/messaging/model/Conversation';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { navigateToConversationList } from '@/navigation/destinations/messaging';
import { wait } from '@test/gestures';
import { openMessaging } from '@test/openMessaging';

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
