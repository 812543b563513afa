import { navigateToChangeCalendarDefault } from '@/navigation/destinations/classifiedDetail';
import { routeInFront } from '@/navigation/routeInFront';
import { type BookingName, seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { HOUSE } from '@sandbox/reviews/stays';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { BookingDetailSlice } from '../store/BookingDetailSlice';
import { BookingSelectors, BookingSlice } from '../store/BookingSlice';
import { TripSelectors } from '../store/TripSlice';

jest.mock('@/navigation/routeInFront');

const sandbox = withSandbox();
const { actions } = BookingDetailSlice;

const about = (name: BookingName) => ({ booking: { uuid: seededBookingUuid(name) } });
const toSettings = navigateToChangeCalendarDefault(keysOfAd(HOUSE));
const statusesOf = (bookings: { status: string }[]) => bookings.map(({ status }) => status);

const standOn = (name: BookingName) =>
  jest.mocked(routeInFront).mockReturnValue({
    key: name,
    name: 'BOOKING_DETAIL',
    params: { initialBooking: about(name).booking },
  });

async function opened(account: 'host' | 'member', name: BookingName) {
  const party = await signedInStore(sandbox, account);
  standOn(name);
  await party.run(actions.getBookingRequest(about(name)), actions.getBookingSuccess);
  return party;
}

test('the host approves, and gets the guest’s number', async () => {
  const { run, toasts } = await opened('host', 'sent');
  const state = await run(actions.approveBookingRequest(about('sent')), actions.approveBookingSuccess);
  expect(state.BookingDetail.booking).toMatchObject({
    status: 'approvedUpcoming',
    tenant: { phone: { countryCode: '33' } },
  });
  expect(statusesOf(BookingSelectors.myBookings(state))).toEqual(['approvedUpcoming']);
  expect(toasts()).toEqual(['Réservation acceptée\u00a0! 🎉']);
});

test('two approvals both count, and neither takes the place of the booking that was opened meanwhile', async () => {
  const { store, until } = await opened('host', 'sent');
  await sandbox.fault({ path: '/approve', delay: 200 });
  store.dispatch(actions.approveBookingRequest(about('sent')));
  store.dispatch(actions.approveBookingRequest(about('sentEarlier')));
  store.dispatch(actions.getBookingRequest(about('expired')));
  await until(
    (state) => BookingSelectors.bookings(state).length === 2 && state.BookingDetail.bookingStatus === 'RESOLVED',
  );
  expect(store.getState().BookingDetail.booking?.status).toBe('expired');
});

const refusal = actions.declineBookingRequest({ ...about('sent'), declineType: 'price_error' });

test.each([
  ['an approval', actions.approveBookingRequest(about('sent')), 'approvedUpcoming'],
  ['a refusal', refusal, 'declined'],
])('%s that comes once another booking is open leaves that one alone', async (_, request, status) => {
  const { store, until, toasts, actions: heard } = await opened('host', 'sent');
  await sandbox.fault({ path: seededBookingUuid('sent'), delay: 200 });
  store.dispatch(request);
  store.dispatch(actions.getBookingRequest(about('expired')));
  standOn('expired');
  await until((state) => BookingSelectors.bookings(state).some((booking) => booking.status === status));
  expect(store.getState().BookingDetail).toMatchObject({
    approveStatus: 'IDLE',
    declineStatus: 'IDLE',
    booking: { status: 'expired' },
  });
  expect([toasts(), heard.filter(({ type }) => type === toSettings.type)]).toEqual([[], []]);
});

test.each([
  ['member', [], ['canceled']],
  ['host', ['canceled'], []],
] as const)('a cancellation by the %s reaches their own list', async (account, hosted, trips) => {
  const { run, toasts } = await opened(account, 'approvedUpcoming');
  // The toast of a first attempt that fails doesn't stay.
  await sandbox.fault({ path: '/cancel', status: 500, times: 1 });
  await run(actions.cancelBookingRequest(about('approvedUpcoming')), actions.cancelBookingError);
  const state = await run(actions.cancelBookingRequest(about('approvedUpcoming')), actions.cancelBookingSuccess);
  expect([BookingSelectors.bookings(state), TripSelectors.trips(state)].map(statusesOf)).toEqual([hosted, trips]);
  expect([state.BookingDetail.booking?.status, toasts()]).toEqual(['canceled', ['La réservation a bien été annulée']]);
});

test.each([
  ['calendar_not_up_to_date', undefined, { markPeriodAsUnavailable: true }, []],
  ['other', 'Travaux.', { declineReason: 'Travaux.' }, []],
  ['price_error', undefined, {}, [toSettings]],
  ['min_night_rule_error', undefined, {}, [toSettings]],
] as const)('the host declines for %s', async (declineType, declineReason, sent, navigation) => {
  const { run, toasts, actions: heard } = await opened('host', 'sent');
  const refusal = { ...about('sent'), declineType, declineReason, isPeriodUnavailable: true };
  const state = await run(actions.declineBookingRequest(refusal), actions.declineBookingSuccess);

  const [{ body }] = await sandbox.requests('/decline');
  expect(body).toEqual({ ...about('sent').booking, declineType, ...sent });
  expect(BookingSelectors.bookings(state)).toMatchObject([{ status: 'declined', declineType }]);
  expect(toasts()).toEqual(['La réservation a bien été refusée']);
  expect(heard.filter(({ type }) => type === toSettings.type)).toEqual(navigation);
});

test.each([
  [actions.approveBookingRequest(about('expired')), actions.approveBookingError, /n’attend plus/],
  [actions.cancelBookingRequest(about('expired')), actions.cancelBookingError, /ne peut pas être annulée/],
  [
    actions.declineBookingRequest({ ...about('expired'), declineType: 'price_error' }),
    actions.declineBookingError,
    /n’attend plus/,
  ],
])('a refusal is told and changes nothing (%#)', async (request, outcome, text) => {
  const { run, toasts, actions: heard } = await opened('host', 'expired');
  const state = await run(request, outcome);
  expect(state.BookingDetail.booking?.status).toBe('expired');
  expect([BookingSelectors.bookings(state), toasts()]).toEqual([[], [expect.stringMatching(text)]]);
  expect(heard.map(({ type }) => type)).not.toContain(toSettings.type);

  const { BookingDetail } = await run(actions.getBookingRequest(about('sent')), actions.getBookingSuccess);
  expect(BookingDetail).toMatchObject({
    approveStatus: 'IDLE',
    cancelStatus: 'IDLE',
    declineStatus: 'IDLE',
    error: undefined,
  });
});

test('a host who is too late sees in the booking and in the list how it ended', async () => {
  const { store, run, until } = await opened('host', 'sent');
  store.dispatch(BookingSlice.actions.setBooking({ booking: store.getState().BookingDetail.booking! }));
  await sandbox.control(`bookings/${seededBookingUuid('sent')}/expire`, {});
  await run(actions.approveBookingRequest(about('sent')), actions.approveBookingError);
  await until(({ BookingDetail }) => BookingDetail.booking?.status === 'expired');
  expect(statusesOf(BookingSelectors.myBookings(store.getState()))).toEqual(['expired']);
});

test.each([
  ['host', actions.approveBookingRequest(about('sent')), actions.approveBookingSuccess, 'approvedUpcoming'],
  ['host', refusal, actions.declineBookingSuccess, 'declined'],
  ['member', actions.cancelBookingRequest(about('sent')), actions.cancelBookingSuccess, 'canceled'],
] as const)('a decision of the %s whose answer was lost is confirmed by the next try (%#)', async (...row) => {
  const [account, request, success, status] = row;
  const { run, toasts } = await opened(account, 'sent');
  await run(request, success);
  const told = toasts();
  const { BookingDetail } = await run(request, success);
  expect([BookingDetail.booking?.status, toasts()]).toEqual([status, told]);
});

test('somebody else’s booking fails without a toast', async () => {
  const { run, toasts } = await signedInStore(sandbox, 'empty');
  const { BookingDetail } = await run(actions.getBookingRequest(about('sent')), actions.getBookingError);
  expect([BookingDetail.bookingStatus, BookingDetail.booking, toasts()]).toEqual(['REJECTED', undefined, []]);
});
